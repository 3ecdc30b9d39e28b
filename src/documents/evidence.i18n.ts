import { defineWords } from '@kavold/ui/core'

/** The words of a client's stamp: how the client was known, and what the stamp stands under. */
export const evidenceWords = defineWords({
  en: {
    means_link_code: 'link with code',
    means_on_site: 'on site, on the phone',
    stampLine: '{date}, {time}, class {class}, {means}',
    stampVersion: 'Version {version}, checksum {checksum}',
    sealConfirmed: 'Confirmed',
    sealDeclined: 'Declined',
  },
  de: {
    means_link_code: 'Link mit Code',
    means_on_site: 'vor Ort auf dem Telefon',
    stampLine: '{date}, {time}, Klasse {class}, {means}',
    stampVersion: 'Version {version}, Prüfsumme {checksum}',
    sealConfirmed: 'Bestätigt',
    sealDeclined: 'Abgelehnt',
  },
  tr: {
    means_link_code: 'kodlu bağlantı',
    means_on_site: 'yerinde, telefonda',
    stampLine: '{date}, {time}, sınıf {class}, {means}',
    stampVersion: 'Sürüm {version}, sağlama toplamı {checksum}',
    sealConfirmed: 'Onaylandı',
    sealDeclined: 'Reddedildi',
  },
})

import { defineWords } from '@kavold/ui/core'

/** The words of a preview whose recipient may have no e-mail address. */
export const mailToWords = defineWords({
  en: {
    to: 'To: {address}',
    from: 'From: {name}, {address}',
    toNobody: 'To: no e-mail address.',
    addAddress: 'Add the address',
    passOn: '{name} has no e-mail address. Pass on the link or the PDF yourself.',
    passOnPage: '{name} has no e-mail address. The text stands on the page: pass on its link yourself.',
    unreachable: '{name} has no e-mail address, and this conversation has no page. Nothing can be sent.',
    markHandedOver: 'Mark as handed over',
  },
  de: {
    to: 'An: {address}',
    from: 'Von: {name}, {address}',
    toNobody: 'An: keine E-Mail-Adresse.',
    addAddress: 'Adresse ergänzen',
    passOn: 'Zu {name} gibt es keine E-Mail-Adresse. Gib den Link oder das PDF selbst weiter.',
    passOnPage: 'Zu {name} gibt es keine E-Mail-Adresse. Der Text steht auf der Seite: gib ihren Link selbst weiter.',
    unreachable: 'Zu {name} gibt es keine E-Mail-Adresse und zu diesem Gespräch keine Seite. Senden geht so nicht.',
    markHandedOver: 'Als übergeben vermerken',
  },
  tr: {
    to: 'Alıcı: {address}',
    from: 'Gönderen: {name}, {address}',
    toNobody: 'Alıcı: e-posta adresi yok.',
    addAddress: 'Adresi ekleyin',
    passOn: 'E-posta adresi yok: {name}. Bağlantıyı veya PDF’yi kendiniz iletin.',
    passOnPage: 'E-posta adresi yok: {name}. Metin sayfada durur: sayfanın bağlantısını kendiniz iletin.',
    unreachable: 'E-posta adresi yok: {name}. Bu görüşmenin sayfası da yok. Gönderilemez.',
    markHandedOver: 'İletildi olarak işaretleyin',
  },
})

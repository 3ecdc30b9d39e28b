import { defineWords, oneOr } from '@kavold/ui/core'

/** The words of offers on the phone. What the client reads there speaks formally. */
export const offerPhoneWords = defineWords({
  en: {
    title: 'Offer on site',
    back: 'Back to Today',
    subOffer: '{number}, {customer}',
    subPick: 'Requests and drafts',
    sendPreview: 'Send for confirmation: preview',
    addLines: 'Add lines',

    // Requests and drafts
    pickHead: 'What do you write an offer for?',
    requestsTitle: 'Requests',
    requestsSub: 'Without an offer, without an amount',
    draftsTitle: 'Drafts',
    draftsSub: 'Not sent yet',
    requestMeta: '{title}. {origin}',
    originProfile: 'Request of {date}, through the profile.',
    originMail: 'Request by e-mail of {date}.',
    originPhone: 'Request by phone of {date}.',
    visit: 'Visit on site {when}',
    visitToday: 'today {time}',
    draftMeta: '{title}, {gross}',
    nothingHead: 'Nothing is waiting for an offer',
    nothingText: 'A request stands in Jobs as a card; you begin the offer from there.',
    requestSub: '{customer}. {origin}',
    startOffer: 'Begin an offer for this request',

    // Offer
    quoted: '“{text}”',
    slipCite: oneOr(
      'Entered on {date} at {time} by {name}. Tuvi proposes 1 line from Services and prices from it; you have taken over {taken}.',
      'Entered on {date} at {time} by {name}. Tuvi proposes {n} lines from Services and prices from it; you have taken over {taken}.',
    ),
    slipCiteOnly: 'Entered on {date} at {time} by {name}.',
    slipCiteNone: 'Entered on {date} at {time} by {name}. Tuvi proposed no line from it.',
    takeAll: 'Take over all',
    positions: 'Lines of the offer',
    sumsNote:
      'The hatched lines are proposals and count only when you take them over. The code counts in whole cents, rounded once for each line.',
    sumsNoteTaken: 'The code counts in whole cents, rounded once for each line.',

    // Confirming on site
    onSite: 'Let the client confirm here',
    onSiteIntro:
      'Hand the phone to {name}. They see the lines and the amount, type their name and hold the blue button.',
    onSiteWait: 'Waiting for you',
    holdHint: 'Hold the blue button for about a second to stamp. That way nobody confirms by mistake.',
    choosesAtHome: 'Every line of this offer is optional. Send it: {name} chooses and confirms on their own page.',
    pendingBlocks: oneOr(
      'Take over first what is to count: 1 proposal is still waiting.',
      'Take over first what is to count: {n} proposals are still waiting.',
    ),
    classNote: 'Evidence class C: confirmed on site on the phone of {firm}, with name and time.',
    classCopy: '{name} gets the confirmation by e-mail and sees the offer there on a page of their own.',

    // Afterwards
    stampCode: '{number}, version {version}. Checksum {checksum}',
    doneHead: 'Confirmed',
    doneText: '{number} was confirmed by {name} on {date}.',
    sentHead: 'Sent on {date}',
    handedOverHead: 'Handed over on {date}',
    declinedHead: 'Declined on {date}',
    declinedText: '{name} declined {number}: “{reason}”.',
    expiredHead: 'Expired since {date}',
    expiredText: '{name} can no longer confirm {number}. The sheet is filed as version {version}.',
    sentText: '{number} waits for the confirmation of {name}. The sheet is filed as version {version}.',
    seeClientPage: 'Page of the client',
    toPick: 'Another offer',
  },

  de: {
    title: 'Angebot vor Ort',
    back: 'Zurück zu Heute',
    subOffer: '{number}, {customer}',
    subPick: 'Anfragen und Entwürfe',
    sendPreview: 'Zur Bestätigung senden: Vorschau',
    addLines: 'Positionen hinzufügen',

    // Requests and drafts
    pickHead: 'Wozu schreibst du ein Angebot?',
    requestsTitle: 'Anfragen',
    requestsSub: 'Ohne Angebot, ohne Betrag',
    draftsTitle: 'Entwürfe',
    draftsSub: 'Noch nicht gesendet',
    requestMeta: '{title}. {origin}',
    originProfile: 'Anfrage vom {date}, über das Profil.',
    originMail: 'Anfrage per E-Mail vom {date}.',
    originPhone: 'Telefonische Anfrage vom {date}.',
    visit: 'Termin vor Ort {when}',
    visitToday: 'heute {time}',
    draftMeta: '{title}, {gross}',
    nothingHead: 'Nichts wartet auf ein Angebot',
    nothingText: 'Eine Anfrage steht unter Vorgänge als Karte; von dort beginnst du das Angebot.',
    requestSub: '{customer}. {origin}',
    startOffer: 'Angebot zur Anfrage beginnen',

    // Offer
    quoted: '„{text}“',
    slipCite: oneOr(
      'Eingegeben am {date} um {time} von {name}. Tuvi schlägt daraus 1 Position aus Leistungen und Preisen vor; davon übernommen: {taken}.',
      'Eingegeben am {date} um {time} von {name}. Tuvi schlägt daraus {n} Positionen aus Leistungen und Preisen vor; davon übernommen: {taken}.',
    ),
    slipCiteOnly: 'Eingegeben am {date} um {time} von {name}.',
    slipCiteNone: 'Eingegeben am {date} um {time} von {name}. Tuvi hat daraus keine Position vorgeschlagen.',
    takeAll: 'Alle übernehmen',
    positions: 'Positionen des Angebots',
    sumsNote:
      'Die schraffierten Positionen sind Vorschläge und zählen erst, wenn du sie übernimmst. Das Programm rechnet in ganzen Cent, einmal je Position gerundet.',
    sumsNoteTaken: 'Das Programm rechnet in ganzen Cent, einmal je Position gerundet.',

    // Confirming on site
    onSite: 'Hier bestätigen lassen',
    onSiteIntro: 'Gib {name} das Telefon: Positionen und Betrag ansehen, den Namen eintippen, den blauen Knopf halten.',
    onSiteWait: 'Wartet auf Sie',
    holdHint: 'Zum Stempeln den blauen Knopf etwa eine Sekunde halten. So bestätigt niemand aus Versehen.',
    choosesAtHome:
      'Alle Positionen sind Wahlpositionen. Sende das Angebot: {name} wählt und bestätigt auf der Kundenseite.',
    pendingBlocks: oneOr(
      'Übernimm zuerst, was zählen soll: 1 Vorschlag wartet noch.',
      'Übernimm zuerst, was zählen soll: {n} Vorschläge warten noch.',
    ),
    classNote: 'Nachweisklasse C: bestätigt vor Ort auf dem Telefon von {firm}, mit Namen und Zeit.',
    classCopy: '{name} bekommt die Bestätigung per E-Mail und sieht das Angebot dort auf einer eigenen Seite.',

    // Afterwards
    stampCode: '{number}, Version {version}. Prüfsumme {checksum}',
    doneHead: 'Bestätigt',
    doneText: '{number} wurde am {date} von {name} bestätigt.',
    sentHead: 'Gesendet am {date}',
    handedOverHead: 'Übergeben am {date}',
    declinedHead: 'Abgelehnt am {date}',
    declinedText: '{name} hat {number} abgelehnt: „{reason}“.',
    expiredHead: 'Abgelaufen seit dem {date}',
    expiredText: '{name} kann {number} nicht mehr bestätigen. Das Blatt ist als Version {version} abgelegt.',
    sentText: '{number} wartet auf die Bestätigung von {name}. Das Blatt ist als Version {version} abgelegt.',
    seeClientPage: 'Kundenseite',
    toPick: 'Anderes Angebot',
  },

  tr: {
    title: 'Yerinde teklif',
    back: 'Bugün ekranına dönün',
    subOffer: '{number}, {customer}',
    subPick: 'Talepler ve taslaklar',
    sendPreview: 'Onaya gönderin: önizleme',
    addLines: 'Kalem ekleyin',

    // Requests and drafts
    pickHead: 'Ne için teklif yazıyorsunuz?',
    requestsTitle: 'Talepler',
    requestsSub: 'Teklifi ve tutarı yok',
    draftsTitle: 'Taslaklar',
    draftsSub: 'Henüz gönderilmedi',
    requestMeta: '{title}. {origin}',
    originProfile: '{date} tarihinde profilden gelen talep.',
    originMail: '{date} tarihinde e-postayla gelen talep.',
    originPhone: '{date} tarihinde telefonla gelen talep.',
    visit: 'Keşif: {when}',
    visitToday: 'bugün {time}',
    draftMeta: '{title}, {gross}',
    nothingHead: 'Teklif bekleyen bir şey yok',
    nothingText: 'Talepler İşler bölümünde kart olarak durur; teklife oradan başlarsınız.',
    requestSub: '{customer}. {origin}',
    startOffer: 'Bu talep için teklife başlayın',

    // Offer
    quoted: '“{text}”',
    slipCite:
      '{date} tarihinde, {time} saatinde {name} tarafından girildi. Tuvi buna göre “Hizmetler ve fiyatlar” bölümünden {n} kalem öneriyor; aktardığınız: {taken}.',
    slipCiteOnly: '{date} tarihinde, {time} saatinde {name} tarafından girildi.',
    slipCiteNone: '{date} tarihinde, {time} saatinde {name} tarafından girildi. Tuvi buna göre kalem önermedi.',
    takeAll: 'Hepsini aktarın',
    positions: 'Teklifin kalemleri',
    sumsNote:
      'Taralı kalemler öneridir ve ancak siz aktarınca sayılır. Program tam sentlerle hesaplar, her kalemde bir kez yuvarlar.',
    sumsNoteTaken: 'Program tam sentlerle hesaplar, her kalemde bir kez yuvarlar.',

    // Confirming on site
    onSite: 'Müşteri burada onaylasın',
    onSiteIntro:
      'Telefonu müşteriye verin: {name}. Müşteri kalemleri ve tutarı görür, adını yazar ve mavi düğmeyi basılı tutar.',
    onSiteWait: 'Sizi bekliyor',
    holdHint: 'Damgalamak için mavi düğmeyi yaklaşık bir saniye basılı tutun. Böylece kimse yanlışlıkla onaylamaz.',
    choosesAtHome: 'Bu teklifte her kalem seçmelidir. Teklifi gönderin: {name} kendi sayfasında seçer ve onaylar.',
    pendingBlocks: 'Önce sayılması gerekenleri aktarın: {n} öneri hâlâ bekliyor.',
    classNote: 'Kanıt sınıfı C: {firm} firmasının telefonunda, yerinde, ad ve saatle onaylandı.',
    classCopy: 'Onay, {name} adlı kişiye e-postayla gider; teklif oradan açılan kişisel sayfada görünür.',

    // Afterwards
    stampCode: '{number}, sürüm {version}. Sağlama toplamı {checksum}',
    doneHead: 'Onaylandı',
    doneText: '{number}, {date} tarihinde {name} tarafından onaylandı.',
    sentHead: '{date} tarihinde gönderildi',
    handedOverHead: '{date} tarihinde iletildi',
    declinedHead: '{date} tarihinde reddedildi',
    declinedText: '{number} reddedildi, {name}: “{reason}”.',
    expiredHead: 'Süresi {date} tarihinde doldu',
    expiredText: '{number} artık onaylanamaz: {name}. Sayfa, sürüm {version} olarak saklandı.',
    sentText: '{number} numaralı teklif onay bekliyor: {name}. Sayfa, sürüm {version} olarak saklandı.',
    seeClientPage: 'Müşterinin sayfası',
    toPick: 'Başka bir teklif',
  },
})

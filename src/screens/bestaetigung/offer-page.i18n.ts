import { defineWords, oneOr } from '@kavold/ui/core'

/** The words of the client's page of an offer. */
export const offerPageWords = defineWords({
  en: {
    title: 'Confirm the offer',
    titleOver: 'Your offer',
    lead: 'Offer {number} of {date} for {customer}. This link is valid until {until} and only for you, {name}.',
    leadOver: 'Offer {number} of {date} for {customer}. This link is only for you, {name}.',

    // Signs
    signWait: 'Waiting for you',
    signWaitBy: 'valid until {until}',
    signDone: 'Confirmed',
    signDoneBy: 'by {name}, {date}, {time}',
    signDeclined: 'Declined',
    signDeclinedBy: 'by {name}, {date}, with a reason',
    signExpired: 'Expired',
    signExpiredBy: 'it was valid until {until}',

    // Three answers; the small ones are for firms under the small-business scheme
    qaLabel: 'The main points in three answers',
    qaLabelOver: 'The main points',
    qWhat: 'What you confirm',
    qWhatDone: 'What you confirmed',
    qWhatOver: 'What was offered',
    qWhatOptional: 'Only optional lines: you choose which of them you want. They are in the offer below.',
    qWhatFallback: oneOr(
      '1 line: {titles}. Every line is in the offer below.',
      '{n} lines: {titles}. Every line is in the offer below.',
    ),
    qWhatSome: '{n} lines, among them {titles}. Every line is in the offer below.',
    qWhatChosen: 'You also chose: {titles}.',
    qCost: 'What it costs',
    qCostOver: 'What it would have cost',
    qCostNone: 'That depends on the lines that are chosen.',
    qCostPlain: '{gross} gross for the lines of the offer.',
    qCostPlainSmall: '{gross} for the lines of the offer.',
    qCostOption: '{gross} gross, with {options}.',
    qCostOptionSmall: '{gross}, with {options}.',
    qCostMore: '{firm} offers any additional work beforehand.',
    qNext: 'What happens next',
    nextDefault: 'will get in touch with a date.',
    nextTail: 'You receive the confirmation as a file. You pay after the invoice, never on this page.',

    // Sheet and optional lines
    straight: 'Straight to confirming',
    orRead: 'or read the offer first',
    positions: 'Lines of the offer',
    optionTitle: 'Add {title}',
    optionMeta: 'Optional line, {net} net. With it the offer costs {withGross} gross instead of {gross}.',
    optionMetaSmall: 'Optional line, {net}. With it the offer costs {withGross} instead of {gross}.',
    optionLabel: 'Add the optional line {title}',

    askHead: 'One more question?',
    askList: 'Your questions about this offer',

    // Decision
    holdHint: 'To stamp, hold the blue button for about a second. That way nobody confirms by mistake.',
    declineOpen: 'Decline the offer',
    pdf: 'View as PDF',
    declineHead: 'A reason helps {firm}',
    reasonLabel: 'Why do you decline?',
    declineSend: 'Send the refusal',
    declineNote: '{firm} reads the reason. Nothing else happens.',
    evidenceNote:
      'Your confirmation is stored with your name, the time, the version of the offer and the link code (evidence class B).',
    evidenceCopy: 'You get a copy by e-mail.',
    declinedSaid: 'Your refusal has arrived. {firm} reads your reason.',

    // After the decision
    stampCode: 'Version {version} of {date}, {choice}. Checksum {checksum}',
    choiceWith: oneOr('with the optional line, {gross}', 'with {n} of {total} optional lines, {gross}', 'total'),
    choiceWithout: oneOr('without the optional line, {gross}', 'without the optional lines, {gross}', 'total'),
    pdfDone: 'Confirmation as PDF',
    copyTo: 'A copy goes to {email}.',
    willCall: '{firm} will get in touch with a date.',
    declinedText: 'Your refusal has reached {firm}, with your reason.',
    declinedLink: 'The link stays readable until {until}.',
    expiredHead: 'This offer has expired',
    expiredText: 'It was valid until {until}. {firm} can extend it; ask here.',

    // No page to show
    draftHead: 'This offer has not been sent yet',
    draftText: 'The page of an offer exists only once {firm} has sent it.',
    missingHead: 'This offer does not exist',
    missingText: 'The link is wrong or no longer valid. Ask the firm that sent you the offer.',
  },

  de: {
    title: 'Angebot bestätigen',
    titleOver: 'Ihr Angebot',
    lead: 'Angebot {number} vom {date} für {customer}. Dieser Link gilt bis zum {until} und nur für Sie, {name}.',
    leadOver: 'Angebot {number} vom {date} für {customer}. Dieser Link gilt nur für Sie, {name}.',

    // Signs
    signWait: 'Wartet auf Sie',
    signWaitBy: 'gültig bis {until}',
    signDone: 'Bestätigt',
    signDoneBy: 'von {name}, {date}, {time}',
    signDeclined: 'Abgelehnt',
    signDeclinedBy: 'von {name}, {date}, mit Grund',
    signExpired: 'Abgelaufen',
    signExpiredBy: 'gültig war es bis {until}',

    // Three answers
    qaLabel: 'Das Wichtigste in drei Antworten',
    qaLabelOver: 'Das Wichtigste',
    qWhat: 'Was Sie bestätigen',
    qWhatDone: 'Was Sie bestätigt haben',
    qWhatOver: 'Was angeboten war',
    qWhatOptional: 'Nur Wahlpositionen: Sie entscheiden, welche Sie möchten. Sie stehen unten im Angebot.',
    qWhatFallback: oneOr(
      '1 Position: {titles}. Jede Position steht unten im Angebot.',
      '{n} Positionen: {titles}. Jede Position steht unten im Angebot.',
    ),
    qWhatSome: '{n} Positionen, darunter {titles}. Jede Position steht unten im Angebot.',
    qWhatChosen: 'Dazu haben Sie gewählt: {titles}.',
    qCost: 'Was es kostet',
    qCostOver: 'Was es gekostet hätte',
    qCostNone: 'Das hängt davon ab, welche Positionen gewählt werden.',
    qCostPlain: '{gross} brutto für die Positionen des Angebots.',
    qCostPlainSmall: '{gross} für die Positionen des Angebots.',
    qCostOption: '{gross} brutto, mit {options}.',
    qCostOptionSmall: '{gross}, mit {options}.',
    qCostMore: 'Zusätzliche Arbeiten bietet {firm} vorher an.',
    qNext: 'Was danach passiert',
    nextDefault: 'meldet sich mit einem Termin.',
    nextTail: 'Sie bekommen die Bestätigung als Datei. Bezahlt wird nach der Rechnung, nie auf dieser Seite.',

    // Sheet and optional lines
    straight: 'Direkt zum Bestätigen',
    orRead: 'oder erst das Angebot lesen',
    positions: 'Positionen des Angebots',
    optionTitle: '{title} dazunehmen',
    optionMeta: 'Wahlposition, {net} netto. Mit ihr kostet das Angebot {withGross} brutto statt {gross}.',
    optionMetaSmall: 'Wahlposition, {net}. Mit ihr kostet das Angebot {withGross} statt {gross}.',
    optionLabel: 'Wahlposition {title} dazunehmen',

    askHead: 'Noch eine Frage?',
    askList: 'Ihre Fragen zu diesem Angebot',

    // Decision
    holdHint: 'Zum Stempeln halten Sie den blauen Knopf etwa eine Sekunde. So bestätigt niemand aus Versehen.',
    declineOpen: 'Angebot ablehnen',
    pdf: 'Als PDF ansehen',
    declineHead: 'Ein Grund hilft {firm}',
    reasonLabel: 'Warum lehnen Sie ab?',
    declineSend: 'Ablehnung senden',
    declineNote: '{firm} liest den Grund. Sonst geschieht nichts.',
    evidenceNote:
      'Ihre Bestätigung wird mit Name, Zeit, Version des Angebots und Link-Code gespeichert (Nachweisklasse B).',
    evidenceCopy: 'Sie bekommen eine Kopie per E-Mail.',
    declinedSaid: 'Ihre Ablehnung ist angekommen. {firm} liest Ihren Grund.',

    // After the decision
    stampCode: 'Version {version} vom {date}, {choice}. Prüfsumme {checksum}',
    choiceWith: oneOr('mit der Wahlposition, {gross}', 'mit {n} von {total} Wahlpositionen, {gross}', 'total'),
    choiceWithout: oneOr('ohne die Wahlposition, {gross}', 'ohne die Wahlpositionen, {gross}', 'total'),
    pdfDone: 'Bestätigung als PDF',
    copyTo: 'Eine Kopie geht an {email}.',
    willCall: '{firm} meldet sich mit einem Termin.',
    declinedText: 'Ihre Ablehnung ist bei {firm} angekommen, mit Ihrem Grund.',
    declinedLink: 'Der Link bleibt bis zum {until} lesbar.',
    expiredHead: 'Dieses Angebot ist abgelaufen',
    expiredText: 'Es galt bis zum {until}. {firm} kann es verlängern; fragen Sie hier nach.',

    // No page to show
    draftHead: 'Dieses Angebot ist noch nicht gesendet',
    draftText: 'Die Seite eines Angebots gibt es erst, wenn {firm} es gesendet hat.',
    missingHead: 'Dieses Angebot gibt es nicht',
    missingText:
      'Der Link stimmt nicht oder er gilt nicht mehr. Fragen Sie bei der Firma nach, die Ihnen das Angebot geschickt hat.',
  },

  tr: {
    title: 'Teklifi onaylayın',
    titleOver: 'Teklifiniz',
    lead: '{customer} için {date} tarihli {number} numaralı teklif. Bu bağlantı {until} tarihine kadar ve yalnızca sizin için geçerlidir: {name}.',
    leadOver:
      '{customer} için {date} tarihli {number} numaralı teklif. Bu bağlantı yalnızca sizin için geçerlidir: {name}.',

    // Signs
    signWait: 'Sizi bekliyor',
    signWaitBy: '{until} tarihine kadar geçerli',
    signDone: 'Onaylandı',
    signDoneBy: '{name} tarafından, {date}, {time}',
    signDeclined: 'Reddedildi',
    signDeclinedBy: '{name} tarafından, {date}, gerekçesiyle',
    signExpired: 'Süresi doldu',
    signExpiredBy: '{until} tarihine kadar geçerliydi',

    // Three answers
    qaLabel: 'Üç yanıtta en önemli noktalar',
    qaLabelOver: 'En önemli noktalar',
    qWhat: 'Neyi onaylıyorsunuz',
    qWhatDone: 'Neyi onayladınız',
    qWhatOver: 'Ne teklif edilmişti',
    qWhatOptional:
      'Yalnızca seçmeli kalemler: hangilerini istediğinizi siz belirlersiniz. Aşağıdaki teklifte yer alırlar.',
    qWhatFallback: '{n} kalem: {titles}. Bütün kalemler aşağıdaki teklifte yer alır.',
    qWhatSome: '{n} kalem, bazıları: {titles}. Bütün kalemler aşağıdaki teklifte yer alır.',
    qWhatChosen: 'Ayrıca seçtikleriniz: {titles}.',
    qCost: 'Ne kadar tutuyor',
    qCostOver: 'Ne kadar tutacaktı',
    qCostNone: 'Bu, hangi kalemlerin seçildiğine bağlıdır.',
    qCostPlain: 'Teklifin kalemleri için brüt {gross}.',
    qCostPlainSmall: 'Teklifin kalemleri için {gross}.',
    qCostOption: 'Brüt {gross}; buna dahil: {options}.',
    qCostOptionSmall: '{gross}; buna dahil: {options}.',
    qCostMore: '{firm} ek işler için önceden teklif verir.',
    qNext: 'Sonra ne olacak',
    nextDefault: 'randevu için sizinle iletişime geçer.',
    nextTail: 'Onayı dosya olarak alırsınız. Ödeme faturadan sonra yapılır, asla bu sayfada yapılmaz.',

    // Sheet and optional lines
    straight: 'Doğrudan onaylamaya geçin',
    orRead: 'ya da önce teklifi okuyun',
    positions: 'Teklifin kalemleri',
    optionTitle: 'Ekleyin: {title}',
    optionMeta: 'Seçmeli kalem, net {net}. Bu kalemle teklif brüt {gross} yerine {withGross} tutar.',
    optionMetaSmall: 'Seçmeli kalem, {net}. Bu kalemle teklif {gross} yerine {withGross} tutar.',
    optionLabel: 'Seçmeli kalemi ekleyin: {title}',

    askHead: 'Bir sorunuz daha mı var?',
    askList: 'Bu teklifle ilgili sorularınız',

    // Decision
    holdHint: 'Damgalamak için mavi düğmeyi yaklaşık bir saniye basılı tutun. Böylece kimse yanlışlıkla onaylamaz.',
    declineOpen: 'Teklifi reddedin',
    pdf: 'PDF olarak görüntüleyin',
    declineHead: 'Bir gerekçe {firm} firmasına yardımcı olur',
    reasonLabel: 'Neden reddediyorsunuz?',
    declineSend: 'Ret yanıtını gönderin',
    declineNote: '{firm} gerekçeyi okur. Başka bir şey olmaz.',
    evidenceNote:
      'Onayınız; adınız, saat, teklifin sürümü ve bağlantının koduyla birlikte kaydedilir (kanıt sınıfı B).',
    evidenceCopy: 'Bir kopyasını e-postayla alırsınız.',
    declinedSaid: 'Ret yanıtınız ulaştı. {firm} gerekçenizi okur.',

    // After the decision
    stampCode: 'Sürüm {version}: {date}, {choice}. Sağlama toplamı {checksum}',
    choiceWith: oneOr('seçmeli kalemle, {gross}', '{total} seçmeli kalemin {n} tanesiyle, {gross}', 'total'),
    choiceWithout: oneOr('seçmeli kalem olmadan, {gross}', 'seçmeli kalemler olmadan, {gross}', 'total'),
    pdfDone: 'Onayı PDF olarak alın',
    copyTo: 'Bir kopyası {email} adresine gider.',
    willCall: '{firm} randevu için sizinle iletişime geçer.',
    declinedText: 'Ret yanıtınız gerekçenizle birlikte {firm} firmasına ulaştı.',
    declinedLink: 'Bağlantı {until} tarihine kadar okunabilir.',
    expiredHead: 'Bu teklifin süresi doldu',
    expiredText: '{until} tarihine kadar geçerliydi. {firm} süreyi uzatabilir; buradan sorabilirsiniz.',

    // No page to show
    draftHead: 'Bu teklif henüz gönderilmedi',
    draftText: 'Bir teklifin sayfası, {firm} teklifi gönderdiğinde oluşur.',
    missingHead: 'Böyle bir teklif yok',
    missingText: 'Bağlantı yanlış ya da artık geçerli değil. Size teklifi gönderen firmaya sorun.',
  },
})

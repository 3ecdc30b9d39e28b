import { defineWords, oneOr } from '@kavold/ui/core'

/** The words of the client's page of an invoice. */
export const invoicePageWords = defineWords({
  en: {
    title: 'Your invoice',
    lead: 'Invoice {number} of {date} for {customer}. This link is only for you, {name}.',
    pageNote:
      'This page shows {content}. Every opening and every download is in the history of the invoice at {firm}, without your access data and without tracking.',

    content: 'the invoice, the bank details and your questions',
    contentOver: 'the invoice and your questions',

    // Signs
    signLate: 'Due since {due}',
    signLateBy: '{days} past the due date{reminder}',
    reminders: oneOr(', one reminder of {date}', ', {n} reminders, the last of {date}'),
    nDays: oneOr('1 day', '{n} days'),
    signOpen: 'Due on {due}',
    signOpenBy: '{days} until the due date',
    restBy: 'still open of {gross}',
    signPaid: 'Paid',
    signPaidAhead: 'Payment received',
    signPaidBy: 'on {date}, thank you',
    signCancelled: 'Cancelled',
    signCancelledBy: 'with {number}, {date}',

    // Answers
    qaLabel: 'The main points in three answers',
    qaLabelPaid: 'The main points',
    qPay: 'What you pay',
    qPaid: 'What you paid',
    qPayText: '{gross}, invoice of {date}: {title}. Every line is on the sheet below.',
    qPayTextPlain: '{gross}, invoice of {date}. Every line is on the sheet below.',
    qPayRest: '{due} is still open: {received} of the {gross} have arrived. Every line is on the sheet below.',
    qPaidAhead: oneOr(
      'Your payment of {amount} of {date} has arrived. It covers this invoice. There is nothing more to do.',
      'Your {n} payments of {amount} in all have arrived, the last one of {date}. They cover this invoice. There is nothing more to do.',
    ),
    qWhen: 'Until when',
    qWhenOver: 'When it was paid',
    qWhenLate:
      'The due date was {due}. Have you paid already? Then there is nothing more to do: a transfer takes one or two banking days, and {firm} matches the payment by hand.',
    qWhenOpen: 'Payable by {due} without deduction.',
    qWhenPaid: 'The invoice was paid on {date}. There is nothing more to do.',
    qWhere: 'Where to and with what',
    qWhereText:
      'To the account below, with the invoice number {number} as the purpose. That is how the payment finds its invoice.',

    // Further invoices for the same work
    replacesHead: 'This invoice replaces {old}',
    replacesText:
      'The invoice {old} of {issued} was cancelled on {date} with the cancellation invoice {cancel}, reason: {reason}. {pay}All the sheets stay readable.',
    replacesPay: 'Please pay only this invoice. ',
    cancelledHead: 'This invoice was cancelled',
    cancelledText: '{number} was cancelled on {date} with {cancel}. You do not have to pay anything.',
    cancelledNew: ' {number} takes its place.',

    // Bank details and payment code
    bankHead: 'Transfer',
    recipient: 'Recipient',
    iban: 'IBAN',
    bic: 'BIC',
    amountLabel: 'Amount',
    purpose: 'Purpose',
    copyIban: 'Copy the IBAN',
    copyAmount: 'Copy the amount',
    copyPurpose: 'Copy the purpose',
    copiedIban: 'IBAN copied.',
    copiedAmount: 'Amount copied: {amount}.',
    copiedPurpose: 'Purpose copied: {number}.',
    copyFailed: 'Nothing was copied: your browser does not allow it here. Select the text and copy it yourself.',
    codeLabel: 'Code for the banking app with recipient, IBAN, amount and purpose',
    codeCaption: 'Code for the banking app: transfer, scan the code, all four details are filled in.',
    nothingPaid:
      'Nothing is paid on this page. You transfer as usual at your bank. Kavold Parvi does not move money, collects nothing and never asks for access data.',

    // Sheet
    issuedChip: 'issued on {date}, cannot be changed',
    pdf: 'PDF',
    eInvoice: 'E-invoice',
    eInvoiceSaid:
      '{number} as an e-invoice: the same figures as on the sheet, as XRechnung or ZUGFeRD. The sample data produce no file.',
    sheetLabel: 'Lines of the invoice',

    askHead: 'A question about the invoice?',
    askList: 'Your questions about this invoice',

    // No page to show
    draftHead: 'This invoice has not been issued yet',
    draftText: 'The page of an invoice exists only once {firm} has issued it.',
    missingHead: 'This invoice does not exist',
    missingText: 'The link is wrong or no longer valid. Ask the firm that sent you the invoice.',
  },

  de: {
    title: 'Ihre Rechnung',
    lead: 'Rechnung {number} vom {date} für {customer}. Dieser Link gilt nur für Sie, {name}.',
    pageNote:
      'Diese Seite zeigt {content}. Jedes Öffnen und jedes Herunterladen steht bei {firm} im Verlauf der Rechnung, ohne Ihre Zugangsdaten und ohne Tracking.',
    content: 'die Rechnung, die Bankverbindung und Ihre Fragen',
    contentOver: 'die Rechnung und Ihre Fragen',

    // Signs
    signLate: 'Fällig seit {due}',
    signLateBy: '{days} über dem Zahlungsziel{reminder}',
    reminders: oneOr(', eine Erinnerung vom {date}', ', {n} Erinnerungen, die letzte vom {date}'),
    nDays: oneOr('1 Tag', '{n} Tage'),
    signOpen: 'Fällig am {due}',
    signOpenBy: '{days} bis zum Zahlungsziel',
    restBy: 'noch offen von {gross}',
    signPaid: 'Bezahlt',
    signPaidAhead: 'Zahlung eingegangen',
    signPaidBy: 'am {date}, vielen Dank',
    signCancelled: 'Storniert',
    signCancelledBy: 'mit {number}, {date}',

    // Answers
    qaLabel: 'Das Wichtigste in drei Antworten',
    qaLabelPaid: 'Das Wichtigste',
    qPay: 'Was Sie zahlen',
    qPaid: 'Was Sie bezahlt haben',
    qPayText: '{gross}, Rechnung vom {date}: {title}. Jede Position steht unten auf dem Blatt.',
    qPayTextPlain: '{gross}, Rechnung vom {date}. Jede Position steht unten auf dem Blatt.',
    qPayRest:
      '{due} sind noch offen: {received} von {gross} sind eingegangen. Jede Position steht unten auf dem Blatt.',
    qPaidAhead: oneOr(
      'Ihre Zahlung über {amount} vom {date} ist eingegangen. Sie deckt diese Rechnung. Sie müssen nichts mehr tun.',
      'Ihre {n} Zahlungen über zusammen {amount} sind eingegangen, die letzte vom {date}. Sie decken diese Rechnung. Es ist nichts mehr zu tun.',
    ),
    qWhen: 'Bis wann',
    qWhenOver: 'Wann bezahlt wurde',
    qWhenLate:
      'Das Zahlungsziel war der {due}. Haben Sie schon überwiesen? Dann ist nichts weiter zu tun: eine Überweisung braucht ein bis zwei Bankarbeitstage, und {firm} ordnet den Eingang von Hand zu.',
    qWhenOpen: 'Zahlbar bis zum {due} ohne Abzug.',
    qWhenPaid: 'Die Rechnung wurde am {date} bezahlt. Es ist nichts weiter zu tun.',
    qWhere: 'Wohin und womit',
    qWhereText:
      'Auf das Konto unten, mit der Rechnungsnummer {number} als Verwendungszweck. So findet die Zahlung ihre Rechnung.',

    // Further invoices for the same work
    replacesHead: 'Diese Rechnung ersetzt {old}',
    replacesText:
      'Die Rechnung {old} vom {issued} wurde am {date} mit der Stornorechnung {cancel} aufgehoben, Grund: {reason}. {pay}Alle Blätter bleiben lesbar.',
    replacesPay: 'Bitte zahlen Sie nur diese Rechnung. ',
    cancelledHead: 'Diese Rechnung wurde storniert',
    cancelledText: '{number} wurde am {date} mit {cancel} aufgehoben. Sie müssen nichts zahlen.',
    cancelledNew: ' An ihre Stelle tritt {number}.',

    // Bank details and payment code
    bankHead: 'Überweisung',
    recipient: 'Empfänger',
    iban: 'IBAN',
    bic: 'BIC',
    amountLabel: 'Betrag',
    purpose: 'Verwendungszweck',
    copyIban: 'IBAN kopieren',
    copyAmount: 'Betrag kopieren',
    copyPurpose: 'Zweck kopieren',
    copiedIban: 'IBAN kopiert.',
    copiedAmount: 'Betrag kopiert: {amount}.',
    copiedPurpose: 'Verwendungszweck kopiert: {number}.',
    copyFailed:
      'Nichts wurde kopiert: Ihr Browser lässt es hier nicht zu. Markieren Sie den Text und kopieren Sie ihn selbst.',
    codeLabel: 'Code für die Banking-App mit Empfänger, IBAN, Betrag und Verwendungszweck',
    codeCaption: 'Code für die Banking-App: Überweisung, Code scannen, alle vier Angaben sind ausgefüllt.',
    nothingPaid:
      'Auf dieser Seite wird nichts bezahlt. Sie überweisen wie gewohnt bei Ihrer Bank. Kavold Parvi bewegt kein Geld, zieht nichts ein und fragt nie nach Zugangsdaten.',

    // Sheet
    issuedChip: 'ausgestellt am {date}, unveränderbar',
    pdf: 'PDF',
    eInvoice: 'E-Rechnung',
    eInvoiceSaid:
      '{number} als E-Rechnung: dieselben Zahlen wie auf dem Blatt, als XRechnung oder ZUGFeRD. In den Musterdaten entsteht keine Datei.',
    sheetLabel: 'Positionen der Rechnung',

    askHead: 'Eine Frage zur Rechnung?',
    askList: 'Ihre Fragen zu dieser Rechnung',

    // No page to show
    draftHead: 'Diese Rechnung ist noch nicht ausgestellt',
    draftText: 'Die Seite einer Rechnung gibt es erst, wenn {firm} sie ausgestellt hat.',
    missingHead: 'Diese Rechnung gibt es nicht',
    missingText:
      'Der Link stimmt nicht oder er gilt nicht mehr. Fragen Sie bei der Firma nach, die Ihnen die Rechnung geschickt hat.',
  },

  tr: {
    title: 'Faturanız',
    lead: '{customer} için {date} tarihli {number} numaralı fatura. Bu bağlantı yalnızca sizin için geçerlidir: {name}.',
    pageNote:
      'Bu sayfa {content} gösterir. Her açılış ve her indirme {firm} firmasında faturanın geçmişinde yer alır; erişim verileriniz kaydedilmez, sizi izleyen bir araç kullanılmaz.',
    content: 'faturayı, banka bilgilerini ve sorularınızı',
    contentOver: 'faturayı ve sorularınızı',

    // Signs
    signLate: 'Vadesi geçti: {due}',
    signLateBy: 'son ödeme tarihinin üzerinden {days} geçti{reminder}',
    reminders: oneOr(', {date} tarihli bir hatırlatma', ', {n} hatırlatma, sonuncusu {date} tarihli'),
    nDays: '{n} gün',
    signOpen: 'Son ödeme tarihi {due}',
    signOpenBy: 'son ödeme tarihine {days} kaldı',
    restBy: '{gross} tutardan açık kalan',
    signPaid: 'Ödendi',
    signPaidAhead: 'Ödeme ulaştı',
    signPaidBy: '{date} tarihinde, teşekkür ederiz',
    signCancelled: 'İptal edildi',
    signCancelledBy: '{number} ile, {date}',

    // Answers
    qaLabel: 'Üç yanıtta en önemli noktalar',
    qaLabelPaid: 'En önemli noktalar',
    qPay: 'Ne ödüyorsunuz',
    qPaid: 'Ne ödediniz',
    qPayText: '{gross}, {date} tarihli fatura: {title}. Bütün kalemler aşağıdaki sayfada yer alır.',
    qPayTextPlain: '{gross}, {date} tarihli fatura. Bütün kalemler aşağıdaki sayfada yer alır.',
    qPayRest: '{due} henüz açık: {gross} tutarın {received} kadarı geldi. Bütün kalemler aşağıdaki sayfada yer alır.',
    qPaidAhead: oneOr(
      '{date} tarihli {amount} tutarındaki ödemeniz ulaştı. Bu faturayı karşılıyor. Yapmanız gereken başka bir şey yok.',
      'Toplam {amount} tutarındaki {n} ödemeniz ulaştı, sonuncusu {date} tarihli. Bu faturayı karşılıyorlar. Yapmanız gereken başka bir şey yok.',
    ),
    qWhen: 'Ne zamana kadar',
    qWhenOver: 'Ne zaman ödendi',
    qWhenLate:
      'Son ödeme tarihi {due} idi. Ödemeyi yaptınız mı? O zaman yapmanız gereken başka bir şey yok: havale bir ya da iki banka iş günü sürer ve {firm} gelen ödemeyi elle eşleştirir.',
    qWhenOpen: '{due} tarihine kadar kesinti yapılmadan ödenir.',
    qWhenPaid: 'Fatura {date} tarihinde ödendi. Yapmanız gereken başka bir şey yok.',
    qWhere: 'Nereye ve hangi açıklamayla',
    qWhereText: 'Aşağıdaki hesaba, açıklama olarak {number} fatura numarasıyla. Ödeme böylece kendi faturasını bulur.',

    // Further invoices for the same work
    replacesHead: 'Bu fatura {old} numaralı faturanın yerine geçer',
    replacesText:
      '{issued} tarihli {old} numaralı fatura, {date} tarihinde {cancel} numaralı iptal faturasıyla iptal edildi, neden: {reason}. {pay}Bütün sayfalar okunabilir kalır.',
    replacesPay: 'Lütfen yalnızca bu faturayı ödeyin. ',
    cancelledHead: 'Bu fatura iptal edildi',
    cancelledText:
      '{number} numaralı fatura, {date} tarihinde {cancel} ile iptal edildi. Hiçbir şey ödemeniz gerekmez.',
    cancelledNew: ' Yerine {number} numaralı fatura geçer.',

    // Bank details and payment code
    bankHead: 'Havale',
    recipient: 'Alıcı',
    iban: 'IBAN',
    bic: 'BIC',
    amountLabel: 'Tutar',
    purpose: 'Açıklama',
    copyIban: 'IBAN’ı kopyalayın',
    copyAmount: 'Tutarı kopyalayın',
    copyPurpose: 'Açıklamayı kopyalayın',
    copiedIban: 'IBAN kopyalandı.',
    copiedAmount: 'Tutar kopyalandı: {amount}.',
    copiedPurpose: 'Açıklama kopyalandı: {number}.',
    copyFailed: 'Hiçbir şey kopyalanmadı: tarayıcınız burada izin vermiyor. Metni seçip kendiniz kopyalayın.',
    codeLabel: 'Banka uygulaması için alıcı, IBAN, tutar ve açıklama içeren kod',
    codeCaption: 'Banka uygulaması için kod: havaleyi seçin, kodu okutun, dört bilgi de doldurulur.',
    nothingPaid:
      'Bu sayfada ödeme yapılmaz. Havaleyi her zamanki gibi bankanızdan yaparsınız. Kavold Parvi para aktarmaz, tahsilat yapmaz ve hiçbir zaman erişim verilerinizi sormaz.',

    // Sheet
    issuedChip: '{date} tarihinde kesildi, değiştirilemez',
    pdf: 'PDF',
    eInvoice: 'E-fatura',
    eInvoiceSaid:
      'E-fatura olarak {number}: sayfadakiyle aynı rakamlar, XRechnung ya da ZUGFeRD biçiminde. Örnek verilerle dosya oluşmaz.',
    sheetLabel: 'Faturanın kalemleri',

    askHead: 'Faturayla ilgili bir sorunuz mu var?',
    askList: 'Bu faturayla ilgili sorularınız',

    // No page to show
    draftHead: 'Bu fatura henüz kesilmedi',
    draftText: 'Bir faturanın sayfası, {firm} faturayı kestiğinde oluşur.',
    missingHead: 'Böyle bir fatura yok',
    missingText: 'Bağlantı yanlış ya da artık geçerli değil. Size faturayı gönderen firmaya sorun.',
  },
})

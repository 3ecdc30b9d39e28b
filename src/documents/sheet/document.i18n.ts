/*
 * Holds the texts of the documents in three languages under the same keys, with places in braces
 * that are filled later. Letters are put together once, when the module loads: `letterWith` fixes
 * the closing of a language, and the function it returns wraps each text in greeting, closing and
 * owner. The sharing functions build on that and give a form for one paper and a form for several.
 * The order of filling matters for a partly paid invoice: `namingTheRest` first swaps `{gross}`
 * for `grossAndRest`, and only then can the amounts go in, so those templates must keep `{gross}`
 * spelled exactly so.
 */
import { defineWords, oneOr } from '@kavold/ui/core'

/** A letter or mail with its lines: whoever writes one adds the text between greeting and closing. */
const letterWith =
  <const Closing extends string>(closing: Closing) =>
  <const Text extends string>(text: Text) =>
    `{greeting}\n\n${text}\n\n${closing},\n{owner}` as const

/**
 * The closing goes in without its comma, since `letterWith` adds one. `letterEn('Thank you.')`
 * gives `{greeting}\n\nThank you.\n\nKind regards,\n{owner}`. `protocolClosing` spells the same
 * closing and owner line by hand, so a new closing has to be changed there too. In the offer mails
 * `{about}` stands right against the word before it, because `mailOfferAbout` brings its own
 * blank: "our offer{about}:" becomes "our offer “{title}”:", and with nothing in that place it
 * would still read "our offer:".
 */
const letterEn = letterWith('Kind regards')
/**
 * German goes on in lower case after a greeting that ends in a comma, so the texts given to this
 * function begin with a small letter, as in "anbei unsere Rechnung", and so do the openings of
 * `sharingDe`. Of a partly paid invoice, "über {gross}, fällig am {due}" becomes "über {gross}
 * (davon {rest} offen), fällig am {due}": the words around `{gross}` have to read well with and
 * without the brackets. `replace` with a string changes the first match only, so a second
 * `{gross}` in the same letter would stay without the rest.
 */
const letterDe = letterWith('Freundliche Grüße')
/**
 * Turkish puts the parts of a sentence in another order, so its texts can't be changed by analogy
 * with the other two. The title of an offer is a sentence of its own here: "Teklifimiz
 * ektedir.{about} Tutar:" takes ` Konu: {title}.` with a blank in front and a full stop behind,
 * and reads on without a gap if that place is empty. Dates stand before "tarihinde", "tarihli" or
 * "tarihine", which carry the ending, so a filled date needs none of its own.
 */
const letterTr = letterWith('Saygılarımızla')

/**
 * `oneOr` gets two finished letters instead of one letter with a changing word, because more than
 * the noun differs: "1 paper, with its validity" against "{n} papers, each with its validity".
 * Whatever is reworded in one form must be reworded in the other. The count goes in as `{n}`;
 * `payWithin` names its count `days` instead and therefore passes that name as a third argument.
 * An opening may bring a place of its own: with "Here are our credentials for “{about}”:" the
 * letter needs `{about}` filled besides `{until}`, the greeting and the owner.
 */
const sharingEn = <const Opening extends string>(opening: Opening) =>
  oneOr(
    letterEn(
      `${opening} 1 paper from our firm’s folder, with its validity. The link is valid until {until} and only for you.`,
    ),
    letterEn(
      `${opening} {n} papers from our firm’s folder, each with its validity. The link is valid until {until} and only for you.`,
    ),
  )

/**
 * Here too both forms are whole letters, since the pronoun changes with the noun: "1 Papier, mit
 * seiner Gültigkeit" against "{n} Papiere, jedes mit seiner Gültigkeit". The opening must end in a
 * colon and have no blank behind it, because the template puts one there: "hier sind unsere
 * Nachweise:" continues as "hier sind unsere Nachweise: 1 Papier aus unserer Betriebsmappe". The
 * `const` type parameter keeps the exact opening in the type, so that the finished letter is typed
 * by its text and not merely as a string.
 */
const sharingDe = <const Opening extends string>(opening: Opening) =>
  oneOr(
    letterDe(
      `${opening} 1 Papier aus unserer Betriebsmappe, mit seiner Gültigkeit. Der Link gilt bis zum {until} und nur für Sie.`,
    ),
    letterDe(
      `${opening} {n} Papiere aus unserer Betriebsmappe, jedes mit seiner Gültigkeit. Der Link gilt bis zum {until} und nur für Sie.`,
    ),
  )

/**
 * The noun stays the same after a number in Turkish, "1 belge" and "{n} belge", and only "her
 * biri" marks the form for several papers. That is also why `payWithin` is a plain text in Turkish
 * while English and German give two forms: a key may differ between the languages in this. `{n}`
 * and `{until}` have no dollar sign before them, so the template leaves them as places to fill,
 * while `${opening}` is put in at once.
 */
const sharingTr = <const Opening extends string>(opening: Opening) =>
  oneOr(
    letterTr(
      `${opening} şirket klasörümüzden 1 belge, geçerliliğiyle birlikte. Bağlantı {until} tarihine kadar ve yalnızca sizin için geçerlidir.`,
    ),
    letterTr(
      `${opening} şirket klasörümüzden {n} belge, her biri geçerliliğiyle birlikte. Bağlantı {until} tarihine kadar ve yalnızca sizin için geçerlidir.`,
    ),
  )

/** Every word that leaves the office: sheets, mails, letters. Read through `useDoc`, in the language of the documents. */
export const documentWords = defineWords({
  en: {
    offer: 'Offer',
    date: 'Date',
    validUntil: 'Valid until',
    object: 'Site',
    version: 'Version',
    draft: 'Draft',
    pos: 'No.',
    service: 'Item',
    qty: 'Quantity',
    unitPrice: 'Unit price',
    total: 'Total',
    optional: 'Optional',
    chosen: 'chosen',
    optionalNote: 'counts only if you choose it',
    qtyAt: '{qty} at {price} each',
    qtyAtFlat: '{qty} at {price}',
    net: 'Net',
    vat: 'VAT {rate}',
    vatOn: 'VAT {rate} on {net}',
    gross: 'Total amount',
    withOptional: oneOr(
      'With the optional line: {net} net, {vat} VAT, {gross} gross.',
      'With all optional lines: {net} net, {vat} VAT, {gross} gross.',
    ),
    withOptionalSmall: oneOr('With the optional line: {gross}.', 'With all optional lines: {gross}.'),
    smallBusiness: 'No VAT is shown, small business scheme.',
    phone: 'Phone',
    salutation_ms: 'Ms',
    salutation_mr: 'Mr',
    // A family is addressed by its name alone.
    salutation_family: '',
    owner: 'Owner {name}',
    iban: 'IBAN',
    bic: 'BIC',
    taxNumber: 'Tax number',
    sample: 'Sample data',

    invoice: 'Invoice',
    depositInvoice: 'Deposit invoice',
    finalInvoice: 'Final invoice',
    cancellation: 'Cancellation invoice',
    invoiceNumber: 'Invoice number',
    toBeAssigned: 'assigned when issued',
    servicePeriod: 'Service period',
    serviceDate: 'Service date',
    due: 'Due',
    toOffer: 'For offer',
    attachment: 'Attachment',
    timesheet: 'Timesheet',
    cancelsLine: 'For {number} of {date}',
    invoiceAmount: 'Invoice total',
    payment: 'Payment',
    payTerms: 'Payable {terms} without deduction to the account named below. Please quote the invoice number.',
    payUntil: 'by {date}',
    payWithin: oneOr('1 day after the invoice date', '{days} days after the invoice date', 'days'),
    payNow: 'immediately on receipt',
    finalLabel: 'Final invoice',
    finalNote: 'We deduct the deposit from the total in the final invoice.',
    note: 'Note',
    replacesNote: 'This invoice replaces {old}, cancelled with {cancellation} of {date}.',
    reason: 'Reason',
    lockIssued:
      'Issued on {date} at {time} by {name}. Number {number}, checksum {checksum}. This sheet does not change any more.',
    lockCancelled:
      'Cancelled on {date} at {time} by the cancellation invoice {number}. This sheet stays readable, with its checksum {checksum}.',
    lockCancellation:
      'Cancellation invoice for {number}, issued on {date} at {time} by {name}. Checksum {checksum}. This sheet does not change any more.',
    share: 'Share',
    orderTotal: 'Order total',
    shareOf: '{share} of {total} net',
    day: 'Day',
    activity: 'Activity',
    from: 'From',
    to: 'To',
    hours: 'Hours',
    tsFor: 'Attachment to the invoice to {customer}, page 2',
    tsRange: '{from} to {to}',
    tsSum: 'Total, recorded by {name}',
    tsNote:
      'Recorded with start and stop on the phone, rounded to quarter hours. The attachment belongs to the invoice and is fixed with it.',

    mailOfferSubject: 'Offer {number}',
    mailOfferBody: letterEn(
      'Please find attached our offer{about}: {gross} gross, that is {net} net. Through the link you see every line and confirm with a stamp, without an account. The offer is valid until {until}. Ask your questions right on the page.',
    ),
    mailOfferBodySmall: letterEn(
      'Please find attached our offer{about}: {gross}. Through the link you see every line and confirm with a stamp, without an account. The offer is valid until {until}. Ask your questions right on the page.',
    ),
    mailOfferBodyOptional: letterEn(
      'Please find attached our offer{about}. Through the link you choose the lines that you want and confirm with a stamp, without an account. The offer is valid until {until}. Ask your questions right on the page.',
    ),
    mailOfferAbout: ' “{title}”',
    mailOfferAttachment: 'Attachment: {number}.pdf. Link with code, valid until {until}.',
    mailInvoiceSubject: 'Invoice {number}',
    mailInvoiceBody: letterEn(
      'Please find attached our invoice {number} for {gross}, due on {due}. Through the link you see the sheet, download the PDF and the e-invoice and find our account details, without an account.',
    ),
    mailInvoicePaidBody: letterEn(
      'Please find attached our invoice {number} for {gross}. Your payment for it has already arrived, so there is nothing left to pay. Through the link you see the sheet and download the PDF and the e-invoice, without an account.',
    ),
    mailInvoiceAttachment: 'Attachment: {number}.pdf and e-invoice. Link with code.',
    mailMonthSubject: 'Month close {month}',
    mailMonthBody: letterEn(
      'Please find attached the package for {month}: DATEV booking batch, receipts and list. The link is valid for 30 days; we see in the read log when you open it. Ask your questions right on the page.',
    ),
    mailMonthAttachment: '{bookings} bookings, {files} files. Link with code, valid 30 days, with a read log.',
    mailShareSubject: 'Our credentials',
    mailShareSubjectAbout: 'Our credentials for your tender',
    mailShareBody: sharingEn('Here are our credentials:'),
    mailShareBodyAbout: sharingEn('Here are our credentials for “{about}”:'),
    mailShareBodyRequested: sharingEn('Here are the credentials you require for the tender “{about}”:'),
    mailShareFoot: 'Link with code. Every opening is in the log',
    mailRenewalSubject: 'Application: {title}',

    draftFollowUp: letterEn(
      'Our offer {number} for {gross} is still valid until {until}. Do you have any questions? We are glad to answer them.',
    ),
    draftInvoiceAnswer: letterEn(
      'Only invoice {number} for {gross} counts. We cancelled invoice {old} on {cancelledOn}, reason: {reason}. Please transfer only the amount of the new invoice.',
    ),
    draftInvoicePaidAnswer: letterEn(
      'Only invoice {number} for {gross} counts. We cancelled invoice {old} on {cancelledOn}, reason: {reason}. Your payment has already arrived, so there is nothing left to pay.',
    ),
    draftAdviser: letterEn(
      'For {month}, {open} items are still open before the close. For the card payment of {date} for {amount}, the inbox holds an invoice of the wholesaler that might fit.',
    ),
    draftAdviserOne: letterEn(
      'For {month}, {open} item is still open before the close. For the card payment of {date} for {amount}, the inbox holds an invoice of the wholesaler that might fit.',
    ),
    draftSubjectOffer: 'About your offer {number}',
    draftSubjectInvoice: 'Reply about {number}',
    draftSubjectMonth: 'Month package {month}',
    draftFootOffer: 'About offer {number}. It then also stands on the page of the offer',
    draftFootInvoice: 'Reply about {number}. It then also stands on the invoice page of the customer',
    draftFootMonth: 'By e-mail and in the conversation about the month',

    protocolIntro: 'This is what we agreed in our conversation on {date}:',
    protocolClosing: 'Kind regards,\n{owner}',

    grossAndRest: '{gross} (of which {rest} is open)',
    dunReminder: letterEn(
      'Perhaps it got lost: invoice {number} of {issued} for {gross} was due on {due}. We would be glad of a transfer in the next few days. If you have already paid, please disregard this letter.',
    ),
    dunFirst: letterEn(
      'Invoice {number} of {issued} for {gross} was due on {due}; we reminded you on {reminderOn}. Please transfer the amount by {payBy}.',
    ),
    dunSecond: letterEn(
      'Invoice {number} of {issued} for {gross} has been due since {due}. After the reminder of {reminderOn} and the letter of {firstOn} we ask you to transfer the amount by {payBy}.',
    ),
    dunSubjectReminder: 'Payment reminder, {number}',
    dunSubjectFirst: '1st reminder, {number}',
    dunSubjectSecond: '2nd reminder, {number}',
  },
  de: {
    offer: 'Angebot',
    date: 'Datum',
    validUntil: 'Gültig bis',
    object: 'Objekt',
    version: 'Version',
    draft: 'Entwurf',
    pos: 'Pos',
    service: 'Leistung',
    qty: 'Menge',
    unitPrice: 'Einzelpreis',
    total: 'Gesamt',
    optional: 'Wahlposition',
    chosen: 'gewählt',
    optionalNote: 'zählt nur, wenn Sie sie wählen',
    qtyAt: '{qty} zu je {price}',
    qtyAtFlat: '{qty} zu {price}',
    net: 'Netto',
    vat: 'Umsatzsteuer {rate}',
    vatOn: 'Umsatzsteuer {rate} auf {net}',
    gross: 'Gesamtbetrag',
    withOptional: oneOr(
      'Mit Wahlposition: {net} netto, {vat} Umsatzsteuer, {gross} brutto.',
      'Mit allen Wahlpositionen: {net} netto, {vat} Umsatzsteuer, {gross} brutto.',
    ),
    withOptionalSmall: oneOr('Mit Wahlposition: {gross}.', 'Mit allen Wahlpositionen: {gross}.'),
    smallBusiness: 'Kein Ausweis von Umsatzsteuer nach § 19 UStG.',
    phone: 'Telefon',
    salutation_ms: 'Frau',
    salutation_mr: 'Herrn',
    salutation_family: 'Familie',
    owner: 'Inhaberin {name}',
    iban: 'IBAN',
    bic: 'BIC',
    taxNumber: 'Steuernummer',
    sample: 'Musterdaten',

    invoice: 'Rechnung',
    depositInvoice: 'Abschlagsrechnung',
    finalInvoice: 'Schlussrechnung',
    cancellation: 'Stornorechnung',
    invoiceNumber: 'Rechnungsnummer',
    toBeAssigned: 'wird vergeben',
    servicePeriod: 'Leistungszeitraum',
    serviceDate: 'Leistungsdatum',
    due: 'Fällig',
    toOffer: 'Zum Angebot',
    attachment: 'Anlage',
    timesheet: 'Stundenzettel',
    cancelsLine: 'Zu {number} vom {date}',
    invoiceAmount: 'Rechnungsbetrag',
    payment: 'Zahlung',
    payTerms: 'Zahlbar {terms} ohne Abzug auf das unten genannte Konto. Bitte geben Sie die Rechnungsnummer an.',
    payUntil: 'bis zum {date}',
    payWithin: oneOr('1 Tag nach Rechnungsdatum', '{days} Tage nach Rechnungsdatum', 'days'),
    payNow: 'sofort nach Erhalt',
    finalLabel: 'Schlussrechnung',
    finalNote: 'Den Abschlag ziehen wir in der Schlussrechnung vom Gesamtbetrag ab.',
    note: 'Hinweis',
    replacesNote: 'Diese Rechnung ersetzt {old}, storniert mit {cancellation} vom {date}.',
    reason: 'Grund',
    lockIssued:
      'Ausgestellt am {date} um {time} von {name}. Nummer {number}, Prüfsumme {checksum}. Dieses Blatt ändert sich nicht mehr.',
    lockCancelled:
      'Storniert am {date} um {time} durch die Stornorechnung {number}. Dieses Blatt bleibt lesbar, mit seiner Prüfsumme {checksum}.',
    lockCancellation:
      'Stornorechnung zu {number}, ausgestellt am {date} um {time} von {name}. Prüfsumme {checksum}. Dieses Blatt ändert sich nicht mehr.',
    share: 'Anteil',
    orderTotal: 'Auftragssumme',
    shareOf: '{share} von {total} netto',
    day: 'Tag',
    activity: 'Tätigkeit',
    from: 'Von',
    to: 'Bis',
    hours: 'Stunden',
    tsFor: 'Anlage zur Rechnung an {customer}, Seite 2',
    tsRange: '{from} bis {to}',
    tsSum: 'Summe, erfasst von {name}',
    tsNote:
      'Erfasst mit Start und Stopp am Telefon, auf Viertelstunden gerundet. Die Anlage gehört zur Rechnung und wird mit ihr festgeschrieben.',

    mailOfferSubject: 'Angebot {number}',
    mailOfferBody: letterDe(
      'anbei unser Angebot{about}: {gross} brutto, das sind {net} netto. Über den Link sehen Sie jede Position und bestätigen mit einem Stempel, ohne Konto. Das Angebot gilt bis zum {until}. Fragen stellen Sie direkt auf der Seite.',
    ),
    mailOfferBodySmall: letterDe(
      'anbei unser Angebot{about}: {gross}. Über den Link sehen Sie jede Position und bestätigen mit einem Stempel, ohne Konto. Das Angebot gilt bis zum {until}. Fragen stellen Sie direkt auf der Seite.',
    ),
    mailOfferBodyOptional: letterDe(
      'anbei unser Angebot{about}. Über den Link wählen Sie die Positionen, die Sie möchten, und bestätigen mit einem Stempel, ohne Konto. Das Angebot gilt bis zum {until}. Fragen stellen Sie direkt auf der Seite.',
    ),
    mailOfferAbout: ' „{title}“',
    mailOfferAttachment: 'Anhang: {number}.pdf. Link mit Code, gültig bis {until}.',
    mailInvoiceSubject: 'Rechnung {number}',
    mailInvoiceBody: letterDe(
      'anbei unsere Rechnung {number} über {gross}, fällig am {due}. Über den Link sehen Sie das Blatt, laden das PDF und die E-Rechnung und finden unsere Kontodaten, ohne Konto.',
    ),
    mailInvoicePaidBody: letterDe(
      'anbei unsere Rechnung {number} über {gross}. Ihre Zahlung dafür ist schon eingegangen, es ist nichts mehr zu zahlen. Über den Link sehen Sie das Blatt und laden das PDF und die E-Rechnung, ohne Konto.',
    ),
    mailInvoiceAttachment: 'Anhang: {number}.pdf und E-Rechnung. Link mit Code.',
    mailMonthSubject: 'Monatsabschluss {month}',
    mailMonthBody: letterDe(
      'anbei das Paket für den {month}: DATEV-Buchungsstapel, Belege und Liste. Der Link ist 30 Tage gültig; wir sehen im Leseprotokoll, wann Sie ihn öffnen. Fragen stellen Sie direkt auf der Seite.',
    ),
    mailMonthAttachment: '{bookings} Buchungen, {files} Dateien. Link mit Code, gültig 30 Tage, mit Leseprotokoll.',
    mailShareSubject: 'Unsere Nachweise',
    mailShareSubjectAbout: 'Unsere Nachweise für Ihre Vergabe',
    mailShareBody: sharingDe('hier sind unsere Nachweise:'),
    mailShareBodyAbout: sharingDe('hier sind unsere Nachweise für „{about}“:'),
    mailShareBodyRequested: sharingDe('hier sind die Nachweise, die Sie für die Vergabe „{about}“ verlangen:'),
    mailShareFoot: 'Link mit Code. Jedes Öffnen steht im Protokoll',
    mailRenewalSubject: 'Antrag: {title}',

    draftFollowUp: letterDe(
      'unser Angebot {number} über {gross} gilt noch bis zum {until}. Haben Sie Fragen dazu? Wir beantworten sie gern.',
    ),
    draftInvoiceAnswer: letterDe(
      'es gilt nur die Rechnung {number} über {gross}. Die Rechnung {old} haben wir am {cancelledOn} storniert, Grund: {reason}. Bitte überweisen Sie nur den Betrag der neuen Rechnung.',
    ),
    draftInvoicePaidAnswer: letterDe(
      'es gilt nur die Rechnung {number} über {gross}. Die Rechnung {old} haben wir am {cancelledOn} storniert, Grund: {reason}. Ihre Zahlung ist schon eingegangen, es ist nichts mehr zu zahlen.',
    ),
    draftAdviser: letterDe(
      'für den {month} sind vor dem Abschluss noch {open} Posten offen. Zur Kartenzahlung vom {date} über {amount} liegt im Posteingang eine Rechnung des Großhandels, die passen könnte.',
    ),
    draftAdviserOne: letterDe(
      'für den {month} ist vor dem Abschluss noch {open} Posten offen. Zur Kartenzahlung vom {date} über {amount} liegt im Posteingang eine Rechnung des Großhandels, die passen könnte.',
    ),
    draftSubjectOffer: 'Zu Ihrem Angebot {number}',
    draftSubjectInvoice: 'Antwort zu {number}',
    draftSubjectMonth: 'Monatspaket {month}',
    draftFootOffer: 'Zum Angebot {number}. Steht danach auch auf der Seite des Angebots',
    draftFootInvoice: 'Antwort zu {number}. Steht danach auch auf der Rechnungsseite des Kunden',
    draftFootMonth: 'Per E-Mail und im Gespräch zum Monat',

    protocolIntro: 'Das haben wir im Gespräch am {date} vereinbart:',
    protocolClosing: 'Freundliche Grüße,\n{owner}',

    grossAndRest: '{gross} (davon {rest} offen)',
    dunReminder: letterDe(
      'vielleicht ist sie untergegangen: Die Rechnung {number} vom {issued} über {gross} war am {due} fällig. Wir freuen uns über eine Überweisung in den nächsten Tagen. Falls Sie schon gezahlt haben, ist dieses Schreiben erledigt.',
    ),
    dunFirst: letterDe(
      'die Rechnung {number} vom {issued} über {gross} war am {due} fällig; am {reminderOn} haben wir daran erinnert. Bitte überweisen Sie den Betrag bis zum {payBy}.',
    ),
    dunSecond: letterDe(
      'die Rechnung {number} vom {issued} über {gross} ist seit dem {due} fällig. Nach der Erinnerung vom {reminderOn} und der Mahnung vom {firstOn} bitten wir Sie, den Betrag bis zum {payBy} zu überweisen.',
    ),
    dunSubjectReminder: 'Zahlungserinnerung, {number}',
    dunSubjectFirst: '1. Mahnung, {number}',
    dunSubjectSecond: '2. Mahnung, {number}',
  },
  tr: {
    offer: 'Teklif',
    date: 'Tarih',
    validUntil: 'Geçerlilik sonu',
    object: 'İşin yeri',
    version: 'Sürüm',
    draft: 'Taslak',
    pos: 'No.',
    service: 'Hizmet',
    qty: 'Miktar',
    unitPrice: 'Birim fiyat',
    total: 'Toplam',
    optional: 'Seçmeli kalem',
    chosen: 'seçildi',
    optionalNote: 'yalnızca siz seçerseniz sayılır',
    qtyAt: '{qty}, birim fiyatı {price}',
    qtyAtFlat: '{qty}, {price}',
    net: 'Net',
    vat: 'KDV {rate}',
    vatOn: '{net} üzerinden KDV {rate}',
    gross: 'Toplam tutar',
    withOptional: oneOr(
      'Seçmeli kalemle birlikte: net {net}, KDV {vat}, brüt {gross}.',
      'Tüm seçmeli kalemlerle birlikte: net {net}, KDV {vat}, brüt {gross}.',
    ),
    withOptionalSmall: oneOr('Seçmeli kalemle birlikte: {gross}.', 'Tüm seçmeli kalemlerle birlikte: {gross}.'),
    smallBusiness: 'Küçük işletme kuralı (§ 19 UStG) uyarınca KDV gösterilmez.',
    phone: 'Telefon',
    salutation_ms: 'Sayın',
    salutation_mr: 'Sayın',
    salutation_family: 'Sayın',
    owner: 'İşletme sahibi {name}',
    iban: 'IBAN',
    bic: 'BIC',
    taxNumber: 'Vergi numarası',
    sample: 'Örnek veriler',

    invoice: 'Fatura',
    depositInvoice: 'Avans faturası',
    finalInvoice: 'Nihai fatura',
    cancellation: 'İptal faturası',
    invoiceNumber: 'Fatura numarası',
    toBeAssigned: 'kesilirken verilir',
    servicePeriod: 'Hizmet dönemi',
    serviceDate: 'Hizmet tarihi',
    due: 'Son ödeme tarihi',
    toOffer: 'İlgili teklif',
    attachment: 'Ek',
    timesheet: 'Puantaj',
    cancelsLine: '{date} tarihli {number} numaralı fatura için',
    invoiceAmount: 'Fatura tutarı',
    payment: 'Ödeme',
    payTerms:
      'Lütfen tutarı {terms}, kesinti yapmadan aşağıda belirtilen hesaba havale edin ve fatura numarasını belirtin.',
    payUntil: '{date} tarihine kadar',
    payWithin: 'fatura tarihinden itibaren {days} gün içinde',
    payNow: 'faturayı alır almaz',
    finalLabel: 'Nihai fatura',
    finalNote: 'Avansı nihai faturada toplam tutardan düşeriz.',
    note: 'Not',
    replacesNote:
      'Bu fatura, {date} tarihli {cancellation} numaralı iptal faturasıyla iptal edilen {old} numaralı faturanın yerine geçer.',
    reason: 'Neden',
    lockIssued:
      '{date} tarihinde, {time} saatinde {name} tarafından kesildi. Numara {number}, sağlama toplamı {checksum}. Bu sayfa artık değişmez.',
    lockCancelled:
      '{date} tarihinde, {time} saatinde {number} numaralı iptal faturasıyla iptal edildi. Bu sayfa okunabilir kalır, sağlama toplamı {checksum}.',
    lockCancellation:
      '{number} numaralı faturanın iptal faturası, {date} tarihinde, {time} saatinde {name} tarafından kesildi. Sağlama toplamı {checksum}. Bu sayfa artık değişmez.',
    share: 'Pay',
    orderTotal: 'Sipariş tutarı',
    shareOf: 'net {total} üzerinden {share}',
    day: 'Gün',
    activity: 'Yapılan iş',
    from: 'Başlangıç',
    to: 'Bitiş',
    hours: 'Saat',
    tsFor: '{customer} adlı müşteriye kesilen faturanın eki, sayfa 2',
    tsRange: '{from} - {to}',
    tsSum: 'Toplam, kaydeden: {name}',
    tsNote:
      'Telefonda başlatıp durdurarak kaydedildi, çeyrek saate yuvarlandı. Bu ek faturaya aittir ve onunla birlikte kesinleşir.',

    mailOfferSubject: 'Teklif {number}',
    mailOfferBody: letterTr(
      'Teklifimiz ektedir.{about} Tutar: brüt {gross}, net {net}. Bağlantı üzerinden her kalemi görür ve hesap açmadan bir damgayla onaylarsınız. Teklif {until} tarihine kadar geçerlidir. Sorularınızı doğrudan sayfada sorabilirsiniz.',
    ),
    mailOfferBodySmall: letterTr(
      'Teklifimiz ektedir.{about} Tutar: {gross}. Bağlantı üzerinden her kalemi görür ve hesap açmadan bir damgayla onaylarsınız. Teklif {until} tarihine kadar geçerlidir. Sorularınızı doğrudan sayfada sorabilirsiniz.',
    ),
    mailOfferBodyOptional: letterTr(
      'Teklifimiz ektedir.{about} Bağlantı üzerinden istediğiniz kalemleri seçer ve hesap açmadan bir damgayla onaylarsınız. Teklif {until} tarihine kadar geçerlidir. Sorularınızı doğrudan sayfada sorabilirsiniz.',
    ),
    mailOfferAbout: ' Konu: {title}.',
    mailOfferAttachment: 'Ek: {number}.pdf. Kodlu bağlantı, {until} tarihine kadar geçerli.',
    mailInvoiceSubject: 'Fatura {number}',
    mailInvoiceBody: letterTr(
      '{gross} tutarındaki {number} numaralı faturamız ektedir, son ödeme tarihi {due}. Bağlantı üzerinden sayfayı görür, PDF’yi ve e-faturayı indirir ve banka bilgilerimizi bulursunuz. Bunun için hesap açmanız gerekmez.',
    ),
    mailInvoicePaidBody: letterTr(
      '{gross} tutarındaki {number} numaralı faturamız ektedir. Ödemeniz bize ulaştı; ödemeniz gereken bir tutar kalmadı. Bağlantı üzerinden sayfayı görür, PDF’yi ve e-faturayı indirirsiniz. Bunun için hesap açmanız gerekmez.',
    ),
    mailInvoiceAttachment: 'Ek: {number}.pdf ve e-fatura. Kodlu bağlantı.',
    mailMonthSubject: 'Ay kapanışı {month}',
    mailMonthBody: letterTr(
      '{month} dönemi paketi ektedir: DATEV kayıt dosyası, gider belgeleri ve liste. Bağlantı 30 gün geçerlidir; ne zaman açtığınızı erişim kaydında görürüz. Sorularınızı doğrudan sayfada sorabilirsiniz.',
    ),
    mailMonthAttachment: '{bookings} kayıt, {files} dosya. Kodlu bağlantı, 30 gün geçerli, erişim kaydıyla.',
    mailShareSubject: 'Belgelerimiz',
    mailShareSubjectAbout: 'İhaleniz için belgelerimiz',
    mailShareBody: sharingTr('Belgelerimizi sunuyoruz:'),
    mailShareBodyAbout: sharingTr('“{about}” için belgelerimizi sunuyoruz:'),
    mailShareBodyRequested: sharingTr('“{about}” ihalesi için istediğiniz belgeleri sunuyoruz:'),
    mailShareFoot: 'Kodlu bağlantı. Her açılış erişim kaydında yer alır',
    mailRenewalSubject: 'Başvuru: {title}',

    draftFollowUp: letterTr(
      '{gross} tutarındaki {number} numaralı teklifimiz {until} tarihine kadar geçerli. Sorularınız var mı? Memnuniyetle yanıtlarız.',
    ),
    draftInvoiceAnswer: letterTr(
      'Yalnızca {gross} tutarındaki {number} numaralı fatura geçerlidir. {old} numaralı faturayı {cancelledOn} tarihinde iptal ettik, neden: {reason}. Lütfen yalnızca yeni faturanın tutarını havale edin.',
    ),
    draftInvoicePaidAnswer: letterTr(
      'Yalnızca {gross} tutarındaki {number} numaralı fatura geçerlidir. {old} numaralı faturayı {cancelledOn} tarihinde iptal ettik, neden: {reason}. Ödemeniz bize ulaştı; ödemeniz gereken bir tutar kalmadı.',
    ),
    draftAdviser: letterTr(
      '{month} ayında kapanıştan önce {open} açık kalem var. {date} tarihli, {amount} tutarındaki kart ödemesi için gelen kutusunda uygun olabilecek bir toptancı faturası duruyor.',
    ),
    draftAdviserOne: letterTr(
      '{month} ayında kapanıştan önce {open} açık kalem var. {date} tarihli, {amount} tutarındaki kart ödemesi için gelen kutusunda uygun olabilecek bir toptancı faturası duruyor.',
    ),
    draftSubjectOffer: '{number} numaralı teklifimiz hakkında',
    draftSubjectInvoice: '{number} hakkında yanıt',
    draftSubjectMonth: 'Ay paketi {month}',
    draftFootOffer: '{number} numaralı teklif hakkında. Sonrasında teklifin sayfasında da yer alır',
    draftFootInvoice: '{number} hakkında yanıt. Sonrasında müşterinin fatura sayfasında da yer alır',
    draftFootMonth: 'E-postayla ve ayla ilgili görüşmede',

    protocolIntro: '{date} tarihindeki görüşmemizde şunları kararlaştırdık:',
    protocolClosing: 'Saygılarımızla,\n{owner}',

    grossAndRest: '{gross} (açık kalan: {rest})',
    dunReminder: letterTr(
      'Belki gözden kaçtı: {issued} tarihli, {gross} tutarındaki {number} numaralı faturanın son ödeme tarihi {due} idi. Tutarı önümüzdeki günlerde havale ederseniz seviniriz. Ödemeyi yaptıysanız bu yazıyı dikkate almayın.',
    ),
    dunFirst: letterTr(
      '{issued} tarihli, {gross} tutarındaki {number} numaralı faturanın son ödeme tarihi {due} idi; size {reminderOn} tarihinde hatırlattık. Lütfen tutarı {payBy} tarihine kadar havale edin.',
    ),
    dunSecond: letterTr(
      '{issued} tarihli, {gross} tutarındaki {number} numaralı faturanın vadesi {due} tarihinde doldu. {reminderOn} tarihli hatırlatma ve {firstOn} tarihli ihtardan sonra tutarı {payBy} tarihine kadar havale etmenizi rica ederiz.',
    ),
    dunSubjectReminder: 'Ödeme hatırlatması, {number}',
    dunSubjectFirst: '1. ihtar, {number}',
    dunSubjectSecond: '2. ihtar, {number}',
  },
})

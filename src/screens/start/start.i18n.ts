/*
 * Keeps the start screen's texts in English, German and Turkish under the same keys. A plain
 * string carries placeholders in braces, a oneOr pair has one text for a single thing and one for
 * several, and a function builds its sentence where zero or a sum needs other words. The functions
 * share the small helpers below, which spell numbers, raise a first letter and list the parts of a
 * sum. A key or placeholder that changes in one language has to be followed through in the other
 * two and in the components that pass the values.
 */
import { defineWords, monthInside, oneOr, type Value } from '@kavold/ui/core'

/**
 * What the counting functions take. They compare n with === against 0 and 1, so the count has to
 * arrive as a number: the text '0' would slip past the zero branch and end up in the counting
 * sentence.
 */
interface Count {
  readonly n: Value
}

/** Zero to twelve, as the head of the day says them. */
const numberWords = {
  en: ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven', 'twelve'],
  de: ['null', 'ein', 'zwei', 'drei', 'vier', 'fünf', 'sechs', 'sieben', 'acht', 'neun', 'zehn', 'elf', 'zwölf'],
  tr: ['sıfır', 'bir', 'iki', 'üç', 'dört', 'beş', 'altı', 'yedi', 'sekiz', 'dokuz', 'on', 'on bir', 'on iki'],
} as const

/**
 * The count is the index into the list, so each list has to start at zero and leave no gap. Past
 * the end the lookup gives undefined and the digits stand in: with the English list 12 gives
 * 'twelve' and 13 gives '13'.
 */
const inWords = (words: readonly string[], n: Value): string => words[Number(n)] ?? String(n)
/**
 * Raises the first letter for a number that opens a sentence; digits such as '13' come through
 * unchanged. toUpperCase takes no account of the language and would make 'Iki' of the Turkish
 * 'iki', where 'İki' is right. Here just the English and German sentences use it; the Turkish one
 * has its number in the middle.
 */
const capital = (word: string): string => word.charAt(0).toUpperCase() + word.slice(1)

/**
 * The open offers split in two. Nothing here checks that drafts and out add up to n, so the caller
 * has to pass numbers that match, or the line contradicts itself.
 */
interface OpenOffers extends Count {
  /**
   * Offers still being written; at 0 this part drops out of the line.
   */
  readonly drafts: Value
  /**
   * Offers that are with the customer; at 0 this part drops out too.
   */
  readonly out: Value
}

/** The parts that count something, after the sum of them. */
const counted = (sum: string, ...parts: readonly (readonly [count: Value, text: string])[]): string =>
  `${sum}: ${parts.flatMap(([count, text]) => (count ? [text] : [])).join(', ')}`

/** The words of the start screen: its head, the sums, the list of the day and the ways on. */
export const startWords = defineWords({
  en: {
    // Head
    subThings: ({ n }: Count) => {
      // Zero has a sentence of its own and has to be caught first, because the last return would
      // make 'Zero things are waiting' of it.
      if (n === 0) return 'Nothing is waiting for you today.'
      // One needs its own sentence as well: noun, verb and the closing pronoun all change from the
      // plural, so swapping the number alone wouldn't do.
      if (n === 1) return 'One thing is waiting for you today, ordered by the money that hangs on it.'
      // Reached from two upwards. The number opens the sentence, so it is spelled and then
      // capitalised: 3 gives 'Three things are waiting', while 13 is beyond the list and gives '13
      // things are waiting'.
      return `${capital(inWords(numberWords.en, n))} things are waiting for you today, ordered by the money that hangs on them.`
    },
    subMonth: oneOr(
      '{month} has one open item left: the round puts it in front of you.',
      '{month} has {n} open items left: the round puts them in front of you one after the other.',
    ),
    subMonthDone: 'Nothing is open any more in {month}.',
    subLate: oneOr('1 payment of a closed month waits again.', '{n} payments of closed months wait again.'),
    monthButton: 'Month {month}',
    roundStart: 'Start the round',
    // Sums
    stripHead: 'From offer to money',
    stripStand: 'As of {time}, amounts gross',
    cOffers: 'Offers open',
    cConfirmed: 'Confirmed',
    cInvoices: 'Invoices open',
    cIncoming: 'Payments waiting',
    cPaid: 'Paid',
    // With n 3, drafts 1 and out 2 this reads '3 offers: 1 draft, 2 with the customer'. Zero is
    // answered before counted is called, as there would be no part to put after the colon. The
    // draft text needs its own singular, while 'with the customer' fits any number.
    mOffers: ({ n, drafts, out }: OpenOffers) =>
      n === 0
        ? 'No offer open'
        : counted(
            n === 1 ? '1 offer' : `${n} offers`,
            [drafts, drafts === 1 ? '1 draft' : `${drafts} drafts`],
            [out, `${out} with the customer`],
          ),
    // Only the noun depends on the number, so the inner choice covers '1 job' or '5 jobs' and the
    // tail 'not billed yet' is shared. The key below, for jobs billed in part, has no wording for
    // zero; that case is worded here.
    mConfirmed: ({ n }: Count) =>
      n === 0 ? 'Nothing confirmed that is still open' : `${n === 1 ? '1 job' : `${n} jobs`}, not billed yet`,
    mConfirmedPartly: oneOr('1 job, not fully billed yet', '{n} jobs, not fully billed yet'),
    // At n 0 the overdue count is ignored, since there is no invoice it could belong to. Otherwise
    // an overdue count of 0 is written as a word: n 4 with overdue 0 gives '4 invoices, none of
    // them overdue', and with overdue 1 '4 invoices, 1 of them overdue'.
    mInvoices: ({ n, overdue }: Count & { readonly overdue: Value }) =>
      n === 0
        ? 'No invoice open'
        : `${n === 1 ? '1 invoice' : `${n} invoices`}, ${overdue === 0 ? 'none' : overdue} of them overdue`,
    // The singular and the plural are written out in full because the verb changes along with the
    // noun, 'has arrived' against 'have arrived'. A shared tail as in the invoice line would fit
    // just one of them.
    mIncoming: ({ n }: Count) =>
      n === 0
        ? 'Nothing waits for a match'
        : n === 1
          ? '1 payment has arrived, not matched'
          : `${n} payments have arrived, not matched`,
    mPaid: oneOr('1 invoice in {month}', '{n} invoices in {month}'),
    // The list of the day
    boardTitle: 'Ringing today',
    boardSub: 'In the order of the money: confirmed, arrived, late, drafts, papers',
    boardEmpty: 'Nothing is waiting for you today. Tuvi speaks up when something comes.',
    today: 'today',
    yesterday: 'yesterday',
    nDays: oneOr('1 day', '{n} days'),
    rowConfirmedTitle: '{customer} confirmed',
    rowConfirmedMeta: '{title}, {number}, on {date}.',
    rowConfirmedState: 'No invoice yet',
    rowPaymentTitle: 'Payment from {name}',
    rowPaymentSingle: 'Received {when}, fits {number}.',
    rowPaymentSplit: 'Received {when}, names {n} invoices.',
    rowPaymentEither: 'Received {when}, fits {a} or {b}.',
    rowPaymentShort: 'Received {when}, {rest} short for {number}.',
    rowPaymentOver: 'Received {when}, {over} too much for {number}.',
    rowPaymentTogether: 'Received {when}, covers {number} with what else is noted.',
    rowPaymentStateSingle: oneOr('Suggestion with one reason', 'Suggestion with {n} reasons'),
    rowPaymentStateSplit: 'Suggestion: split it',
    rowPaymentStateEither: 'Suggestion: one of two invoices',
    rowPaymentStateShort: 'Suggestion, the amount differs',
    rowOverdueTitle: '{customer} is {days} overdue',
    rowOverdueSent: '{number}, {step} sent on {date}.',
    rowOverdueHandedOver: '{number}, {step} handed over on {date}.',
    rowOverdueNone: '{number}, no reminder sent yet.',
    rowOverdueDraft: '{step} as a draft',
    rowOverdueSince: 'Due since {date}',
    rowOverduePaid: 'Paid ahead on {date}',
    step_reminder: 'Reminder',
    step_first: '1st reminder',
    step_second: '2nd reminder',
    stepMid_reminder: 'reminder',
    stepMid_first: '1st reminder',
    stepMid_second: '2nd reminder',
    rowDraftDeposit: 'Deposit for {customer}',
    rowDraftHours: 'Hours invoice for {customer}',
    rowDraftRecurring: 'Recurring invoice for {customer}',
    rowDraftStandard: 'Invoice for {customer}',
    rowDraftMetaDeposit: 'Invoice as a draft, {title}, {share}.',
    rowDraftMeta: 'Invoice as a draft, {title}.',
    rowDraftMissing: oneOr('One required detail is missing', '{n} required details are missing'),
    rowDraftReady: 'Ready to issue',
    rowOfferTitle: 'Offer: {title}',
    rowOfferMeta: 'Draft {number} for {customer}.',
    rowOfferTuvi: oneOr('1 line from Tuvi is waiting', '{n} lines from Tuvi are waiting'),
    rowOfferReady: 'Ready for the preview',
    rowOfferEmpty: 'Has no line yet',
    rowPaperMeta: 'Paper from the folder.',
    rowPaperExpiring: 'Runs out on {date}, {days} left',
    rowPaperToday: 'Runs out today',
    rowPaperExpired: 'Expired on {date}',
    // Offers with customers
    waitTitle: 'Waiting for others',
    waitNone: 'Nothing is waiting for an answer from a customer.',
    waitMeta: '{number}, {opened}',
    // Ways on
    jumpLabel: 'More from the office',
    jumpAnalysis: 'Analysis',
    jumpAnalysisMeta: '{sum} left after unclear payments and the VAT of months not handed over',
    jumpProfile: 'Profile',
    jumpProfileMeta: oneOr('The public page, 1 request in {month}', 'The public page, {n} requests in {month}'),
    jumpProfileOff: 'The public page is not published yet',
    jumpConnections: 'Connections',
    jumpConnectionsMeta: 'Account read only, fetched {time}',
    jumpTeam: 'Team and guests',
    jumpTeamMeta: '{name} reads the month package as a guest',
    jumpTeamNone: 'Invite guests who only read',
    // Beside the list
    inspector: 'The chosen row',
    allPayments: 'All payments',
    overdueSub: '{gross}, due on {due}, {days} overdue today. Tuvi has prepared the next step and sent nothing.',
    overdueSubSent: '{gross}, due on {due}, {days} overdue today. {step} sent on {date}.',
    overdueSubHandedOver: '{gross}, due on {due}, {days} overdue today. {step} handed over on {date}.',
    overdueSubNone: '{gross}, due on {due}, {days} overdue today.',
    pathLabel: 'Reminder path',
    toRun: 'See the reminder run',
    openInvoice: 'Open the invoice',
  },
  de: {
    // Follows the same three steps as the English entry, zero, one, then the rest. The order
    // matters here too, since the last return takes whatever the first two let through.
    subThings: ({ n }: Count) => {
      // Without this branch the number list would supply 'null', and the sentence would open with
      // 'Null Dinge'.
      if (n === 0) return 'Heute wartet nichts auf dich.'
      // The list has 'ein' at index 1, which doesn't agree with the feminine 'Sache'. The sentence
      // therefore spells 'Eine' itself and never asks the list for one.
      if (n === 1) return 'Eine Sache wartet heute auf dich.'
      // From two upwards the German number words don't change with the noun, so the list can be
      // used as it stands: 2 gives 'Zwei Dinge', 12 gives 'Zwölf Dinge' and 13 gives '13 Dinge'.
      return `${capital(inWords(numberWords.de, n))} Dinge warten heute auf dich, geordnet nach dem Geld, das daran hängt.`
    },
    subMonth: oneOr(
      'Im {month} ist noch ein Posten offen: die Runde legt ihn dir vor.',
      'Im {month} sind noch {n} Posten offen: die Runde legt sie dir nacheinander vor.',
    ),
    subMonthDone: 'Im {month} ist nichts mehr offen.',
    subLate: oneOr(
      'Aus einem abgeschlossenen Monat wartet wieder 1 Zahlung.',
      'Aus abgeschlossenen Monaten warten wieder {n} Zahlungen.',
    ),
    monthButton: 'Monat {month}',
    roundStart: 'Runde starten',
    stripHead: 'Vom Angebot zum Geld',
    stripStand: 'Stand {time}, Beträge brutto',
    cOffers: 'Angebote offen',
    cConfirmed: 'Bestätigt',
    cInvoices: 'Rechnungen offen',
    cIncoming: 'Zahlungen warten',
    cPaid: 'Bezahlt',
    // With n 3, drafts 1 and out 2 this reads '3 Angebote: 1 Entwurf, 2 beim Kunden'. Zero leaves
    // early for the same reason as in English: counted needs at least one part. 'beim Kunden'
    // holds for one offer and for several, so only the drafts choose between two forms.
    mOffers: ({ n, drafts, out }: OpenOffers) =>
      n === 0
        ? 'Kein Angebot offen'
        : counted(
            n === 1 ? '1 Angebot' : `${n} Angebote`,
            [drafts, drafts === 1 ? '1 Entwurf' : `${drafts} Entwürfe`],
            [out, `${out} beim Kunden`],
          ),
    // 'Vorgang' takes an umlaut in the plural, so the whole noun is chosen and not just an ending.
    // 'noch nicht abgerechnet' isn't inflected and can follow both: 1 gives '1 Vorgang, noch nicht
    // abgerechnet', 5 gives '5 Vorgänge, noch nicht abgerechnet'.
    mConfirmed: ({ n }: Count) =>
      n === 0 ? 'Nichts Bestätigtes mehr offen' : `${n === 1 ? '1 Vorgang' : `${n} Vorgänge`}, noch nicht abgerechnet`,
    mConfirmedPartly: oneOr('1 Vorgang, noch nicht ganz abgerechnet', '{n} Vorgänge, noch nicht ganz abgerechnet'),
    // 'keine' is the feminine form and agrees with 'Rechnung'; reusing this line for another noun
    // means checking that word. With n 4 and overdue 0 it reads '4 Rechnungen, keine davon
    // überfällig', with overdue 1 '4 Rechnungen, 1 davon überfällig'.
    mInvoices: ({ n, overdue }: Count & { readonly overdue: Value }) =>
      n === 0
        ? 'Keine Rechnung offen'
        : `${n === 1 ? '1 Rechnung' : `${n} Rechnungen`}, ${overdue === 0 ? 'keine' : overdue} davon überfällig`,
    // Noun and verb change together, '1 Zahlung ist da' against '3 Zahlungen sind da', so both
    // sentences are written out. Zero comes first, as the last branch takes every count other than
    // 1.
    mIncoming: ({ n }: Count) =>
      n === 0
        ? 'Nichts wartet auf eine Zuordnung'
        : n === 1
          ? '1 Zahlung ist da, nicht zugeordnet'
          : `${n} Zahlungen sind da, nicht zugeordnet`,
    mPaid: oneOr('1 Rechnung im {month}', '{n} Rechnungen im {month}'),
    boardTitle: 'Heute klingelt',
    boardSub: 'Zuerst, was Geld bringt: bestätigt, eingegangen, verspätet, Entwürfe, Papiere',
    boardEmpty: 'Heute wartet nichts auf dich. Tuvi meldet sich, wenn etwas kommt.',
    today: 'heute',
    yesterday: 'gestern',
    nDays: oneOr('1 Tag', '{n} Tage'),
    rowConfirmedTitle: '{customer} hat bestätigt',
    rowConfirmedMeta: '{title}, {number}, am {date}.',
    rowConfirmedState: 'Noch keine Rechnung',
    rowPaymentTitle: 'Zahlung von {name}',
    rowPaymentSingle: 'Eingang {when}, passt zu {number}.',
    rowPaymentSplit: 'Eingang {when}, nennt {n} Rechnungen.',
    rowPaymentEither: 'Eingang {when}, passt zu {a} oder {b}.',
    rowPaymentShort: 'Eingang {when}, {rest} zu wenig für {number}.',
    rowPaymentOver: 'Eingang {when}, {over} zu viel für {number}.',
    rowPaymentTogether: 'Eingang {when}, deckt {number} mit dem, was sonst vorgemerkt ist.',
    rowPaymentStateSingle: oneOr('Vorschlag mit einem Grund', 'Vorschlag mit {n} Gründen'),
    rowPaymentStateSplit: 'Vorschlag: aufteilen',
    rowPaymentStateEither: 'Vorschlag: eine von zwei Rechnungen',
    rowPaymentStateShort: 'Vorschlag, der Betrag weicht ab',
    rowOverdueTitle: '{customer} ist {days} überfällig',
    rowOverdueSent: '{number}, {step} gesendet am {date}.',
    rowOverdueHandedOver: '{number}, {step} übergeben am {date}.',
    rowOverdueNone: '{number}, noch keine Mahnung gesendet.',
    rowOverdueDraft: '{step} als Entwurf',
    rowOverdueSince: 'Fällig seit dem {date}',
    rowOverduePaid: 'Vorausgezahlt am {date}',
    step_reminder: 'Erinnerung',
    step_first: '1. Mahnung',
    step_second: '2. Mahnung',
    stepMid_reminder: 'Erinnerung',
    stepMid_first: '1. Mahnung',
    stepMid_second: '2. Mahnung',
    rowDraftDeposit: 'Abschlag für {customer}',
    rowDraftHours: 'Rechnung nach Aufwand für {customer}',
    rowDraftRecurring: 'Wiederkehrende Rechnung für {customer}',
    rowDraftStandard: 'Rechnung für {customer}',
    rowDraftMetaDeposit: 'Rechnung als Entwurf, {title}, {share}.',
    rowDraftMeta: 'Rechnung als Entwurf, {title}.',
    rowDraftMissing: oneOr('Eine Pflichtangabe fehlt', '{n} Pflichtangaben fehlen'),
    rowDraftReady: 'Bereit zum Ausstellen',
    rowOfferTitle: 'Angebot: {title}',
    rowOfferMeta: 'Entwurf {number} für {customer}.',
    rowOfferTuvi: oneOr('1 Position von Tuvi wartet', '{n} Positionen von Tuvi warten'),
    rowOfferReady: 'Bereit für die Vorschau',
    rowOfferEmpty: 'Noch ohne Position',
    rowPaperMeta: 'Papier aus der Mappe.',
    rowPaperExpiring: 'Läuft am {date} ab, noch {days}',
    rowPaperToday: 'Läuft heute ab',
    rowPaperExpired: 'Abgelaufen am {date}',
    waitTitle: 'Wartet auf andere',
    waitNone: 'Nichts wartet auf eine Antwort von Kunden.',
    waitMeta: '{number}, {opened}',
    jumpLabel: 'Mehr aus dem Büro',
    jumpAnalysis: 'Auswertung',
    jumpAnalysisMeta: '{sum} übrig nach Ungeklärtem und der Umsatzsteuer nicht übergebener Monate',
    jumpProfile: 'Profil',
    jumpProfileMeta: oneOr(
      'Die öffentliche Seite, 1 Anfrage im {month}',
      'Die öffentliche Seite, {n} Anfragen im {month}',
    ),
    jumpProfileOff: 'Die öffentliche Seite ist noch nicht veröffentlicht',
    jumpConnections: 'Verbindungen',
    jumpConnectionsMeta: 'Konto nur lesend, abgerufen {time}',
    jumpTeam: 'Team und Gäste',
    jumpTeamMeta: '{name} liest das Monatspaket als Gast',
    jumpTeamNone: 'Gäste einladen, die nur lesen',
    inspector: 'Die gewählte Zeile',
    allPayments: 'Alle Zahlungen',
    overdueSub:
      '{gross}, fällig am {due}, heute {days} überfällig. Tuvi hat den nächsten Schritt vorbereitet und nichts gesendet.',
    overdueSubSent: '{gross}, fällig am {due}, heute {days} überfällig. {step} gesendet am {date}.',
    overdueSubHandedOver: '{gross}, fällig am {due}, heute {days} überfällig. {step} übergeben am {date}.',
    overdueSubNone: '{gross}, fällig am {due}, heute {days} überfällig.',
    pathLabel: 'Mahnweg',
    toRun: 'Zum Mahnlauf',
    openInvoice: 'Rechnung öffnen',
  },
  tr: {
    // A Turkish noun stays singular after a number, so there is no branch for one: 1 gives 'bir
    // konu' and 3 gives 'üç konu'. The number stands inside the sentence, which is why it isn't
    // capitalised. Zero still needs its own text, or the list would supply 'sıfır'.
    subThings: ({ n }: Count) =>
      n === 0
        ? 'Bugün sizi bekleyen bir şey yok.'
        : `Bugün sizi ${inWords(numberWords.tr, n)} konu bekliyor, paraya göre sıralı.`,
    subMonth: '{month} ayında {n} açık kalem kaldı: tur bunları sırayla önünüze koyar.',
    subMonthDone: '{month} ayında açık bir şey kalmadı.',
    subLate: 'Kapalı aylardan {n} ödeme yeniden bekliyor.',
    monthButton: 'Ay: {month}',
    roundStart: 'Turu başlatın',
    stripHead: 'Tekliften paraya',
    stripStand: 'Saat {time} itibarıyla, tutarlar brüt',
    cOffers: 'Açık teklifler',
    cConfirmed: 'Onaylandı',
    cInvoices: 'Açık faturalar',
    cIncoming: 'Gelen ödemeler',
    cPaid: 'Ödendi',
    // Neither noun needs a plural form, so the texts take the numbers directly: n 3, drafts 1 and
    // out 2 give '3 teklif: 1 taslak, 2 teklif müşteride'. The zero branch still has to come
    // before counted, which writes its colon whatever the parts are.
    mOffers: ({ n, drafts, out }: OpenOffers) =>
      n === 0
        ? 'Açık teklif yok'
        : counted(`${n} teklif`, [drafts, `${drafts} taslak`], [out, `${out} teklif müşteride`]),
    // One template serves 1 and 5 alike, '1 iş' and '5 iş'. Only zero differs, because that
    // sentence says that nothing is left and names no number.
    mConfirmed: ({ n }: Count) => (n === 0 ? 'Onaylanıp açık kalan iş yok' : `${n} iş, henüz faturalanmadı`),
    mConfirmedPartly: '{n} iş, henüz tamamen faturalanmadı',
    // The verb itself turns negative when nothing is overdue, so the inner choice swaps the whole
    // clause and not just a word as in English and German. With n 4, overdue 0 gives '4 fatura,
    // hiçbirinin vadesi geçmedi' and overdue 1 gives '4 fatura, 1 tanesinin vadesi geçti'.
    mInvoices: ({ n, overdue }: Count & { readonly overdue: Value }) =>
      n === 0
        ? 'Açık fatura yok'
        : `${n} fatura, ${overdue === 0 ? 'hiçbirinin vadesi geçmedi' : `${overdue} tanesinin vadesi geçti`}`,
    // Two branches do where English and German need three: after a number neither the noun nor the
    // verb changes, so '1 ödeme geldi' and '3 ödeme geldi' share a template.
    mIncoming: ({ n }: Count) => (n === 0 ? 'Eşleştirme bekleyen yok' : `${n} ödeme geldi, eşleştirilmedi`),
    mPaid: '{month} ayında {n} fatura',
    boardTitle: 'Bugün bekleyenler',
    boardSub: 'Paraya göre sıralı: onaylanan, gelen, geciken, taslaklar, belgeler',
    boardEmpty: 'Bugün sizi bekleyen bir şey yok. Bir şey gelirse Tuvi haber verir.',
    today: 'bugün',
    yesterday: 'dün',
    nDays: '{n} gün',
    rowConfirmedTitle: '{customer} onayladı',
    rowConfirmedMeta: '{title}, {number}, onay: {date}.',
    rowConfirmedState: 'Henüz fatura yok',
    rowPaymentTitle: 'Gelen ödeme: {name}',
    rowPaymentSingle: 'Geliş: {when}, uyduğu fatura: {number}.',
    rowPaymentSplit: 'Geliş: {when}, açıklamada {n} fatura geçiyor.',
    rowPaymentEither: 'Geliş: {when}, uyduğu fatura: {a} ya da {b}.',
    rowPaymentShort: 'Geliş: {when}, {number} için {rest} eksik.',
    rowPaymentOver: 'Geliş: {when}, {number} için {over} fazla.',
    rowPaymentTogether: 'Geliş: {when}, not edilen diğer ödemelerle {number} numaralı faturayı karşılıyor.',
    rowPaymentStateSingle: '{n} gerekçeli öneri',
    rowPaymentStateSplit: 'Öneri: bölün',
    rowPaymentStateEither: 'Öneri: iki faturadan biri',
    rowPaymentStateShort: 'Öneri, tutar farklı',
    rowOverdueTitle: '{customer}: vadesi {days} geçti',
    rowOverdueSent: '{number}, {step} {date} tarihinde gönderildi.',
    rowOverdueHandedOver: '{number}, {step} {date} tarihinde iletildi.',
    rowOverdueNone: '{number}, henüz ihtar gönderilmedi.',
    rowOverdueDraft: '{step} taslak olarak hazır',
    rowOverdueSince: 'Vadesi {date} tarihinde doldu',
    rowOverduePaid: '{date} tarihinde önceden ödendi',
    step_reminder: 'Hatırlatma',
    step_first: '1. ihtar',
    step_second: '2. ihtar',
    stepMid_reminder: 'hatırlatma',
    stepMid_first: '1. ihtar',
    stepMid_second: '2. ihtar',
    rowDraftDeposit: '{customer} avans faturası',
    rowDraftHours: '{customer} emek faturası',
    rowDraftRecurring: '{customer} düzenli faturası',
    rowDraftStandard: '{customer} faturası',
    rowDraftMetaDeposit: 'Taslak fatura, {title}, {share}.',
    rowDraftMeta: 'Taslak fatura, {title}.',
    rowDraftMissing: '{n} zorunlu bilgi eksik',
    rowDraftReady: 'Kesilmeye hazır',
    rowOfferTitle: 'Teklif: {title}',
    rowOfferMeta: 'Taslak {number}, {customer} için.',
    rowOfferTuvi: 'Tuvi önerisi: {n} kalem bekliyor',
    rowOfferReady: 'Önizlemeye hazır',
    rowOfferEmpty: 'Henüz kalemi yok',
    rowPaperMeta: 'Klasörden belge.',
    rowPaperExpiring: 'Geçerlilik sonu {date}, {days} kaldı',
    rowPaperToday: 'Geçerliliği bugün bitiyor',
    rowPaperExpired: 'Geçerliliği {date} tarihinde bitti',
    waitTitle: 'Başkalarını bekliyor',
    waitNone: 'Müşteriden yanıt bekleyen bir şey yok.',
    waitMeta: '{number}, {opened}',
    jumpLabel: 'Ofisten daha fazlası',
    jumpAnalysis: 'Değerlendirme',
    jumpAnalysisMeta: 'Belirsiz ödemeler ve teslim edilmemiş ayların KDV’si ayrıldıktan sonra kalan: {sum}',
    jumpProfile: 'Profil',
    jumpProfileMeta: monthInside('Herkese açık sayfa, {month} ayında {n} talep'),
    jumpProfileOff: 'Herkese açık sayfa henüz yayımlanmadı',
    jumpConnections: 'Bağlantılar',
    jumpConnectionsMeta: 'Hesap salt okunur, güncellendi: {time}',
    jumpTeam: 'Ekip ve konuklar',
    jumpTeamMeta: '{name} ay paketini konuk olarak okuyor',
    jumpTeamNone: 'Yalnızca okuyan konuklar davet edin',
    inspector: 'Seçilen satır',
    allPayments: 'Tüm ödemeler',
    overdueSub:
      '{gross}, vadesi {due} idi, üzerinden {days} geçti. Tuvi sonraki adımı hazırladı ve hiçbir şey göndermedi.',
    overdueSubSent: '{gross}, vadesi {due} idi, üzerinden {days} geçti. {step} {date} tarihinde gönderildi.',
    overdueSubHandedOver: '{gross}, vadesi {due} idi, üzerinden {days} geçti. {step} {date} tarihinde iletildi.',
    overdueSubNone: '{gross}, vadesi {due} idi, üzerinden {days} geçti.',
    pathLabel: 'İhtar adımları',
    toRun: 'İhtar listesini görün',
    openInvoice: 'Faturayı açın',
  },
})

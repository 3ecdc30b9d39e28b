import { defineWords } from '@kavold/ui/core'

/** What every page that a client opens says, whether it shows an offer or an invoice. */
export const clientPageWords = defineWords({
  en: {
    from: '{firm}, {place}',
    foot: 'You do not need an account. {firm}, {place}, uses Kavold Parvi for offers and invoices.',
    footLegal: 'Privacy, imprint',
    amountBy: 'gross, of which {vat} VAT',
    amountBySmall: 'no VAT is charged, small business scheme',

    you: 'You',
    askLabel: 'Your question to {firm}',
    askPlaceholder: 'Your question. The answer comes by e-mail and will also be shown here.',
    askTo: 'Goes to {owner}, {firm}',
    askSend: 'Send the question',
    asked: 'Your question has reached {firm}.',
    arrived: 'Received by {firm}. Usually answered on the same working day, by e-mail and here.',
    reminderBy: 'from {firm}, by e-mail',
    step_reminder: 'Reminder',
    step_first: '1st reminder',
    step_second: '2nd reminder',

    nameLabel: 'Your name',
    hold: 'Confirm the offer, {gross}',
  },
  de: {
    from: '{firm}, {place}',
    foot: 'Sie brauchen kein Konto. {firm}, {place}, nutzt Kavold Parvi für Angebote und Rechnungen.',
    footLegal: 'Datenschutz, Impressum',
    amountBy: 'brutto, darin {vat} Umsatzsteuer',
    amountBySmall: 'ohne Umsatzsteuer nach § 19 UStG',

    you: 'Sie',
    askLabel: 'Ihre Frage an {firm}',
    askPlaceholder: 'Ihre Frage. Die Antwort kommt per E-Mail und steht dann auch hier.',
    askTo: 'Geht an {owner}, {firm}',
    askSend: 'Frage senden',
    asked: 'Ihre Frage ist bei {firm} angekommen.',
    arrived: 'Angekommen bei {firm}. Antwort meist am selben Werktag, per E-Mail und hier.',
    reminderBy: 'von {firm}, per E-Mail',
    step_reminder: 'Erinnerung',
    step_first: '1. Mahnung',
    step_second: '2. Mahnung',

    nameLabel: 'Ihr Name',
    hold: 'Angebot bestätigen, {gross}',
  },
  tr: {
    from: '{firm}, {place}',
    foot: 'Hesap açmanız gerekmez. {firm}, {place}, teklif ve faturaları için Kavold Parvi kullanır.',
    footLegal: 'Gizlilik, künye',
    amountBy: 'brüt, {vat} KDV dahil',
    amountBySmall: 'KDV alınmaz, küçük işletme kuralı (§ 19 UStG)',

    you: 'Siz',
    askLabel: '{firm} firmasına sorunuz',
    askPlaceholder: 'Sorunuz. Yanıt e-postayla gelir ve burada da görünür.',
    askTo: 'Alıcı: {owner}, {firm}',
    askSend: 'Soruyu gönderin',
    asked: 'Sorunuz {firm} firmasına ulaştı.',
    arrived: '{firm} firmasına ulaştı. Yanıt çoğunlukla aynı iş günü gelir, e-postayla ve burada.',
    reminderBy: '{firm} tarafından, e-postayla',
    step_reminder: 'Hatırlatma',
    step_first: '1. ihtar',
    step_second: '2. ihtar',

    nameLabel: 'Adınız',
    hold: 'Teklifi onaylayın, {gross}',
  },
})

/*
 * Holds the wording, in three languages, that documents and declined offers draw on. The default
 * text blocks take their titles and most of their texts from the standard texts; the execution
 * block brings its own sentence and the payment block only the placeholder `{paymentTerms}`. The
 * price reason is one shared value: it is offered among the decline reasons and is also what a
 * given reason is compared with, so the two can't drift apart.
 */
import { type Text3, text3, text3Same } from '../values/text3'
import type { TextBlock } from './lines'

/**
 * Words in braces such as `{validUntil}` are placeholders and must be spelled the same in all
 * three languages. `satisfies` checks that each entry is a `Text3` while the exact keys stay
 * known, so a misspelt title or text name fails to compile.
 */
export const standardTexts = {
  paymentTitle: text3('Zahlung', 'Payment', 'Ödeme'),
  paymentText: text3(
    '14 Tage nach Rechnung ohne Abzug.',
    '14 days after the invoice, without deduction.',
    'Fatura tarihinden itibaren 14 gün içinde, kesinti yapılmadan.',
  ),
  executionTitle: text3('Ausführung', 'Execution', 'Uygulama'),
  validityTitle: text3('Gültigkeit', 'Validity', 'Geçerlilik'),
  validityText: text3(
    'Dieses Angebot gilt bis zum {validUntil}.',
    'This offer is valid until {validUntil}.',
    'Bu teklif {validUntil} tarihine kadar geçerlidir.',
  ),
  disposalTitle: text3('Entsorgung', 'Disposal', 'Bertaraf'),
  disposalText: text3(
    'Ausgebautes Altmaterial nehmen wir mit und entsorgen es fachgerecht.',
    'We take the removed old material away and dispose of it properly.',
    'Sökülen eski malzemeyi alır ve usulüne uygun şekilde bertaraf ederiz.',
  ),
  depositTitle: text3('Abschlag', 'Deposit', 'Avans'),
  depositText: text3(
    '40 Prozent der Auftragssumme mit der Bestätigung, der Rest nach der Abnahme.',
    '40 percent of the order total on confirmation, the rest after acceptance.',
    'Sipariş tutarının yüzde 40’ı onayla birlikte, kalanı teslim alındıktan sonra.',
  ),
} as const satisfies Record<string, Text3>

/** The titles of drafts that the app makes. They say what kind of invoice it is, not what for. */
export const draftTitles = {
  invoice: text3('Rechnung', 'Invoice', 'Fatura'),
  deposit: text3('Abschlagsrechnung', 'Deposit invoice', 'Avans faturası'),
} as const satisfies Record<string, Text3>

/** The block that asks for a part of the sum before the work. */
export const depositBlockId = 'abschlag'

/** The text blocks of a new workspace. */
export const defaultTextBlocks: readonly TextBlock[] = [
  {
    id: 'zeit',
    title: standardTexts.executionTitle,
    text: text3('An einem Termin nach Absprache.', 'On a date to be agreed.', 'Anlaşılacak bir tarihte.'),
    onByDefault: true,
  },
  {
    id: 'entsorgung',
    title: standardTexts.disposalTitle,
    text: standardTexts.disposalText,
    onByDefault: false,
  },
  { id: 'zahlung', title: standardTexts.paymentTitle, text: text3Same('{paymentTerms}'), onByDefault: true },
  { id: depositBlockId, title: standardTexts.depositTitle, text: standardTexts.depositText, onByDefault: false },
  { id: 'gilt', title: standardTexts.validityTitle, text: standardTexts.validityText, onByDefault: true },
]

/** The results count the offers that were declined for this reason. */
export const priceReasonText: Text3 = text3('zu teuer', 'too expensive', 'çok pahalı')

/**
 * Compares only the German reading, after trimming and lowercasing it: ` Zu teuer ` becomes `zu
 * teuer` and matches, `viel zu teuer` doesn't. The shared wording itself isn't normalised, so its
 * German form must stay in lower case without outer spaces, or nothing would match. A reason kept
 * in an earlier wording stops matching once the wording changes.
 */
export const isPriceReason = (reason: Text3): boolean => reason.de.trim().toLowerCase() === priceReasonText.de

/** The reasons that a client may choose from when declining an offer. */
export const declineReasons = [
  { id: 'price', text: priceReasonText },
  { id: 'provider', text: text3('ein anderer Anbieter', 'another provider', 'başka bir sağlayıcı') },
  { id: 'date', text: text3('der Termin passt nicht', 'the date does not fit', 'tarih uymuyor') },
  { id: 'later', text: text3('das Vorhaben ist verschoben', 'the project is postponed', 'proje ertelendi') },
  { id: 'other', text: text3('ein anderer Grund', 'another reason', 'başka bir neden') },
] as const satisfies readonly { readonly id: string; readonly text: Text3 }[]

/*
 * Turns a bank line into a light, a word and a text for its row. The line's state is asked first,
 * then its match, and what is left counts as a suggestion. Suggestions are told by how the payment
 * fits the invoices, matches by their kind. Nothing is stored: each call works it out from the
 * world, so a renamed rule or job shows at once.
 */
import type { Light } from '@kavold/ui/core'
import type { PaymentsTranslator } from '../../bank/reasons'
import type { Format } from '../../blocks/format'
import type { BankLine, BankMatch } from '../../data/records/bank'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { reasonTally, toldPayment } from '../../data/views/bank/suggestions'
import { invoicesForLine } from '../../data/views/bank/unexplained'
import { invoiceNumbers } from '../../data/views/invoices/invoice-numbers'

interface LineStateText {
  readonly s: Light
  readonly word: string
  /**
   * Can be empty, when a line has neither match nor suggestion to tell of.
   */
  readonly line: string
}

/** How a bank line stands: a light, a word, and what there is to add. */
export function lineStateText(world: World, line: BankLine, t: PaymentsTranslator, format: Format): LineStateText {
  const { state, match } = line
  if (state === 'unknown') {
    const n = invoicesForLine(world, line).length
    return { s: 'unk', word: t('stUnknown'), line: n > 0 ? t('lnMayPay', { n }) : t('lnNoInvoice') }
  }
  // Stands before the match, so a line in this state shows the missing receipt even if it has a
  // match.
  if (state === 'noReceipt') return { s: 'stop', word: t('stNoReceipt'), line: t('lnNoReceipt') }
  if (match) return matchText(world, line, match, t, format)
  return { s: 'sug', ...suggestionText(world, line, t, format) }
}

/**
 * Leaves the light to the caller, as it is the same for each suggestion.
 */
function suggestionText(world: World, line: BankLine, t: PaymentsTranslator, format: Format): Omit<LineStateText, 's'> {
  if (!line.suggestion) return { word: t('stSuggestion'), line: '' }
  const { kind, invoices, dueCents, restCents, canWriteOff, fits } = toldPayment(world, line)
  const numbers = invoiceNumbers(
    world,
    invoices.map((invoice) => invoice.id),
  )
  // Only the first two numbers are named: "either" needs both, "partial" and "together" just the
  // first. Further invoices show only in the count n.
  const [number, second] = numbers
  const n = invoices.length
  // Has to come before the switch: whatever the kind, a payment that doesn't fit gets the
  // split-off text. It also takes "over" out of the kinds, so the switch needs no case for it.
  if (!fits || kind === 'over') return { word: t('stSuggestion'), line: t('lnSplitOff', { n }) }
  switch (kind) {
    case 'split':
      return { word: t('stSplit'), line: t('lnSplit', { n }) }
    case 'either':
      return { word: t('stEither', { n }), line: t('lnEither', { a: number, b: second }) }
    case 'partial':
      // The same kind reads in two ways. For an invoice of 119.00, a payment of 114.00 can be
      // written off and reads "500 cents short", with the full amount due; 113.99 can't, so it
      // reads as a part payment with 5.01 still open.
      return canWriteOff
        ? { word: t('stCents', { n: restCents }), line: t('lnDue', { number, gross: format.money(dueCents) }) }
        : { word: t('stPartial'), line: t('lnPartial', { number, rest: format.money(restCents) }) }
    case 'together':
      return { word: t('stPartial'), line: t('lnDue', { number, gross: format.money(dueCents) }) }
    case 'single': {
      const { total } = reasonTally(world, line)
      return { word: t('stSuggestion'), line: t('lnReasons', { numbers: format.list(numbers), n: total }) }
    }
  }
}

function matchText(
  world: World,
  line: BankLine,
  match: BankMatch,
  t: PaymentsTranslator,
  format: Format,
): LineStateText {
  // Light and word shared by rules, receipts and full payments. Prepayments and part payments set
  // their own.
  const matched = { s: 'ok', word: t('stMatched') } as const
  const matchedOn = stampDate(match.at)
  const numbers = format.list(invoiceNumbers(world, match.invoiceIds))
  switch (match.kind) {
    case 'rule': {
      // May be missing. The text is then built without a name, where a prepayment whose job is
      // missing has a text of its own.
      const rule = world.bankRules.get(match.ruleId)
      return { ...matched, line: t('lnRule', { rule: rule && format.text(rule.name) }) }
    }
    case 'receipt': {
      const receipt = world.receipts.get(match.receiptId)
      const category = world.categories.get(receipt?.category)
      // The date on the receipt's document, or the day of the match if the receipt, its document
      // or the date is missing.
      const date = format.date(receipt?.document?.date ?? matchedOn)
      return { ...matched, line: t('lnReceipt', { date, category: category && format.text(category.name) }) }
    }
    case 'prepayment': {
      const job = world.jobs.get(match.jobId)
      return {
        s: 'wait',
        word: t('stPending'),
        line: job ? t('lnPending', { job: format.text(job.title) }) : t('prepayJobGone'),
      }
    }
    // The amount is that of the bank line, so what was paid and not what the invoice came to.
    case 'partial':
      return { s: 'ok', word: t('stPartial'), line: t('lnPart', { numbers, amount: format.money(line.amountCents) }) }
    default:
      return { ...matched, line: t('lnStamped', { numbers, date: format.date(matchedOn) }) }
  }
}

/*
 * Turns one receipt into the texts of its row in the ledger: its origin, category, purpose and
 * payment. The functions share a signature and keep no state; translator, format and world come in
 * with each call. Each goes through its cases in order and returns at the first that fits, so
 * moving a case can change what a row says.
 */
import type { Format } from '../../blocks/format'
import type { Receipt } from '../../data/records/receipts'
import type { World } from '../../data/records/world'
import { accountEntry, ruleOfReceipt } from '../../data/views/receipts/account'
import { hasLostJob } from '../../data/views/receipts/jobs'
import { passedOnTo } from '../../data/views/receipts/passed-on'
import { categoryName, documentName, jobName, type ReceiptsTranslator } from '../../receipts/receipt-texts'

/**
 * Most texts are one string; `accountText` sets `T` to a pair, whose second part may be left out.
 */
type RowText<T = string> = (t: ReceiptsTranslator, format: Format, world: World, receipt: Receipt) => T

/** Which paper it is and how it came in. */
export const originText: RowText = (t, format, world, receipt) => {
  // Without a document there is just the payment to go by, so its date stands in for the paper's.
  const { document } = receipt
  if (!document) {
    const entry = accountEntry(world, receipt)
    return t('rowSubMissing', { date: entry && format.date(entry.date) })
  }
  const { documentNumber, label, source, receivedOn } = document
  // A label is used when the document has no number. With a number, or without a label,
  // `documentName` finds the words.
  const what = documentNumber === undefined && label ? format.text(label) : documentName(t, document)
  return t('rowSub', { what, source: t(`source_${source}`), date: format.date(receivedOn) })
}

export const categoryText: RowText = (t, format, world, { state, category }) => {
  // Comes before the test for null, so a missing receipt reads as open whatever its category
  // holds.
  if (state === 'missing') return t('catOpen')
  return category === null ? t('catNone') : categoryName(world, format, category)
}

/** What the expense is for, as far as anybody knows. */
export const jobText: RowText = (t, format, world, receipt) => {
  if (receipt.state === 'missing') return t('jobMissing')
  const passedOn = passedOnTo(world, receipt)
  // Being passed on to a customer wins over a job, so a receipt that has both shows the customer.
  if (passedOn) {
    const { customer, work, invoice } = passedOn
    // `filter(Boolean)` drops absent work, which leaves the customer's name without a trailing
    // comma.
    const to = [customer.name, work && format.text(work)].filter(Boolean).join(', ')
    return invoice?.number ? t('jobPassedOn', { to, invoice: invoice.number }) : t('jobPassOn', { to })
  }
  const job = world.jobs.get(receipt.jobId)
  if (job) return jobName(world, format, job)
  // Reached when no job was found. A receipt that lost its job says so, before a rule is looked
  // for.
  if (hasLostJob(world, receipt)) return t('jobGone')
  const rule = ruleOfReceipt(world, receipt)
  return rule ? t('jobByRule', { rule: format.text(rule.name) }) : t('jobNone')
}

/** How the expense was paid, and when. */
export const accountText: RowText<readonly [string, string?]> = (t, format, world, receipt) => {
  const { booking } = receipt
  const on = (date: string) => t('bookOn', { date: format.date(date) })
  switch (booking.kind) {
    case 'cash':
      return [t('bookCash'), on(booking.date)]
    case 'open':
      return [t('bookOpen'), t('bookOpenDue', { date: format.date(booking.dueOn) })]
    // Other kinds of booking take amount and date from the account entry. Without one, the pair
    // has no second part.
    default: {
      const entry = accountEntry(world, receipt)
      return entry ? [format.moneySigned(entry.amountCents), on(entry.date)] : [t('bookNone')]
    }
  }
}

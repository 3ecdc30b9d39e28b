/*
 * Chooses one phrase for a customer's invoices by testing from the most pressing state to the
 * plainest; the first match wins, so the order of the tests is the ranking.
 */
import type { Format } from '../../blocks/format'
import type { CustomersTranslator } from '../../customers/customer-texts'
import type { InvoiceSummary } from '../../data/views/customers/ledger'

/** How a customer's open invoices stand, in a few words. */
export function invoiceCellText(summary: InvoiceSummary, t: CustomersTranslator, format: Format): string {
  const { open: n, overdue: k, oldestDays: days, withMoney: m, drafts } = summary
  if (n === 0) return drafts > 0 ? t('invNoneDrafts', { drafts }) : t('invNone')
  if (k > 1) return t('invOverdueMany', { n, k, days })
  if (k === 1) return n === 1 ? t('invOverdueOne', { days }) : t('invOverdueOf', { n, days })
  // Nothing is overdue from here on. Money for two of two invoices reads as all, for two of three
  // as some.
  if (m > 0)
    return n === 1 ? onlyPaymentText(summary, t, format) : t(m === n ? 'invMoneyAll' : 'invMoneySome', { n, m })
  return summary.onlyDue ? t('invDue', { date: format.date(summary.onlyDue) }) : t('invCount', { n })
}

function onlyPaymentText({ shortCents }: InvoiceSummary, t: CustomersTranslator, format: Format): string {
  // Null means that no amount is missing, so it must be ruled out before shortCents is formatted
  // as money.
  if (shortCents === null) return t('invMoneyOne')
  return shortCents === 1 ? t('invShortCent') : t('invShort', { sum: format.money(shortCents) })
}

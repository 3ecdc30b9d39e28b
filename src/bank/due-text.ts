import { useTexts } from '../blocks/format'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { daysOverdue } from '../data/views/invoices/invoices'
import { paymentsWords } from './payments.i18n'

interface DueText {
  readonly due: string
  /** How long that is ago. Empty until the day has passed. */
  readonly days: string
}

/** The day on which an invoice is due, ready for a sentence. */
export function useDueText(world: World) {
  const { t, format } = useTexts(paymentsWords)
  return (invoice: Invoice): DueText | undefined => {
    if (invoice.dueOn === undefined) return undefined
    const n = daysOverdue(invoice, stampDate(world.now))
    return { due: format.date(invoice.dueOn), days: n > 0 ? t('days', { n }) : '' }
  }
}

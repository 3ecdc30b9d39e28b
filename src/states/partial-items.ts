/*
 * Gathers what counts as partly done into one list of keyed, translated lines with a link: up to
 * two part-paid invoices first, then the bank statement, then what is still open from last month.
 * The bank line is there in any case, so the list has between one and four entries. Everything is
 * read from the world passed in, and world.now, not the device's clock, sets the dates.
 */
import type { Address, Translator } from '@kavold/ui/core'
import type { Format } from '../blocks/format'
import { customerName } from '../data/records/customers'
import type { World } from '../data/records/world'
import { sum } from '../data/values/amounts'
import { addDays, previousMonth, stampDate } from '../data/values/dates'
import { invoiceGross } from '../data/views/invoices/invoices'
import { monthState } from '../data/views/months/months'
import type { stateEn } from './states.i18n.en'

/** Something of which one part is done and the rest isn't. */
export interface PartialItem {
  readonly key: string
  readonly text: string
  readonly to: Address
}

type StateTranslator = Translator<typeof stateEn>

/** How many part-paid invoices are named. */
const invoicesShown = 2

/**
 * Filters before it cuts, so unsuitable invoices at the front of the map don't use up the two
 * places. An invoice qualifies with money received, no paid mark and a number.
 */
const partPaidInvoices = (world: World, format: Format, t: StateTranslator): readonly PartialItem[] =>
  [...world.invoices.values()]
    .flatMap((invoice) => (invoice.received && !invoice.paid && invoice.number ? { invoice, ...invoice.received } : []))
    .slice(0, invoicesShown)
    .map(({ invoice, cents }) => ({
      key: invoice.id,
      text: t('partialInvoice', {
        number: invoice.number,
        customer: customerName(world, invoice.customerId),
        received: format.money(cents),
        gross: format.money(invoiceGross(invoice)),
      }),
      to: `/rechnung?id=${invoice.id}`,
    }))

function lastMonth(world: World, format: Format, t: StateTranslator): readonly PartialItem[] {
  const month = previousMonth(stampDate(world.now))
  const checks = monthState(world, month)?.checks
  if (!checks) return []
  // The three checks are added up before they are compared: 10 of 10, 3 of 5 and 2 of 2 give 15 of
  // 17 and so a line, while 0 of 0 gives none.
  const counted = [checks.bank, checks.receipts, checks.expenses]
  const done = sum(counted.map((check) => check.done))
  const all = sum(counted.map((check) => check.total))
  if (done >= all) return []
  return [
    {
      key: 'month',
      text: t('partialMonth', { month: format.month(month), done, all }),
      to: '/monat',
    },
  ]
}

export const partialItems = (world: World, format: Format, t: StateTranslator): readonly PartialItem[] => [
  ...partPaidInvoices(world, format, t),
  {
    key: 'bank',
    text: t('partialBank', { until: format.date(addDays(stampDate(world.now), -3)) }),
    to: '/teilweise',
  },
  ...lastMonth(world, format, t),
]

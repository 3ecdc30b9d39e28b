import type { Format } from '../blocks/format'
import type { BankLine } from '../data/records/bank'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { payDays } from '../data/views/bank/bank'
import { invoiceNumbers } from '../data/views/invoices/invoice-numbers'
import type { PaymentsTranslator } from './reasons'

/** The day on which the payment settles its invoices, ready for a sentence. Those paid in parts may have another. */
export const payDayText = (world: World, line: BankLine, invoices: readonly Invoice[], format: Format): string =>
  format.list(payDays(world, line, invoices).map((day) => format.date(day)))

/** What is said once the payment has paid the invoices in full. */
export const paidText = (
  world: World,
  line: BankLine,
  invoices: readonly Invoice[],
  t: PaymentsTranslator,
  format: Format,
): string =>
  t(invoices.length > 1 ? 'matchedSaidMany' : 'matchedSaid', {
    amount: format.money(line.amountCents),
    numbers: format.list(
      invoiceNumbers(
        world,
        invoices.map(({ id }) => id),
      ),
    ),
    date: payDayText(world, line, invoices, format),
  })

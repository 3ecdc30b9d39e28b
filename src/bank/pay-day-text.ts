import type { Format } from '../blocks/format'
import type { BankLine } from '../data/records/bank'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { payDays } from '../data/views/bank/bank'

/** The day on which the payment settles its invoices, ready for a sentence. Those paid in parts may have another. */
export const payDayText = (world: World, line: BankLine, invoices: readonly Invoice[], format: Format): string =>
  format.list(payDays(world, line, invoices).map((day) => format.date(day)))

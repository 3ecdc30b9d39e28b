import { documentNumber, numberingFor } from '../../records/history'
import type { World } from '../../records/world'
import { stampDate } from '../../values/dates'

/** The number that the next sheet of the series takes if it is issued today; `after` further sheets, a later one. */
export function nextInvoiceNumber(world: World, after = 0): string {
  const series = numberingFor(world.workspace.numbering.invoice, stampDate(world.now))
  return documentNumber({ ...series, next: series.next + after })
}

/** The number that was given last. */
export function lastInvoiceNumber({ workspace }: World): string {
  const series = workspace.numbering.invoice
  return documentNumber({ ...series, next: series.next - 1 })
}

/** How invoices are called in a sentence. One that has no number yet, or is gone, goes by its id. */
export const invoiceNumbers = (world: World, ids: readonly string[] = []): readonly string[] =>
  ids.map((id) => world.invoices.get(id)?.number ?? id)

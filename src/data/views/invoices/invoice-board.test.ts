/*
 * Checks the board's grouping and the two sort orders inside it. R-5 is past due like R-2, but a
 * bank line suggests it, so it moves to the open group. R-6, a cancellation, appears nowhere.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, invoice, issuedInvoice } from '../../store/testing-records'
import { sortInvoiceBoard } from './invoice-board'

it('puts what is overdue longest first, and else the highest number', () => {
  const issued = (number: string, dueOn: string) => issuedInvoice({ id: number, number, dueOn })
  const world = smallWorld({
    invoices: [
      issued('R-1', '2026-09-20'),
      issued('R-2', '2026-09-10'),
      issued('R-3', '2026-10-20'),
      issued('R-4', '2026-10-10'),
      issued('R-5', '2026-09-10'),
      invoice({ id: 'inv-draft-a' }),
      invoice({ id: 'inv-draft-b' }),
      issuedInvoice({ id: 'R-6', kind: 'cancellation' }),
    ],
    bank: [bankLine({ suggestion: { invoiceIds: ['R-5'], band: 3, by: 'rules', reasons: [] } })],
  })
  // Overdue goes by due day, so R-2 (10 September) precedes R-1 (20 September). Drafts have no
  // number and fall back to their ids, descending.
  expect(sortInvoiceBoard(world).map(({ group, invoices }) => [group, ...invoices.map(({ id }) => id)])).toEqual([
    ['draft', 'inv-draft-b', 'inv-draft-a'],
    ['overdue', 'R-2', 'R-1'],
    ['open', 'R-5', 'R-4', 'R-3'],
  ])
})

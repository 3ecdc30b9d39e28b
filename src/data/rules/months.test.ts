/*
 * Runs a month through closing and handing over, with the refusals on the way. Each case starts
 * from a small world, and the errors are matched by the state they report.
 */
import { expect, test } from 'vitest'
import { owner, personWith, run, smallWorld } from '../store/testing'
import { bankLine, issuedInvoice } from '../store/testing-records'
import { monthState } from '../views/months/months'
import { month, receipt } from '../views/testing-records'
import { closeMonth, handOverMonth } from './months'

const guest = { organisation: 'Kanzlei', since: '2024-01-01' }
const adviser = personWith('p-adviser', [], { role: 'adviser', guest })
const people = [owner, personWith('p-office', []), adviser]

// The two worlds differ only in one bank line, which is the single open item that keeps the month
// from closing.
test('a month closes without open items, and its figures stay', () => {
  const september = { people, months: [month()], invoices: [issuedInvoice()], receipts: [receipt()] }
  const waiting = smallWorld({ ...september, bank: [bankLine({ date: '2026-09-30' })] })
  expect(() => run(waiting, (ctx) => closeMonth(ctx, owner.id, '2026-09'))).toThrow('state {"what":"2026-09","open":1}')

  const open = smallWorld(september)
  const { value, world } = run(open, (ctx) => closeMonth(ctx, owner.id, '2026-09'))
  // One invoice of 100.00 net with 19.00 VAT and one receipt of 10.00 net with 1.90 VAT. With a
  // single invoice, the first and the last number are the same.
  expect(value.frozenSums).toEqual({
    incomeNetCents: 10_000,
    outputVatCents: 1_900,
    expenseNetCents: 1_000,
    inputVatCents: 190,
    invoiceCount: 1,
    receiptCount: 1,
    bankCount: 0,
    firstInvoice: 'R-2026-0001',
    lastInvoice: 'R-2026-0001',
  })
  // The sums shown for the closed month must equal those reckoned while it was open.
  expect(monthState(world, '2026-09')?.sums).toEqual(monthState(open, '2026-09')?.sums)
  expect(() => run(world, (ctx) => closeMonth(ctx, owner.id, '2026-09'))).toThrow('"state":"closed"')
})

test('a closed month goes once to an adviser who still has access', () => {
  // The 25 invoices and 16 matched bank lines add up to 41 rows. There are no receipts, so the
  // bookings stay at 25.
  const invoices = [{ month: '2026-09', count: 25, netCents: 0, vatCents: 0, paid: true }]
  const full = month({ state: 'closed', baseline: { ...month().baseline, bankMatched: 16, invoices } })
  const revoked = { ...adviser, id: 'p-gone', guest: { ...guest, revoked: '2026-10-01T09:00' } }
  const world = smallWorld({
    people: [...people, revoked],
    months: [full, month({ id: '2026-08', state: 'closed' }), month({ id: '2026-10' })],
  })
  const handOver = (from: typeof world, monthId: string, to: string) =>
    run(from, (ctx) => handOverMonth(ctx, owner.id, monthId, to))

  // The run hands back a changed world and leaves the one passed in as it was, which is why
  // `world` can serve again in the cases below.
  const { value, world: after } = handOver(world, '2026-09', adviser.id)
  expect(value.handedOver).toMatchObject({ to: adviser.name, files: 0, bookings: 25, pages: 3, opened: [] })
  // A month with nothing in it still counts one page.
  expect(handOver(world, '2026-08', adviser.id).value.handedOver?.pages).toBe(1)
  // Each refusal breaks one condition: already handed over, not yet closed, a person who is no
  // adviser, an adviser whose access was revoked.
  expect(() => handOver(after, '2026-09', adviser.id)).toThrow('"state":"handedOver"')
  expect(() => handOver(world, '2026-10', adviser.id)).toThrow('"state":"open"')
  expect(() => handOver(world, '2026-09', 'p-office')).toThrow('"state":"office"')
  expect(() => handOver(world, '2026-09', 'p-gone')).toThrow('"state":"revoked"')
})

/*
 * Bills three visits of two people and one parking receipt, then follows what was billed through a
 * second invoice, a cancellation and an undo. Each later step starts from the world the first
 * draft left behind.
 */
import { expect, test } from 'vitest'
import { owner, personWith, run, smallWorld } from '../store/testing'
import { customer, priceItem } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { billedTimeEntries } from '../views/jobs/time'
import { receipt, receiptDocument, timeEntry } from '../views/testing-records'
import { createHoursDraft } from './hours-drafts'

const priceBook = ['pi-meister', 'pi-geselle', 'pi-anfahrt'].map((id) => priceItem({ id, name: text3Same(id) }))
const journeyman = personWith('p-jo', [], { role: 'journeyman' })
const visit = (id: string, by: string, date: string, from: string, to: string) => timeEntry({ id, by, date, from, to })
const parking = receipt({
  id: 'rc-park',
  supplier: 'Parkhaus am Dom',
  document: receiptDocument,
  passOn: { customerId: 'c-a' },
})

test('hours are rounded visit by visit, summed by rate, and billed with trips and expenses', () => {
  // `te-1` lasts 7 h 31 min and counts as 7750, `te-3` lasts 10 min and counts as 250, together
  // 8000. Summed before rounding, the 7 h 41 min would give only 7750.
  const entries = [
    visit('te-1', 'p-jo', '2026-10-02', '08:00', '15:31'),
    visit('te-2', owner.id, '2026-10-01', '08:00', '08:10'),
    visit('te-3', 'p-jo', '2026-10-02', '16:00', '16:10'),
  ]
  const world = smallWorld({
    people: [owner, journeyman],
    customers: [customer()],
    timeEntries: entries,
    receipts: [parking],
    priceBook,
  })
  const ids = entries.map(({ id }) => id)
  const first = run(world, (ctx) => createHoursDraft(ctx, owner.id, 'c-a', ids))
  // The journeyman's rate leads because `te-1` is passed first, although the owner's visit is a
  // day earlier. Three visits on two days make two trips.
  expect(first.value.lines.map(({ id, text, qtyMilli }) => [id, text.de, qtyMilli])).toEqual([
    ['hours-1', 'pi-geselle', 8000],
    ['hours-2', 'pi-meister', 250],
    ['hours-3', 'pi-anfahrt', 2000],
    ['hours-4', 'Auslage: Parkgebühr', 1000],
  ])
  expect(first.value.servicePeriod).toEqual({ from: '2026-10-01', to: '2026-10-02' })
  expect(first.world.timeEntries.get('te-3')?.billedOn).toBe('inv-draft-hours-c-a')

  // The expense isn't billed again, unless the invoice that billed it was cancelled.
  const second = run(first.world, (ctx) => createHoursDraft(ctx, owner.id, 'c-a', ['te-2']))
  expect(second.value.id).toBe('inv-draft-hours-c-a-2')
  // One line for the hours and one for the trip.
  expect(second.value.lines).toHaveLength(2)
  const third = run(first.world, (ctx) => {
    // Cancelling within the same transaction frees the expense, which comes back as the third
    // line.
    ctx.set('invoices', { ...first.value, state: 'cancelled' })
    return createHoursDraft(ctx, owner.id, 'c-a', ['te-2'])
  })
  expect(third.value.lines).toHaveLength(3)
  // Its own timesheet lists all that it billed, as before.
  expect(billedTimeEntries(third.world, first.value.id).map(({ id }) => id)).toEqual(ids)

  // Without visits there is no draft, even though an expense is waiting.
  expect(() => run(world, (ctx) => createHoursDraft(ctx, owner.id, 'c-a', []))).toThrow('missing {"what":"time"}')
  expect(first.undo()).toBe(true)
  // Undoing takes the mark off the receipt as well, so the expense can be billed again.
  expect(first.store.get().receipts.get('rc-park')?.passOn).toEqual({ customerId: 'c-a' })
})

/*
 * Bills a cancelled invoice again and checks what becomes of its time entries, its job and its
 * payment. The tests share one world, in which one time entry is already billed on the invoice and
 * another is still open. Each run gives back a value and a new world, and the next step starts
 * from that world, so the shared one keeps its first state.
 */
import { expect, test } from 'vitest'
import { owner, run, smallWorld } from '../store/testing'
import { bankLine, customer, issuedInvoice, job, priceItem } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { unbilledTimeEntries } from '../views/jobs/time'
import { timeEntry } from '../views/testing-records'
import { matchBankLine } from './bank'
import { billAgain } from './billing-again'
import { createHoursDraft } from './hours-drafts'
import { setInvoiceLineQuantity } from './invoice-drafts'
import { cancelInvoice, issueInvoice } from './invoices'

/**
 * Its id ties the fixtures together: the job lists it, and one time entry names it in billedOn.
 */
const billed = issuedInvoice({ jobId: 'j-a' })
/**
 * The bank line carries 11_900 cents, which is the 10_000 net of the invoice line plus 19 % VAT,
 * so it can pay the new draft in full.
 */
const world = smallWorld({
  priceBook: ['pi-meister', 'pi-anfahrt'].map((id) => priceItem({ id })),
  customers: [customer()],
  invoices: [billed],
  jobs: [job({ stage: 'invoiced', invoiceIds: [billed.id] })],
  timeEntries: [timeEntry({ billedOn: billed.id }), timeEntry({ id: 'te-new' })],
  bank: [bankLine({ amountCents: 11_900 })],
})

test('the work of a cancelled invoice is billed once more, and its payment settles the job', () => {
  // While the invoice is still issued it can't be billed again, and the refusal reports that
  // state.
  expect(() => run(world, (ctx) => billAgain(ctx, owner.id, billed.id))).toThrow('"state":"issued"')
  const cancelled = run(world, (ctx) => cancelInvoice(ctx, owner.id, billed.id, text3Same('Betrag'))).world
  const { value: draft, world: again } = run(cancelled, (ctx) => billAgain(ctx, owner.id, billed.id))
  expect(draft).toMatchObject({ state: 'draft', number: null, jobId: 'j-a', lines: [{ unitPriceCents: 10_000 }] })
  // The entry of the cancelled invoice hangs on the new draft by now, so just the one that was
  // open before is left.
  expect(unbilledTimeEntries(again, 'c-a').map(({ id }) => id)).toEqual(['te-new'])
  // A second draft is refused although the invoice is still cancelled, so the state in the message
  // is not itself the reason.
  expect(() => run(again, (ctx) => billAgain(ctx, owner.id, billed.id))).toThrow('"state":"cancelled"')

  // Both steps share one transaction: the match finds the draft already issued.
  const paid = run(again, (ctx) => {
    issueInvoice(ctx, owner.id, draft.id)
    matchBankLine(ctx, owner.id, 'bk-a', [draft.id])
  }).world
  expect(paid.invoices.get(billed.id)?.replacedBy).toBe(draft.id)
  expect(paid.jobs.get('j-a')?.stage).toBe('paid')
})

test('a monthly invoice can be put right', () => {
  const monthly = issuedInvoice({ kind: 'recurring', recurringId: 'rec-a', state: 'cancelled' })
  const { value: draft } = run({ ...world, invoices: new Map([[monthly.id, monthly]]) }, (ctx) => {
    const { id, lines } = billAgain(ctx, owner.id, monthly.id)
    setInvoiceLineQuantity(ctx, owner.id, id, lines[0]?.id ?? '', 2_000)
    // Read anew from the world, because the draft that billAgain returned was built before the
    // quantity changed.
    return ctx.world.invoices.get(id)
  })
  expect(draft).toMatchObject({ recurringId: 'rec-a', lines: [{ qtyMilli: 2_000 }] })
})

test('what an hours invoice with other time billed anew is not billed again', () => {
  const hours = { ...world, invoices: new Map([[billed.id, { ...billed, kind: 'hours' as const }]]) }
  const cancelled = run(hours, (ctx) => cancelInvoice(ctx, owner.id, billed.id, text3Same('Betrag'))).world
  const ids = unbilledTimeEntries(cancelled, 'c-a').map(({ id }) => id)
  // Cancelling an hours invoice sets its entry free, so both can go into another hours draft.
  expect(ids).toEqual(['te-a', 'te-new'])
  const again = run(cancelled, (ctx) => createHoursDraft(ctx, owner.id, 'c-a', ids)).world
  // The other draft holds the entry now, and billing the cancelled invoice too would charge that
  // time twice.
  expect(() => run(again, (ctx) => billAgain(ctx, owner.id, billed.id))).toThrow('"state":"cancelled"')
})

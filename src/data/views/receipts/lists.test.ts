/*
 * Checks the order and the selection of the receipt lists on one shared world, whose receipts
 * differ in where their date comes from: a document, a candidate, a bank line or nothing.
 */
import { expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine } from '../../store/testing-records'
import { month, receipt, receiptDocument } from '../testing-records'
import { olderReceiptCount, receiptsNewestFirst, unfinishedReceipts, waitingReceipts } from './lists'

/**
 * The day of receipt equals the document's date unless given, so late-mail alone tells the two
 * apart.
 */
const dated = (date: string, receivedOn = date) => ({ ...receiptDocument, date, receivedOn })
const noPaper = { document: null, state: 'missing', category: null } as const
const world = smallWorld({
  now: '2026-10-05T09:00',
  months: [month({ baseline: { ...month().baseline, receiptsComplete: 21 } })],
  bank: [bankLine({ id: 'bk-a', date: '2026-09-20' })],
  receipts: [
    receipt({ id: 'read', document: dated('2026-09-30') }),
    receipt({ id: 'late-mail', document: dated('2026-09-02', '2026-09-29'), state: 'check' }),
    receipt({ id: 'by-line', ...noPaper, booking: { kind: 'line', bankLineId: 'bk-a' } }),
    receipt({ id: 'check-b', document: dated('2026-09-10'), state: 'check' }),
    receipt({ id: 'check-a', document: dated('2026-09-10'), state: 'check' }),
    receipt({ id: 'by-candidate', ...noPaper, candidate: dated('2026-09-25') }),
    receipt({ id: 'nowhere', ...noPaper }),
  ],
})
const ids = (receipts: readonly { readonly id: string }[]) => receipts.map(({ id }) => id)

it('lists receipts by the day of whatever is known of them, the newest first', () => {
  // Receipts of one day go by id, descending, which puts check-b before check-a. The one without a
  // date sorts as empty text and comes last.
  const newest = ['read', 'by-candidate', 'by-line', 'check-b', 'check-a', 'late-mail', 'nowhere']
  expect(ids(receiptsNewestFirst(world))).toEqual(newest)
})

it('checks the oldest first; of one day, in the order of the list', () => {
  // The second sort is stable, so check-b stays ahead of check-a instead of being reversed with
  // the dates.
  const oldest = ['nowhere', 'late-mail', 'check-b', 'check-a', 'by-line', 'by-candidate']
  expect(ids(unfinishedReceipts(world))).toEqual(oldest)
})

it('confirms on the phone what came in last', () => {
  // The day of receipt decides: late-mail has the oldest document but came in on the 29th. Ties go
  // by ascending id here.
  expect(ids(waitingReceipts(world))).toEqual(['late-mail', 'check-a', 'check-b'])
})

it('counts the month’s receipts that no list shows', () => {
  // The overview counts the baseline's 21 on top of the documented receipts, and taking those away
  // again leaves 21.
  expect(olderReceiptCount(world, '2026-09')).toBe(21)
  expect(olderReceiptCount(world, '2026-10')).toBe(0)
})

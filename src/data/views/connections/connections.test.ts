/*
 * Checks the facts shown about the bank, mail and extras at their edges: the day a notice starts,
 * a weekend, a receipt of the day before. Where a test passes no `now`, smallWorld's today is
 * 2026-10-05, and the expected values rest on that.
 */
import { expect, test } from 'vitest'
import type { Handover } from '../../records/jobs'
import { smallWorld } from '../../store/testing'
import { issuedInvoice } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { receipt, receiptDocument } from '../testing-records'
import { extraFacts, isConsentExpiring, lastWorkingDayBefore, mailFacts } from './connections'

test('the consent of the bank asks to be renewed from two weeks before its end on', () => {
  const expiring = (consentUntil: string) => isConsentExpiring(smallWorld({ account: { consentUntil } }))
  // These are 15 days ahead, exactly 14, and already past: an ended consent has to ask as well.
  expect(['2026-10-20', '2026-10-19', '2026-10-01'].map(expiring)).toEqual([false, true, true])
})

test('weekends are no working days', () => {
  // The first date is a Saturday. Monday steps back over both weekend days to Friday.
  expect(['2026-10-03', '2026-10-04', '2026-10-05', '2026-10-06'].map(lastWorkingDayBefore)).toEqual([
    '2026-10-02',
    '2026-10-02',
    '2026-10-02',
    '2026-10-05',
  ])
})

test('a document and a candidate that came by mail today count apart', () => {
  const mailed = { ...receiptDocument, source: 'mail', receivedOn: '2026-10-05' } as const
  const world = smallWorld({
    receipts: [
      receipt({ document: mailed, candidate: mailed }),
      receipt({ id: 'rc-b', document: { ...mailed, receivedOn: '2026-10-04' } }),
    ],
  })
  // The first receipt adds two, one for its document and one for its candidate; the other came a
  // day earlier and adds none.
  expect(mailFacts(world)).toEqual({ office: 'buero@', receipts: 'belege@weber.example', today: 2 })
})

test('an extra waits until its job has a final invoice', () => {
  const extra = (id: string, jobId: string, on: string): Handover => ({
    id,
    jobId,
    on,
    customerId: 'c-a',
    kind: 'extra',
    title: text3Same(id),
    netCents: 100,
  })
  const facts = extraFacts(
    smallWorld({
      handovers: [extra('older', 'j-a', '2026-09-01'), extra('newest', 'j-b', '2026-10-02')],
      invoices: [
        issuedInvoice({ id: 'deposit', kind: 'deposit', jobId: 'j-a' }),
        issuedInvoice({ id: 'final', kind: 'final', jobId: 'j-b' }),
      ],
    }),
  )
  // A deposit invoice doesn't settle a job, so `older` still waits. `last` is the newest extra
  // even though its job is settled.
  expect([facts.last?.id, facts.waiting]).toEqual(['newest', 1])
})

/*
 * Provides the assistant's sample data: standing orders, the messages that came out of them, and
 * runs a person asked for in their own words. The three lists are plain constants tied together by
 * ids, and messages also point at sample records such as bank line bk-0147 or invoice inv-0139.
 */
import type { StandingOrder, TuviMessage, TuviRun } from '../records/assistant'
import { text3 } from '../values/text3'

/**
 * Message entries name these ids in their order field, so renaming one here means changing it
 * there too.
 */
export const sampleOrders: readonly StandingOrder[] = [
  { id: 'so-morning', kind: 'morning', on: true, since: '2026-03-02', by: 'p-ea', at: '07:00' },
  { id: 'so-followup', kind: 'followUp', on: true, since: '2026-03-02', by: 'p-ea' },
  { id: 'so-payments', kind: 'payments', on: true, since: '2026-03-02', by: 'p-ea' },
  { id: 'so-reminders', kind: 'reminders', on: true, since: '2026-03-09', by: 'p-ea' },
  { id: 'so-receipts', kind: 'receipts', on: true, since: '2026-04-14', by: 'p-ea' },
  { id: 'so-papers', kind: 'papers', on: true, since: '2026-09-14', by: 'p-ea' },
  { id: 'so-dates', kind: 'dates', on: false, since: '2026-09-14', by: 'p-ea' },
]

/**
 * Newest first. refs holds the id that fits the kind, and stays an empty object for the morning
 * message, which concerns no single record.
 */
export const sampleMessages: readonly TuviMessage[] = [
  {
    id: 'tvm-opened',
    kind: 'opened',
    order: 'so-followup',
    at: '2026-10-05T09:05',
    refs: { offerId: 'an-0031' },
  },
  {
    id: 'tvm-payment',
    kind: 'payment',
    order: 'so-payments',
    at: '2026-10-05T08:10',
    refs: { lineId: 'bk-0147' },
  },
  { id: 'tvm-morning', kind: 'morning', order: 'so-morning', at: '2026-10-05T07:00', refs: {} },
  {
    id: 'tvm-reminder',
    kind: 'reminder',
    order: 'so-reminders',
    at: '2026-10-05T07:00',
    refs: { invoiceId: 'inv-0139' },
  },
  {
    id: 'tvm-paper',
    kind: 'paper',
    order: 'so-papers',
    at: '2026-10-02T10:00',
    refs: { paperId: 'pp-steuer' },
  },
]

/**
 * One run without done and one with it. In the finished run the counts narrow: 3 found, 2 drafted,
 * 1 sent.
 */
export const sampleRuns: readonly TuviRun[] = [
  {
    id: 'K-2026-0093',
    kind: 'monthPrepare',
    ask: text3(
      'Bereite den Monatsabschluss September vor.',
      'Prepare the close of September.',
      'Eylül ay kapanışını hazırla.',
    ),
    by: 'p-ea',
    at: '2026-10-05T08:40',
    month: '2026-09',
  },
  {
    id: 'K-2026-0091',
    kind: 'followUps',
    ask: text3(
      'Angebote ohne Antwort nachfassen.',
      'Follow up offers without an answer.',
      'Yanıtsız teklifleri takip et.',
    ),
    by: 'p-ea',
    at: '2026-10-02T14:30',
    done: { at: '2026-10-02T14:42', found: 3, drafted: 2, sent: 1 },
  },
]

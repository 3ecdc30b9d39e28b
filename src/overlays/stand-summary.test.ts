/*
 * Checks how summarizeStand picks light and headline and how it splits the outbox. The stands
 * differ only in outbox and network, and the items only in who queued them, so each case turns on
 * one of these or on the device in use.
 */
import { describe, expect, it } from 'vitest'
import type { OutboxItem, Stand } from '../data/records/stand'
import { outboxItemOf, sampleSignIns } from '../data/sample/stand'
import { summarizeStand } from './stand-summary'

/**
 * The person is part of the id, so items of two people stay distinct.
 */
const photoBy = (by: string): OutboxItem =>
  outboxItemOf({ id: `ph-${by}`, name: 'receipt.jpg', type: 'image/jpeg', bytes: 400, by, at: '2026-10-05T08:20' })

const stand = (outbox: readonly OutboxItem[], online = true): Stand => ({
  mode: 'fixtures',
  server: 'none',
  online,
  at: '2026-10-05T09:10',
  outbox,
  sources: [],
  devices: sampleSignIns,
  storage: { persistent: null, usedMb: null },
  present: [],
  readHints: [],
})
/**
 * Queued by the person signed in on the phone: it waits here when seen from the phone, but
 * elsewhere when seen from the office.
 */
const own = photoBy(sampleSignIns.phone.person)
const other = photoBy('p-jb')

describe('what waits for the network', () => {
  it.each([
    { on: 'office', outbox: [], light: 'ok', headline: 'standOk' },
    { on: 'office', outbox: [own], light: 'ok', headline: 'standWaitingPhone' },
    { on: 'phone', outbox: [own], light: 'wait', headline: 'standWaiting' },
    { on: 'phone', outbox: [other], light: 'ok', headline: 'standWaitingPhone' },
  ] as const)('on the $on device with $outbox.length items: $headline', ({ on, outbox, light, headline }) => {
    expect(summarizeStand(stand(outbox), on)).toMatchObject({ light, headline })
  })

  // The item would give standWaiting with a network; offline has to win over it.
  it('counts as nothing beside a missing network', () => {
    expect(summarizeStand(stand([own], false), 'phone')).toMatchObject({ light: 'unk', headline: 'standOffline' })
  })

  // The foreign item comes first, so the split can't rest on the order of the outbox.
  it('tells the own items from those of colleagues', () => {
    expect(summarizeStand(stand([other, own]), 'phone')).toMatchObject({ here: [own], elsewhere: [other] })
  })
})

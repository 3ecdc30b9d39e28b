/*
 * Pins down the day limits of papers and share links, the order of their lists, and how a request
 * for papers reaches an open offer. The cases lean on the helpers' defaults: `paper()` is valid
 * until 2026-11-04, and the World of `smallWorld()` stands on 2026-10-05.
 */
import { describe, expect, it } from 'vitest'
import type { PaperShare } from '../../records/papers'
import { smallWorld } from '../../store/testing'
import { offer } from '../../store/testing-records'
import { livePapers } from '../profile/profile'
import { paper } from '../testing-records'
import { offerPaperWarnings, offersWaitingOnPaper, paperLight, papersByExpiry, shareList, shareStatus } from './papers'

/**
 * Without the `confirmed` key the light is 'unk', whatever the expiry says.
 */
const { confirmed: _, ...unconfirmed } = paper({ id: 'pp-unconfirmed' })

describe('paperLight', () => {
  // 2026-10-04 leaves 31 days and is still 'ok'; 2026-10-05 leaves 30 and turns to 'wait'. The
  // last day leaves 0, and the day after is below zero, hence 'stop'.
  it.each([
    [paper(), '2026-10-04', 'ok'],
    [paper(), '2026-10-05', 'wait'],
    [paper(), '2026-11-04', 'wait'],
    [paper(), '2026-11-05', 'stop'],
    [paper({ validUntil: null }), '2099-01-01', 'ok'],
    [unconfirmed, '2026-10-05', 'unk'],
  ])('case %#', (record, day, light) => expect(paperLight(record, day)).toBe(light))
})

it('lists papers by expiry, and shows the public only those that hold', () => {
  // `pp-unconfirmed` and `pp-next` end on the same day, so they keep the order they have here.
  const papers = [
    paper({ id: 'pp-forever', validUntil: null }),
    paper({ id: 'pp-old', validUntil: '2026-10-04' }),
    unconfirmed,
    paper({ id: 'pp-next' }),
  ]
  const live = smallWorld().profile.draft
  // `pp-gone` has no record in the World, and `pp-old` ended the day before.
  const ids = ['pp-next', 'pp-old', 'pp-unconfirmed', 'pp-gone', 'pp-forever']
  const world = smallWorld({ papers, profile: { live: { ...live, papers: ids, at: '2026-10-01T10:00', by: 'p-ow' } } })
  expect(papersByExpiry(world).map(({ id }) => id)).toEqual(['pp-old', 'pp-unconfirmed', 'pp-next', 'pp-forever'])
  expect(livePapers(world).map(({ id }) => id)).toEqual(['pp-next', 'pp-forever'])
})

describe('shares', () => {
  const request = { at: '2026-09-01T10:00', via: 'mail' }
  const sent = {
    at: '2026-10-05T09:00',
    by: 'p-ow',
    validUntil: '2026-10-19',
    days: 14,
    allowDownload: true,
  } as const
  const share = (more: Partial<PaperShare> = {}): PaperShare => ({
    id: 'sh-1',
    to: { name: 'Ada Adler', email: 'ada@adler.example' },
    papers: ['pp-a'],
    opens: [],
    ...more,
  })

  // Unlike a paper, a link is already over on its `validUntil` day.
  it('end with the start of their last day', () => {
    expect(shareStatus(share({ sent }), '2026-10-18')).toBe('active')
    expect(shareStatus(share({ sent }), '2026-10-19')).toBe('expired')
  })

  it('stand with the open requests first, then newest first', () => {
    // `withdrawn` was sent at the same moment as `newer`, so its status alone puts it last.
    const paperShares = [
      share({ id: 'older', sent: { ...sent, at: '2026-10-01T09:00' } }),
      share({ id: 'withdrawn', sent, withdrawn: { by: 'p-ow', at: '2026-10-05T10:00' } }),
      share({ id: 'newer', sent }),
      share({ id: 'requested', request }),
    ]
    const order = shareList(smallWorld({ paperShares })).map((summary) => summary.share.id)
    expect(order).toEqual(['requested', 'newer', 'older', 'withdrawn'])
  })

  it('that are only requested hold up an open offer and warn of its papers', () => {
    // Only share `a` counts: the offer of `b` is confirmed and no longer open, and `c` has been
    // answered. Of the papers in `a`, `pp-sound` never expires and `pp-gone` doesn't exist, which
    // leaves `pp-a` with 30 days.
    const world = smallWorld({
      papers: [paper(), paper({ id: 'pp-sound', validUntil: null }), unconfirmed],
      offers: [offer(), offer({ id: 'an-done', state: 'confirmed' })],
      paperShares: [
        share({ id: 'a', request, offerId: 'an-0001', papers: ['pp-a', 'pp-sound', 'pp-gone'] }),
        share({ id: 'b', request, offerId: 'an-done' }),
        share({ id: 'c', request, sent, offerId: 'an-0001', papers: ['pp-unconfirmed'] }),
      ],
    })
    expect(offersWaitingOnPaper(world, paper()).map(({ offer, days }) => [offer.id, days])).toEqual([['an-0001', 30]])
    expect(offerPaperWarnings(world, 'an-0001')).toEqual([{ paper: paper(), light: 'wait', days: 30 }])
  })
})

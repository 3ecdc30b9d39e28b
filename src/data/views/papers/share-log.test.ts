/*
 * Checks the order of a link's events and how its end is told.
 */
import { expect, it } from 'vitest'
import type { PaperShare } from '../../records/papers'
import { shareLog } from './share-log'

/**
 * The openings below share these fields; each adds its own time, and the second also a load in the
 * same minute, to test the order of equal stamps.
 */
const opening = { device: 'desktop', minutes: 2, saw: 1, loaded: [] } as const
const link: PaperShare = {
  id: 'sh-1',
  to: { name: 'Anne', email: 'anne@a.example' },
  papers: ['pp-a'],
  request: { at: '2026-09-19T08:00', via: 'mail' },
  sent: { at: '2026-09-20T09:00', by: 'p-ow', validUntil: '2026-10-04', days: 14, allowDownload: true },
  opens: [
    { ...opening, at: '2026-09-21T10:00' },
    { ...opening, at: '2026-09-22T10:00', loaded: [{ paperId: 'pp-a', at: '2026-09-22T10:00' }] },
  ],
}
const withdrawn = { by: 'p-ow', at: '2026-09-23T10:00' }

const told = (share: PaperShare, today: string) =>
  shareLog(share, today).map((event) => (event.kind === 'opened' ? `opened ${event.n}` : event.kind))

// On 2026-10-04, its `validUntil` day, the link has expired. With a withdrawal, 'expired' is
// missing even a day later.
it('tells of a link newest first, until it ends or is taken back', () => {
  const before = ['opened 2', 'loaded', 'opened 1', 'shared', 'requested']
  expect(told(link, '2026-10-03')).toEqual(before)
  expect(told(link, '2026-10-04')).toEqual(['expired', ...before])
  expect(told({ ...link, withdrawn }, '2026-10-05')).toEqual(['withdrawn', ...before])
})

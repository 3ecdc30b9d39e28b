/*
 * Runs one paper through the combinations of its switch, its validity and the published list, and
 * checks which standing results.
 */
import { expect, it } from 'vitest'
import type { Paper } from '../../records/papers'
import { smallWorld } from '../../store/testing'
import { paper } from '../testing-records'
import { type PaperOnPage, paperOnPage } from './profile'

/**
 * The day before the world's now.
 */
const expired = '2026-10-04'

// In the last row the paper is still on the published list, but having run out it no longer shows,
// so it is off rather than leaving.
it.each<[PaperOnPage, Partial<Paper>, readonly string[]]>([
  ['off', { onProfile: false }, []],
  ['waiting', { onProfile: true }, []],
  ['public', { onProfile: true }, ['p']],
  ['leaving', { onProfile: false }, ['p']],
  ['expired', { onProfile: true, validUntil: expired }, ['p']],
  ['off', { onProfile: false, validUntil: expired }, ['p']],
])('calls a paper %s: %j', (stand, more, published) => {
  const record = paper({ id: 'p', ...more })
  const { profile, ...world } = smallWorld({ now: '2026-10-05T09:12', papers: [record] })
  const live = { ...profile.draft, papers: published, at: world.now, by: 'p-owner' }
  expect(paperOnPage({ ...world, profile: { ...profile, live } }, record)).toBe(stand)
})

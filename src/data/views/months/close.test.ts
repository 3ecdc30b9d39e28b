/*
 * Tests that `lastAdviser` prefers an adviser who still has access and falls back to one whose
 * access was withdrawn.
 */
import { expect, it } from 'vitest'
import { owner, personWith, smallWorld } from '../../store/testing'
import { lastAdviser } from './close'

const adviser = (id: string, revoked?: string) =>
  personWith(id, [], {
    role: 'adviser',
    guest: { organisation: 'Kanzlei', since: '2026-01-12', ...(revoked !== undefined && { revoked }) },
  })
const gone = adviser('p-gone', '2026-05-01T10:00')

// `gone` stands before `p-new`, so taking the first adviser in the list would fail the first case.
it.each([
  ['one who may still read', [owner, gone, adviser('p-new')], 'p-new'],
  ['one whose access was withdrawn, where there is no other', [owner, gone], 'p-gone'],
  ['nobody', [owner], undefined],
])('names as the last adviser %s', (_, people, id) => {
  expect(lastAdviser(smallWorld({ people }))?.id).toBe(id)
})

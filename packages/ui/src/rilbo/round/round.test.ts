/*
 * Checks the pure transitions of a round and its key meanings, building each state from
 * `openRound`.
 */
import { expect, test } from 'vitest'
import { answered, failed, move, openRound, reopened, roundKey } from './round'

test('a round opens at its first open item, and the last answer leaves the position there', () => {
  const round = openRound(3, ['ok', null, 'stop'])
  expect(round.index).toBe(1)
  expect(answered(round, 'later')).toEqual({ index: 1, answers: ['ok', 'later', 'stop'] })
  // With no open item `indexOf` gives -1, which is raised to 0.
  expect(openRound(2, ['ok', 'ok']).index).toBe(0)
})

test('moving skips answered items and wraps around both ends', () => {
  const round = openRound(3, [null, 'ok', null])
  expect(move(round, 1).index).toBe(2)
  expect(move(move(round, 1), 1).index).toBe(0)
  expect(move(round, -1).index).toBe(2)
  // A single item has no other place to try, so the position stays.
  expect(move(openRound(1), 1).index).toBe(0)
})

test('a failed answer loses its mark, and only a round without an open item goes back to it', () => {
  const busy = answered(openRound(3), 'ok')
  // Answering item 0 had moved on to item 1, which is still open, so only the mark goes.
  expect(failed(busy, 0)).toEqual({ index: 1, answers: [null, null, null] })
  expect(failed(answered(openRound(1), 'ok'), 0)).toEqual({ index: 0, answers: [null] })
  const finished = answered(answered(openRound(2), 'ok'), 'stop')
  // Here the position rests on item 1, already answered, so the failure leads back to item 0.
  expect(failed(finished, 0)).toEqual({ index: 0, answers: [null, 'stop'] })
  expect(reopened(finished, 0).index).toBe(0)
})

// Repeats count only for steps: a held 1 or 3 means nothing more, a held J goes on.
test.each([
  ['1', false, 'hold'],
  ['1', true, undefined],
  ['2', false, 'stop'],
  ['3', true, undefined],
  ['4', false, 'hand'],
  ['J', true, 1],
  ['k', false, -1],
])('key %s (repeated: %s) means %s', (key, repeat, meaning) => {
  expect(roundKey(key, repeat)).toBe(meaning)
})

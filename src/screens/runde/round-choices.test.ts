/*
 * Runs single answers against a repository of fixtures and checks which command came of it, by the
 * last label in the audit. Since roundChoices only hands out functions, the test has to call them
 * to see their effect.
 */
import { expect, it } from 'vitest'
import { FixturesRepository } from '../../data/repository/repository'
import type { RoundItem } from '../../data/views/months/round'
import { type RoundChoices, roundChoices } from './round-choices'

// Each row gives an item, one of its answers and the label expected. Undefined stands for an
// answer that isn't offered.
it.each<[RoundItem, keyof RoundChoices, string | undefined]>([
  [{ kind: 'line', id: 'bk-zwei' }, 'ok', 'bank.match'],
  [{ kind: 'line', id: 'bk-zwei' }, 'stop', 'bank.dismiss'],
  [{ kind: 'line', id: 'bk-cent' }, 'ok', 'bank.match'],
  [{ kind: 'line', id: 'bk-family' }, 'ok', 'bank.prepayment'],
  [{ kind: 'line', id: 'bk-family' }, 'stop', undefined],
  [{ kind: 'line', id: 'bk-kita' }, 'ok', undefined],
  [{ kind: 'category', id: 'rc-bau' }, 'stop', 'receipt.confirm'],
  [{ kind: 'missing', id: 'rc-fehlt' }, 'ok', 'receipt.assignCandidate'],
  [{ kind: 'missing', id: 'rc-fehlt' }, 'stop', 'receipt.reject'],
])('answers %j with %s by %s', async (item, answer, label) => {
  // Made anew for each case, so that the last audit entry can't come from the case before.
  const repository = new FixturesRepository()
  // An absent answer is skipped by the optional call, which leaves the audit without a new entry.
  await roundChoices(await repository.snapshot(), item)[answer]?.(repository.commands)
  expect(repository.audit().at(-1)?.label).toBe(label)
})

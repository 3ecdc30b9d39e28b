/*
 * Ties a round of items to the commands of the repository. An answer finds its choice in a fresh
 * snapshot, runs it and keeps the undo under the item's index, where onUndo finds it. Choices,
 * undos and labels all go by that index, so the items must keep their order while a round runs.
 */
import { type RoundAnswer, type RoundState, useLanguage, useRound, useToast, useWords } from '@kavold/ui'
import { useRef } from 'react'
import { useTexts } from '../../blocks/format'
import { errorMessage } from '../../data/errors'
import { errorWords } from '../../data/errors.i18n'
import { useRepository, useWorld } from '../../data/react'
import type { World } from '../../data/records/world'
import type { CommandResult } from '../../data/repository/commands'
import { DomainError } from '../../data/store/errors'
import { payerShortName } from '../../data/views/bank/payers'
import type { RoundItem } from '../../data/views/months/round'
import { receiptGross } from '../../data/views/receipts/receipts'
import { roundWords } from './round.i18n'
import { roundChoices } from './round-choices'

/** Answers run their commands at once. A refused one is open again, and an undo takes its command back. */
export function useMonthRound(items: readonly RoundItem[]): RoundState {
  const world = useWorld()
  const repository = useRepository()
  const toast = useToast()
  const language = useLanguage()
  const refusals = useWords(errorWords)
  const labels = useLabels(items, world)
  // A ref, as the undos must outlast a render and storing one needs no new render.
  const undos = useRef(new Map<number, CommandResult<unknown>['undo']>())

  const choiceFor = (at: World, index: number, answer: RoundAnswer) => {
    const item = items[index]
    // Undefined for an index past the end, for later, and where roundChoices has no such answer.
    return item && (answer === 'ok' || answer === 'stop') ? roundChoices(at, item)[answer] : undefined
  }
  const onAnswer = async (index: number, answer: RoundAnswer) => {
    // An older undo goes first; otherwise, after a later or a refused answer, onUndo would take
    // back the wrong command.
    undos.current.delete(index)
    if (answer === 'later') return
    // The snapshot may be newer than the rendered world, so a choice that was on offer can be gone
    // by now.
    const choice = choiceFor(await repository.snapshot(), index, answer)
    try {
      // Thrown inside the try, so a vanished choice ends like a refused command: with a toast and
      // a rejection.
      if (!choice) throw new DomainError('state', {})
      undos.current.set(index, (await choice(repository.commands)).undo)
    } catch (error) {
      if (error instanceof DomainError) toast(errorMessage(error, language))
      // Thrown on even after the toast, so that useRound learns of the failure.
      throw error
    }
  }
  const onUndo = async (index: number) => {
    const undo = undos.current.get(index)
    // Removed before the wait, so a second call finds nothing to run.
    undos.current.delete(index)
    if (undo && !(await undo())) toast(refusals('cannotUndo'))
  }
  const offers = (index: number, answer: RoundAnswer) =>
    answer === 'later' || choiceFor(world, index, answer) !== undefined
  return useRound(items.length, onAnswer, onUndo, toast, labels, [], offers)
}

/** How the notice after an answer names the item. */
function useLabels(items: readonly RoundItem[], world: World): readonly string[] {
  const { t, format } = useTexts(roundWords)
  return items.map(({ kind, id }) => {
    const line = world.bank.get(id)
    if (line) {
      const payer = payerShortName(line.counterparty)
      // Named without its sign: -11900 cents reads like 11900.
      return t('itemLine', { amount: format.money(Math.abs(line.amountCents)), payer })
    }
    const receipt = world.receipts.get(id)
    // An empty label holds the place, so that the labels after it still match their items.
    if (!receipt) return ''
    return kind === 'category'
      ? t('itemReceipt', { supplier: receipt.supplier, amount: format.money(receiptGross(receipt)) })
      : t('itemMissing', { amount: format.money(receipt.bookedCents ?? 0) })
  })
}

/*
 * Turns an item of the round into up to two functions that carry out its answers. Nothing is
 * changed when they are built: they wait for the commands, and the world is read beforehand. Bank
 * lines, missing receipts and categories each have their own rules, and an answer that isn't
 * possible is left out as a key.
 */
import type { BankLine } from '../../data/records/bank'
import type { World } from '../../data/records/world'
import type { CommandResult, Commands } from '../../data/repository/commands'
import { isWaitingLine } from '../../data/views/bank/bank'
import { matchDecision } from '../../data/views/bank/suggestions'
import { askedLine, jobForLine } from '../../data/views/bank/unexplained'
import type { RoundItem } from '../../data/views/months/round'

type Choice = (commands: Commands) => Promise<CommandResult<unknown>>

/** What an item's two answers do. An answer that would do nothing isn't there. */
export interface RoundChoices {
  readonly ok?: Choice
  readonly stop?: Choice
}

export function roundChoices(world: World, { kind, id }: RoundItem): RoundChoices {
  // The id is tried as a bank line before the kind is looked at, so a receipt must not share its
  // id with a line.
  const line = world.bank.get(id)
  if (line) return lineChoices(world, line)
  const receipt = world.receipts.get(id)
  if (kind === 'missing') {
    return receipt?.candidate
      ? { ok: ({ receipts }) => receipts.assignCandidate(id), stop: ({ receipts }) => receipts.reject(id) }
      : {}
  }
  // A missing receipt or suggestion gives two undefined values and so no answers. Otherwise both
  // answers confirm the receipt, and they differ only in the category.
  const { category, second } = receipt?.categorySuggestion ?? {}
  return {
    ...(category && { ok: ({ receipts }) => receipts.confirm(id, { category }) }),
    ...(second && { stop: ({ receipts }) => receipts.confirm(id, { category: second }) }),
  }
}

function lineChoices(world: World, line: BankLine): RoundChoices {
  // The two answers are settled apart. Dismissing depends on the stored state of the line, so a
  // line that isn't 'suggested' can have an ok without a stop, as bk-family does in the test.
  const ok = lineAnswer(world, line)
  return {
    ...(ok && { ok }),
    ...(line.state === 'suggested' && { stop: ({ bank }) => bank.dismiss(line.id) }),
  }
}

function lineAnswer(world: World, line: BankLine): Choice | undefined {
  // A line that no longer waits, or one of 0 cents or less, gets no ok answer.
  if (!isWaitingLine(line) || line.amountCents <= 0) return undefined
  const asked = askedLine(world, line)
  if (asked.suggestion) {
    // Invoices and options are fixed now, from the asked line, so the later call books what was
    // decided when the choices were built.
    const { invoiceIds, options } = matchDecision(world, asked).match
    return ({ bank }) => bank.match(line.id, invoiceIds, options)
  }
  // Reached only without a suggestion. A job found for the line takes the payment as a prepayment;
  // without a job the result is undefined.
  const job = jobForLine(world, line)
  return job && (({ bank }) => bank.recordPrepayment(line.id, job.id))
}

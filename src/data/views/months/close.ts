import type { BankLine } from '../../records/bank'
import type { Month, MonthHandover } from '../../records/months'
import { adviserOf, type Person } from '../../records/people'
import type { World } from '../../records/world'
import { roundDiv } from '../../values/amounts'
import type { MonthId } from '../../values/dates'
import { descending } from '../../values/lists'
import { isWaitingLine } from '../bank/bank'
import { oncePerWorld } from '../once'
import { linesOfMonth, type MonthState, receiptsOfMonth } from './months'

export const monthsNewestFirst = oncePerWorld((world): readonly Month[] =>
  [...world.months.values()].toSorted(descending(({ id }) => id)),
)

/**
 * The lines of a closed month that wait again or were matched anew. The month's figures stay as they were, so only its
 * page and the round tell of them.
 */
export const linesChangedSince = (world: World, { id, closed }: Month): readonly BankLine[] =>
  closed === undefined
    ? []
    : linesOfMonth(world, id).filter((line) => isWaitingLine(line) || (line.match && line.match.at > closed.at))

export type HandedOverMonth = Month & { readonly handedOver: MonthHandover }

/** The months that the tax adviser has as packages, newest first. */
export const handedOverMonths = (world: World): readonly HandedOverMonth[] =>
  monthsNewestFirst(world).filter((month): month is HandedOverMonth => month.handedOver !== undefined)

/** Whether each of the month's receipts was paid from the account, as opposed to in cash or not yet. */
export const allPaidFromAccount = (world: World, month: MonthId): boolean =>
  receiptsOfMonth(world, month).every(({ booking }) => booking.kind === 'line' || booking.kind === 'statement')

/** What leads into the round while something of it is open. The numbers of the invoices never hold a month up. */
export const roundChecks = ['bank', 'receipts', 'expenses'] as const

export const openChecks = ({ checks }: MonthState) => roundChecks.filter((name) => checks[name].open > 0)

/** The rate that the month's income comes to; null without income. */
export const averageVatBp = ({ incomeNetCents, outputVatCents }: MonthState['sums']): number | null =>
  incomeNetCents === 0 ? null : roundDiv(outputVatCents * 10_000, incomeNetCents)

/** The tax adviser, or who was it while nobody has access. */
export const lastAdviser = (world: World): Person | undefined =>
  adviserOf(world) ?? [...world.people.values()].find(({ role }) => role === 'adviser')

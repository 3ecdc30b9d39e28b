import type { BankLine, MatchOptions, SuggestionReason } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { ascending } from '../../values/lists'
import { amountDue } from '../invoices/invoices'
import { askedOfClient, exceedsDue } from '../invoices/paid-ahead'
import { oncePerWorld } from '../once'
import { unsettledLines } from './bank'

interface PaymentRest {
  readonly dueCents: number
  /** What stays open. Below zero, the payment is more than is due. */
  readonly restCents: number
  /** It pays a part of its one invoice. */
  readonly isPartial: boolean
  /** The rest is small enough to be given up. */
  readonly canWriteOff: boolean
  /** The payment can be matched to the invoices, in one of these ways or to the cent. */
  readonly fits: boolean
}

/** What a payment leaves open of what is due. */
export function restAfterPayment(
  { workspace }: World,
  invoices: readonly Invoice[],
  { amountCents }: BankLine,
): PaymentRest {
  const dueCents = sum(invoices.map(amountDue))
  const restCents = dueCents - amountCents
  const isShort = amountCents > 0 && restCents > 0
  const isPartial = isShort && invoices.length === 1
  const canWriteOff = isShort && restCents <= workspace.smallAmountCents
  const isWhole = invoices.length > 0 && restCents === 0
  return { dueCents, restCents, isPartial, canWriteOff, fits: isWhole || isPartial || canWriteOff }
}

/** What a suggested line asks of a person, in the order in which lines are reviewed. */
const kinds = ['single', 'split', 'either', 'partial'] as const
export type SuggestionKind = (typeof kinds)[number]

/** What there is to decide about a suggested line, by what its invoices are owed today. */
interface MatchDecision extends Omit<PaymentRest, 'isPartial'> {
  readonly kind: SuggestionKind
  /** Those that the line pays, or has paid. For `either` the one that is proposed comes first, and one has to be picked. */
  readonly invoices: readonly Invoice[]
  /** What the match is told when the suggestion is taken as it stands. */
  readonly match: { readonly invoiceIds: readonly string[]; readonly options: MatchOptions }
}

export function matchDecision(world: World, line: BankLine): MatchDecision {
  const { suggestion, match } = line
  const { invoiceIds = [], alternativeIds = [] } = suggestion ?? { invoiceIds: match?.invoiceIds }
  const known = (ids: readonly string[]) => ids.flatMap((id) => world.invoices.get(id) ?? [])
  const paid = known(invoiceIds)
  const rest = restAfterPayment(world, paid, line)

  const isSplit = invoiceIds.length > 1
  // An invoice that was paid in part meanwhile may ask for less than the payment: then it is none to choose.
  const isChoice = !isSplit && rest.restCents >= 0
  const alternatives = isChoice ? known(alternativeIds).filter((invoice) => !exceedsDue(line, invoice)) : []
  const isEither = alternatives.length > 0
  const isPartial = !isSplit && !isEither && rest.isPartial
  const canWriteOff = isPartial && rest.canWriteOff
  return {
    kind: isSplit ? 'split' : isEither ? 'either' : isPartial ? 'partial' : 'single',
    invoices: [...paid, ...alternatives],
    dueCents: rest.dueCents,
    restCents: rest.restCents,
    canWriteOff,
    // Several invoices are only suggested to the cent.
    fits: isPartial || (paid.length > 0 && rest.restCents === 0),
    match: { invoiceIds, options: canWriteOff ? { writeOffSmall: true } : isPartial ? { partial: true } : {} },
  }
}

/**
 * `together`: the payment is a part, and what else is noted for its invoice covers the rest. `over`: it is more than is
 * due, so no match takes it.
 */
export type ToldKind = SuggestionKind | 'together' | 'over'

interface ToldPayment extends Omit<MatchDecision, 'kind'> {
  readonly kind: ToldKind
}

/** The payment as lists tell it: what is short is what all the noted money together leaves. A match takes it alone. */
export function toldPayment(world: World, line: BankLine): ToldPayment {
  const decision = matchDecision(world, line)
  const [invoice] = decision.invoices
  if (invoice && decision.restCents < 0) return { ...decision, kind: 'over' }
  if (decision.kind !== 'partial' || !invoice) return decision
  const notNotedCents = line.suggestion?.prepayment ? 0 : line.amountCents
  const restCents = askedOfClient(world, invoice) - notNotedCents
  if (restCents <= 0) return { ...decision, kind: 'together', restCents: 0, canWriteOff: false }
  return { ...decision, restCents, canWriteOff: restCents <= world.workspace.smallAmountCents }
}

export const isMoreThanDue = (world: World, line: BankLine): boolean => toldPayment(world, line).kind === 'over'

export const suggestionKind = (world: World, line: BankLine): SuggestionKind => matchDecision(world, line).kind

/** The other kinds need a choice first, in the pane of the line. */
const opensSheetDirectly = (kind: SuggestionKind): boolean => kind === 'single' || kind === 'split'

/**
 * The sheet on which the line can be matched as it stands. Whoever comes from an invoice names it: a sheet that would
 * pay others isn't for them.
 */
export function matchSheetOf(world: World, line: BankLine, invoiceId?: string): 'ov-match' | 'ov-split' | undefined {
  if (line.state !== 'suggested' || !line.suggestion) return undefined
  if (invoiceId !== undefined && !line.suggestion.invoiceIds.includes(invoiceId)) return undefined
  const { kind, fits } = matchDecision(world, line)
  if (!fits || !opensSheetDirectly(kind)) return undefined
  return kind === 'split' ? 'ov-split' : 'ov-match'
}

/** The plainest decisions come first; what nothing explains comes last. */
export const reviewRank = (world: World, line: BankLine): number =>
  line.state === 'unknown' ? kinds.length : kinds.indexOf(suggestionKind(world, line))

export const suggestionsInReviewOrder = oncePerWorld((world): readonly BankLine[] =>
  unsettledLines(world)
    .filter((line) => line.state === 'suggested' && line.suggestion)
    .toSorted(
      ascending(
        (line) => reviewRank(world, line),
        (line) => line.date,
        (line) => line.id,
      ),
    ),
)

/** The reasons for a suggestion as they hold today: what an invoice is owed changes with every payment. */
export function suggestionReasons(world: World, line: BankLine): readonly SuggestionReason[] {
  const decision = matchDecision(world, line)
  return (line.suggestion?.reasons ?? []).flatMap((reason) => {
    switch (reason.kind) {
      case 'amount':
      case 'partial':
      case 'sum':
        return amountReason(line.amountCents, decision)
      case 'oldest':
        return decision.kind === 'either' ? reason : []
      default:
        return reason
    }
  })
}

function amountReason(cents: number, { kind, invoices, dueCents, restCents }: MatchDecision): SuggestionReason {
  if (restCents !== 0) {
    return { kind: 'partial', state: 'wait', facts: { paid: cents, due: dueCents, missing: restCents } }
  }
  if (kind === 'split') return { kind: 'sum', state: 'ok', facts: { cents, n: invoices.length } }
  return { kind: 'amount', state: 'ok', facts: { cents, fits: invoices.length } }
}

interface ReasonTally {
  readonly ok: number
  readonly total: number
}

/** How many of the reasons hold without reserve. */
export function reasonTally(world: World, line: BankLine): ReasonTally {
  const reasons = suggestionReasons(world, line)
  return { ok: reasons.filter((reason) => reason.state === 'ok').length, total: reasons.length }
}

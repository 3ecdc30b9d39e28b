import { customerName } from '../../records/customers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type Stamp, stampDate } from '../../values/dates'
import { descending, groupBy } from '../../values/lists'
import { hasMoneyWaiting } from '../bank/bank'
import { navCounts } from '../day/nav-counts'
import { amountDue, daysOverdue, invoiceBucket, openInvoices } from '../invoices/invoices'
import { monthState } from '../months/months'
import { isWithClient } from '../offers/offers'
import { offerSums } from '../sums'
import type {
  AnswerId,
  AnswerInput,
  AnswerOf,
  AnswerPlate,
  AskedQuestion,
  AskReference,
  TuviAnswer,
  WorkReceipt,
} from './answer-kinds'
import { invoicePlate, offerPlate, platesOf } from './answer-plates'
import { detectIntent, type QuestionIntent } from './questions'

const workReceipt = (id: string, at: Stamp, inputs: readonly AnswerInput[]): WorkReceipt => ({
  id,
  rung: 0,
  executor: 'rules',
  model: null,
  where: 'code',
  at,
  calls: 0,
  tokens: null,
  costMicroEuro: 0,
  inputs,
  screen: { passed: true, replaced: 0, refused: [] },
})

const inputsOf = (kind: AnswerInput['kind'], records: readonly { readonly id: string }[]): readonly AnswerInput[] =>
  records.map(({ id }) => ({ kind, id }))

/** What an answer says, and the records that it was read from. */
type Finding<Id extends AnswerId> = Omit<AnswerOf<Id>, 'receipt'> & { readonly inputs: readonly AnswerInput[] }

/** Longest overdue first, without those whose money seems to have arrived. */
function overdue(world: World): Finding<'overdue'> {
  const today = stampDate(world.now)
  const invoices = openInvoices(world)
    .filter((invoice) => invoiceBucket(world, invoice, today) === 'overdue')
    .toSorted(descending((invoice) => daysOverdue(invoice, today)))
  return {
    id: 'overdue',
    facts: { count: invoices.length, cents: sum(invoices.map(amountDue)) },
    plates: invoices.map((invoice) => invoicePlate(world, invoice)),
    inputs: inputsOf('invoice', invoices),
  }
}

function unconfirmed(world: World): Finding<'unconfirmed'> {
  const offers = [...world.offers.values()].filter((offer) => isWithClient(offer, stampDate(world.now)))
  return {
    id: 'unconfirmed',
    facts: { count: offers.length, cents: sum(offers.map((offer) => offerSums(world, offer).grossCents)) },
    plates: offers.map((offer) => offerPlate(world, offer)),
    inputs: inputsOf('offer', offers),
  }
}

function monthOpen(world: World): Finding<'monthOpen'> {
  const { monthId } = navCounts(world)
  const state = monthId === null ? undefined : monthState(world, monthId)
  if (!state) return { id: 'monthOpen', facts: { month: null, open: 0 }, plates: [], inputs: [] }
  return {
    id: 'monthOpen',
    facts: { month: `${state.id}-01`, open: state.openItems },
    plates: (['bank', 'receipts', 'expenses'] as const).flatMap((check): readonly AnswerPlate[] => {
      const { open, openCents: cents } = state.checks[check]
      return open === 0 ? [] : [{ kind: 'check', s: 'wait', facts: { check, open, cents }, target: { to: '/runde' } }]
    }),
    inputs: [{ kind: 'month', id: state.id }],
  }
}

const shownCustomers = 5

/** The customers who owe most, and what all of them owe together. */
function receivables(world: World): Finding<'receivables'> {
  const invoices = openInvoices(world)
  const owed = [...groupBy(invoices, (invoice) => invoice.customerId)]
    .map(([id, group]) => ({ id, count: group.length, cents: sum(group.map(amountDue)) }))
    .toSorted(descending(({ cents }) => cents))
  return {
    id: 'receivables',
    facts: {
      count: invoices.length,
      cents: sum(invoices.map(amountDue)),
      onItsWay: invoices.filter((invoice) => hasMoneyWaiting(world, invoice.id)).length,
    },
    plates: owed.slice(0, shownCustomers).map(({ id, count, cents }) => ({
      kind: 'customer',
      s: 'wait',
      facts: { customer: customerName(world, id), count, cents },
      target: { to: '/kunden', search: { id } },
    })),
    inputs: inputsOf('invoice', invoices),
  }
}

const rules = { overdue, unconfirmed, monthOpen, receivables } as const satisfies Record<QuestionIntent, unknown>

export function ruleAnswer(world: World, intent: QuestionIntent): TuviAnswer {
  const { inputs, ...answer } = rules[intent](world)
  return { ...answer, receipt: workReceipt(`tvr-${intent}-${world.now}`, world.now, inputs) }
}

/** What is on record for one thing that the person named. */
export function recordAnswer(world: World, reference: AskReference): AnswerOf<'record'> {
  const { kind, id, label } = reference
  return {
    id: 'record',
    facts: { label },
    plates: platesOf(world, reference),
    receipt: workReceipt(`tvr-record-${id}-${world.now}`, world.now, [{ kind, id }]),
  }
}

/** A question is known by its typed words alone. Without any that fit, the first record named is looked up. */
export function resolveQuestion(world: World, text: string, references: readonly AskReference[]): AskedQuestion {
  const intent = detectIntent(text)
  const [first] = references
  return {
    question: [text.trim(), ...references.map(({ label }) => label)].filter((part) => part !== '').join(' '),
    answer: intent ? ruleAnswer(world, intent) : first && recordAnswer(world, first),
  }
}

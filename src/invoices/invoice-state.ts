/*
 * Puts an invoice's state into words: a light, a short word and a line of facts, plus the steps of
 * its dunning path. `describeInvoiceState` picks an entry of `byBucket` by the state, and the
 * entries for overdue and open invoices hand on to helpers that test their cases in a fixed order,
 * where the first match wins. The functions only read the world and take translator and format
 * from the caller, and what counts as today comes from `world.now`, not from the system clock.
 */
import type { IconName, Light, Translator } from '@kavold/ui'
import { dayLabel, type Format } from '../blocks/format'
import type { BankLine } from '../data/records/bank'
import { wasReminderHandedOver } from '../data/records/customers'
import type { Invoice, InvoiceKind, ReminderStep } from '../data/records/invoices'
import { wasHandedOver } from '../data/records/lines'
import type { World } from '../data/records/world'
import { daysBetween, stampDate } from '../data/values/dates'
import { suggestedInvoiceIds, suggestingBankLine } from '../data/views/bank/bank'
import { toldPayment } from '../data/views/bank/suggestions'
import { type DunningPathStep, dunningPath, lastSentReminder, waitingReminder } from '../data/views/invoices/dunning'
import {
  amountDue,
  daysOverdue,
  draftGaps,
  type InvoiceBucket,
  type InvoiceStatus,
} from '../data/views/invoices/invoices'
import { coveredAhead, exceedsDue } from '../data/views/invoices/paid-ahead'
import type { invoiceWords } from './invoice.i18n'

type InvoiceTranslator = Translator<(typeof invoiceWords)['en']>

interface InvoiceStateText {
  readonly s: Light
  readonly word: string
  /** Empty where there is nothing to add. */
  readonly line: string
  /** Instead of the light's own. */
  readonly glyph?: IconName
}

export const stepWord = (t: InvoiceTranslator, step: ReminderStep): string => t(`step_${step}`)

/** What an invoice is called where it has no number yet. */
export const kindWord = (t: InvoiceTranslator, kind: InvoiceKind): string =>
  t(kind === 'deposit' || kind === 'hours' ? `kind_${kind}` : 'kind_standard')

/** A further invoice is named by the end of its number. */
export const shortNumber = (number: string | null | undefined): string => number?.slice(-4) ?? ''

/**
 * Keeps the order of the ids, so "R-2026-0002" and "R-2026-0003" are told as "0002, 0003".
 */
const shortNumbers = (world: World, ids: readonly string[]): string =>
  ids.map((id) => shortNumber(world.invoices.get(id)?.number)).join(', ')

/**
 * Bundles what each entry of `byBucket` may need, so that all share one signature and can be
 * called without knowing the bucket.
 */
interface Asked {
  readonly world: World
  readonly invoice: Invoice
  readonly t: InvoiceTranslator
  readonly format: Format
}

/**
 * `satisfies` demands an entry for each bucket and allows no others, so a new bucket doesn't
 * compile until it has its text.
 */
const byBucket = {
  draft: ({ world, invoice, t }) => {
    // Only the first gap is named; the order that `draftGaps` returns decides which one that is.
    const [gap] = draftGaps(world, invoice)
    return gap
      ? { s: 'wait', word: t('draftMissingWord'), line: t(`missing_${gap}`) }
      : { s: 'none', word: t('draftReadyWord'), line: t('draftReadyLine') }
  },
  // Doesn't look for suggested payments: an overdue invoice keeps its stop light and its day
  // count, and only the line varies.
  overdue: (asked) => ({
    s: 'stop',
    word: asked.t('daysWord', { n: daysOverdue(asked.invoice, stampDate(asked.world.now)) }),
    line: letterLine(asked),
  }),
  open: (asked) => {
    // Money that seems to have arrived outranks everything that `openText` could say, including
    // part payments and sending.
    const bankLine = suggestingBankLine(asked.world, asked.invoice.id)
    return bankLine ? { s: 'sug', ...moneyText(asked, bankLine) } : openText(asked)
  },
  paid: ({ world, invoice, t, format }) => {
    const on = invoice.paid?.on ?? stampDate(world.now)
    const name = world.people.get(invoice.paid?.by)?.name
    // Positive when paid before the due date: 12 Sep against 15 Sep gives 3. Without a due date it
    // is 0, so no earliness is claimed. A known person's name goes before it in the line.
    const early = invoice.dueOn === undefined ? 0 : daysBetween(on, invoice.dueOn)
    return {
      s: 'ok',
      word: t('paidWord', { date: format.date(on) }),
      line: name !== undefined ? t('paidBy', { name }) : early > 0 ? t('paidEarly', { n: early }) : '',
    }
  },
  cancelled: ({ world, invoice, t, format }) => {
    const cancellation = world.invoices.get(invoice.cancelledBy)
    const replacement = world.invoices.get(invoice.replacedBy)
    // The date told is the day the cancellation was issued; the invoice's own issue date and then
    // today step in only where that is missing.
    const number = cancellation?.number
    return {
      s: 'none',
      glyph: 'x',
      word: t('cancelledWord', {
        date: format.date(cancellation?.issuedOn ?? invoice.issuedOn ?? stampDate(world.now)),
      }),
      line: replacement
        ? t('cancelledLine', { number, new: shortNumber(replacement.number) })
        : t('cancelledLineOnly', { number }),
    }
  },
} as const satisfies Record<InvoiceBucket, (asked: Asked) => InvoiceStateText>

/** An invoice's state as a light, a word and a line of facts. A cancellation invoice has none. */
export const describeInvoiceState = (
  world: World,
  invoice: Invoice,
  state: InvoiceStatus,
  t: InvoiceTranslator,
  format: Format,
): InvoiceStateText | undefined =>
  state === 'cancellation' ? undefined : byBucket[state]({ world, invoice, t, format })

/** What has come in of an invoice, and what is still missing. */
export const partLine = (invoice: Invoice, t: InvoiceTranslator, format: Format): string =>
  t('linePart', { received: format.money(invoice.received?.cents ?? 0), rest: format.money(amountDue(invoice)) })

function letterLine({ world, invoice, t, format }: Asked): string {
  // A letter waiting as a draft comes first, as it is the next thing to act on. Then a prepayment,
  // then a part payment, and only then the last letter sent, so a partly paid invoice tells its
  // money and not its reminder.
  const prepared = waitingReminder(world, invoice)
  if (prepared) return t('stepAsDraft', { step: stepWord(t, prepared.step) })
  const ahead = coveredAhead(world, invoice)
  if (ahead) return t('linePaidAhead', { date: format.date(ahead.on) })
  if (invoice.received) return partLine(invoice, t, format)
  const sent = lastSentReminder(invoice)
  // Overdue without any letter: the line stays empty and the day count stands alone.
  if (!sent) return ''
  const told = { step: stepWord(t, sent.step), date: format.date(stampDate(sent.sentAt)) }
  return t(wasReminderHandedOver(world, invoice, sent.sentAt) ? 'stepHandedOver' : 'stepSent', told)
}

function openText({ world, invoice, t, format }: Asked): InvoiceStateText {
  // Money goes before sending: an invoice that is covered ahead or partly paid says so even if it
  // was never sent.
  const ahead = coveredAhead(world, invoice)
  if (ahead) return { s: 'wait', word: t('wordOpen'), line: t('linePaidAhead', { date: format.date(ahead.on) }) }
  if (invoice.received) return { s: 'wait', word: t('wordPart'), line: partLine(invoice, t, format) }
  const word = t('wordOpen')
  if (invoice.sentAt === undefined) {
    return { s: 'none', word, line: t('lineNotSent', { date: format.date(invoice.issuedOn ?? stampDate(world.now)) }) }
  }
  // A viewing is the stronger news and replaces both "sent" and "handed over"; the date stays that
  // of the sending.
  const viewed = invoice.trail.some((entry) => entry.kind === 'viewed')
  const date = format.date(stampDate(invoice.sentAt))
  const sent = wasHandedOver(invoice) ? 'lineHandedOver' : 'lineSent'
  return { s: 'none', word, line: t(viewed ? 'lineSentViewed' : sent, { date }) }
}

/** What the money that seems to have come in for the invoice still waits for. */
function moneyText({ world, invoice, t, format }: Asked, bankLine: BankLine): Pick<InvoiceStateText, 'word' | 'line'> {
  const today = stampDate(world.now)
  // The invoices of the first choice. For a mere alternative, this invoice isn't among them, so
  // they are the "other" ones to name.
  const ids = suggestedInvoiceIds(bankLine)
  const money = { amount: format.money(bankLine.amountCents), date: format.date(bankLine.date) }

  const { kind, invoices, canWriteOff, restCents } = toldPayment(world, bankLine)
  // Where a payment fits either of several, the first is the choice and the rest are alternatives.
  // For any other kind the list is empty, which switches off both checks on it below.
  const alternatives = kind === 'either' ? invoices.slice(1).map(({ id }) => id) : []
  // Tested before the alternatives, so too much money is told first. A split is left out, since a
  // payment for several invoices can well be more than one of them asks for.
  if (kind !== 'split' && exceedsDue(bankLine, invoice)) {
    return { word: t('moneyOver'), line: t('lineAmountDate', money) }
  }
  // This invoice is only the second choice: €119.00 suggested for 0002 that fits here too reads
  // "also fits 0002".
  if (alternatives.includes(invoice.id)) {
    return { word: t('moneyTwo'), line: t('lineAlso', { ...money, other: shortNumbers(world, ids) }) }
  }
  const reminded = lastSentReminder(invoice)
  const when = dayLabel(bankLine.date, today, { today: t('today'), yesterday: t('yesterday') }, format)
  // Undefined where no reminder was sent, which is what lets `??` fall back to the plain line
  // below. The light trail of reminder and payment is told only when there is one.
  const sinceReminder = reminded && t('lineReminderIn', { date: format.date(stampDate(reminded.sentAt)), when })
  if (alternatives.length > 0) {
    const other = shortNumbers(world, alternatives)
    return { word: t('moneyOr', { other }), line: sinceReminder ?? t('lineAmountDate', money) }
  }
  if (ids.length > 1) {
    // The invoice itself is taken out, so the line names just its partners.
    const others = {
      ...money,
      other: shortNumbers(
        world,
        ids.filter((id) => id !== invoice.id),
      ),
    }
    // One invoice of the group speaks for the whole payment and asks for the split; the others are
    // told as parts of it. With due dates of 15 and 20 Sep, the one of 15 Sep leads.
    if (firstDue(world, ids) === invoice.id) {
      return { word: t('moneySplit'), line: sinceReminder ?? t('lineMoneyWith', others) }
    }
    return {
      word: t('moneyPart'),
      line: bankLine.date === today ? t('lineMoneyToday', others) : t('lineMoneyWith', others),
    }
  }
  // Has to come before the partial case, as both are short. Against €119.00, a payment of €114.00
  // reads as 500 cents missing, while €113.99 goes on to the next check and leaves €5.01 open.
  if (canWriteOff) return { word: t('moneyCents', { n: restCents }), line: t('lineAmountDate', money) }
  if (kind === 'partial') {
    return { word: t('moneyPartial'), line: t('linePartialMoney', { ...money, rest: format.money(restCents) }) }
  }
  // What is left is a single suggested invoice whose amount fits.
  return { word: t('moneyWait'), line: t('lineMoney', money) }
}

/** The invoice that leads where one payment is for several. */
function firstDue(world: World, ids: readonly string[]): string | undefined {
  let first: Invoice | undefined
  for (const id of ids) {
    const invoice = world.invoices.get(id)
    // ISO dates compare correctly as text. The strict `<` keeps the one listed first when two are
    // due on the same day, and ids that the world doesn't know are skipped.
    if (invoice && (!first || (invoice.dueOn ?? '') < (first.dueOn ?? ''))) first = invoice
  }
  return first?.id
}

/** Nobody can write the letter that may come next, so it isn't spoken of. */
type WrittenStep = Exclude<DunningPathStep, { readonly kind: 'from' }>

interface StepTrailItem {
  readonly label: string
  readonly s?: Light
  readonly current?: true
}

/**
 * What has passed gets the `ok` light; a prepared letter gets none and is marked as current. Steps
 * of kind `from` must be filtered out beforehand, as the parameter type demands.
 */
function pathStepItem(step: WrittenStep, t: InvoiceTranslator, format: Format): StepTrailItem {
  switch (step.kind) {
    case 'due':
      return { label: t('pathDue', { date: format.date(step.date) }), s: 'ok' }
    case 'sent':
      return { label: t('pathStep', { step: stepWord(t, step.step), date: format.date(step.date) }), s: 'ok' }
    case 'prepared':
      return { label: stepWord(t, step.step), current: true }
  }
}

/** The dunning path for the kit's `StepTrail`, with no letter that waits in vain. */
export const dunningPathSteps = (
  world: World,
  invoice: Invoice,
  t: InvoiceTranslator,
  format: Format,
): readonly StepTrailItem[] =>
  dunningPath(invoice, world.workspace.dunning)
    .filter((step) => step.kind !== 'from')
    .filter((step) => step.kind !== 'prepared' || waitingReminder(world, invoice))
    .map((step) => pathStepItem(step, t, format))

import type { BankLine } from '../../records/bank'
import { type Invoice, isSettled, type Reminder, type ReminderStep, reminderSteps } from '../../records/invoices'
import type { DunningSettings } from '../../records/workspace'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { addDays, type CivilDate, stampDate } from '../../values/dates'
import { ascending, descending, groupBy, latest } from '../../values/lists'
import { suggestingBankLine } from '../bank/bank'
import { oncePerWorld } from '../once'
import { amountDue, invoiceStatus } from './invoices'
import { coveredAhead } from './paid-ahead'

const daysAfterDue = {
  reminder: 'reminderAfter',
  first: 'firstAfter',
  second: 'secondAfter',
} as const satisfies Record<ReminderStep, keyof DunningSettings>

function stepDate(dueOn: CivilDate, invoice: Invoice, step: ReminderStep, dunning: DunningSettings): CivilDate {
  const base = addDays(dueOn, dunning[daysAfterDue[step]])
  const earlier = reminderSteps.slice(0, reminderSteps.indexOf(step))
  const lastSent = latest(
    invoice.reminders.map((reminder) =>
      reminder.state === 'sent' && earlier.includes(reminder.step) ? stampDate(reminder.sentAt ?? '') : '',
    ),
  )
  return lastSent === '' ? base : latest([base, addDays(lastSent, dunning.minGap)])
}

/** The first day on which the letter may go out, or null without a due date. */
export const reminderStepDate = (invoice: Invoice, step: ReminderStep, dunning: DunningSettings): CivilDate | null =>
  invoice.dueOn === undefined ? null : stepDate(invoice.dueOn, invoice, step, dunning)

/** The first step without a letter, written or sent. */
export const nextReminderStep = (invoice: Invoice): ReminderStep | null =>
  reminderSteps.find((step) => invoice.reminders.every((reminder) => reminder.step !== step)) ?? null

/** The letter is written and not put off past the day. */
export const reminderDue = (reminder: Reminder, day: CivilDate): boolean =>
  reminder.state === 'prepared' && (reminder.postponedUntil === undefined || reminder.postponedUntil <= day)

/** The letter that is written and not sent, whether it still makes sense or not. */
export const preparedReminder = (invoice: Invoice): Reminder | undefined =>
  invoice.reminders.find((reminder) => reminder.state === 'prepared')

/** The letter that waits to go out. It only makes sense while the invoice is overdue and its client hasn't paid ahead. */
export const waitingReminder = (world: World, invoice: Invoice): Reminder | undefined =>
  invoiceStatus(invoice, stampDate(world.now)) === 'overdue' && !coveredAhead(world, invoice)
    ? preparedReminder(invoice)
    : undefined

/** The letter to the invoice that should go out today. */
export function dueReminder(world: World, invoice: Invoice): Reminder | undefined {
  const reminder = waitingReminder(world, invoice)
  return reminder && reminderDue(reminder, stampDate(world.now)) ? reminder : undefined
}

export type SentReminder = Reminder & { readonly sentAt: string }

/** The letter that went out last. */
export const lastSentReminder = (invoice: Invoice): SentReminder | undefined =>
  invoice.reminders
    .filter((reminder): reminder is SentReminder => reminder.state === 'sent' && reminder.sentAt !== undefined)
    .toSorted(descending(({ sentAt }) => sentAt))[0]

export type DunningPathStep =
  | { readonly kind: 'due'; readonly date: CivilDate }
  | { readonly kind: 'sent'; readonly step: ReminderStep; readonly date: CivilDate }
  | { readonly kind: 'prepared'; readonly step: ReminderStep }
  | { readonly kind: 'from'; readonly step: ReminderStep; readonly date: CivilDate }

/** From the due day over every letter to the day from which the next one may go out, while anything is owed. */
export function dunningPath(invoice: Invoice, dunning: DunningSettings): readonly DunningPathStep[] {
  const { dueOn } = invoice
  if (dueOn === undefined) return []
  const path: DunningPathStep[] = [{ kind: 'due', date: dueOn }]
  for (const step of reminderSteps) {
    const reminder = invoice.reminders.find((candidate) => candidate.step === step)
    if (!reminder && isSettled(invoice)) return path
    if (!reminder) return [...path, { kind: 'from', step, date: stepDate(dueOn, invoice, step, dunning) }]
    path.push(
      reminder.state === 'sent'
        ? { kind: 'sent', step, date: stampDate(reminder.sentAt ?? '') }
        : { kind: 'prepared', step },
    )
  }
  return path
}

/** Whether the next letter may go out by the day. */
export function reminderStepDue(invoice: Invoice, dunning: DunningSettings, day: CivilDate): boolean {
  const step = nextReminderStep(invoice)
  const date = step && reminderStepDate(invoice, step, dunning)
  return date !== null && date <= day
}

export interface DunningLetter {
  readonly invoice: Invoice
  readonly reminder: Reminder
}

export interface DunningRun {
  readonly date: CivilDate
  readonly letters: readonly DunningLetter[]
}

const allLetters = oncePerWorld((world): readonly DunningLetter[] =>
  [...world.invoices.values()]
    .flatMap((invoice) => invoice.reminders.map((reminder) => ({ invoice, reminder })))
    .toSorted(
      ascending(
        ({ reminder }) => reminderSteps.indexOf(reminder.step),
        ({ invoice }) => invoice.number ?? '',
      ),
    ),
)

/** The letters of the latest day on which any was written: those sent, and those that still make sense. */
export const currentDunningRun = oncePerWorld((world): DunningRun | null => {
  const byDay = groupBy(allLetters(world), ({ reminder }) => reminder.preparedAt && stampDate(reminder.preparedAt))
  const date = latest(byDay.keys())
  if (date === '') return null
  const letters = (byDay.get(date) ?? []).filter(
    ({ invoice, reminder }) => reminder.state === 'sent' || reminder === waitingReminder(world, invoice),
  )
  return { date, letters }
})

/** The written letters that should go out today. */
export const dueReminders = oncePerWorld((world): readonly DunningLetter[] =>
  allLetters(world).filter(({ invoice, reminder }) => reminder === dueReminder(world, invoice)),
)

export interface HeldBackGroup {
  readonly customerId: string
  /** The line that seems to pay. */
  readonly line: BankLine
  readonly invoices: readonly Invoice[]
}

/** Overdue invoices whose next letter waits because their money seems to be here, by customer and bank line. */
export const remindersHeldBack = oncePerWorld((world): readonly HeldBackGroup[] => {
  const groups = new Map<string, { customerId: string; line: BankLine; invoices: Invoice[] }>()
  for (const invoice of world.invoices.values()) {
    const line = isHeldBack(world, invoice) && suggestingBankLine(world, invoice.id)
    if (!line) continue
    const key = `${invoice.customerId} ${line.id}`
    const group = groups.get(key)
    if (group) group.invoices.push(invoice)
    else groups.set(key, { customerId: invoice.customerId, line, invoices: [invoice] })
  }
  return [...groups.values()]
    .map((group) => ({ ...group, invoices: group.invoices.toSorted(ascending((invoice) => invoice.number ?? '')) }))
    .toSorted(
      ascending(
        ({ line }) => line.date,
        ({ line }) => line.id,
      ),
    )
})

export const heldBackCents = ({ invoices }: HeldBackGroup): number => sum(invoices.map(amountDue))

export const heldBackCount = (world: World): number =>
  sum(remindersHeldBack(world).map(({ invoices }) => invoices.length))

function isHeldBack(world: World, invoice: Invoice): boolean {
  const today = stampDate(world.now)
  return (
    invoiceStatus(invoice, today) === 'overdue' &&
    !preparedReminder(invoice) &&
    reminderStepDue(invoice, world.workspace.dunning, today)
  )
}

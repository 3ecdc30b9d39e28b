import { fillWords } from '@kavold/ui/core'
import type { Paper } from '../../records/papers'
import type { Appointment } from '../../records/threads'
import type { World } from '../../records/world'
import { type CivilDate, stampClock, stampDate } from '../../values/dates'
import { openInvoices } from '../invoices/invoices'

/** A day, or a moment of it, that a person takes into a calendar of their own. */
export interface CalendarEvent {
  readonly id: string
  readonly date: CivilDate
  /** `HH:MM`; without it the event is the whole day. */
  readonly time?: string
  readonly summary: string
}

/** What the events are called. A number or a title stands in braces. */
interface CalendarTexts {
  readonly icsDue: string
  readonly icsOfferEnds: string
  readonly icsPaperEnds: string
  readonly icsAppointment: string
  readonly icsAppointmentPlain: string
}

/** By day and time, with whole days first. The language is fixed, so that everybody's file has the same order. */
const { compare } = new Intl.Collator('de')
const inTime = (a: CalendarEvent, b: CalendarEvent) =>
  compare(a.date, b.date) || compare(a.time ?? '', b.time ?? '') || compare(a.id, b.id)

/** The deadlines and appointments from today on. They name no customer and no amount: others may see the calendar. */
export function collectCalendarEvents(
  world: World,
  texts: CalendarTexts,
  titleOf: (paper: Paper) => string,
): readonly CalendarEvent[] {
  const event = (id: string, date: CivilDate, summary: string): CalendarEvent => ({ id, date, summary })
  const today = stampDate(world.now)
  return [
    ...openInvoices(world).flatMap(({ id, number, dueOn }) =>
      number && dueOn ? event(`due-${id}`, dueOn, fillWords(texts.icsDue, { number })) : [],
    ),
    ...[...world.offers.values()].flatMap(({ id, number, state, validUntil }) =>
      state === 'sent' ? event(`offer-${id}`, validUntil, fillWords(texts.icsOfferEnds, { number })) : [],
    ),
    ...[...world.papers.values()].flatMap((paper) =>
      paper.validUntil
        ? event(`paper-${paper.id}`, paper.validUntil, fillWords(texts.icsPaperEnds, { title: titleOf(paper) }))
        : [],
    ),
    ...[...world.appointments.values()].map((appointment) => {
      const number = appointmentNumber(world, appointment)
      const summary = number ? fillWords(texts.icsAppointment, { number }) : texts.icsAppointmentPlain
      const { id, at } = appointment
      return { ...event(`appointment-${id}`, stampDate(at), summary), time: stampClock(at) }
    }),
  ]
    .filter(({ date }) => date >= today)
    .toSorted(inTime)
}

/** The number of the invoice that it is about, else of the job's offer. */
function appointmentNumber(world: World, { invoiceId, jobId }: Appointment): string | undefined {
  const offerId = world.jobs.get(jobId)?.offerId
  return world.invoices.get(invoiceId)?.number || world.offers.get(offerId)?.number
}

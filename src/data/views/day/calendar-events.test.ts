/*
 * Checks which deadlines and appointments collectCalendarEvents takes, what it calls them and how
 * it sorts them. One world holds a record to keep and a record to leave out for most sources.
 */
import { expect, test } from 'vitest'
import { smallWorld } from '../../store/testing'
import { issuedInvoice, offer } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { paper } from '../testing-records'
import { collectCalendarEvents } from './calendar-events'

/**
 * Short patterns, so that the expected lines show which text was used and what filled it.
 */
const texts = {
  icsDue: 'Due: {number}',
  icsOfferEnds: 'Ends: {number}',
  icsPaperEnds: 'Expires: {title}',
  icsAppointment: 'Appointment: {number}',
  icsAppointmentPlain: 'Appointment',
}

test('what is still to come stands in the calendar, by day, time and id', () => {
  const today = '2026-10-05'
  // The shared part of the four appointments. It has no job and no invoice, so one that adds
  // neither gets the plain text.
  const appointment = {
    kind: 'site',
    at: `${today}T08:00`,
    customerId: 'c-a',
    contactId: 'ct-a',
    note: text3Same(''),
  } as const
  // Left out must be what ended yesterday, the invoice without a number, the offer still in draft
  // and the paper without an end. What falls on today itself stays.
  const world = smallWorld({
    now: `${today}T09:00`,
    invoices: [
      issuedInvoice({ id: 'due', number: 'R-1', dueOn: today }),
      issuedInvoice({ id: 'overdue', number: 'R-2', dueOn: '2026-10-04' }),
      issuedInvoice({ id: 'unnumbered', number: null, dueOn: today }),
    ],
    offers: [
      offer({ id: 'sent', number: 'AN-1', state: 'sent', validUntil: today }),
      offer({ id: 'draft', number: 'AN-2', state: 'draft', validUntil: today }),
      offer({ id: 'ended', number: 'AN-3', state: 'sent', validUntil: '2026-10-04' }),
    ],
    papers: [paper({ id: 'later', validUntil: '2026-10-06' }), paper({ id: 'permanent', validUntil: null })],
    jobs: [
      {
        id: 'j-a',
        title: text3Same(''),
        customerId: 'c-a',
        stage: 'offer',
        amountCents: null,
        invoiceIds: [],
        offerId: 'sent',
      },
    ],
    appointments: [
      { ...appointment, id: 'offer', jobId: 'j-a' },
      { ...appointment, id: 'invoice', jobId: 'j-a', invoiceId: 'due' },
      { ...appointment, id: 'early', at: `${today}T07:30` },
      { ...appointment, id: 'yesterday', at: '2026-10-04T08:00' },
    ],
  })
  // The title is picked by the caller's function, here the German one.
  const events = collectCalendarEvents(world, texts, ({ title }) => title.de)
  // Whole days have no time and so come before 07:30. At 08:00 the ids decide, `invoice` before
  // `offer`; the former shows the invoice's number although its job has an offer.
  expect(events.map(({ date, time, summary }) => [date.slice(-2), time, summary].filter(Boolean).join(' '))).toEqual([
    '05 Due: R-1',
    '05 Ends: AN-1',
    '05 07:30 Appointment',
    '05 08:00 Appointment: R-1',
    '05 08:00 Appointment: AN-1',
    '06 Expires: Bescheinigung',
  ])
})

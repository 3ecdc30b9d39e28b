/*
 * Draws one appointment as a row, where its kind decides between a callback and a visit on site.
 * Both spread the result of useTimed for the title, the time and the chevron, and look up the rest
 * by the ids in the appointment. What was found decides where a tap leads.
 */
import { Row } from '@kavold/ui'
import { useFormat, useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { JobOrigin } from '../../data/records/jobs'
import type { Appointment } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { offerOfJob } from '../../data/views/offers/offers'
import { todayWords } from './today.i18n'

interface AppointmentRowProps {
  readonly appointment: Appointment
  readonly world: World
}

/** A date, and what somebody needs for it: the number to call, or the offer to write on site. */
export const AppointmentRow = (props: AppointmentRowProps) =>
  props.appointment.kind === 'callback' ? <CallBackRow {...props} /> : <SiteVisitRow {...props} />

/** The time stands at the right for the eye, and first in the title for the ear. */
function useTimed({ at }: Appointment, title: string) {
  // A time of 09:30 is put out twice, as `vh` text in the title and as val. The aria-hidden on val
  // keeps a screen reader from saying it again.
  const time = useFormat().time(at)
  return {
    title: (
      <>
        <span className="vh">{time} </span>
        {title}
      </>
    ),
    val: <span aria-hidden="true">{time}</span>,
    chev: true,
  }
}

function CallBackRow({ appointment, world }: AppointmentRowProps) {
  const { t, format } = useTexts(todayWords)
  const customer = world.customers.get(appointment.customerId)
  // When the named contact isn't found, the first one of the customer steps in. It stays undefined
  // without a customer or contacts.
  const contact = customer?.contacts.find(({ id }) => id === appointment.contactId) ?? customer?.contacts[0]
  const invoice = world.invoices.get(appointment.invoiceId)
  const row = {
    ...useTimed(appointment, t('callbackTitle', { customer: customer?.name })),
    s: 'wait',
    meta: t('callbackMeta', { contact: contact?.name, number: invoice?.number }),
    state: format.text(appointment.note),
  } as const
  // A phone number turns the row into a call. Without one it links to the invoice, and failing
  // that to the customer by the appointment's own id, which is there even if the record isn't.
  return contact?.phone ? (
    <Row {...row} call={contact.phone} />
  ) : (
    <Row {...row} to={invoice ? `/rechnungen?id=${invoice.id}` : `/kunden?id=${appointment.customerId}`} />
  )
}

/**
 * The `satisfies` makes the compiler ask for a word for each JobOrigin, while `as const` keeps the
 * literal keys for t.
 */
const originWords = { profile: 'originProfile', mail: 'originMail', phone: 'originPhone' } as const satisfies Record<
  JobOrigin,
  string
>

function SiteVisitRow({ appointment, world }: AppointmentRowProps) {
  const { t, format } = useTexts(todayWords)
  const { jobId = '', at, note, customerId } = appointment
  const job = world.jobs.get(jobId)
  // The link below takes the id of this offer, or that of the job as long as there is no offer.
  const offer = offerOfJob(world, jobId)
  // Stands alone as the meta when no job is found. With a job, its origin is added: a missing one
  // counts as profile, and a missing receivedOn falls back to the day of the appointment.
  const told = format.text(note)
  // A declined request has no card any more that tells how it came.
  const origin = job && t(originWords[job.origin ?? 'profile'], { date: format.date(job.receivedOn ?? stampDate(at)) })
  return (
    <Row
      {...useTimed(appointment, t('siteTitle', { customer: customerName(world, customerId) }))}
      s="none"
      meta={origin ? t('siteMeta', { note: told, origin }) : told}
      state={offer ? t('siteOffer', { number: offer.number }) : t('siteState')}
      to={`/angebot-mobil?id=${offer?.id ?? jobId}`}
    />
  )
}

import type { Connection } from '../../records/connections'
import { customerName } from '../../records/customers'
import type { Handover } from '../../records/jobs'
import type { World } from '../../records/world'
import { addDays, type CivilDate, daysBetween, isoWeekday, stampDate } from '../../values/dates'
import { descending } from '../../values/lists'

/** How long before its end the bank's consent asks to be renewed. */
const consentNoticeDays = 14

/** Whether the consent to read the bank account ends soon, or has ended. */
export const isConsentExpiring = ({ account, now }: World): boolean =>
  daysBetween(stampDate(now), account.consentUntil) <= consentNoticeDays

/** The tax adviser's firm, also where its access was withdrawn. */
export const adviserOrganisation = ({ people }: World): string =>
  [...people.values()].find(({ guest }) => guest !== undefined)?.guest?.organisation ?? ''

interface MailFacts {
  /** The firm's address up to its at sign. */
  readonly office: string
  /** The address that reads receipts. */
  readonly receipts: string
  /** How many receipts have come by mail today. */
  readonly today: number
}

export function mailFacts({ workspace, receipts, now }: World): MailFacts {
  const { email } = workspace.firm
  const domainAt = email.indexOf('@') + 1
  const documents = [...receipts.values()].flatMap(({ document, candidate }) => [document, candidate])
  return {
    office: email.slice(0, domainAt),
    receipts: `belege@${email.slice(domainAt)}`,
    today: documents.filter((document) => document?.source === 'mail' && document.receivedOn === stampDate(now)).length,
  }
}

interface ExtraFacts {
  readonly last: Handover | undefined
  /** Extras of jobs that have no final invoice yet. */
  readonly waiting: number
}

/** The extras that customers approved on site. */
export function extraFacts({ handovers, invoices }: World): ExtraFacts {
  const settledJobs = new Set(
    [...invoices.values()]
      .filter(({ kind, state }) => kind === 'final' && state === 'issued')
      .map(({ jobId }) => jobId),
  )
  const extras = [...handovers.values()].filter(({ kind }) => kind === 'extra').toSorted(descending(({ on }) => on))
  return { last: extras[0], waiting: extras.filter(({ jobId }) => !settledJobs.has(jobId)).length }
}

/** The offer that whoever invites wants to compare. */
export function invitationOffer(
  world: World,
  { invitation }: Connection,
): { readonly number: string; readonly customer: string } | undefined {
  const offer = world.offers.get(invitation?.offerId)
  return offer && { number: offer.number, customer: customerName(world, offer.customerId) }
}

const saturday = 6

/** Weekends don't count; public holidays do. */
export function lastWorkingDayBefore(date: CivilDate): CivilDate {
  const before = addDays(date, -1)
  return isoWeekday(before) < saturday ? before : lastWorkingDayBefore(before)
}

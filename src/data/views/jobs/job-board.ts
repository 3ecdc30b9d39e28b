import type { Light } from '@kavold/ui/core'
import type { Customer } from '../../records/customers'
import type { Invoice, ReminderStep } from '../../records/invoices'
import { type Job, type JobOrigin, type JobStage, jobStages } from '../../records/jobs'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type CivilDate, monthOf, stampDate } from '../../values/dates'
import { descending, groupBy } from '../../values/lists'
import { suggestingBankLine } from '../bank/bank'
import { countingInvoice } from '../invoices/cancellations'
import { waitingReminder } from '../invoices/dunning'
import { invoiceOverview } from '../invoices/invoice-overview'
import {
  amountDue,
  daysOverdue,
  invoiceBucket,
  invoiceGross,
  openInvoices,
  openReceivablesCents,
} from '../invoices/invoices'
import { type CoveredAhead, coveredAhead } from '../invoices/paid-ahead'
import { type ClientNews, clientNews, offerStage } from '../offers/client-news'
import { draftInvoiceOf, issuedInvoiceOf } from '../offers/offer-details'
import type { OfferStatus } from '../offers/offers'
import { oncePerWorld } from '../once'
import { invoiceSums, offerSums } from '../sums'
import { cancelledInvoiceOf, invoicesOfJob } from './job-invoices'

/** What a card stands for: the document that holds its job at its stage. */
export type JobCardSubject =
  | { readonly kind: 'request'; readonly origin: JobOrigin | undefined; readonly receivedOn: CivilDate | undefined }
  | { readonly kind: 'offer'; readonly offer: Offer; readonly status: OfferStatus; readonly news: ClientNews }
  /** `invoice` is the one being written, or the deposit that has gone out. */
  | {
      readonly kind: 'confirmed'
      readonly offer: Offer
      readonly on: CivilDate
      readonly invoice: Invoice | undefined
    }
  /** `deposit` is the deposit invoice that is being written or has gone out, `lineId` the money to match with it. */
  | {
      readonly kind: 'work'
      readonly offer: Offer | undefined
      readonly deposit: Invoice | undefined
      readonly lineId?: string
      readonly paidAhead: CoveredAhead | undefined
    }
  | { readonly kind: 'moneyIn'; readonly invoice: Invoice; readonly lineId: string }
  | {
      readonly kind: 'overdue'
      readonly invoice: Invoice
      readonly days: number
      readonly step: ReminderStep | undefined
    }
  | { readonly kind: 'open'; readonly invoice: Invoice; readonly paidAhead: CoveredAhead | undefined }
  /** Nothing is asked for until the work is billed again. */
  | { readonly kind: 'cancelled'; readonly invoice: Invoice; readonly draft: Invoice | undefined }
  | { readonly kind: 'paid'; readonly invoice: Invoice; readonly on: CivilDate; readonly evaluates: boolean }

export interface JobCard {
  readonly job: Job
  readonly customer: Customer | undefined
  readonly light: Light
  readonly subject: JobCardSubject
  readonly amountCents: number | null
}

type CardFace = Omit<JobCard, 'job' | 'customer'>

const liveInvoices = (world: World, job: Job): readonly Invoice[] =>
  invoicesOfJob(world, job).filter(({ state }) => state !== 'cancelled')

function offerFace(world: World, offer: Offer): CardFace {
  const status = offerStage(world, offer)
  const light = status === 'draft' ? 'none' : status === 'expired' ? 'stop' : 'wait'
  return {
    light,
    subject: { kind: 'offer', offer, status, news: clientNews(world, offer) },
    amountCents: offerSums(world, offer).grossCents,
  }
}

function workFace(world: World, job: Job, offer: Offer | undefined): CardFace {
  const deposit = liveInvoices(world, job).find(({ kind }) => kind === 'deposit')
  const line = deposit && suggestingBankLine(world, deposit.id)
  return {
    light: line ? 'sug' : deposit?.state === 'draft' ? 'wait' : 'none',
    subject: {
      kind: 'work',
      offer,
      deposit,
      ...(line && { lineId: line.id }),
      paidAhead: deposit && coveredAhead(world, deposit),
    },
    amountCents: offer ? offerSums(world, offer).grossCents : null,
  }
}

function invoiceFace(world: World, invoice: Invoice): CardFace {
  const today = stampDate(world.now)
  const amountCents = amountDue(invoice)
  const line = suggestingBankLine(world, invoice.id)
  if (line) return { light: 'sug', subject: { kind: 'moneyIn', invoice, lineId: line.id }, amountCents }
  if (invoiceBucket(world, invoice, today) !== 'overdue')
    return { light: 'none', subject: { kind: 'open', invoice, paidAhead: coveredAhead(world, invoice) }, amountCents }
  const days = daysOverdue(invoice, today)
  return {
    light: 'stop',
    subject: { kind: 'overdue', invoice, days, step: waitingReminder(world, invoice)?.step },
    amountCents,
  }
}

function paidFace(job: Job, invoice: Invoice): CardFace | undefined {
  if (!invoice.paid) return undefined
  const subject = { kind: 'paid', invoice, on: invoice.paid.on, evaluates: job.plan !== undefined } as const
  return { light: 'ok', subject, amountCents: invoiceGross(invoice) }
}

function cancelledFace(world: World, job: Job): CardFace | undefined {
  const invoice = cancelledInvoiceOf(world, job)
  if (!invoice) return undefined
  // An invoice by effort names no job, also when it bills the time of a cancelled one again.
  const again = countingInvoice(world, invoice)
  if (again) return paidFace(job, again) ?? invoiceFace(world, again)
  const draft = liveInvoices(world, job).find(({ state }) => state === 'draft')
  return {
    light: 'wait',
    subject: { kind: 'cancelled', invoice, draft },
    amountCents: invoiceSums(world, draft ?? invoice).grossCents,
  }
}

function cardFace(world: World, job: Job): CardFace | undefined {
  const offer = job.offerId === undefined ? undefined : world.offers.get(job.offerId)
  switch (job.stage) {
    case 'request':
      return {
        light: 'unk',
        subject: { kind: 'request', origin: job.origin, receivedOn: job.receivedOn },
        amountCents: null,
      }
    case 'offer':
      return offer && offerFace(world, offer)
    case 'confirmed':
      return (
        offer && {
          light: 'sign',
          subject: {
            kind: 'confirmed',
            offer,
            on: stampDate(offer.confirmation?.at ?? offer.date),
            invoice: draftInvoiceOf(world, offer.id) ?? issuedInvoiceOf(world, offer.id),
          },
          amountCents: offerSums(world, offer).grossCents,
        }
      )
    case 'inWork':
      return workFace(world, job, offer)
    case 'invoiced': {
      const invoice = liveInvoices(world, job).find(({ state, paid }) => state === 'issued' && !paid)
      return invoice ? invoiceFace(world, invoice) : cancelledFace(world, job)
    }
    case 'paid': {
      const invoice = liveInvoices(world, job).find(({ paid }) => paid)
      return invoice && paidFace(job, invoice)
    }
  }
}

/** None while the document that the stage speaks of is missing. */
function jobCard(world: World, job: Job): JobCard | undefined {
  const face = cardFace(world, job)
  return face && { job, customer: world.customers.get(job.customerId), ...face }
}

export interface JobLane {
  readonly stage: JobStage
  readonly cards: readonly JobCard[]
  readonly shown: readonly JobCard[]
  readonly count: number
  readonly cents: number
  /** How many of the counted have no card in view. */
  readonly more: number
}

const laneLimits: Partial<Record<JobStage, number>> = { invoiced: 4, paid: 2 }

/** The heads of the last two lanes count the invoices of the whole firm, whether or not a job names them. */
function laneFigures(world: World, stage: JobStage, cards: readonly JobCard[]): Pick<JobLane, 'count' | 'cents'> {
  if (stage === 'invoiced') return { count: openInvoices(world).length, cents: openReceivablesCents(world) }
  if (stage === 'paid')
    return { count: invoiceOverview(world).paid.count, cents: invoiceOverview(world).paid.grossCents }
  return { count: cards.length, cents: sum(cards.map((card) => card.amountCents ?? 0)) }
}

/** The last lane counts one month, but shows what was paid after it too. A cancelled invoice isn't open. */
const isCounted = (world: World, { subject }: JobCard): boolean =>
  subject.kind === 'paid' ? monthOf(subject.on) === world.archive.paidInMonth.month : subject.kind !== 'cancelled'

export const jobLanes = oncePerWorld((world): readonly JobLane[] => {
  const cards = [...world.jobs.values()].flatMap((job) => jobCard(world, job) ?? [])
  const byStage = groupBy(
    // First in their lane: behind others no link would lead to them.
    cards.toSorted(descending(({ subject }) => Number(subject.kind === 'cancelled'))),
    (card) => card.job.stage,
  )
  return jobStages.map((stage) => {
    const inLane = byStage.get(stage) ?? []
    const shown = inLane.slice(0, laneLimits[stage])
    const figures = laneFigures(world, stage, inLane)
    return {
      stage,
      cards: inLane,
      shown,
      ...figures,
      more: Math.max(0, figures.count - shown.filter((card) => isCounted(world, card)).length),
    }
  })
})

/** Jobs whose work can be billed. One with a deposit that went out waits for a final invoice, which isn't written here. */
export const jobsToBillCount = oncePerWorld(
  (world) =>
    [...world.jobs.values()].filter(
      (job) =>
        (job.stage === 'confirmed' || job.stage === 'inWork') &&
        liveInvoices(world, job).every(({ state }) => state === 'draft'),
    ).length,
)

/** The newest decision first. */
export const declinedOffersNewestFirst = oncePerWorld((world): readonly Offer[] =>
  [...world.offers.values()]
    .filter((offer) => offer.state === 'declined')
    .toSorted(descending((offer) => offer.declination?.at ?? '')),
)

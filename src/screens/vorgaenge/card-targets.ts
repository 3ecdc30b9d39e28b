import type { Path } from '@kavold/ui/core'
import type { JobStage } from '../../data/records/jobs'
import type { Offer } from '../../data/records/offers'
import type { JobCard, JobCardSubject } from '../../data/views/jobs/job-board'

interface CardTarget {
  readonly to: Path
  readonly id?: string
}

// The bare invoice desk and the bare lists open whatever comes first there, which may be somebody else's.

/** An invoice is written from its own offer. */
const toBill = ({ id }: Offer): CardTarget => ({ to: '/angebote', id })

/** The job's own invoice, once the client has it. */
function toIssued(subject: JobCardSubject): CardTarget | undefined {
  const invoice = 'invoice' in subject ? subject.invoice : undefined
  return invoice?.state === 'issued' ? { to: '/rechnungen', id: invoice.id } : undefined
}

/** Where the card leads: to the document of its next step. A request has none yet: its card starts the offer. */
export function cardTarget({ subject, job }: JobCard): CardTarget | undefined {
  switch (subject.kind) {
    case 'request':
      return undefined
    case 'offer': {
      const { status, offer, news } = subject
      if (news.asksIn) return { to: '/gespraeche', id: news.asksIn }
      const to = status === 'draft' ? '/angebot' : status === 'opened' ? '/bestaetigung' : '/angebote'
      return { to, id: offer.id }
    }
    case 'confirmed':
      return subject.invoice ? { to: '/rechnung', id: subject.invoice.id } : toBill(subject.offer)
    case 'work': {
      const { deposit, lineId } = subject
      if (lineId) return { to: '/zahlungen', id: lineId }
      if (!deposit) return subject.offer ? toBill(subject.offer) : { to: '/kunden', id: job.customerId }
      return { to: deposit.state === 'draft' ? '/rechnung' : '/rechnungen', id: deposit.id }
    }
    case 'moneyIn':
      return { to: '/zahlungen', id: subject.lineId }
    case 'overdue':
    case 'open':
      return { to: '/rechnungen', id: subject.invoice.id }
    case 'cancelled': {
      const { draft, invoice } = subject
      return draft ? { to: '/rechnung', id: draft.id } : { to: '/rechnungen', id: invoice.id }
    }
    case 'paid':
      return subject.evaluates ? { to: '/auswertung' } : { to: '/rechnungen', id: subject.invoice.id }
  }
}

/** What makes the lane true for the card: a document to open, an offer to start, or nothing that a person does here. */
export function dropTarget(card: JobCard, lane: JobStage): CardTarget | 'startOffer' | undefined {
  const { subject } = card
  switch (lane) {
    case 'offer':
      if (subject.kind === 'request') return 'startOffer'
      return subject.kind === 'offer' ? cardTarget(card) : undefined
    case 'confirmed':
      return subject.kind === 'offer' || subject.kind === 'confirmed'
        ? { to: '/bestaetigung', id: subject.offer.id }
        : undefined
    case 'invoiced':
      return subject.kind === 'confirmed' || subject.kind === 'work' || subject.kind === 'cancelled'
        ? cardTarget(card)
        : toIssued(subject)
    case 'paid':
      return subject.kind === 'moneyIn' ? cardTarget(card) : toIssued(subject)
    case 'request':
    case 'inWork':
      return undefined
  }
}

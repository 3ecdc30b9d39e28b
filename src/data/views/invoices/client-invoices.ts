import type { Totals } from '../../records/figures'
import type { Invoice } from '../../records/invoices'
import { draftTitles } from '../../records/vocabulary'
import type { World } from '../../records/world'
import { type CivilDate, daysBetween, type Stamp, stampDate } from '../../values/dates'
import { ascending } from '../../values/lists'
import { type Text3, text3Equal } from '../../values/text3'
import { invoiceLook } from '../looks'
import { invoiceSums } from '../sums'
import { type InvoiceStatus, invoiceStatus, isOwed } from './invoices'
import { askedOfClient, type CoveredAhead, coveredAhead } from './paid-ahead'

/** A further invoice as a sentence names it. */
interface NamedInvoice {
  readonly number: string
  readonly issuedOn: CivilDate
}

interface ReplacedInvoice extends NamedInvoice {
  readonly cancellation: NamedInvoice
  readonly reason: Text3 | undefined
}

/** An issued invoice as its client reads it. */
export interface ClientInvoice {
  readonly status: InvoiceStatus
  /** What it is for, if it says so. */
  readonly subject: Text3 | undefined
  readonly totals: Totals
  /** What is still asked for; less than the total once a part was paid. */
  readonly dueCents: number
  /** The VAT isn't shown: the firm works under the small-business scheme. */
  readonly withoutVat: boolean
  /** The client is still asked for money. */
  readonly isPayable: boolean
  /** The payments that came ahead for the same work, where they leave nothing to ask for. */
  readonly paidAhead: CoveredAhead | undefined
  /** The part that has arrived, matched or noted, while the rest is still asked for. */
  readonly receivedCents: number | undefined
  readonly issuedOn: CivilDate
  readonly dueOn: CivilDate
  /** Until the due day, or since then when that has passed. */
  readonly daysFromDue: number
  readonly paidOn: CivilDate
  /** When each reminder went out, the latest last. */
  readonly remindedAt: readonly Stamp[]
  readonly cancellation: NamedInvoice
  readonly replacedBy: NamedInvoice | undefined
  readonly replaces: ReplacedInvoice | undefined
}

const subjectOf = ({ title, subtitle }: Invoice): Text3 | undefined =>
  Object.values(draftTitles).some((general) => text3Equal(general, title)) ? subtitle : title

/** Whatever a record doesn't say is told as of today. */
export function clientInvoice(world: World, invoice: Invoice): ClientInvoice {
  const today = stampDate(world.now)
  const status = invoiceStatus(invoice, today)
  const dueOn = invoice.dueOn ?? today
  const named = (other: Invoice | undefined): NamedInvoice => ({
    number: other?.number ?? '',
    issuedOn: other?.issuedOn ?? today,
  })
  const related = (id: string | undefined) => (id === undefined ? undefined : world.invoices.get(id))
  const replacement = related(invoice.replacedBy)
  const replaced = related(invoice.replaces)
  const totals = invoiceSums(world, invoice)
  const paidAhead = coveredAhead(world, invoice)
  const isPayable = isOwed(invoice, today) && !paidAhead
  const dueCents = isPayable ? askedOfClient(world, invoice) : totals.grossCents
  return {
    status,
    subject: subjectOf(invoice),
    totals,
    dueCents,
    withoutVat: invoiceLook(world, invoice).scheme === 'small',
    isPayable,
    paidAhead,
    receivedCents: dueCents < totals.grossCents ? totals.grossCents - dueCents : undefined,
    issuedOn: invoice.issuedOn ?? today,
    dueOn,
    daysFromDue: Math.abs(daysBetween(today, dueOn)),
    paidOn: invoice.paid?.on ?? today,
    remindedAt: invoice.reminders
      .flatMap(({ state, sentAt }) => (state === 'sent' && sentAt !== undefined ? [sentAt] : []))
      .toSorted(ascending((at) => at)),
    cancellation: named(related(invoice.cancelledBy)),
    replacedBy: replacement && named(replacement),
    replaces: replaced && {
      ...named(replaced),
      cancellation: named(related(replaced.cancelledBy)),
      reason: replaced.trail.find((entry) => entry.kind === 'cancellation')?.facts?.reason,
    },
  }
}

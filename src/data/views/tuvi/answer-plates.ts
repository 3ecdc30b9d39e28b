import type { Light } from '@kavold/ui/core'
import { customerName } from '../../records/customers'
import type { Invoice } from '../../records/invoices'
import type { Offer } from '../../records/offers'
import type { World } from '../../records/world'
import { type CivilDate, stampDate } from '../../values/dates'
import { suggestingBankLine } from '../bank/bank'
import { daysOverdue, type InvoiceStatus, invoiceStatus, isOwed, openCents, openInvoices } from '../invoices/invoices'
import { offerValidUntil } from '../looks'
import { clientNews, offerStage } from '../offers/client-news'
import { isOpenOffer, type OfferStatus } from '../offers/offers'
import { paperDaysLeft, paperLight } from '../papers/papers'
import { offerSums } from '../sums'
import type { AnswerPlate, AskReference, PlateOf } from './answer-kinds'

const today = ({ now }: World): CivilDate => stampDate(now)

const invoiceLights = {
  draft: 'none',
  open: 'wait',
  overdue: 'stop',
  paid: 'ok',
  cancelled: 'none',
  cancellation: 'none',
} as const satisfies Record<InvoiceStatus, Light>

const offerLights = {
  draft: 'none',
  sent: 'wait',
  opened: 'wait',
  expired: 'stop',
  confirmed: 'sign',
  declined: 'stop',
} as const satisfies Record<OfferStatus, Light>

export function invoicePlate(world: World, invoice: Invoice): PlateOf<'invoice'> {
  const status = invoiceStatus(invoice, today(world))
  const onItsWay = isOwed(invoice, today(world)) && suggestingBankLine(world, invoice.id) !== undefined
  return {
    kind: 'invoice',
    s: onItsWay ? 'sug' : invoiceLights[status],
    facts: {
      number: invoice.number ?? '',
      customer: customerName(world, invoice.customerId),
      status,
      days: daysOverdue(invoice, today(world)),
      cents: openCents(world, invoice),
      onItsWay,
    },
    target: { to: '/rechnung', search: { id: invoice.id } },
  }
}

export function offerPlate(world: World, offer: Offer): PlateOf<'offer'> {
  const status = offerStage(world, offer)
  return {
    kind: 'offer',
    s: offerLights[status],
    facts: {
      number: offer.number,
      customer: customerName(world, offer.customerId),
      status,
      sent: offer.sentAt ? stampDate(offer.sentAt) : '',
      times: clientNews(world, offer).timesOpened,
      until: offerValidUntil(world, offer),
      cents: offerSums(world, offer).grossCents,
    },
    target: { to: '/angebote', search: { id: offer.id } },
  }
}

/** What is on record for a customer: the invoices still owed, then the offers still open. */
function platesOfCustomer(world: World, customerId: string): readonly AnswerPlate[] {
  const isTheirs = (record: { readonly customerId: string }) => record.customerId === customerId
  return [
    ...openInvoices(world)
      .filter(isTheirs)
      .map((invoice) => invoicePlate(world, invoice)),
    ...[...world.offers.values()]
      .filter((offer) => isTheirs(offer) && isOpenOffer(offer, today(world)))
      .map((offer) => offerPlate(world, offer)),
  ]
}

/** The rows about one thing that the person named. What doesn't exist has none. */
export function platesOf(world: World, { kind, id, label }: AskReference): readonly AnswerPlate[] {
  switch (kind) {
    case 'customer':
      return platesOfCustomer(world, id)
    case 'invoice': {
      const invoice = world.invoices.get(id)
      return invoice ? [invoicePlate(world, invoice)] : []
    }
    case 'offer': {
      const offer = world.offers.get(id)
      return offer ? [offerPlate(world, offer)] : []
    }
    case 'paper': {
      const paper = world.papers.get(id)
      if (!paper) return []
      const { validUntil: until, issuer } = paper
      return [
        {
          kind,
          s: paperLight(paper, today(world)),
          facts: { title: label, until, days: paperDaysLeft(paper, today(world)), issuer },
          target: { to: '/mappe', search: { id } },
        },
      ]
    }
  }
}

import type { Invoice } from '../../records/invoices'
import type { DocumentLine } from '../../records/lines'
import type { Offer } from '../../records/offers'
import { isCallable, type Thread } from '../../records/threads'
import type { World } from '../../records/world'
import { threadById } from './thread-by-id'
import { threadRecords } from './threads'

/**
 * The conversation that is called. Without an id it is the first that can be called; an id that leads to none never
 * opens another client's.
 */
export function callThreadOf(world: World, id: string): Thread | undefined {
  if (id !== '') {
    const named = threadById(world, id)
    return named && isCallable(named) ? named : undefined
  }
  for (const kind of ['offer', 'invoice', 'customer'] as const) {
    for (const thread of world.threads.values()) if (thread.kind === kind) return thread
  }
  return undefined
}

/** What lies open in the call. */
export type CallDocument =
  { readonly kind: 'offer'; readonly offer: Offer } | { readonly kind: 'invoice'; readonly invoice: Invoice }

const offerDocument = (offer: Offer): CallDocument => ({ kind: 'offer', offer })
const invoiceDocument = (invoice: Invoice): CallDocument => ({ kind: 'invoice', invoice })

/** The thread's own document; with a customer, the offer that they confirmed, else what they got first. */
export function callDocumentOf(world: World, thread: Thread): CallDocument | undefined {
  const { offer, invoice } = threadRecords(world, thread)
  if (offer) return offerDocument(offer)
  if (invoice) return invoiceDocument(invoice)
  if (thread.kind !== 'customer') return undefined
  const isTheirs = (record: Offer | Invoice) => record.customerId === thread.about
  const offers = [...world.offers.values()].filter((other) => isTheirs(other) && other.state !== 'draft')
  const shown = offers.find((other) => other.confirmation) ?? offers[0]
  if (shown) return offerDocument(shown)
  const issued = [...world.invoices.values()].find((other) => isTheirs(other) && other.state === 'issued')
  return issued && invoiceDocument(issued)
}

/** The line that is spoken of until somebody chooses another: the client still has to decide about an optional one. */
export const firstTopic = (lines: readonly DocumentLine[]): DocumentLine | undefined =>
  lines.find((line) => line.optional) ?? lines[0]

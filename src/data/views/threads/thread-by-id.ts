import { addressee } from '../../records/customers'
import { findThread, newThread, type Thread } from '../../records/threads'
import type { World } from '../../records/world'

/** The conversation that a first word about an offer or an invoice begins. It is stored with that word. */
function threadToBegin(world: World, kind: 'offer' | 'invoice', about: string): Thread | undefined {
  const { workspace, customers, offers, invoices } = world
  const document = kind === 'offer' ? offers.get(about) : invoices.get(about)
  if (!document || (kind === 'invoice' && document.state === 'draft')) return undefined
  const contact = addressee(customers, document)
  return newThread(workspace, kind, about, contact && { customer: document.customerId, contact: contact.id })
}

/** The conversation by its own id or by that of its offer or invoice, also while nothing was said in it yet. */
export function threadById(world: World, id: string): Thread | undefined {
  const stored = world.threads.get(id)
  if (stored) return stored
  const about = id.replace(/^th-(?:offer|invoice)-/, '')
  const kind = world.invoices.has(about) ? 'invoice' : 'offer'
  return findThread(world.threads, kind, about) ?? threadToBegin(world, kind, about)
}

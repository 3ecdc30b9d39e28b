/*
 * Tells which record a screen shows, or only which screen it is. `screenContext` takes the lookup
 * that `recordsOfScreens` holds for the screen and hands it the id from the address. The lookup
 * reads one map of the world and returns what to call the record and whose it is. A screen without
 * a lookup and an id that the world doesn't hold end alike, as `kind: 'screen'`.
 */
import type { Language } from '@kavold/ui/core'
import { customerName } from '../../records/customers'
import type { World } from '../../records/world'

interface RecordContext {
  readonly kind: 'record'
  readonly record: 'offer' | 'invoice' | 'payment' | 'receipt' | 'customer' | 'service'
  readonly id: string
  readonly label: string
  /** Whose offer or invoice it is. */
  readonly who: string
}

/** Where the person stands: on a screen, or at a record of it. */
export type ScreenContext<Screen extends string = string> =
  RecordContext | { readonly kind: 'screen'; readonly screen: Screen }

/**
 * A lookup leaves out `kind` and `id` because `screenContext` adds both. Undefined means that no
 * such record exists.
 */
type Find = (world: World, id: string, language: Language) => Omit<RecordContext, 'kind' | 'id'> | undefined

const offer: Find = (world, id) => {
  const found = world.offers.get(id)
  return found && { record: 'offer', label: found.number, who: customerName(world, found.customerId) }
}

/**
 * An invoice without a number goes by its title in the given language, so this lookup needs
 * `language` where `offer` doesn't.
 */
const invoice: Find = (world, id, language) => {
  const found = world.invoices.get(id)
  return (
    found && {
      record: 'invoice',
      label: found.number ?? found.title[language],
      who: customerName(world, found.customerId),
    }
  )
}

/** Which record each screen selects in its address. */
const recordsOfScreens: { readonly [Screen in string]?: Find } = {
  angebote: offer,
  angebot: offer,
  konflikt: offer,
  rechnungen: invoice,
  rechnung: invoice,
  zahlungen: (world, id) => {
    const line = world.bank.get(id)
    return line && { record: 'payment', label: line.counterparty, who: '' }
  },
  belege: (world, id) => {
    const receipt = world.receipts.get(id)
    return receipt && { record: 'receipt', label: receipt.supplier, who: '' }
  },
  kunden: (world, id) => {
    const customer = world.customers.get(id)
    return customer && { record: 'customer', label: customer.name, who: '' }
  },
  leistungen: (world, id, language) => {
    const item = world.priceBook.get(id)
    return item && { record: 'service', label: item.name[language], who: '' }
  },
}

/** Without a selected record the id is empty. */
export function screenContext<Screen extends string>(
  screen: Screen,
  id: string,
  world: World,
  language: Language,
): ScreenContext<Screen> {
  // The first `?.` covers screens that select no record.
  const record = recordsOfScreens[screen]?.(world, id, language)
  return record ? { kind: 'record', id, ...record } : { kind: 'screen', screen }
}

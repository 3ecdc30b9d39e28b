/*
 * Turns invoices, offers, customers and price items into options that the command palette can
 * find. recordOptions picks the records, decides which of them are at hand and calls one builder
 * per kind; each builder spreads the shared fields from record and adds its own texts. Options at
 * hand show without typing, the others only while one types. Costly previews are getters, and the
 * counts of open offers and invoices are grouped once per world, so a long list stays cheap to
 * build.
 */
import type { Path } from '@kavold/ui/core'
import type { BankLine } from '../data/records/bank'
import { type Customer, customerName } from '../data/records/customers'
import { priceOn, priceSince } from '../data/records/history'
import { type Invoice, invoiceSubject } from '../data/records/invoices'
import type { Offer } from '../data/records/offers'
import type { PriceItem } from '../data/records/price-book'
import { stampDate } from '../data/values/dates'
import { groupBy } from '../data/values/lists'
import { invoiceStatus, openCents, openInvoices } from '../data/views/invoices/invoices'
import { clientNews, offerStage } from '../data/views/offers/client-news'
import { isOpenOffer } from '../data/views/offers/offers'
import { oncePerWorld } from '../data/views/once'
import { offerSums } from '../data/views/sums'
import type { CommandOption, Setting } from './command-option'

/** What every record that can be found has in common. One that isn't at hand shows only while one types. */
const record = (id: string, to: Path, atHand: boolean) =>
  ({ id: `find-${id}`, group: 'find', to, search: { id }, typing: !atHand }) as const

/**
 * The facts are worked out at once because sub needs them, and the preview uses them again.
 * Spreading the finished option into a new object would run its getter, so pass it on as it is.
 */
function invoiceOption({ world, today, t, format }: Setting, invoice: Invoice, atHand: boolean): CommandOption {
  const status = invoiceStatus(invoice, today)
  const facts = {
    customer: customerName(world, invoice.customerId),
    money: format.money(openCents(world, invoice)),
  }
  return {
    ...record(invoice.id, '/rechnung', atHand),
    icon: 'invoice',
    title: invoice.number ?? '',
    sub: t('findInvoice', facts),
    tag: t('tagInvoice'),
    // Only the entry in view tells it, and an old firm has thousands.
    get preview() {
      // A paid invoice tells the day it was paid, any other status the day it is due. Where that
      // day is missing, today stands in: a paid invoice without paid falls to today, not to dueOn.
      const date = format.date((status === 'paid' ? invoice.paid?.on : invoice.dueOn) ?? today)
      const title = format.text(invoiceSubject(invoice))
      return t('findInvoicePreview', { ...facts, title, status: t(`status_${status}`, { date }) })
    },
  }
}

function offerOption({ world, t, format }: Setting, offer: Offer, atHand: boolean): CommandOption {
  const facts = { customer: customerName(world, offer.customerId), stage: t(`stage_${offerStage(world, offer)}`) }
  return {
    ...record(offer.id, '/angebote', atHand),
    icon: 'offer',
    title: offer.number,
    sub: t('findOffer', facts),
    tag: t('tagOffer'),
    // A getter for the same reason as in invoiceOption: the sums of an offer are only worked out
    // when its preview is read.
    get preview() {
      const money = format.money(offerSums(world, offer).grossCents)
      return t('findOfferPreview', { ...facts, title: format.text(offer.title), money })
    },
  }
}

/**
 * An offer that isn't open gets the key undefined instead of a customer, so a lookup by customer
 * id never counts it. Today comes from the world itself, which lets the result be kept per world.
 */
const openOffersByCustomer = oncePerWorld((world) => {
  const today = stampDate(world.now)
  return groupBy(world.offers.values(), (offer) => (isOpenOffer(offer, today) ? offer.customerId : undefined))
})
const openInvoicesByCustomer = oncePerWorld((world) => groupBy(openInvoices(world), (invoice) => invoice.customerId))

/**
 * Only the first contact is told, and an empty role leaves no stray comma behind the name. With no
 * contact the customer's own name takes the place. A since such as '2019-04' holds a hyphen and is
 * formatted as a month, while '2019' is shown as it stands.
 */
function customerOption({ world, t, format }: Setting, customer: Customer, atHand: boolean): CommandOption {
  const { id, name, contacts, since, paymentDays } = customer
  const [contact] = contacts
  return {
    ...record(id, '/kunden', atHand),
    icon: 'person',
    title: name,
    sub: t('findCustomer', { since: since.includes('-') ? format.month(since) : since }),
    tag: t('tagCustomer'),
    preview: t('findCustomerPreview', {
      contact: contact ? [contact.name, format.text(contact.role)].filter((part) => part !== '').join(', ') : name,
      offers: openOffersByCustomer(world).get(id)?.length ?? 0,
      invoices: openInvoicesByCustomer(world).get(id)?.length ?? 0,
      pays: paymentDays === null ? '' : t('findCustomerPays', { days: paymentDays }),
    }),
  }
}

/**
 * Ends in one of three ways: a draft shows only its kind, an item without a price today shows the
 * words for an open price, and a priced one shows the amount and since when it holds.
 */
function serviceOption({ today, t, format }: Setting, item: PriceItem, atHand: boolean): CommandOption {
  const { id, name, draft } = item
  const kind = t(`kind_${item.kind}`)
  const option = {
    ...record(id, '/leistungen', atHand),
    icon: 'timer',
    title: format.text(name),
    tag: t('tagService'),
  } as const
  // Must come before the price lookup, so that a draft never shows a price.
  if (draft) return { ...option, sub: kind, preview: kind }
  const cents = priceOn(item, today)
  // Compares with null because 0 cents is a price too and has to reach the formatter.
  if (cents === null) {
    const price = t('findServiceOpen')
    return { ...option, sub: t('findService', { kind, price }), preview: price }
  }
  const price = format.money(cents)
  const since = priceSince(item, today)
  return {
    ...option,
    sub: t('findService', { kind, price }),
    preview: t('findServicePreview', { price, from: since && format.date(since) }),
  }
}

/** Every record to be found, or only those at hand: what the surest match and the latest news are about. */
export function recordOptions(
  setting: Setting,
  match: BankLine | undefined,
  which: 'all' | 'at hand',
): readonly CommandOption[] {
  const { world } = setting
  // An invoice without a number has no title to be found by, so it is left out even when all are
  // asked for.
  const invoices = [...world.invoices.values()].filter(({ number }) => number !== null)
  const offers = [...world.offers.values()]
  const items = [...world.priceBook.values()]
  // Takes the first match in the order of the map: an offer that is sent and that the client has
  // opened at least once. It also puts its customer at hand below.
  const opened = offers.find((offer) => offer.state === 'sent' && clientNews(world, offer).timesOpened > 0)
  const hourly = items.find((item) => item.kind === 'hour')
  const optionsOf = <Item>(
    records: Iterable<Item>,
    isAtHand: (item: Item) => boolean,
    option: (setting: Setting, item: Item, atHand: boolean) => CommandOption,
  ) =>
    [...records].flatMap((item) => {
      // With 'all' the other records are built too, but marked as typing. With 'at hand' they are
      // dropped before their option is built.
      const atHand = isAtHand(item)
      return atHand || which === 'all' ? option(setting, item, atHand) : []
    })
  // At most one record of each kind is at hand. Without a match, an opened offer or an hourly
  // item, the comparison is with undefined and no record of that kind qualifies.
  return [
    ...optionsOf(invoices, ({ id }) => id === match?.suggestion?.invoiceIds[0], invoiceOption),
    ...optionsOf(offers, (offer) => offer === opened, offerOption),
    ...optionsOf(world.customers.values(), ({ id }) => id === opened?.customerId, customerOption),
    ...optionsOf(items, (item) => item === hourly, serviceOption),
  ]
}

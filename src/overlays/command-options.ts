import type { CommandOption as BarOption, Translator } from '@kavold/ui'
import type { Path } from '@kavold/ui/core'
import type { Format } from '../blocks/format'
import type { Search } from '../browser/search'
import type { BankLine } from '../data/records/bank'
import { type Customer, customerName } from '../data/records/customers'
import { documentNumber, numberingFor, priceOn, priceSince } from '../data/records/history'
import { type Invoice, invoiceSubject } from '../data/records/invoices'
import type { Offer } from '../data/records/offers'
import type { PriceItem } from '../data/records/price-book'
import type { World } from '../data/records/world'
import { type CivilDate, stampDate } from '../data/values/dates'
import { ascending, groupBy } from '../data/values/lists'
import { bankOverview } from '../data/views/bank/bank'
import { navCounts } from '../data/views/day/nav-counts'
import { askedCents, invoiceStatus, openInvoices } from '../data/views/invoices/invoices'
import { isOpenOffer, offerStatus } from '../data/views/offers/offers'
import { oncePerWorld } from '../data/views/once'
import { offerSums } from '../data/views/sums'
import type { systemOverlayWords } from './system.i18n'

/** An entry of the palette leads to a screen or opens another overlay. */
export type CommandOption = BarOption &
  ({ readonly to: Path; readonly search?: Search } | { readonly overlay: 'ov-sample' })

interface Setting {
  readonly world: World
  readonly today: CivilDate
  readonly t: Translator<typeof systemOverlayWords.en>
  readonly format: Format
}

/** The surest suggestion that waits longest. */
const bestMatch = (world: World): BankLine | undefined =>
  [...world.bank.values()]
    .filter((line) => line.state === 'suggested' && line.suggestion?.band === 3)
    .toSorted(ascending((line) => line.date))[0]

/** The open month by name, with what is open in it. */
function openMonth({ world, format }: Setting) {
  const { month, monthId } = navCounts(world)
  return monthId === null ? undefined : { month: format.month(monthId), n: month ?? 0 }
}

function areas(setting: Setting): readonly CommandOption[] {
  const { world, t } = setting
  const { suggested, unknown, noReceipt } = bankOverview(world)
  const month = openMonth(setting)
  const area = { group: 'go', tag: t('tagArea') } as const
  return [
    {
      ...area,
      id: 'area-payments',
      icon: 'bank',
      title: t('areaPayments'),
      sub: t('areaPaymentsSub', { n: navCounts(world).payments }),
      preview: t('areaPaymentsPreview', {
        suggested: suggested.count,
        unknown: unknown.count,
        missing: noReceipt.count,
      }),
      to: '/zahlungen',
    },
    {
      ...area,
      id: 'area-results',
      icon: 'percent',
      title: t('areaResults'),
      sub: t('areaResultsSub'),
      preview: t('areaResultsPreview'),
      to: '/auswertung',
    },
    ...(month
      ? [
          {
            ...area,
            id: 'area-month',
            icon: 'ledger',
            title: t('areaMonth'),
            sub: t('areaMonthSub', month),
            preview: t('areaMonthPreview', month),
            to: '/monat',
          } as const,
        ]
      : []),
    {
      ...area,
      id: 'area-team',
      icon: 'users',
      title: t('areaTeam'),
      sub: t('areaTeamSub'),
      preview: t('areaTeamPreview'),
      to: '/team',
    },
    {
      ...area,
      id: 'area-connections',
      icon: 'plug',
      title: t('areaConnections'),
      sub: t('areaConnectionsSub'),
      preview: t('areaConnectionsPreview'),
      to: '/verbindungen',
    },
    {
      ...area,
      id: 'area-profile',
      icon: 'globe',
      title: t('areaProfile'),
      sub: t('areaProfileSub'),
      preview: t('areaProfilePreview'),
      to: '/profil',
    },
  ]
}

function actions(setting: Setting, match: BankLine | undefined): readonly CommandOption[] {
  const { world, today, t, format } = setting
  const { numbering } = world.workspace
  const month = openMonth(setting)
  const action = { group: 'do', tag: t('tagAction') } as const
  return [
    {
      ...action,
      id: 'act-offer',
      icon: 'offer',
      title: t('actOffer'),
      sub: t('actOfferSub', { number: documentNumber(numberingFor(numbering.offer, today)) }),
      preview: t('actOfferPreview'),
      to: '/angebot',
    },
    {
      ...action,
      id: 'act-invoice',
      icon: 'invoice',
      title: t('actInvoice'),
      sub: t('actInvoiceSub', { number: documentNumber(numberingFor(numbering.invoice, today)) }),
      preview: t('actInvoicePreview'),
      to: '/rechnung',
    },
    {
      ...action,
      id: 'act-states',
      icon: 'grid',
      title: t('actStates'),
      sub: t('actStatesSub'),
      preview: t('actStatesPreview'),
      overlay: 'ov-sample',
    },
    ...(match
      ? [
          {
            group: 'do',
            tag: t('tagStamp'),
            id: 'act-match',
            icon: 'stamp',
            title: t('actMatch'),
            sub: t('actMatchSub', { payer: match.counterparty, money: format.money(match.amountCents) }),
            preview: t('actMatchPreview', {
              money: format.money(match.amountCents),
              date: format.date(match.date),
              invoice: world.invoices.get(match.suggestion?.invoiceIds[0] ?? '')?.number,
            }),
            to: '/zahlungen',
            search: { id: match.id },
          } as const,
        ]
      : []),
    ...(month && month.n > 0
      ? [
          {
            ...action,
            id: 'act-round',
            icon: 'round',
            title: t('actRound'),
            sub: t('actRoundSub', month),
            preview: t('actRoundPreview'),
            to: '/runde',
          } as const,
        ]
      : []),
  ]
}

/** What every record that can be found has in common. One that isn't at hand shows only while one types. */
const record = (id: string, to: Path, atHand: boolean) =>
  ({ id: `find-${id}`, group: 'find', to, search: { id }, typing: !atHand }) as const

function invoiceOption({ world, today, t, format }: Setting, invoice: Invoice, atHand: boolean): CommandOption {
  const status = invoiceStatus(invoice, today)
  const date = format.date((status === 'paid' ? invoice.paid?.on : invoice.dueOn) ?? today)
  const facts = {
    customer: customerName(world, invoice.customerId),
    money: format.money(askedCents(world, invoice)),
  }
  return {
    ...record(invoice.id, '/rechnung', atHand),
    icon: 'invoice',
    title: invoice.number ?? '',
    sub: t('findInvoice', facts),
    tag: t('tagInvoice'),
    preview: t('findInvoicePreview', {
      ...facts,
      title: format.text(invoiceSubject(invoice)),
      status: t(`status_${status}`, { date }),
    }),
  }
}

function offerOption({ world, today, t, format }: Setting, offer: Offer, atHand: boolean): CommandOption {
  const facts = { customer: customerName(world, offer.customerId), stage: t(`stage_${offerStatus(offer, today)}`) }
  return {
    ...record(offer.id, '/angebote', atHand),
    icon: 'offer',
    title: offer.number,
    sub: t('findOffer', facts),
    tag: t('tagOffer'),
    preview: t('findOfferPreview', {
      ...facts,
      title: format.text(offer.title),
      money: format.money(offerSums(world, offer).grossCents),
    }),
  }
}

const openOffersByCustomer = oncePerWorld((world) => {
  const today = stampDate(world.now)
  return groupBy(world.offers.values(), (offer) => (isOpenOffer(offer, today) ? offer.customerId : undefined))
})
const openInvoicesByCustomer = oncePerWorld((world) => groupBy(openInvoices(world), (invoice) => invoice.customerId))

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

function serviceOption({ today, t, format }: Setting, item: PriceItem, atHand: boolean): CommandOption {
  const { id, name, draft } = item
  const kind = t(`kind_${item.kind}`)
  const option = {
    ...record(id, '/leistungen', atHand),
    icon: 'timer',
    title: format.text(name),
    tag: t('tagService'),
  } as const
  if (draft) return { ...option, sub: kind, preview: kind }
  const cents = priceOn(item, today)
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

/** Where one can go, what one can do and every record to be found, or only what shows before one types. */
export function buildCommandOptions(
  world: World,
  t: Setting['t'],
  format: Format,
  which: 'all' | 'at hand' = 'all',
): readonly CommandOption[] {
  const setting: Setting = { world, today: stampDate(world.now), t, format }
  const match = bestMatch(world)
  const invoices = [...world.invoices.values()].filter(({ number }) => number !== null)
  const offers = [...world.offers.values()]
  const items = [...world.priceBook.values()]
  const opened = offers.find((offer) => offer.state === 'sent' && offer.opens.length > 0)
  const hourly = items.find((item) => item.kind === 'hour')
  const optionsOf = <Item>(
    records: Iterable<Item>,
    isAtHand: (item: Item) => boolean,
    option: (setting: Setting, item: Item, atHand: boolean) => CommandOption,
  ) =>
    [...records].flatMap((item) => {
      const atHand = isAtHand(item)
      return atHand || which === 'all' ? option(setting, item, atHand) : []
    })
  return [
    ...areas(setting),
    ...actions(setting, match),
    ...optionsOf(invoices, ({ id }) => id === match?.suggestion?.invoiceIds[0], invoiceOption),
    ...optionsOf(offers, (offer) => offer === opened, offerOption),
    ...optionsOf(world.customers.values(), ({ id }) => id === opened?.customerId, customerOption),
    ...optionsOf(items, (item) => item === hourly, serviceOption),
  ]
}

import type { Customer } from '../../records/customers'
import { isPriceReason } from '../../records/vocabulary'
import type { World } from '../../records/world'
import { sum } from '../../values/amounts'
import { type CivilDate, type MonthId, monthOf, stampDate } from '../../values/dates'
import { ascending, descending, groupBy } from '../../values/lists'
import { isWaitingLine, suggestedInvoiceIds } from '../bank/bank'
import { withPaidSince } from '../customers/paid-since'
import { amountDue, daysOverdue, openInvoices, openReceivablesCents } from '../invoices/invoices'
import { monthState, monthVat } from '../months/months'
import { offerStatus } from '../offers/offers'
import { oncePerWorld } from '../once'

export interface VatReserve {
  readonly month: MonthId
  readonly payableCents: number
  readonly due: CivilDate | null
  /** The current month, as long as it has no record. */
  readonly running: boolean
}

/** What of the balance is left after the VAT of the months not handed over and the payments that nobody matched. */
interface AccountSplit {
  readonly balanceCents: number
  readonly reservedCents: number
  readonly reserve: readonly VatReserve[]
  readonly unclearedCents: number
  readonly unclearedCount: number
  readonly ownCents: number
}

export const accountSplit = oncePerWorld((world): AccountSplit => {
  const { balanceCents } = world.account
  const uncleared = [...world.bank.values()].filter((line) => isWaitingLine(line) && line.amountCents > 0)
  const unclearedCents = sum(uncleared.map((line) => line.amountCents))
  const current = monthOf(world.now)
  const reserve: readonly VatReserve[] = [
    ...[...world.months.values()]
      .filter((month) => !month.handedOver)
      .toSorted(ascending((month) => month.id))
      .map(({ id, vatReturnDue }) => ({
        month: id,
        payableCents: monthVat(world, id).payableCents,
        due: vatReturnDue,
        running: false,
      })),
    ...(world.months.has(current)
      ? []
      : [{ month: current, payableCents: monthVat(world, current).payableCents, due: null, running: true }]),
  ]
  // VAT that comes back isn't money yet.
  const reservedCents = sum(reserve.map((month) => Math.max(0, month.payableCents)))
  return {
    balanceCents,
    reservedCents,
    reserve,
    unclearedCents,
    unclearedCount: uncleared.length,
    ownCents: balanceCents - reservedCents - unclearedCents,
  }
})

interface VatDue {
  readonly month: MonthId
  readonly payableCents: number
  readonly due: CivilDate
}

/** The VAT of months that were handed over, until its day has passed. The split sets none aside for them any more. */
export const vatStillDue = oncePerWorld((world): readonly VatDue[] =>
  [...world.months.values()]
    .filter((month) => month.handedOver && month.vatReturnDue >= stampDate(world.now))
    .toSorted(ascending((month) => month.id))
    .map(({ id, vatReturnDue }) => ({
      month: id,
      payableCents: monthState(world, id)?.sums.payableCents ?? 0,
      due: vatReturnDue,
    }))
    .filter(({ payableCents }) => payableCents > 0),
)

interface DeclinedOffers {
  readonly total: number
  readonly byPrice: number
}

export const declinedOffers = oncePerWorld((world): DeclinedOffers => {
  const declined = [...world.offers.values()].filter((offer) => offer.state === 'declined')
  return {
    total: world.archive.olderByState.declined + declined.length,
    byPrice:
      world.archive.declined.byPrice +
      declined.filter((offer) => offer.declination && isPriceReason(offer.declination.reason)).length,
  }
})

export interface OffersOutcome {
  readonly sent: number
  readonly confirmed: number
  readonly declined: number
  readonly expired: number
  readonly open: number
  readonly declinedByPrice: number
  readonly openNumbers: readonly string[]
  readonly decided: number
  /** Declined or expired. */
  readonly lost: number
  /** Of the decided ones. */
  readonly confirmedPercent: number
}

export const offersOutcome = oncePerWorld((world): OffersOutcome => {
  const today = stampDate(world.now)
  const older = world.archive.olderByState
  const byStatus = groupBy(world.offers.values(), (offer) => offerStatus(offer, today))
  const confirmed = older.confirmed + (byStatus.get('confirmed')?.length ?? 0)
  const declined = older.declined + (byStatus.get('declined')?.length ?? 0)
  const expired = older.expired + (byStatus.get('expired')?.length ?? 0)
  const open = [...(byStatus.get('sent') ?? []), ...(byStatus.get('opened') ?? [])]
  const decided = confirmed + declined + expired
  return {
    sent: decided + open.length,
    confirmed,
    declined,
    expired,
    open: open.length,
    declinedByPrice: declinedOffers(world).byPrice,
    openNumbers: open.map((offer) => offer.number).toSorted(),
    decided,
    lost: declined + expired,
    confirmedPercent: decided === 0 ? 0 : Math.round((confirmed / decided) * 100),
  }
})

/** The age groups of open invoices, each with the most days overdue that it takes. */
const ageLimits = { notDue: 0, to14: 14, to30: 30, over30: Number.POSITIVE_INFINITY } as const
const ageGroups = ['notDue', 'to14', 'to30', 'over30'] as const satisfies readonly (keyof typeof ageLimits)[]
type AgeGroup = (typeof ageGroups)[number]

interface AgeBucket {
  readonly bucket: AgeGroup
  readonly count: number
  readonly cents: number
  readonly numbers: readonly string[]
}

export const ageBuckets = oncePerWorld((world): readonly AgeBucket[] => {
  const today = stampDate(world.now)
  const byAge = groupBy(openInvoices(world), (invoice) => {
    const days = daysOverdue(invoice, today)
    return ageGroups.find((group) => days <= ageLimits[group])
  })
  return ageGroups.map((bucket) => {
    const invoices = byAge.get(bucket) ?? []
    return {
      bucket,
      count: invoices.length,
      cents: sum(invoices.map(amountDue)),
      numbers: invoices.map((invoice) => invoice.number ?? invoice.id),
    }
  })
})

/** How much of the open money a suggested payment already covers. */
interface MoneyWaiting {
  readonly invoices: number
  readonly cents: number
  readonly openCents: number
  readonly totalCents: number
}

export const moneyWaiting = oncePerWorld((world): MoneyWaiting => {
  const dueCents = new Map(openInvoices(world).map((invoice) => [invoice.id, amountDue(invoice)]))
  const covered = new Set<string>()
  let cents = 0
  for (const line of world.bank.values()) {
    if (line.state !== 'suggested') continue
    let left = line.amountCents
    for (const id of suggestedInvoiceIds(line)) {
      const due = dueCents.get(id)
      if (due === undefined) continue
      covered.add(id)
      // Another payment may have been for the same invoice: no money covers more than is open.
      const part = Math.min(left, due)
      dueCents.set(id, due - part)
      left -= part
      cents += part
    }
  }
  const totalCents = openReceivablesCents(world)
  return { invoices: covered.size, cents, openCents: totalCents - cents, totalCents }
})

const customersByRevenue = oncePerWorld((world): readonly Customer[] =>
  [...world.customers.values()]
    .map((customer) => withPaidSince(world, customer))
    .filter((customer) => customer.revenueNetCents !== null)
    .toSorted(descending((customer) => customer.revenueNetCents ?? 0)),
)

/** The customers with the most revenue. */
export const topCustomers = (world: World, count = 5): readonly Customer[] => customersByRevenue(world).slice(0, count)

/*
 * Describes what a workspace charges and pays for, as plain readonly data without behaviour. An
 * item carries its current price and cost beside a dated history. Recurring invoices and supplier
 * list changes point to items by id, and the types can't check that such an id exists.
 */
import type { CivilDate } from '../values/dates'
import type { Text3 } from '../values/text3'

export const priceItemKinds = ['hour', 'day', 'flat', 'retainer', 'article', 'trip'] as const
export type PriceItemKind = (typeof priceItemKinds)[number]

/**
 * `satisfies` stops the build when a kind is added without a unit, while `as const` keeps the
 * exact words. Only two kinds differ from their unit: `retainer` gives `month` and `article` gives
 * `piece`.
 */
export const unitOfKind = {
  hour: 'hour',
  day: 'day',
  flat: 'flat',
  retainer: 'month',
  article: 'piece',
  trip: 'trip',
} as const satisfies Record<PriceItemKind, string>

export interface DatedPrice {
  readonly cents: number
  readonly from: CivilDate
}

export interface PriceItem {
  readonly id: string
  readonly kind: PriceItemKind
  readonly name: Text3
  readonly note: Text3
  readonly unit: string
  /** Null while the item is a draft. */
  readonly priceCents: number | null
  readonly vatBp: number
  /**
   * Null differs from 0, so a calculation with the cost has to handle it first.
   */
  readonly costCents: number | null
  readonly history: readonly DatedPrice[]
  readonly costSource?: { readonly kind: 'list' | 'receipt'; readonly on: CivilDate }
  /** True while an article from a supplier list has no price yet. */
  readonly draft?: boolean
}

export interface RecurringInvoice {
  readonly id: string
  readonly customerId: string
  readonly title: Text3
  readonly priceItemId: string
  readonly rhythm: 'monthly' | 'quarterly'
  readonly dayOfMonth: number
  /**
   * Both amounts are held here, apart from the price of the item that `priceItemId` names.
   */
  readonly netCents: number
  readonly grossCents: number
  readonly since: CivilDate
  readonly nextDraftOn: CivilDate
}

/**
 * Has a cost but no kind, price or VAT rate, so it can't serve as a `PriceItem` until those are
 * added.
 */
export interface NewArticle {
  readonly id: string
  readonly name: Text3
  readonly note: Text3
  readonly unit: string
  readonly costCents: number
}

/** The last supplier price list received, as far as it isn't applied yet. */
export interface SupplierPriceList {
  readonly supplier: string
  readonly file: string
  readonly receivedOn: CivilDate
  readonly rows: number
  readonly changes: readonly { readonly itemId: string; readonly costCents: number }[]
  readonly unchanged: number
  readonly noMatch: number
  readonly newArticles: readonly NewArticle[]
}

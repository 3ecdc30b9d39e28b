import type { Text3 } from '../values/text3'

export interface Contact {
  readonly id: string
  readonly name: string
  readonly initials: string
  /** What the person does for the customer. */
  readonly role: Text3
  readonly email?: string
  readonly phone?: string
  readonly note?: Text3
}

export type Salutation = 'mr' | 'ms' | 'family' | 'none'

export interface Customer {
  readonly id: string
  readonly name: string
  readonly kind: 'company' | 'trust' | 'private'
  readonly street: string
  /** Postcode and town. */
  readonly city: string
  /** Where the work is done, when it differs from the address. */
  readonly object?: string
  readonly salutation: Salutation
  /** The first one is the main contact. */
  readonly contacts: readonly Contact[]
  /** The year or month since which the firm works for the customer. */
  readonly since: string
  readonly paymentDays: number | null
  readonly paymentTrend: readonly { readonly year: number; readonly days: number }[]
  readonly paidInvoiceCount: number
  readonly revenueNetCents: number | null
  /** Under which name payments arrive, when it differs from the customer's. */
  readonly payer?: { readonly name: string; readonly account: string }
}

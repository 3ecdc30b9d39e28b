/*
 * Defines the whole state of a workspace as one type, built from two maps of names to record
 * types: collections keyed by id, and records that exist once. `World` derives its fields from
 * both, so a new kind of record is added to a map and not to `World` itself. `mapById` turns a
 * plain list into such a keyed map.
 */
import type { Stamp } from '../values/dates'
import type { StandingOrder, TuviMessage, TuviRun } from './assistant'
import type { BankLine, BankRule, BusinessAccount } from './bank'
import type { Collection } from './collection'
import type { Connection } from './connections'
import type { Customer } from './customers'
import type { Invoice } from './invoices'
import type { Handover, Job, TimeEntry } from './jobs'
import type { Month } from './months'
import type { Offer } from './offers'
import type { Paper, PaperShare } from './papers'
import type { Cover, Device, Invitation, Person } from './people'
import type { PriceItem, RecurringInvoice, SupplierPriceList } from './price-book'
import type { Profile } from './profile'
import type { Category, Receipt } from './receipts'
import type { Appointment, Thread } from './threads'
import type { Archive, Settings, Workspace } from './workspace'

/** The record that each collection of the world holds. */
export interface CollectionRecords {
  readonly people: Person
  readonly categories: Category
  readonly customers: Customer
  readonly priceBook: PriceItem
  readonly offers: Offer
  readonly invoices: Invoice
  readonly recurring: RecurringInvoice
  readonly bank: BankLine
  readonly bankRules: BankRule
  readonly receipts: Receipt
  readonly jobs: Job
  readonly months: Month
  readonly timeEntries: TimeEntry
  readonly handovers: Handover
  readonly papers: Paper
  readonly paperShares: PaperShare
  readonly orders: StandingOrder
  readonly messages: TuviMessage
  readonly threads: Thread
  readonly appointments: Appointment
  readonly runs: TuviRun
  readonly connections: Connection
  readonly covers: Cover
  readonly invitations: Invitation
  readonly devices: Device
}
export type CollectionName = keyof CollectionRecords

export interface SingleRecords {
  readonly workspace: Workspace
  readonly archive: Archive
  readonly settings: Settings
  readonly profile: Profile
  /** Null when nothing of the last list is left to apply. */
  readonly priceList: SupplierPriceList | null
  readonly account: BusinessAccount
}
export type SingleKey = keyof SingleRecords
/**
 * `satisfies` rejects a key that doesn't exist but doesn't notice one that is left out. A new
 * single record must therefore be added here too, or `isSingleKey` answers false and the compiler
 * takes its key for a collection name.
 */
export const singleKeys = [
  'workspace',
  'archive',
  'settings',
  'profile',
  'priceList',
  'account',
] as const satisfies readonly SingleKey[]

/**
 * Comparing through `some` accepts the wider key type, which `includes` on this narrow tuple would
 * refuse.
 */
export const isSingleKey = (key: CollectionName | SingleKey): key is SingleKey =>
  singleKeys.some((single) => single === key)

/** The whole state of one workspace, as one immutable value. */
export type World = { readonly now: Stamp } & SingleRecords & {
    /**
     * Each name keeps its own record type, so `offers` holds offers and `jobs` holds jobs.
     */
    readonly [Name in CollectionName]: Collection<CollectionRecords[Name]>
  }

/**
 * Keeps the order of the list; an empty list gives an empty map.
 */
export function mapById<T extends { readonly id: string }>(records: readonly T[]): ReadonlyMap<string, T> {
  const map = new Map<string, T>()
  for (const record of records) {
    // Checked before `set`, which would silently replace the earlier record.
    if (map.has(record.id)) throw new Error(`duplicate id in the sample world: ${record.id}`)
    map.set(record.id, record)
  }
  return map
}

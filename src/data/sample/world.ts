/*
 * Gathers the sample's separate lists and single records into one complete world. Lists become
 * maps by id, the form in which the store looks records up, and single records are cloned as they
 * are. Customers alone gain a member on the way: `figuresOf` dates their figures to `sampleNow`.
 * Collections that go through `mapById` without a clone share nested data with the sample modules,
 * so their records are to be replaced, not changed in place.
 */
import { mapById, type World } from '../records/world'
import { sampleMessages, sampleOrders, sampleRuns } from './assistant'
import { sampleAccount, sampleBank, sampleBankRules } from './bank'
import { sampleCategories } from './categories'
import { sampleConnections } from './connections'
import { sampleCustomers } from './customers'
import { sampleInvoices } from './invoices'
import { sampleAppointments, sampleHandovers, sampleJobs, sampleTimeEntries } from './jobs'
import { sampleMonths } from './months'
import { sampleOffers } from './offers'
import { samplePaperShares, samplePapers } from './papers'
import { sampleCovers, sampleDevices, sampleInvitations, samplePeople } from './people'
import { samplePriceBook, samplePriceList, sampleRecurring } from './price-book'
import { sampleProfile } from './profile'
import { sampleReceipts } from './receipts'
import { sampleThreads } from './threads'
import { sampleArchive, sampleNow, sampleSettings, sampleWorkspace } from './workspace'

/**
 * Clones the whole list before mapping it, so that a change to one world reaches neither the
 * sample constants nor the next world. Objects used several times within a list, such as the owner
 * in each thread, remain one shared object inside the clone. Records must be plain data, since
 * `structuredClone` throws on a function.
 */
const copies = <T extends { readonly id: string }>(records: readonly T[]) => mapById(structuredClone(records))

/** The sample firm on a Monday morning, built afresh. */
export const sampleWorld = (): World => ({
  now: sampleNow,
  workspace: structuredClone(sampleWorkspace),
  people: mapById(samplePeople),
  categories: mapById(sampleCategories),
  customers: mapById(sampleCustomers.map((customer) => ({ ...customer, figuresOf: sampleNow }))),
  priceBook: mapById(samplePriceBook),
  offers: copies(sampleOffers),
  invoices: copies(sampleInvoices),
  recurring: mapById(sampleRecurring),
  bank: copies(sampleBank),
  bankRules: copies(sampleBankRules),
  account: structuredClone(sampleAccount),
  receipts: copies(sampleReceipts),
  jobs: mapById(sampleJobs),
  months: copies(sampleMonths),
  timeEntries: mapById(sampleTimeEntries),
  handovers: mapById(sampleHandovers),
  papers: copies(samplePapers),
  paperShares: copies(samplePaperShares),
  orders: copies(sampleOrders),
  messages: copies(sampleMessages),
  threads: copies(sampleThreads),
  appointments: copies(sampleAppointments),
  runs: copies(sampleRuns),
  connections: copies(sampleConnections),
  covers: copies(sampleCovers),
  invitations: copies(sampleInvitations),
  devices: copies(sampleDevices),
  archive: structuredClone(sampleArchive),
  settings: structuredClone(sampleSettings),
  profile: structuredClone(sampleProfile),
  priceList: structuredClone(samplePriceList),
})

/*
 * Gives tests a small world and a way to run one rule against it. `smallWorld` lays the test's
 * parts over defaults and freezes the result; `run` puts that world into a new store, carries out
 * the rule as a transaction and hands back its value, the world afterwards, the undo and the
 * store. To chain steps, a test passes the returned `world` to the next `run`. Freezing runs
 * through both, so a rule has to write through its context.
 */
import { type Person, type Right, rightKeys } from '../records/people'
import { type CollectionName, type CollectionRecords, mapById, type SingleRecords, type World } from '../records/world'
import type { Stamp } from '../values/dates'
import { text3Same } from '../values/text3'
import type { TransactionContext } from './transaction'
import { WorldStore } from './world-store'

/** What a test puts into its world: lists of records, and the members of single records that matter to it. */
type Parts = { readonly now?: Stamp } & {
  /**
   * Collections come as lists and are keyed by id later. Single records may be partial because
   * `singles` fills the gaps; `priceList` has no default to fill from, so it is given whole or
   * ends up null.
   */
  readonly [Name in CollectionName]?: readonly CollectionRecords[Name][]
} & { readonly [Key in Exclude<keyof SingleRecords, 'priceList'>]?: Partial<SingleRecords[Key]> } & Partial<
    Pick<SingleRecords, 'priceList'>
  >

/** A person with exactly these rights. */
export const personWith = (id: string, rights: readonly Right[], more: Partial<Person> = {}): Person => ({
  id,
  name: id,
  initials: id.replace('p-', '').toUpperCase(),
  role: 'office',
  title: text3Same('Büro'),
  rights: {
    send: rights.includes('send'),
    issue: rights.includes('issue'),
    match: rights.includes('match'),
    seeMargins: rights.includes('seeMargins'),
    closeMonth: rights.includes('closeMonth'),
    capture: rights.includes('capture'),
    readPackage: rights.includes('readPackage'),
  },
  ...more,
})

/** In every small world unless the test brings people of its own: the owner, who may do everything, and a trainee. */
export const owner = personWith('p-ow', rightKeys, { role: 'owner' })
/**
 * No rights in the list means all seven are false. The role comes from `more`, which is spread
 * last and so replaces 'office'; the initials become 'TR'.
 */
export const trainee = personWith('p-tr', [], { role: 'trainee' })

/**
 * The defaults are merged one level deep. A test that passes `workspace: { dunning }` replaces the
 * whole `dunning` object and must give all its members, while `firm` and the rest stay. `ownerId`
 * remains 'p-ow' even when the test brings other people, unless it sets that as well.
 */
const singles: Omit<SingleRecords, 'priceList'> = {
  workspace: {
    id: 'ws',
    name: 'Weber Elektro',
    size: 'team',
    template: 'craft',
    country: 'DE',
    ownerId: owner.id,
    firm: {
      legalName: 'Weber Elektro GmbH',
      tagline: text3Same('Strom'),
      place: 'Köln',
      street: 'Ringstraße 1',
      city: '50667 Köln',
      phone: '0221 1000',
      email: 'buero@weber.example',
      bank: 'Stadtbank',
      iban: 'DE02120300000000202051',
      bic: 'BYLADEM1001',
      taxNumber: '12/345/67890',
      chamber: 'Köln',
    },
    vat: { history: [{ from: '2015-01-01', scheme: 'regular' }] },
    letterhead: [{ from: '2015-01-01', layout: 'left', color: 'black', tagline: text3Same('Strom') }],
    paymentDays: 14,
    offerValidDays: 30,
    smallAmountCents: 500,
    hourCostCents: 4000,
    dunning: { reminderAfter: 7, firstAfter: 21, secondAfter: 35, minGap: 7 },
    documentLanguage: 'de',
    numbering: { offer: { prefix: 'AN', year: 2026, next: 1 }, invoice: { prefix: 'R', year: 2026, next: 1 } },
    assist: {
      level: 'checks',
      consent: null,
      may: {
        offers: { read: true, prepare: true, execute: false },
        followUps: { read: true, prepare: true, execute: false },
        receipts: { read: true, prepare: true, execute: false },
        stamps: { read: true, prepare: false, execute: false },
      },
    },
    tuviLimitCents: null,
  },
  archive: {
    olderOffers: 0,
    declined: { byPrice: 0 },
    olderByState: { confirmed: 0, declined: 0, expired: 0 },
    paidInMonth: { month: '2026-10', count: 0, grossCents: 0 },
  },
  settings: { textBlocks: [] },
  profile: {
    slug: 'weber-elektro',
    since: 2015,
    catalogue: { services: [], areas: [] },
    draft: {
      line: text3Same(''),
      about: text3Same(''),
      hours: text3Same(''),
      services: [],
      areas: [],
      showRate: false,
      showAnswer: false,
      phone: '',
      form: { place: true, photos: false, callback: false, date: false },
    },
    live: null,
    answers: { sameDay: 0, of: 0 },
    inquiries: [],
  },
  account: {
    name: text3Same('Geschäftskonto'),
    bank: 'Stadtbank',
    endsOn: '2051',
    balanceCents: 0,
    fetchedAt: '2026-10-05T08:00',
    readOnlySince: '2026-01-01',
    consentUntil: '2026-12-31',
  },
}

/** A valid world with nothing in it but the test's own records, on 5 October 2026 at 9:00 unless told otherwise. */
export function smallWorld(parts: Parts = {}): World {
  // `??` falls back only when a part is left out: `people: []` gives a world without people, not
  // the owner and the trainee.
  return deepFreeze({
    now: parts.now ?? '2026-10-05T09:00',
    workspace: { ...singles.workspace, ...parts.workspace },
    archive: { ...singles.archive, ...parts.archive },
    settings: { ...singles.settings, ...parts.settings },
    profile: { ...singles.profile, ...parts.profile },
    account: { ...singles.account, ...parts.account },
    priceList: parts.priceList ?? null,
    people: mapById(parts.people ?? [owner, trainee]),
    categories: mapById(parts.categories ?? []),
    customers: mapById(parts.customers ?? []),
    priceBook: mapById(parts.priceBook ?? []),
    offers: mapById(parts.offers ?? []),
    invoices: mapById(parts.invoices ?? []),
    recurring: mapById(parts.recurring ?? []),
    bank: mapById(parts.bank ?? []),
    bankRules: mapById(parts.bankRules ?? []),
    receipts: mapById(parts.receipts ?? []),
    jobs: mapById(parts.jobs ?? []),
    months: mapById(parts.months ?? []),
    timeEntries: mapById(parts.timeEntries ?? []),
    handovers: mapById(parts.handovers ?? []),
    papers: mapById(parts.papers ?? []),
    paperShares: mapById(parts.paperShares ?? []),
    orders: mapById(parts.orders ?? []),
    messages: mapById(parts.messages ?? []),
    threads: mapById(parts.threads ?? []),
    appointments: mapById(parts.appointments ?? []),
    runs: mapById(parts.runs ?? []),
    connections: mapById(parts.connections ?? []),
    covers: mapById(parts.covers ?? []),
    invitations: mapById(parts.invitations ?? []),
    devices: mapById(parts.devices ?? []),
  })
}

/** Runs a rule as one transaction over a frozen world, so that one that changes a record in place fails. */
export function run<T>(
  world: World,
  rule: (ctx: TransactionContext) => T,
  by = owner.id,
): { readonly value: T; readonly world: World; readonly undo: () => boolean; readonly store: WorldStore } {
  // A world from `smallWorld` is frozen already and passes straight through; one built another way
  // is frozen here, in place.
  const store = new WorldStore(deepFreeze(world))
  const { value, undo } = store.transact('test', by, rule)
  // The world is read once, before any undo. After calling `undo`, a test has to ask `store` for
  // the state, since `world` still shows the change.
  return { value, world: deepFreeze(store.get()), undo, store }
}

function deepFreeze<T>(value: T): T {
  // Something already frozen counts as frozen all the way down and isn't entered. This spares a
  // second run the untouched records, but an object that was frozen only at its top level keeps
  // open members.
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return value
  // Freezing comes before the descent, so a record that leads back to itself ends at the check
  // above.
  Object.freeze(value)
  // A map's records are reached through `values()`, as `Object.values` finds none in a map.
  // `Object.freeze` doesn't stop a map's own `set` and `delete`; what fails is an assignment to a
  // record inside it.
  for (const member of value instanceof Map ? value.values() : Object.values(value)) deepFreeze(member)
  return value
}

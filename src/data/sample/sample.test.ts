/*
 * Checks the sample world as a whole: first that its records fit together, then that the views and
 * rules compute the expected figures from them. One world is built at the top and read by nearly
 * all tests, with its own clock deciding what is overdue or expired. Many expectations depend on
 * each other, so changing one amount in the sample data usually moves several of them. The last
 * test covers the path of a photo into the outbox and needs no world.
 */
import { describe, expect, it } from 'vitest'
import { confirmedOfferTotals, invoiceTotals, offerTotals, sumLines, type Totals } from '../records/figures'
import type { PhotoRecord } from '../records/stand'
import { buildHoursDraft } from '../rules/hours-drafts'
import { stampDate } from '../values/dates'
import { languages } from '../values/text3'
import { bankOverview } from '../views/bank/bank'
import { findPaymentFrom } from '../views/bank/payers'
import { businessOverview } from '../views/day/business'
import { accountSplit, offersOutcome } from '../views/day/results'
import { ringingRows } from '../views/day/start-board'
import { currentDunningRun, remindersHeldBack } from '../views/invoices/dunning'
import { invoiceBucket, invoiceStatus, openInvoices, openReceivablesCents } from '../views/invoices/invoices'
import { jobMargins } from '../views/jobs/job-margins'
import { unbilledTimeEntries } from '../views/jobs/time'
import { monthState } from '../views/months/months'
import { offerStatus } from '../views/offers/offers'
import { paperLight, shareStatus } from '../views/papers/papers'
import { profileChanges } from '../views/profile/profile-changes'
import { groupThreads } from '../views/threads/threads'
import { morningPlaces, openMessages } from '../views/tuvi/messages'
import { newPhotoId, outboxItemOf } from './stand'
import { sampleWorld } from './world'

/**
 * Shared by the tests below, so a test that changed it would disturb those that run after it.
 */
const world = sampleWorld()
/**
 * Statuses are judged by the date of the world, not by that of the machine, which keeps the
 * expected rows stable.
 */
const today = stampDate(world.now)

/**
 * Reduces totals to net, VAT and gross in that order, so that a whole record fits on one row of an
 * expectation.
 */
const figures = ({ netCents, vatCents, grossCents }: Totals) => [netCents, vatCents, grossCents]

/** Calls `visit` for every text in a value, with the key that it stands under. */
function visitTexts(value: unknown, visit: (text: string, key: string) => void, key = ''): void {
  // Array members keep the key of their array, so a text inside `services` is reported under
  // `services`. Members of a Map start again with an empty key, and the keys of the Map itself are
  // not visited. Numbers, booleans and null end the descent silently.
  if (typeof value === 'string') visit(value, key)
  else if (value instanceof Map) for (const member of value.values()) visitTexts(member, visit)
  else if (Array.isArray(value)) for (const member of value) visitTexts(member, visit, key)
  else if (typeof value === 'object' && value !== null)
    for (const [name, member] of Object.entries(value)) visitTexts(member, visit, name)
}

describe('the records', () => {
  it('name only records that exist', () => {
    // Ids are collected in a full pass before anything is checked, because a record may name
    // another that comes later.
    const ids = new Set<string>()
    visitTexts(world, (text, key) => key === 'id' && ids.add(text))
    // The prefix reaches up to and including the first hyphen: `inv-draft-wallbox` gives `inv-`.
    // Taking prefixes from the real ids means a new kind of record is covered without a change
    // here.
    const prefixes = new Set([...ids].map((id) => id.slice(0, id.indexOf('-') + 1)))
    // Finds references under keys that don't end in `Id`, such as `by: 'p-ea'`. A text like
    // `receipt-photo` has the same shape but is passed over as long as no id starts with
    // `receipt-`.
    const looksLikeId = (text: string) =>
      /^[a-z]+-[\w-]+$/.test(text) && prefixes.has(text.slice(0, text.indexOf('-') + 1))

    const dangling: string[] = []
    visitTexts(world, (text, key) => {
      // A key ending in `Id` or `Ids` is checked whatever its text looks like, so a mistyped
      // prefix is caught there too. Under other keys only texts with a known prefix count.
      if ((/(Id|Ids)$/.test(key) || looksLikeId(text)) && !ids.has(text)) dangling.push(`${key}: ${text}`)
    })
    expect(dangling).toEqual([])
  })

  it('find each payer by a name that belongs to nobody else', () => {
    // Each customer forms one group of names, so a contact may share part of the customer's own
    // name without a clash.
    const parties = [...world.customers.values()].map(({ name, payer, contacts }) =>
      [name, payer?.name ?? name, ...contacts.map((contact) => contact.name)].map((text) => text.toLowerCase()),
    )
    const suppliers = new Set([...world.receipts.values()].map(({ supplier }) => [supplier.toLowerCase()]))
    // A clash is a name contained in a longer name of another group, since a search for the short
    // one would also hit the long one. Equal texts are not counted, which lets a supplier appear
    // on several receipts.
    const clashes = [...parties, ...suppliers].flatMap((names, index, all) =>
      names.filter((name) =>
        all.some((others, other) => other !== index && others.some((text) => text !== name && text.includes(name))),
      ),
    )
    expect(clashes).toEqual([])
    // Customers without a found payment drop out through the empty array, so the list also proves
    // that nobody but one customer gets a match.
    expect([...world.customers.values()].flatMap((customer) => findPaymentFrom(world, customer)?.id ?? [])).toEqual([
      'bk-family',
    ])
  })

  it('print amounts on a slip at the end of 23 characters', () => {
    // The missing receipt has no document, so its slip is taken from the candidate.
    const slips = [...world.receipts.values()].flatMap(({ document, candidate }) => (document ?? candidate)?.slip ?? [])
    const priced = slips
      .flatMap((line) => languages.map((language) => line[language]))
      .filter((text) => /\d[.,]\d\d$/.test(text))
    // Sixteen priced lines in three languages make 48. The fixed count keeps the next check from
    // passing on an empty list, and it has to grow by three with each priced line added to a slip.
    expect(priced).toHaveLength(48)
    // Besides the length, at least one space must separate label and amount; a label that is too
    // long fails here.
    expect(priced.filter((text) => text.length !== 23 || !/\S +\d+[.,]\d\d$/.test(text))).toEqual([])
  })

  it('are shared between two builds only where no build can reach the other', () => {
    const other = sampleWorld()
    expect(other).toEqual(world)
    // `toBe` compares identity: people are one shared object across builds, while offers and the
    // workspace are created anew for each world.
    expect(other.people.get('p-ea')).toBe(world.people.get('p-ea'))
    expect(other.offers.get('an-0031')).not.toBe(world.offers.get('an-0031'))
    expect(other.workspace).not.toBe(world.workspace)
  })
})

describe('the figures', () => {
  it('of the offers', () => {
    expect(
      [...world.offers.values()].map((offer) => [offer.id, offerStatus(offer, today), ...figures(offerTotals(offer))]),
    ).toEqual([
      ['an-0032', 'draft', 264000, 50160, 314160],
      ['an-0031', 'opened', 163700, 31103, 194803],
      ['an-0030', 'confirmed', 92000, 17480, 109480],
      ['an-0029', 'confirmed', 220000, 41800, 261800],
      ['an-0028', 'sent', 54000, 10260, 64260],
      ['an-0027', 'declined', 70000, 13300, 83300],
      ['an-0026', 'expired', 127000, 24130, 151130],
    ])
    // Picks by position, so it relies on the order of the rows above: first, second and seventh
    // offer. Optional lines lift the second from 163700 to 182600 net, and the confirmed choice
    // lowers the first from 264000 to 246200.
    const [stairwell, board, , , , , cable] = [...world.offers.values()]
    expect([
      stairwell && figures(confirmedOfferTotals(stairwell)),
      board && figures(sumLines(board.lines, { withOptional: true })),
      cable && figures(sumLines(cable.extension?.lines ?? [])),
    ]).toEqual([
      [246200, 46778, 292978],
      [182600, 34694, 217294],
      [128500, 24415, 152915],
    ])
    // 31 sent offers are more than the seven in the world, so these counts don't come from the
    // listed offers alone.
    expect(offersOutcome(world)).toMatchObject({ sent: 31, confirmed: 19, declined: 7, expired: 3, declinedByPrice: 4 })
  })

  it('of the invoices', () => {
    // Status and bucket can differ: several invoices are `overdue` by status yet still sit in the
    // `open` bucket. The cancellation has no bucket, and its negative amounts bring the invoice it
    // cancels to zero.
    expect(
      [...world.invoices.values()].map((invoice) => [
        invoice.id,
        invoiceStatus(invoice, today),
        invoiceBucket(world, invoice, today),
        ...figures(invoiceTotals(invoice)),
      ]),
    ).toEqual([
      ['inv-draft-wallbox', 'draft', 'draft', 88000, 16720, 104720],
      ['inv-0148', 'open', 'open', 35000, 6650, 41650],
      ['inv-0147', 'overdue', 'open', 107900, 20501, 128401],
      ['inv-0146', 'paid', 'paid', 200000, 38000, 238000],
      ['inv-0145', 'overdue', 'open', 20000, 3800, 23800],
      ['inv-0144', 'paid', 'paid', 16000, 3040, 19040],
      ['inv-0143', 'overdue', 'overdue', 8000, 1520, 9520],
      ['inv-0142', 'overdue', 'open', 30000, 5700, 35700],
      ['inv-0141', 'overdue', 'open', 38000, 7220, 45220],
      ['inv-0139', 'overdue', 'overdue', 62400, 11856, 74256],
      ['inv-0138', 'overdue', 'open', 100000, 19000, 119000],
      ['inv-0137', 'cancellation', undefined, -65300, -12407, -77707],
      ['inv-0136', 'cancelled', 'cancelled', 65300, 12407, 77707],
      ['inv-0131', 'overdue', 'open', 30000, 5700, 35700],
      ['inv-0119', 'overdue', 'overdue', 45000, 8550, 53550],
    ])
    // The ten are the rows in the buckets `open` and `overdue`, and 566797 is the sum of their
    // gross amounts.
    expect([openInvoices(world).length, openReceivablesCents(world)]).toEqual([10, 566797])
    // Only the three invoices of the `overdue` bucket get a letter.
    expect(currentDunningRun(world)?.letters.map(({ invoice }) => invoice.id)).toEqual([
      'inv-0143',
      'inv-0139',
      'inv-0119',
    ])
  })

  it('of the account and the business', () => {
    // `waiting` joins the suggested and the unknown lines: 352120 + 50000 = 402120. The line
    // without a receipt is not part of it.
    expect(bankOverview(world)).toEqual({
      suggested: { count: 4, cents: 352120 },
      unknown: { count: 1, cents: 50000 },
      noReceipt: { count: 1, cents: 8420 },
      matched: { count: 3 },
      waiting: { count: 5, cents: 402120 },
    })
    // The own share is the balance less the reserve and the waiting money: 1428055 - 205531 -
    // 402120 = 820404.
    expect(accountSplit(world)).toMatchObject({ balanceCents: 1428055, reservedCents: 205531, ownCents: 820404 })
    // The open offers are the draft, the opened and the sent one: 314160 + 194803 + 64260 =
    // 573223.
    expect(businessOverview(world)).toEqual({
      offersOpen: { count: 3, grossCents: 573223, drafts: 1, withClient: 2 },
      confirmed: { count: 2, grossCents: 371280 },
      receivables: { count: 10, grossCents: 566797, overdue: 3 },
      incoming: { count: 5, cents: 402120 },
      paid: { count: 11, grossCents: 2061533, month: '2026-09' },
    })
  })

  it('of the open and the closed month', () => {
    // Open items add up over the checks, 3 + 2 + 1 + 0 = 6. The open receipts are the two in state
    // `check`, 6130 + 3748 = 9878. `withMissing` counts the candidate of the missing receipt as
    // well, so the payable VAT falls by its 1344 from 199576 to 198232.
    expect(monthState(world, '2026-09')).toEqual({
      id: '2026-09',
      state: 'open',
      checks: {
        bank: { done: 38, total: 41, open: 3, openCents: 204699 },
        receipts: { done: 23, total: 25, open: 2, openCents: 9878 },
        expenses: { done: 25, total: 26, open: 1, openCents: 8420 },
        invoices: {
          done: 17,
          total: 17,
          open: 0,
          openCents: 0,
          first: 'R-2026-0131',
          last: 'R-2026-0147',
          hasCancellation: true,
        },
      },
      sums: {
        incomeNetCents: 1842000,
        outputVatCents: 349980,
        expenseNetCents: 791600,
        inputVatCents: 150404,
        payableCents: 199576,
        invoiceCount: 17,
        receiptCount: 25,
      },
      withMissing: { expenseNetCents: 798676, inputVatCents: 151748, payableCents: 198232, receiptCount: 26 },
      openItems: 6,
      canClose: false,
    })
    // No open items are left here, yet `canClose` is false, so that flag needs more than an empty
    // list.
    expect(monthState(world, '2026-08')).toMatchObject({
      sums: { payableCents: 177384 },
      openItems: 0,
      canClose: false,
    })
  })

  it('of the jobs and the recorded time', () => {
    // Hours are in thousandths, and the achieved margins fit a cost of 3400 cents an hour: 200000
    // - 22.5 × 3400 - 9640 = 113860. The last job has no achieved margin yet, which is null and
    // not zero.
    expect(
      jobMargins(world).map((margin) => [
        margin.job.id,
        margin.revenueNetCents,
        margin.hoursMilli,
        margin.materialCents,
        margin.plannedMarginCents,
        margin.achievedMarginCents,
      ]),
    ).toEqual([
      ['j-0146', 200000, 22500, 9640, 106400, 113860],
      ['j-0147', 107900, 9500, 51500, 32700, 24100],
      ['j-0139', 62400, 7500, 17130, 27200, 19770],
      ['j-wallbox', 220000, 5500, 84200, 83000, null],
    ])
    const entries = unbilledTimeEntries(world, 'c-cafe').map((entry) => entry.id)
    expect(figures(invoiceTotals(buildHoursDraft(world, world.now, 'p-ea', 'c-cafe', entries)))).toEqual([
      20278, 3853, 24131,
    ])
  })

  it('of what rings and what the assistant says', () => {
    // The order is part of the expectation. The four payments are the suggested bank lines counted
    // above, and the overdue rows name the invoices of the dunning run in another order.
    expect(ringingRows(world).map((row) => row.id)).toEqual([
      'confirmed:an-0030',
      'payment:bk-0147',
      'payment:bk-cent',
      'payment:bk-split',
      'payment:bk-zwei',
      'overdue:inv-0139',
      'overdue:inv-0119',
      'overdue:inv-0143',
      'invoiceDraft:inv-draft-wallbox',
      'offerDraft:an-0032',
      'paper:pp-steuer',
    ])
    expect(openMessages(world)).toHaveLength(5)
    expect(morningPlaces(world)).toEqual({
      places: [
        { kind: 'payments', count: 4, cents: 352120 },
        { kind: 'reminders', count: 3 },
        { kind: 'opened', offerId: 'an-0031', times: 3 },
      ],
      followOffer: 'an-0031',
    })
    // One bank line can hold back reminders for more than one invoice, as the second row shows.
    expect(remindersHeldBack(world).map(({ line, invoices }) => [line.id, ...invoices.map(({ id }) => id)])).toEqual([
      ['bk-cent', 'inv-0138'],
      ['bk-zwei', 'inv-0131', 'inv-0142'],
    ])
  })

  it('of the folder, the profile and the conversations', () => {
    expect([...world.papers.values()].map((paper) => paperLight(paper, today))).toEqual([
      'wait',
      ...Array(7).fill('ok'),
    ])
    expect([...world.paperShares.values()].map((share) => shareStatus(share, today))).toEqual([
      'requested',
      'active',
      'expired',
    ])
    // Compares the sample draft with the live profile.
    expect(profileChanges(world, world.profile.draft)).toHaveLength(2)
    expect(groupThreads(world).waiting.map((thread) => thread.id)).toEqual(['th-cafe', 'th-monat'])
  })
})

it('puts a photo into the outbox', () => {
  const photo: PhotoRecord = {
    id: newPhotoId(),
    name: 'beleg.jpg',
    type: 'image/jpeg',
    bytes: 7,
    by: 'p-jb',
    at: '2026-10-05T09:20',
  }
  // The time in base 36 has eight characters and the random part adds up to five, hence 8 to 13.
  expect(photo.id).toMatch(/^ph-[0-9a-z]{8,13}$/)
  expect(outboxItemOf(photo)).toMatchObject({ id: photo.id, bytes: 7, local: true })
  // The key must be absent, not false, when the photo is not in the local store.
  expect(outboxItemOf(photo, false)).not.toHaveProperty('local')
})

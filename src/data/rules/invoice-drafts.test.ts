import { expect, test } from 'vitest'
import type { TimeEntry } from '../records/jobs'
import type { PriceItem } from '../records/price-book'
import type { Receipt } from '../records/receipts'
import { owner, personWith, run, smallWorld, trainee } from '../store/testing'
import { customer, invoice, issuedInvoice, job, line, offer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { createInvoiceFromOffer, setDepositShare } from './deposits'
import { createHoursDraft } from './hours-drafts'
import {
  addInvoiceLine,
  createFreeDraft,
  setInvoiceLineQuantity,
  setPaymentDays,
  setServicePeriod,
} from './invoice-drafts'

const item = (id: string, priceCents: number): PriceItem => ({
  id,
  kind: 'hour',
  name: text3Same(id),
  note: text3Same('je Stunde'),
  unit: 'hour',
  priceCents,
  vatBp: 1900,
  costCents: null,
  history: [],
})
const priceBook = [item('pi-meister', 6800), item('pi-geselle', 5600), item('pi-anfahrt', 2900)]
const journeyman = personWith('p-jo', [], { role: 'journeyman' })

const visit = (id: string, by: string, date: string, from: string, to: string): TimeEntry => ({
  id,
  customerId: 'c-a',
  title: text3Same('Fehlersuche'),
  date,
  from,
  to,
  text: text3Same(''),
  note: text3Same(''),
  by,
})

const parking: Receipt = {
  id: 'rc-park',
  supplier: 'Parkhaus am Dom',
  document: {
    kindOfDocument: 'receipt',
    source: 'photo',
    receivedOn: '2026-10-02',
    date: '2026-10-02',
    grossCents: 450,
    netCents: 378,
    vatCents: 72,
    vatBp: 1900,
    fields: {
      supplier: { value: 'Parkhaus am Dom', band: 3 },
      date: { value: '2026-10-02', band: 3 },
      amount: { cents: 450, band: 3 },
      vat: { cents: 72, band: 3 },
    },
    slip: [],
  },
  category: null,
  booking: { kind: 'none' },
  state: 'read',
  passOn: { customerId: 'c-a' },
  month: '2026-10',
}

const confirmed = offer({ state: 'confirmed' })
const orderWorld = (lines = confirmed.lines, invoices: Parameters<typeof smallWorld>[0] = {}) =>
  smallWorld({
    customers: [customer()],
    offers: [{ ...confirmed, lines }],
    jobs: [job({ offerId: 'an-0001', stage: 'confirmed' })],
    ...invoices,
  })

test('hours are rounded visit by visit, summed by rate, and billed with trips and expenses', () => {
  const entries = [
    visit('te-1', 'p-jo', '2026-10-02', '08:00', '15:31'),
    visit('te-2', owner.id, '2026-10-01', '08:00', '08:10'),
    visit('te-3', 'p-jo', '2026-10-02', '16:00', '16:10'),
  ]
  const world = smallWorld({
    people: [owner, journeyman],
    customers: [customer()],
    timeEntries: entries,
    receipts: [parking],
    priceBook,
  })
  const bill = createHoursDraft
  const ids = entries.map(({ id }) => id)
  const first = run(world, (ctx) => bill(ctx, owner.id, 'c-a', ids))
  expect(first.value.lines.map(({ id, text, qtyMilli }) => [id, text.de, qtyMilli])).toEqual([
    ['hours-1', 'pi-geselle', 8000],
    ['hours-2', 'pi-meister', 250],
    ['hours-3', 'pi-anfahrt', 2000],
    ['hours-4', 'Auslage: Parkgebühr', 1000],
  ])
  expect(first.value.servicePeriod).toEqual({ from: '2026-10-01', to: '2026-10-02' })
  expect(first.world.timeEntries.get('te-3')?.billedOn).toBe('inv-draft-hours-c-a')

  // The expense isn't billed again, unless the invoice that billed it was cancelled.
  const second = run(first.world, (ctx) => bill(ctx, owner.id, 'c-a', ['te-2']))
  expect(second.value.id).toBe('inv-draft-hours-c-a-2')
  expect(second.value.lines).toHaveLength(2)
  const third = run(first.world, (ctx) => {
    ctx.set('invoices', { ...first.value, state: 'cancelled' })
    return bill(ctx, owner.id, 'c-a', ['te-2'])
  })
  expect(third.value.lines).toHaveLength(3)

  expect(() => run(world, (ctx) => bill(ctx, owner.id, 'c-a', []))).toThrow('missing {"what":"time"}')
  expect(first.undo()).toBe(true)
  expect(first.store.get().receipts.get('rc-park')?.passOn).toEqual({ customerId: 'c-a' })
})

test('a deposit is a share of the order, taxed rate by rate', () => {
  const one = run(orderWorld([line({ unitPriceCents: 123_455 })]), (ctx) =>
    createInvoiceFromOffer(ctx, owner.id, 'an-0001', 3000),
  )
  expect(one.value.lines).toMatchObject([{ id: 'inv-draft-an-0001-1', unitPriceCents: 37_037, vatBp: 1900 }])
  expect(one.value).toMatchObject({ jobId: 'j-a', deposit: { shareBp: 3000, orderNetCents: 123_455 } })
  expect(one.world.jobs.get('j-a')?.invoiceIds).toEqual([one.value.id])

  const mixed = [line({ id: 'a', unitPriceCents: 100_000 }), line({ id: 'b', vatBp: 0, regularBp: 700 })]
  const two = run(orderWorld(mixed), (ctx) => createInvoiceFromOffer(ctx, owner.id, 'an-0001'))
  const nets = (lines: typeof two.value.lines) =>
    lines.map(({ id, vatBp, unitPriceCents }) => [id, vatBp, unitPriceCents])
  expect(nets(two.value.lines)).toEqual([
    ['inv-draft-an-0001-1', 700, 4000],
    ['inv-draft-an-0001-2', 1900, 40_000],
  ])
  const half = run(two.world, (ctx) => setDepositShare(ctx, owner.id, two.value.id, 5000)).value
  expect(nets(half.lines)).toEqual([
    ['inv-draft-an-0001-1', 700, 5000],
    ['inv-draft-an-0001-2', 1900, 50_000],
  ])
})

test('an order is billed once, and by a part of it', () => {
  const bill = (world: ReturnType<typeof orderWorld>, share?: number) => () =>
    run(world, (ctx) => createInvoiceFromOffer(ctx, owner.id, 'an-0001', share))
  const billed = (state: 'draft' | 'cancelled') =>
    orderWorld(undefined, { invoices: [issuedInvoice({ offerId: 'an-0001', state })] })
  expect(bill(billed('draft'))).toThrow('state {"what":"AN-2026-0001","state":"invoiced"}')
  expect(bill(billed('cancelled'))).not.toThrow()
  for (const share of [0, 10_000, 12.5]) expect(bill(orderWorld(), share)).toThrow('missing {"what":"share"}')
  expect(bill(smallWorld({ offers: [offer()] }))).toThrow('state {"what":"AN-2026-0001","state":"draft"}')
})

test('a free draft takes lines; others only their terms', () => {
  const deposit = invoice({ id: 'inv-d', kind: 'deposit', offerId: 'an-0001' })
  const world = smallWorld({ customers: [customer()], priceBook, invoices: [deposit, issuedInvoice()] })
  const { value: draft, world: after } = run(world, (ctx) => {
    const { id } = createFreeDraft(ctx, owner.id, 'c-a')
    addInvoiceLine(ctx, owner.id, id, 'pi-meister')
    const added = addInvoiceLine(ctx, owner.id, id, 'pi-anfahrt', 2000)
    setInvoiceLineQuantity(ctx, owner.id, id, added.id, 3000)
    return ctx.world.invoices.get(id)
  })
  expect(draft?.lines.map(({ id, qtyMilli }) => [id, qtyMilli])).toEqual([
    ['inv-draft-free-c-a-n1', 1000],
    ['inv-draft-free-c-a-n2', 3000],
  ])
  expect(draft?.intro?.de).toBe('Sehr geehrte Frau Adler, wir berechnen:')
  expect(() => run(after, (ctx) => addInvoiceLine(ctx, owner.id, 'inv-d', 'pi-meister'))).toThrow(
    'state {"what":"inv-d","state":"deposit"}',
  )
  expect(() => run(after, (ctx) => addInvoiceLine(ctx, owner.id, 'inv-0001', 'pi-meister'))).toThrow('locked')
  expect(run(after, (ctx) => setPaymentDays(ctx, owner.id, 'inv-d', 7)).world.invoices.get('inv-d')?.paymentDays).toBe(
    7,
  )
})

test.each([
  ['setServicePeriod', (ctx) => setServicePeriod(ctx, trainee.id, 'inv-draft-free-c-a', null)],
  ['setPaymentDays', (ctx) => setPaymentDays(ctx, trainee.id, 'inv-draft-free-c-a', 7)],
  ['setDepositShare', (ctx) => setDepositShare(ctx, trainee.id, 'inv-draft-free-c-a', 3000)],
] satisfies [string, Parameters<typeof run>[1]][])('%s needs the right to issue', (_, change) => {
  expect(() => run(smallWorld({ invoices: [invoice()] }), change)).toThrow('forbidden {"by":"p-tr","right":"issue"}')
})

/*
 * Bills deposits on a confirmed offer and checks the amounts, the wording and the refusals. The
 * amounts are worked out per VAT rate, from the share in basis points: 3000 is 30 %, and 4000 is
 * used when no share is given. The later tests change one condition at a time, such as a missing
 * title, an earlier invoice or a share out of range.
 */
import { expect, test } from 'vitest'
import { newOfferTitle } from '../records/offers'
import { owner, run, smallWorld } from '../store/testing'
import { customer, issuedInvoice, job, line, offer } from '../store/testing-records'
import { createInvoiceFromOffer, setDepositShare } from './deposits'

const confirmed = offer({ state: 'confirmed' })
/**
 * Lines and further records can be swapped, while the confirmed offer and its job stay the same.
 */
const orderWorld = (lines = confirmed.lines, invoices: Parameters<typeof smallWorld>[0] = {}) =>
  smallWorld({
    customers: [customer()],
    offers: [{ ...confirmed, lines }],
    jobs: [job({ offerId: 'an-0001', stage: 'confirmed' })],
    ...invoices,
  })

test('a deposit is a share of the order, taxed rate by rate', () => {
  const one = run(orderWorld([line({ unitPriceCents: 123_455 })]), (ctx) =>
    createInvoiceFromOffer(ctx, owner.id, 'an-0001', 3000),
  )
  // 30 % of 123_455 is 37_036.5 cents, which rounds up to 37_037.
  expect(one.value.lines).toMatchObject([{ id: 'inv-draft-an-0001-1', unitPriceCents: 37_037, vatBp: 1900 }])
  expect(one.value).toMatchObject({ jobId: 'j-a', deposit: { shareBp: 3000, orderNetCents: 123_455 } })
  expect(one.world.jobs.get('j-a')?.invoiceIds).toEqual([one.value.id])

  // Line b is offered at 0 % but has a regular rate of 7 %, and the deposit is taxed at the
  // regular one.
  const mixed = [line({ id: 'a', unitPriceCents: 100_000 }), line({ id: 'b', vatBp: 0, regularBp: 700 })]
  const two = run(orderWorld(mixed), (ctx) => createInvoiceFromOffer(ctx, owner.id, 'an-0001'))
  const nets = (lines: typeof two.value.lines) =>
    lines.map(({ id, vatBp, unitPriceCents }) => [id, vatBp, unitPriceCents])
  // The lowest rate comes first: 40 % of 10_000 is 4000, and 40 % of 100_000 is 40_000.
  expect(nets(two.value.lines)).toEqual([
    ['inv-draft-an-0001-1', 700, 4000],
    ['inv-draft-an-0001-2', 1900, 40_000],
  ])
  // The new share is taken of the order, not of the earlier deposit: 50 % gives 5000 and 50_000.
  // The line ids stay.
  const half = run(two.world, (ctx) => setDepositShare(ctx, owner.id, two.value.id, 5000)).value
  expect(nets(half.lines)).toEqual([
    ['inv-draft-an-0001-1', 700, 5000],
    ['inv-draft-an-0001-2', 1900, 50_000],
  ])
})

test('a deposit of an offer that nobody gave a title names it by its number', () => {
  const world = smallWorld({ customers: [customer()], offers: [{ ...confirmed, title: newOfferTitle }] })
  const { subtitle, lines } = run(world, (ctx) => createInvoiceFromOffer(ctx, owner.id, 'an-0001')).value
  expect([subtitle, lines[0]?.note?.de]).toEqual([undefined, 'Laut Angebot AN-2026-0001'])
})

test('an order is billed once, and by a part of it', () => {
  // Returns a function, since toThrow has to make the call itself.
  const bill = (world: ReturnType<typeof orderWorld>, share?: number) => () =>
    run(world, (ctx) => createInvoiceFromOffer(ctx, owner.id, 'an-0001', share))
  // The same earlier invoice blocks the order as a draft and frees it once cancelled.
  const billed = (state: 'draft' | 'cancelled') =>
    orderWorld(undefined, { invoices: [issuedInvoice({ offerId: 'an-0001', state })] })
  expect(bill(billed('draft'))).toThrow('state {"what":"AN-2026-0001","state":"invoiced"}')
  expect(bill(billed('cancelled'))).not.toThrow()
  // Nothing, the whole order and a fraction of a basis point are all refused.
  for (const share of [0, 10_000, 12.5]) expect(bill(orderWorld(), share)).toThrow('missing {"what":"share"}')
  expect(bill(smallWorld({ offers: [offer()] }))).toThrow('state {"what":"AN-2026-0001","state":"draft"}')
})

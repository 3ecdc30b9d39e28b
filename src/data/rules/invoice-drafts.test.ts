/*
 * Takes a free draft from creation to its edited lines and checks which changes other invoices
 * still allow. A table then shows that a person without the right to issue can't change the terms
 * either.
 */
import { expect, test } from 'vitest'
import { owner, run, smallWorld, trainee } from '../store/testing'
import { customer, invoice, issuedInvoice, priceItem } from '../store/testing-records'
import { setDepositShare } from './deposits'
import {
  addInvoiceLine,
  createFreeDraft,
  setInvoiceLineQuantity,
  setPaymentDays,
  setServicePeriod,
} from './invoice-drafts'

const priceBook = [priceItem(), priceItem({ id: 'pi-cable' })]

test('a free draft takes lines; others only their terms', () => {
  const deposit = invoice({ id: 'inv-d', kind: 'deposit', offerId: 'an-0001' })
  const world = smallWorld({ customers: [customer()], priceBook, invoices: [deposit, issuedInvoice()] })
  const { value: draft, world: after } = run(world, (ctx) => {
    // Every call sees what the earlier ones wrote, so the draft can be filled in the transaction
    // that creates it.
    const { id } = createFreeDraft(ctx, owner.id, 'c-a')
    addInvoiceLine(ctx, owner.id, id, 'pi-lamp')
    const added = addInvoiceLine(ctx, owner.id, id, 'pi-cable', 2000)
    // Only the second line goes from 2000 to 3000; the first keeps the default of 1000.
    setInvoiceLineQuantity(ctx, owner.id, id, added.id, 3000)
    return ctx.world.invoices.get(id)
  })
  expect(draft?.lines.map(({ id, qtyMilli }) => [id, qtyMilli])).toEqual([
    ['inv-draft-free-c-a-n1', 1000],
    ['inv-draft-free-c-a-n2', 3000],
  ])
  expect(draft?.intro?.de).toBe('Sehr geehrte Frau Adler, wir berechnen:')
  // A deposit draft refuses new lines but accepts new payment days below.
  expect(() => run(after, (ctx) => addInvoiceLine(ctx, owner.id, 'inv-d', 'pi-lamp'))).toThrow(
    'state {"what":"inv-d","state":"deposit"}',
  )
  expect(() => run(after, (ctx) => addInvoiceLine(ctx, owner.id, 'inv-0001', 'pi-lamp'))).toThrow('locked')
  expect(run(after, (ctx) => setPaymentDays(ctx, owner.id, 'inv-d', 7)).world.invoices.get('inv-d')?.paymentDays).toBe(
    7,
  )
})

test.each([
  ['setServicePeriod', (ctx) => setServicePeriod(ctx, trainee.id, 'inv-draft-free-c-a', null)],
  ['setPaymentDays', (ctx) => setPaymentDays(ctx, trainee.id, 'inv-draft-free-c-a', 7)],
  ['setDepositShare', (ctx) => setDepositShare(ctx, trainee.id, 'inv-draft-free-c-a', 3000)],
] satisfies [string, Parameters<typeof run>[1]][])('%s needs the right to issue', (_, change) => {
  // The refusal has to be about the right, not about the state of an invoice.
  expect(() => run(smallWorld({ invoices: [invoice()] }), change)).toThrow('forbidden {"by":"p-tr","right":"issue"}')
})

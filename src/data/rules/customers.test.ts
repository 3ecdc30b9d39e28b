/*
 * Takes customers in and changes them, with names and addresses typed carelessly on purpose. The
 * tests look at what is tidied, which names count as the same, and which documents follow a
 * change. The clock matters: the world before a change and the world after it carry different
 * times, and these pick the earlier or the later details.
 */
import { expect, test } from 'vitest'
import { customerAsOf } from '../records/customers'
import { offerIntro } from '../records/letters'
import { run, smallWorld } from '../store/testing'
import { customer, offer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { createCustomer, type NewCustomer, updateCustomer } from './customers'

/**
 * The stray spaces and the blank email and role are the point of this input: the ends are trimmed,
 * the blank email is left out and the blank role falls back to the default.
 */
const input: NewCustomer = {
  name: ' Café  Nord ',
  kind: 'company',
  street: 'Hafen 1 ',
  city: '24103 Kiel',
  salutation: 'ms',
  contact: { name: 'Çiğdem van der Berg', email: ' ', role: '' },
}

test('a customer is known by name, however it is spaced or written', () => {
  const { value, world } = run(smallWorld(), (ctx) => createCustomer(ctx, input))
  // The double space inside the name survives, as tidying leaves it alone.
  expect(value).toMatchObject({ id: 'c-cafe-nord', name: 'Café  Nord', street: 'Hafen 1', since: '2026-10' })
  expect(value.contacts).toEqual([
    {
      id: 'k-cafe-nord-cb',
      name: 'Çiğdem van der Berg',
      initials: 'ÇB',
      role: { de: 'Ansprechperson', en: 'Contact', tr: 'İlgili kişi' },
    },
  ])
  // Neither case nor spacing makes a new name, so this meets the customer stored as Café  Nord.
  expect(() => run(world, (ctx) => createCustomer(ctx, { ...input, name: 'café nord' }))).toThrow(
    'exists {"what":"customer","id":"c-cafe-nord","name":"Café  Nord"}',
  )
  // The domain has no ending, which is enough to refuse the address.
  const unreachable = { ...input, name: 'Hafen', contact: { name: 'Anna', email: 'anna@firmanord' } }
  expect(() => run(world, (ctx) => createCustomer(ctx, unreachable))).toThrow('invalid {"what":"email"}')
  // Another name with the same slug is another customer.
  expect(run(world, (ctx) => createCustomer(ctx, { ...input, name: 'Cafe-Nord' })).value.id).toBe('c-cafe-nord-2')
})

test('changed details hold for drafts and for what comes, not for what went out', () => {
  const before = customer()
  const world = smallWorld({ customers: [before], offers: [offer({ intro: offerIntro(before) })] })
  const { value, world: after } = run(world, (ctx) =>
    updateCustomer(ctx, before.id, {
      ...input,
      name: 'Neu',
      contacts: [{ id: 'k-a', name: 'Eva Lang', role: 'Leitung', email: 'eva@lang.example' }],
    }),
  )
  expect(value.contacts).toEqual([
    { id: 'k-a', name: 'Eva Lang', initials: 'EL', role: text3Same('Leitung'), email: 'eva@lang.example' },
  ])
  // Just the greeting at the front is exchanged; the rest of the draft's intro stays.
  expect(after.offers.get('an-0001')?.intro.en).toBe('Dear Ms Lang, we offer you:')
  // At the time of the old world the earlier name and contacts still hold. At the later time, or
  // with no time given, the new ones do.
  expect(customerAsOf(value, world.now)).toMatchObject({ name: before.name, contacts: before.contacts })
  expect(customerAsOf(value, after.now).name).toBe('Neu')
  expect(customerAsOf(value, undefined).name).toBe('Neu')
})

// The changed customer is c-a and the other is c-2. ZWEITE meets Zweite because case doesn't
// count.
test.each([
  ['without a name', { name: ' ' }, 'missing {"what":"name"}'],
  ['with the name of another', { name: 'ZWEITE' }, 'exists {"what":"customer","id":"c-2","name":"Zweite"}'],
  [
    'with an address that is none',
    { contacts: [{ id: 'k-a', name: 'Ada', email: 'ada@adler' }] },
    'invalid {"what":"email"}',
  ],
])('a customer is not changed %s', (_, changes, refusal) => {
  const world = smallWorld({ customers: [customer(), customer({ id: 'c-2', name: 'Zweite' })] })
  expect(() => run(world, (ctx) => updateCustomer(ctx, 'c-a', { ...input, contacts: [], ...changes }))).toThrow(refusal)
})

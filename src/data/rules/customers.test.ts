import { expect, test } from 'vitest'
import { run, smallWorld } from '../store/testing'
import { createCustomer, type NewCustomer } from './customers'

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
  expect(value).toMatchObject({ id: 'c-cafe-nord', name: 'Café  Nord', street: 'Hafen 1', since: '2026-10' })
  expect(value.contacts).toEqual([
    {
      id: 'k-cafe-nord-cb',
      name: 'Çiğdem van der Berg',
      initials: 'ÇB',
      role: { de: 'Ansprechperson', en: 'Contact', tr: 'İlgili kişi' },
    },
  ])
  expect(() => run(world, (ctx) => createCustomer(ctx, { ...input, name: 'café nord' }))).toThrow(
    'exists {"what":"customer","id":"c-cafe-nord","name":"Café  Nord"}',
  )
  // Another name with the same slug is another customer.
  expect(run(world, (ctx) => createCustomer(ctx, { ...input, name: 'Cafe-Nord' })).value.id).toBe('c-cafe-nord-2')
})

/*
 * Checks how a customer is found by name and which contact a document or a mail goes to, comparing
 * ids only. The two choices differ: a document keeps to the contact it names, while a mail moves
 * on to one with an address.
 */
import { expect, test } from 'vitest'
import { customer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { addressee, findCustomerByName, mailContact } from './customers'
import { mapById } from './world'

test('finds a customer however the name is typed, and nobody by an empty one', () => {
  // The nameless customer comes first, so a search for a blank would hit it if empty names were
  // compared.
  const customers = mapById([customer({ id: 'c-blank', name: '' }), customer({ name: 'Adler  Bau GmbH' })])
  expect(findCustomerByName(customers, '  adler bau\tGMBH ')?.id).toBe('c-a')
  expect(findCustomerByName(customers, ' ')).toBeUndefined()
})

const contact = (id: string, email?: string) => ({
  id,
  name: id,
  initials: 'X',
  role: text3Same(''),
  ...(email && { email }),
})

test.each([
  ['the contact that it names', { customerId: 'c-a', contactId: 'k-2' }, 'k-2'],
  ['the main contact when it names nobody', { customerId: 'c-a' }, 'k-1'],
  ['the main contact when the named one is gone', { customerId: 'c-a', contactId: 'k-gone' }, 'k-1'],
  ['nobody when the customer is gone', { customerId: 'c-gone', contactId: 'k-2' }, undefined],
])('a document is addressed to %s', (_, document, wanted) => {
  const customers = mapById([customer({ contacts: [contact('k-1'), contact('k-2')] })])
  expect(addressee(customers, document)?.id).toBe(wanted)
})

test('writes to the named contact if there is an address, else to the first who has one', () => {
  const reachable = customer({
    contacts: [contact('k-1'), contact('k-2', 'b@x.example'), contact('k-3', 'c@x.example')],
  })
  // Nobody here has an address, so the named contact stays, and without a name the first one is
  // taken.
  const silent = customer({ contacts: [contact('k-1'), contact('k-2')] })
  const picked = [
    mailContact(reachable, 'k-3'),
    mailContact(reachable, 'k-1'),
    mailContact(silent, 'k-2'),
    mailContact(silent),
    mailContact(customer({ contacts: [] })),
  ]
  // Naming k-1 gives k-2, the first contact with an address. A customer without contacts gives
  // undefined.
  expect(picked.map((contact) => contact?.id)).toEqual(['k-3', 'k-2', 'k-2', 'k-1', undefined])
})

/*
 * Checks how the name on a bank line is matched to a customer, and how a firm's name is shortened.
 * Names are compared without regard to case, and either may hold the other.
 */
import { describe, expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, customer } from '../../store/testing-records'
import { customerForLine, findPaymentFrom, payerShortName } from './payers'

describe('findPaymentFrom', () => {
  const ada = customer({ payer: { name: 'Adler Holding', account: '11' } })
  it.each([
    ['the payer within a longer name', 'ADLER HOLDING SE', ada, true],
    ['a part of the contact’s name', 'Adler', ada, true],
    ['somebody else', 'Bauer', ada, false],
    ['a line without a name', ' ', ada, false],
    ['a customer without names', 'Adler', customer({ contacts: [], payer: { name: '', account: '' } }), false],
  ])('%s', (_, counterparty, record, found) => {
    // The world has this one line, so finding any payment means that its name matched.
    const world = smallWorld({ bank: [bankLine({ counterparty })] })
    expect(findPaymentFrom(world, record) !== undefined).toBe(found)
  })
})

describe('customerForLine', () => {
  // Neither record has contacts, so a match can come only from the name, the payer or the earlier
  // name. "Brandt GbR" is found through `earlier` alone.
  const before = customer({ name: 'Brandt', contacts: [] })
  const ada = customer({
    name: 'Adler',
    contacts: [],
    payer: { name: 'Nestbau', account: '11' },
    earlier: [{ ...before, until: '2026-01-01T08:00' }],
  })
  it.each([
    ['the name with a legal form', 'ADLER GMBH', true],
    ['the payer’s name', 'Nestbau', true],
    ['the name before it was changed', 'Brandt GbR', true],
    ['a stranger', 'Bauer', false],
    ['nobody', '', false],
  ])('%s', (_, counterparty, found) => {
    const world = smallWorld({ customers: [ada] })
    expect(customerForLine(world, bankLine({ counterparty })) !== undefined).toBe(found)
  })
})

// One legal form goes, and only from the very end after white space: "Adler KG GmbH" keeps its
// "KG". A blank after "GmbH" prevents the match, so there only the blank is trimmed.
it.each([
  ['Adler gGmbH', 'Adler'],
  ['Adler e.V.', 'Adler'],
  ['Adler e. V.', 'Adler'],
  ['Adler KG GmbH', 'Adler KG'],
  ['AdlerGmbH', 'AdlerGmbH'],
  ['Adler GmbH ', 'Adler GmbH'],
])('shortens %j to %j', (name, short) => {
  expect(payerShortName(name)).toBe(short)
})

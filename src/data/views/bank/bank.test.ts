import { describe, expect, it } from 'vitest'
import { smallWorld } from '../../store/testing'
import { bankLine, customer } from '../../store/testing-records'
import { bankOverview, findPaymentFrom } from './bank'

describe('findPaymentFrom', () => {
  const ada = customer({ payer: { name: 'Adler Holding', account: '11' } })
  it.each([
    ['the payer within a longer name', 'ADLER HOLDING SE', ada, true],
    ['a part of the contact’s name', 'Adler', ada, true],
    ['somebody else', 'Bauer', ada, false],
    ['a line without a name', ' ', ada, false],
    ['a customer without names', 'Adler', customer({ contacts: [], payer: { name: '', account: '' } }), false],
  ])('%s', (_, counterparty, record, found) => {
    const world = smallWorld({ bank: [bankLine({ counterparty })] })
    expect(findPaymentFrom(world, record) !== undefined).toBe(found)
  })
})

it('sums the lines by state, money without a receipt as a positive amount', () => {
  const world = smallWorld({
    bank: [
      bankLine({ id: 'a', state: 'suggested', amountCents: 500 }),
      bankLine({ id: 'b', state: 'unknown', amountCents: -200 }),
      bankLine({ id: 'c', state: 'noReceipt', amountCents: -300 }),
      bankLine({ id: 'd', state: 'matched' }),
    ],
  })
  expect(bankOverview(world)).toEqual({
    suggested: { count: 1, cents: 500 },
    unknown: { count: 1, cents: -200 },
    noReceipt: { count: 1, cents: 300 },
    matched: { count: 1 },
    waiting: { count: 2, cents: 300 },
  })
})

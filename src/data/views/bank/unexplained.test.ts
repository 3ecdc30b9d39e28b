/*
 * Follows payments without a usable suggestion: which invoices they may be for, which of these a
 * person is asked about, and which job can take early money. Most cases read one world in which
 * the payer owes two invoices and another customer owes two more. Lines go through askedLine first
 * where the test is about the decision that matchDecision then makes.
 */
import { describe, expect, it } from 'vitest'
import type { BankLine } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import { smallWorld } from '../../store/testing'
import { bankLine, customer, issuedInvoice, job, line } from '../../store/testing-records'
import { matchDecision } from './suggestions'
import { askedLine, invoicesForLine, jobForLine, linesForInvoice } from './unexplained'

/**
 * Tax comes on top: 5_000 net is due as 5_950, 10_000 as 11_900 and 20_000 as 23_800.
 */
const invoiceOf = (id: string, netCents: number, customerId = 'c-a') =>
  issuedInvoice({ id, customerId, lines: [line({ unitPriceCents: netCents })] })

describe('a payment that nothing explains', () => {
  const paid = issuedInvoice({ id: 'paid', paid: { on: '2026-09-12', by: 'p-ow', at: '2026-09-12T09:00' } })
  const owed = [invoiceOf('dear', 20_000), invoiceOf('same', 10_000, 'c-b'), invoiceOf('small', 5_000), paid]
  const world = smallWorld({ customers: [customer()], invoices: [...owed, invoiceOf('more', 20_000, 'c-b')] })

  it('may be for all that its payer owes, and for what a stranger owes to the cent', () => {
    const ids = (amountCents: number) => invoicesForLine(world, bankLine({ amountCents })).map(({ id }) => id)
    // The payer's two invoices are listed whatever they ask for. Of the other customer's, only
    // `same` asks for exactly 11_900; `more` asks for 23_800 and stays out.
    expect(ids(11_900)).toEqual(['dear', 'small', 'same'])
    expect(ids(-11_900)).toEqual([])
  })

  it('is named with each invoice that it may be for, unless another explains it', () => {
    const suggested = (id: string, invoiceId: string) => {
      const suggestion = { invoiceIds: [invoiceId], band: 3, by: 'rules', reasons: [] } as const
      return bankLine({ id, state: 'suggested', suggestion })
    }
    // The last one is more than its invoice by now.
    const bank = [bankLine(), suggested('bk-b', 'dear'), suggested('bk-c', 'small')]
    const asked = smallWorld({ customers: [customer()], invoices: owed, bank })
    // bk-b pays a part of `dear`, which explains it, so it appears nowhere. bk-c exceeds the 5_950
    // of `small` and counts as unexplained again. The paid invoice asks for nothing and gets no
    // lines.
    expect(owed.map((invoice) => linesForInvoice(asked, invoice).map(({ id }) => id))).toEqual([
      ['bk-a', 'bk-c'],
      ['bk-a', 'bk-c'],
      ['bk-a', 'bk-c'],
      [],
    ])
  })

  // The payer's invoice that leaves the least open wins, and none may ask for less than the
  // payment. For 5_950, `small` leaves 0 and `dear` 17_850. 29_750 is the sum of both, but more
  // than either.
  it.each<[string, Partial<BankLine>, readonly string[] | undefined]>([
    ['the invoice that it pays', { amountCents: 5_950 }, ['small']],
    ['the one that it pays a part of', { amountCents: 11_900 }, ['dear']],
    ['nothing when it is more than each of them', { amountCents: 29_750 }, undefined],
    ['nothing of a stranger', { counterparty: 'Bauer' }, undefined],
  ])('is asked about with %s', (_, more, ids) => {
    expect(askedLine(world, bankLine(more)).suggestion?.invoiceIds).toEqual(ids)
  })

  it('is asked about with all that it pays alike', () => {
    // One twin is proposed and the other becomes its alternative, since it asks for the same
    // amount to the cent.
    const twins = smallWorld({ customers: [customer()], invoices: [invoiceOf('a', 10_000), invoiceOf('b', 10_000)] })
    expect(matchDecision(twins, askedLine(twins, bankLine()))).toMatchObject({ kind: 'either', fits: true })
  })

  it('takes the place of a suggestion that the amounts have outrun', () => {
    // `small` asks for 5_950 and can't take 11_900, so the suggestion gives way to `dear`, which
    // is then paid in part.
    const suggestion = { invoiceIds: ['small'], band: 3, by: 'rules', reasons: [] } as const
    const asked = askedLine(world, bankLine({ state: 'suggested', suggestion }))
    expect(matchDecision(world, asked)).toMatchObject({ fits: true, match: { invoiceIds: ['dear'] } })
  })
})

it('notes early money for a job under way, unless its payer owes something', () => {
  const jobs = [
    job({ id: 'j-asked', stage: 'offer' }),
    job({ id: 'j-done', stage: 'paid' }),
    job({ id: 'j-work', stage: 'inWork' }),
  ]
  const early = (invoices: readonly Invoice[]) =>
    jobForLine(smallWorld({ customers: [customer()], jobs, invoices }), bankLine({ amountCents: 12_000 }))?.id
  expect(early([])).toBe('j-work')
  // 12_000 may be the 11_900 that is owed, rounded up, so no job is proposed.
  expect(early([issuedInvoice()])).toBeUndefined()
})

import { describe, expect, it } from 'vitest'
import type { Invoice, Reminder } from '../../records/invoices'
import { defaultNoticeSettings } from '../../records/notices'
import type { Offer, OfferOpening } from '../../records/offers'
import type { World } from '../../records/world'
import { sampleReadHints, sampleWorld } from '../../sample'
import { owner, smallWorld } from '../../store/testing'
import { bankLine, customer, invoice, issuedInvoice, offer } from '../../store/testing-records'
import { text3Same } from '../../values/text3'
import { receipt, receiptDocument } from '../testing-records'
import { deriveHints, hintsForPerson, unreadWaitingCount } from './hints'

const keysOf = (world: World) => deriveHints(world).map((hint) => hint.key)

const suggested = (more: { band: 2 | 3; date: string }) =>
  bankLine({
    state: 'suggested',
    date: more.date,
    suggestion: { invoiceIds: ['inv-0001'], band: more.band, by: 'rules', reasons: [] },
  })

const opened = (times: number, at = '2026-10-01T10:00'): readonly OfferOpening[] =>
  Array.from({ length: times }, () => ({ at, device: 'phone', minutes: 1 }))
const sentOffer = (more: Partial<Offer>) => offer({ state: 'sent', opens: opened(1), ...more })

describe('deriveHints, on 5 October', () => {
  it.each([
    [{ band: 3, date: '2026-10-04' }, ['match:bk-a']],
    [{ band: 2, date: '2026-10-04' }, []],
    [{ band: 3, date: '2026-10-05' }, ['incomingPayment:bk-a']],
  ] as const)('tells a sure match from today’s payments: %o', (line, keys) => {
    expect(keysOf(smallWorld({ bank: [suggested(line)] }))).toEqual(keys)
  })

  it('speaks of an invoice from two weeks overdue on, unless its money seems to be there', () => {
    const days13 = issuedInvoice({ dueOn: '2026-09-22' })
    const days14 = issuedInvoice({ dueOn: '2026-09-21' })
    expect(keysOf(smallWorld({ invoices: [days13] }))).toEqual([])
    expect(keysOf(smallWorld({ invoices: [days14] }))).toEqual(['overdueInvoice:inv-0001'])
    const paying = suggested({ band: 2, date: '2026-10-04' })
    expect(keysOf(smallWorld({ invoices: [days14], bank: [paying] }))).toEqual([])
  })

  it('counts and names only letters of invoices that are still overdue, each customer once', () => {
    const prepared: readonly Reminder[] = [{ step: 'reminder', state: 'prepared' }]
    const late = (id: string, more: Partial<Invoice> = {}) =>
      issuedInvoice({ id, dueOn: '2026-10-01', reminders: prepared, ...more })
    const world = smallWorld({
      customers: [customer(), customer({ id: 'c-b', name: 'Blum' })],
      invoices: [late('inv-1'), late('inv-2'), late('inv-3', { customerId: 'c-b', paid: { on: '2026-10-02' } })],
    })
    expect(deriveHints(world)).toMatchObject([{ key: 'reminders', facts: { count: 2, names: 'Adler GmbH' } }])
  })

  it.each([
    [{ validUntil: '2026-11-04' }, ['offerNotConfirmed:an-0001']],
    [{ validUntil: '2026-11-05' }, []],
    [{ validUntil: '2026-10-04' }, []],
    [{ validUntil: '2026-12-31', opens: opened(3, '2026-10-03T23:00') }, ['offerOpened:an-0001']],
    [{ validUntil: '2026-12-31', opens: opened(3, '2026-10-02T23:00') }, []],
  ])('follows a sent offer: case %#', (more, keys) => {
    expect(keysOf(smallWorld({ offers: [sentOffer(more)] }))).toEqual(keys)
  })

  it('names only the latest mailed receipt, with the rule that booked it', () => {
    const mailed = (id: string, receivedOn: string) =>
      receipt({ id, document: { ...receiptDocument, source: 'mail', receivedOn } })
    const world = smallWorld({
      receipts: [
        mailed('rc-old', '2026-10-01'),
        { ...mailed('rc-new', '2026-10-02'), booking: { kind: 'line', bankLineId: 'bk-a' } },
        mailed('rc-too', '2026-10-02'),
      ],
      bank: [
        bankLine({ state: 'matched', match: { kind: 'rule', ruleId: 'r-a', by: 'p-ow', at: '2026-10-02T08:00' } }),
      ],
      bankRules: [
        {
          id: 'r-a',
          name: text3Same('Telefon'),
          when: text3Same(''),
          category: 'cat-phone',
          createdOn: '2026-01-01',
          createdBy: 'p-ow',
          hits: 1,
          lastHit: '2026-10-02',
          active: true,
        },
      ],
    })
    expect(deriveHints(world)).toMatchObject([
      { key: 'receiptByMail:rc-new', facts: { cents: 1_190, rule: text3Same('Telefon') } },
    ])
  })

  it('brings up the bank’s consent a month ahead', () => {
    expect(keysOf(smallWorld({ account: { consentUntil: '2026-11-04' } }))).toEqual(['bankConsent'])
    expect(keysOf(smallWorld({ account: { consentUntil: '2026-11-05' } }))).toEqual([])
  })

  it('knows the hints that the sample marks as read', () => {
    expect(keysOf(sampleWorld())).toEqual(expect.arrayContaining([...sampleReadHints]))
  })
})

describe('the hints of a person', () => {
  const world = smallWorld({
    invoices: [invoice({ servicePeriod: null }), issuedInvoice({ dueOn: '2026-09-01' })],
    offers: [sentOffer({ opens: opened(3, '2026-10-05T08:00') })],
  })
  const hints = deriveHints(world)

  it('leaves out the categories that they switched off in the app', () => {
    expect(hintsForPerson(hints, undefined)).toEqual(hints)
    const { grid } = defaultNoticeSettings
    const notices = { ...defaultNoticeSettings, grid: { ...grid, customer: { ...grid.customer, app: false } } }
    const kinds = hintsForPerson(hints, { ...owner, notices }).map((hint) => hint.kind)
    expect(kinds).toEqual(['incompleteInvoice', 'overdueInvoice', 'offerNotConfirmed'])
  })

  it('counts as new what waits for a decision and wasn’t read', () => {
    expect(unreadWaitingCount(hints, new Set())).toBe(1)
    expect(unreadWaitingCount(hints, new Set(['incompleteInvoice:inv-draft-free-c-a']))).toBe(0)
  })
})

/*
 * Renders whole sheets to text and checks the German wording for each state and kind of invoice.
 * The records form one chain: inv-0002 cancels the first invoice and inv-0003 replaces it, so the
 * notes that follow links find both ends. The offer carries a confirmation for the deposit's
 * opening sentence. In the expected strings a bar separates pieces of text, which lets a test
 * check cells and their order together. The last test covers the timesheet.
 */
import { describe, expect, it } from 'vitest'
import type { Invoice } from '../../data/records/invoices'
import { smallWorld } from '../../data/store/testing'
import { customer, invoice, issuedInvoice, line, offer } from '../../data/store/testing-records'
import { text3, text3Same } from '../../data/values/text3'
import { timeEntry } from '../../data/views/testing-records'
import { textOf } from '../../documents/testing'
import { InvoiceSheet } from './invoice-sheet'
import { TimesheetSheet } from './timesheet-sheet'

const reason = text3('Doppelt berechnet', 'Charged twice', 'İki kez faturalandırıldı')
const cancelled = issuedInvoice({ state: 'cancelled', cancelledBy: 'inv-0002' })
/**
 * Carries the same kind of line with a quantity of minus one. Its id and the cancelled invoice's
 * cancelledBy must match, as must its cancels and that invoice's id.
 */
const cancellation = issuedInvoice({
  id: 'inv-0002',
  number: 'R-2026-0002',
  kind: 'cancellation',
  title: text3Same('Storno zur Rechnung'),
  lines: [line({ qtyMilli: -1000 })],
  issuedOn: '2026-09-03',
  issuedAt: '2026-09-03T09:00',
  cancels: cancelled.id,
  trail: [{ at: '2026-09-03T09:00', kind: 'issued', by: 'p-ow', facts: { reason } }],
})
const replacement = issuedInvoice({ id: 'inv-0003', number: 'R-2026-0003', replaces: cancelled.id })
/**
 * All three invoices must be in the world, since the sheets look up their partners by id.
 */
const world = smallWorld({
  customers: [customer()],
  invoices: [cancelled, cancellation, replacement],
  offers: [
    offer({
      confirmation: {
        by: 'Ada',
        at: '2026-09-24T10:00',
        evidenceClass: 'B',
        means: 'link-code',
        version: 1,
        checksum: '',
        chosenOptionalIds: [],
      },
    }),
  ],
})
/**
 * Invoices passed in here need not belong to the world; only those reached through links do.
 */
const sheet = (record: Invoice) => textOf(InvoiceSheet, { invoice: record, world, positionsLabel: 'Lines' })

describe('an invoice’s sheet', () => {
  it('of a draft names its payment days and no due day', () => {
    // The missing period leaves the ellipsis in the opening sentence, and no row for the service
    // stands between date and heading.
    const text = sheet(invoice({ servicePeriod: null, intro: text3Same('Arbeiten: {servicedOn}.') }))
    expect(text).toContain('|Rechnungsnummer|wird vergeben|Datum|5.10.2026|Rechnung|')
    expect(text).toContain('|Arbeiten: ….|')
    expect(text).toContain('Zahlbar 14 Tage nach Rechnungsdatum ohne Abzug')
    expect(text).not.toContain('Prüfsumme')
    // Zero days must not read as a term of 0 days.
    expect(sheet(invoice({ paymentDays: 0 }))).toContain('Zahlbar sofort nach Erhalt ohne Abzug')
  })

  it('of an issued one says until when to pay and since when it stands', () => {
    // The name in the trail is expected on the sheet as it stands here.
    const text = sheet(issuedInvoice({ trail: [{ at: '2026-09-01T10:00', kind: 'issued', by: 'Renate' }] }))
    expect(text).toContain('|Fällig|15.9.2026|')
    expect(text).toContain('Zahlbar bis zum 15.9.2026 ohne Abzug')
    expect(text).toContain('Ausgestellt am 1.9.2026 um 10:00 von Renate. Nummer R-2026-0001')
  })

  it('of a cancellation asks for nothing and gives the reason', () => {
    const text = sheet(cancellation)
    expect(text).toContain('|Zu R-2026-0001 vom 1.9.2026|Stornorechnung|Storno zur Rechnung|')
    expect(text).toContain('|Grund.|Doppelt berechnet|')
    expect(text).toContain('Stornorechnung zu R-2026-0001, ausgestellt am 3.9.2026 um 09:00')
    // Neither the due row nor the payment sentence may appear on a cancellation.
    expect(text).not.toMatch(/Zahlbar|Fällig/)
  })

  it('of a cancelled one, and of the one in its place, names the cancellation', () => {
    // The date and time expected here are those of the cancellation, not of the cancelled invoice.
    expect(sheet(cancelled)).toContain('Storniert am 3.9.2026 um 09:00 durch die Stornorechnung R-2026-0002.')
    expect(sheet(replacement)).toContain('ersetzt R-2026-0001, storniert mit R-2026-0002 vom 3.9.2026.')
  })

  it('of a deposit shows its share of the order', () => {
    // The share of 4000 stands for 40 %, and 40 % of 220000 cents is the 88000 of the line, so
    // share, order total and amount fit together.
    const text = sheet(
      invoice({
        kind: 'deposit',
        offerId: offer().id,
        intro: text3Same('Bestätigt am {confirmedOn}:'),
        deposit: { shareBp: 4000, orderNetCents: 220_000 },
        lines: [line({ text: text3Same('Abschlag'), unitPriceCents: 88_000 })],
      }),
    )
    expect(text).toContain('|Bestätigt am 24.9.2026:|')
    expect(text).toContain('|1|Abschlag|40 % von 2.200,00 € netto|40 %|2.200,00 €|880,00 €|')
    expect(text).toContain('|Schlussrechnung.|')
  })
})

it('rounds every visit up to quarter hours, also past midnight, and adds them up', () => {
  // 100 minutes become 1,75 hours, 60 stay 1,00, and the 45 minutes across midnight give 0,75
  // rather than a negative time. Together that is 3,50.
  const visits = [
    timeEntry({ id: 'a', from: '07:30', to: '09:10' }),
    timeEntry({ id: 'b', from: '08:00', to: '09:00' }),
    timeEntry({ id: 'c', from: '23:30', to: '00:15' }),
  ]
  const text = textOf(TimesheetSheet, { entries: visits, world, label: 'Times' })
  // Matches only numbers that end a piece of text, which yields the three visits in order and then
  // the sum.
  expect(text.match(/\d,\d\d(?=\|)/g)).toEqual(['1,75', '1,00', '0,75', '3,50'])
})

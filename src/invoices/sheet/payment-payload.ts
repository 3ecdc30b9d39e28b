import { invoiceTotals } from '../../data/records/figures'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { askedOfClient } from '../../data/views/invoices/paid-ahead'

/** The text of a payment code: a SEPA credit transfer that a banking app fills in. Null when nothing is due. */
export function epcPaymentPayload(world: World, invoice: Invoice): string | null {
  const { name, firm } = world.workspace
  const cents = invoice.state === 'issued' ? askedOfClient(world, invoice) : invoiceTotals(invoice).grossCents
  if (cents <= 0) return null
  const amount = `${Math.trunc(cents / 100)}.${String(cents % 100).padStart(2, '0')}`
  return [
    'BCD',
    '002',
    '1', // UTF-8
    'SCT',
    firm.bic,
    name.slice(0, 70),
    firm.iban.replace(/\s/g, ''),
    `EUR${amount}`,
    '', // purpose code
    '', // structured reference
    (invoice.number ?? '').slice(0, 140),
  ].join('\n')
}

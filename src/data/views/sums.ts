/*
 * Works out what offers and invoices come to under the VAT scheme of their look. The look is found
 * from the world and the record, its scheme picks one of two prepared functions, and that function
 * puts the scheme on the lines before it adds them up.
 */
import { applyVatScheme, invoiceTotals, offerTotals, type Totals, type VatGroup } from '../records/figures'
import type { Invoice } from '../records/invoices'
import type { DocumentLine } from '../records/lines'
import type { Offer } from '../records/offers'
import type { DocumentLook, VatScheme } from '../records/workspace'
import type { World } from '../records/world'
import { invoiceLook, offerLook } from './looks'
import { oncePerRecord } from './once'

const underScheme = <Document extends { readonly lines: readonly DocumentLine[] }>(
  totals: (document: Document) => Totals,
) => {
  // The wrapped function gets only the document, so the scheme has to be fixed outside it, with
  // one wrapper for each. The spread makes a copy, and the record keeps its own lines.
  const under = (scheme: VatScheme) =>
    oncePerRecord((document: Document) => totals({ ...document, lines: applyVatScheme(document.lines, scheme) }))
  // Built once for each kind of document, not in every call. `satisfies` makes a further VAT
  // scheme a type error until it has an entry here.
  const byScheme = { regular: under('regular'), small: under('small') } satisfies Record<VatScheme, unknown>
  return (document: Document, look: DocumentLook): Totals => byScheme[look.scheme](document)
}

const offerTotalsUnder = underScheme(offerTotals)
const invoiceTotalsUnder = underScheme(invoiceTotals)

/** What lists, panes and buttons say that an offer comes to: `offerTotals` under its look. */
export const offerSums = (world: World, offer: Offer): Totals => offerTotalsUnder(offer, offerLook(world, offer))

export const invoiceSums = (world: World, invoice: Invoice): Totals =>
  invoiceTotalsUnder(invoice, invoiceLook(world, invoice))

/** The VAT that the invoice shows, by rate: none under the small-business scheme. */
export const invoiceVat = (world: World, invoice: Invoice): readonly VatGroup[] =>
  invoiceLook(world, invoice).scheme === 'small' ? [] : invoiceSums(world, invoice).groups

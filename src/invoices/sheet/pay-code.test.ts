/*
 * Tests the payment code from both ends: the exact text of the payload, and the drawn code read
 * back by a QR reader. The scan helper turns the SVG into pixels itself, so no browser is needed.
 */
import jsqr from 'jsqr'
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, it } from 'vitest'
import { smallWorld } from '../../data/store/testing'
import { issuedInvoice, line } from '../../data/store/testing-records'
import { PayCode } from './pay-code'
import { epcPaymentPayload } from './payment-payload'

/**
 * Umlauts, the ampersand and the dotted İ make the name a check of the encoding as well.
 */
const world = smallWorld({
  workspace: { name: 'Müller & Söhne, Großküchen İzmir' },
})
/**
 * One piece at 710 cents without VAT keeps the gross at 7.10.
 */
const invoice = issuedInvoice({
  number: 'R-2026-0148',
  lines: [line({ qtyMilli: 1000, unitPriceCents: 710, vatBp: 0 })],
})

it('asks for what is still due, and for nothing when nothing is', () => {
  const received = (cents: number) => epcPaymentPayload(world, { ...invoice, received: { cents, lineIds: [] } })
  expect(epcPaymentPayload(world, invoice)?.split('\n')).toEqual([
    'BCD',
    '002',
    '1',
    'SCT',
    'BYLADEM1001',
    'Müller & Söhne, Großküchen İzmir',
    'DE02120300000000202051',
    'EUR7.10',
    '',
    '',
    'R-2026-0148',
  ])
  // 710 less 205 leaves 505 cents, which also shows that cents below ten are padded: 5.05, not
  // 5.5.
  expect(received(205)).toContain('EUR5.05\n')
  expect(received(710)).toBeNull()
})

it('draws a code that a phone reads, umlauts included', () => {
  const text = epcPaymentPayload(world, invoice) ?? ''
  const drawn = renderToStaticMarkup(createElement(PayCode, { text, label: 'Code' }))
  expect(scan(drawn)).toBe(text)
})

/** Paints the drawing as the page does, dark on light with four modules of margin, and reads it. */
function scan(svg: string): string | undefined {
  const modules = Number(/viewBox="0 0 (\d+)/.exec(svg)?.[1])
  const scale = 4
  const size = (modules + 8) * scale
  const pixels = new Uint8ClampedArray(size * size * 4).fill(255)
  // Relies on the exact path that modulePath writes for a dark module; a change of that format
  // must be made here too.
  for (const [, x, y] of svg.matchAll(/M(\d+) (\d+)h1v1h-1z/g)) {
    for (let row = 0; row < scale; row += 1) {
      // Four bytes make a pixel. The module at 0 0 begins at pixel 16 of row 16, after the margin
      // of four modules at scale 4.
      const start = (((Number(y) + 4) * scale + row) * size + (Number(x) + 4) * scale) * 4
      for (let pixel = 0; pixel < scale; pixel += 1) pixels.set([0, 0, 0, 255], start + pixel * 4)
    }
  }
  return jsqr(pixels, size, size)?.data
}

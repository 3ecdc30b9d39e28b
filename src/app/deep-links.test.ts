/*
 * Pins down which links lead to a screen's path and which give null.
 */
import { expect, it } from 'vitest'
import { parseDeepLink } from './deep-links'

// With three slashes the host is empty, so the id keeps its leading slash and matches no route.
it.each([
  ['app.kavold.parvi://angebote?id=an-0031#x', '/angebote?id=an-0031#x'],
  ['app.kavold.parvi:angebote/', '/angebote'],
  ['app.kavold.parvi:///angebote', null],
  ['https://parvi.kavold.example/rechnung/?id=inv-0147', '/rechnung?id=inv-0147'],
  ['https://parvi.kavold.example/b/Kx7', null],
  ['https://parvi.kavold.example/', null],
  ['http://parvi.kavold.example/rechnung', null],
  ['https://elsewhere.example/rechnung', null],
  ['rechnung', null],
])('%s leads to %s', (link, path) => {
  expect(parseDeepLink(link)).toBe(path)
})

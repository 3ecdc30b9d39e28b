/*
 * Checks that `copyText` answers with true or false instead of throwing.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { copyText } from './clipboard'

afterEach(() => vi.unstubAllGlobals())

// With `{}`, reading `writeText` of undefined throws inside the `try`, so it gives false too.
test.each([
  ['takes the text', { clipboard: { writeText: async () => {} } }, true],
  ['refuses it', { clipboard: { writeText: () => Promise.reject(new Error('denied')) } }, false],
  ['has no clipboard', {}, false],
])('says whether it copied when the browser %s', async (_, navigator, copied) => {
  vi.stubGlobal('navigator', navigator)
  expect(await copyText('DE02')).toBe(copied)
})

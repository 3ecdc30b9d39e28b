/*
 * Renders a long ledger to static markup, where no effect runs, so the blocks stay exactly as the
 * first rendering leaves them.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { LedgerRow, LongLedger } from './ledger'

test('a long ledger draws its beginning and the chosen row, and tells the places of both', () => {
  const items = Array.from({ length: 450 }, (_, n) => ({ id: `line ${n}` }))
  const html = renderToStaticMarkup(
    <LongLedger label="Account" columns={['Line']} items={items} chosen="line 205">
      {({ id }) => <LedgerRow name={id} />}
    </LongLedger>,
  )
  const rows = [...html.matchAll(/<tr aria-rowindex="(\d+)"><td data-part="name"><b>line (\d+)</g)]
  const from = (first: number, length: number) => Array.from({ length }, (_, n) => first + n)
  // Blocks start at rows 0, 15, 30, 130, 230, 330 and 430. Row 205 lies in the one from 130, which
  // is drawn whole.
  expect(rows.map(([, , line]) => Number(line))).toEqual([...from(0, 15), ...from(130, 100)])
  // The head is the first row.
  expect(rows.every(([, index, line]) => Number(index) === Number(line) + 2)).toBe(true)
  expect(html).toContain('aria-rowcount="451"')
  // One gap for each undrawn block; the last stands for rows 430 to 449.
  expect([...html.matchAll(/--rows:(\d+)/g)].map(([, count]) => Number(count))).toEqual([15, 100, 100, 100, 20])
})

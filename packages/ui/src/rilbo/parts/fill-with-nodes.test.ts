/*
 * Checks how a template is split and filled.
 */
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { fillWithNodes } from './fill-with-nodes'

test('puts nodes in the places of their names and leaves other placeholders as written', () => {
  const pieces = fillWithNodes('Pay {amount} by {date}', { amount: createElement('b', null, '5 €') })
  // Splitting also yields an empty string after `{date}`; without the filter there would be five
  // pieces.
  expect(pieces).toHaveLength(4)
  expect(renderToStaticMarkup(pieces)).toBe('Pay <b>5 €</b> by {date}')
})

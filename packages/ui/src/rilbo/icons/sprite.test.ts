/*
 * Renders the sprite to static markup and checks the number, uniqueness and order of its symbol
 * ids.
 */
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, it } from 'vitest'
import { IconSprite } from './sprite'

it('holds every symbol once: four marks, 128 icons and the lamp', () => {
  const ids = [...renderToStaticMarkup(createElement(IconSprite)).matchAll(/<symbol id="([^"]+)"/g)].map(([, id]) => id)
  // 4 marks + 128 icons + 1 lamp = 133; a repeated id would make the set smaller.
  expect(ids).toHaveLength(133)
  expect(new Set(ids)).toHaveLength(133)
  expect(ids.slice(0, 5)).toEqual(['m-parvi', 'm-kolv', 'm-kavold', 'm-zarp', 'i-check'])
  expect(ids.slice(-2)).toEqual(['i-frist', 'lamp'])
})

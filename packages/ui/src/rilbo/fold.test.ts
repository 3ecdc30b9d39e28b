import { expect, it } from 'vitest'
import { fold } from './fold'

it('finds Turkish words however their i is written', () => {
  expect(['İstanbul', 'ISTANBUL', 'ıstanbul', 'istanbul'].map(fold)).toEqual(Array(4).fill('istanbul'))
})

it('finds a word that may be broken', () => {
  expect(fold('Treppenhaus\u00adbeleuchtung')).toBe('treppenhausbeleuchtung')
})

import { expect, test } from 'vitest'
import { text3Same } from '../values/text3'
import { declineReasons, isPriceReason } from './vocabulary'
import { assistAreas, assistSteps, isFixedAssistCell } from './workspace'
import { mapById } from './world'

test('a list with two records of one id makes no collection', () => {
  expect(() => mapById([{ id: 'a' }, { id: 'a' }])).toThrow('duplicate id in the sample world: a')
})

test('what the assistant may never do stays with people', () => {
  const fixed = assistAreas.flatMap((area) =>
    assistSteps.filter((step) => isFixedAssistCell(area, step)).map((step) => `${area} ${step}`),
  )
  expect(fixed).toEqual(['followUps execute', 'receipts execute', 'stamps prepare', 'stamps execute'])
})

test('a decline for the price is known by its words alone', () => {
  expect(declineReasons.filter(({ text }) => isPriceReason(text)).map(({ id }) => id)).toEqual(['price'])
  expect([' Zu teuer ', 'viel zu teuer'].map((reason) => isPriceReason(text3Same(reason)))).toEqual([true, false])
})

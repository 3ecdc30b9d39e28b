/*
 * Pins the complete list of assistant permissions that are fixed.
 */
import { expect, test } from 'vitest'
import { assistAreas, assistSteps, isFixedAssistCell } from './workspace'

test('what the assistant may never do stays with people', () => {
  // Walks all twelve pairs, area by area, so the expected order follows both lists.
  const fixed = assistAreas.flatMap((area) =>
    assistSteps.filter((step) => isFixedAssistCell(area, step)).map((step) => `${area} ${step}`),
  )
  expect(fixed).toEqual(['followUps execute', 'receipts execute', 'stamps prepare', 'stamps execute'])
})

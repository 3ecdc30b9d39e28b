/*
 * Drives Hold with fake timers and logs its two callbacks in one list, so that the tests can check
 * both timing and order.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Hold } from './hold'

const events: string[] = []
const press = () =>
  new Hold(
    (holding) => events.push(holding ? 'down' : 'up'),
    () => events.push('stamp'),
  )

beforeEach(() => {
  vi.useFakeTimers()
  events.length = 0
})
afterEach(() => vi.useRealTimers())

test('a press stamps only after 700 ms, and the click of its release does nothing more', () => {
  const hold = press()
  hold.start()
  vi.advanceTimersByTime(699)
  hold.end()
  expect(hold.click(1)).toBe('hint')
  vi.advanceTimersByTime(5000)
  expect(events).toEqual(['down', 'up'])

  hold.start()
  // A second start during a hold is ignored: it logs no second 'down' and doesn't begin the 700 ms
  // anew.
  hold.start()
  vi.advanceTimersByTime(700)
  hold.end()
  expect(events).toEqual(['down', 'up', 'down', 'up', 'stamp'])
  // The first click uses up the stamp, so the second counts as a plain click.
  expect([hold.click(1), hold.click(1)]).toEqual(['stamped', 'hint'])
})

test('a click without a pointer asks, also right after a stamp whose own click never came', () => {
  const hold = press()
  hold.start()
  vi.advanceTimersByTime(700)
  expect(hold.click(0)).toBe('ask')
})

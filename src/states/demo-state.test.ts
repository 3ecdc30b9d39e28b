/*
 * Tests the demo state the way a page meets it: `load` imports the store afresh at a made-up
 * address, while `stored` plays the tab's session storage and outlives the loads within one test.
 * A second `load` in the same test therefore acts as a reload.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'

let stored: Map<string, string>
const address = () => window.location.href

/** The store of a page that was just loaded at the address. */
async function load(query: string) {
  // The store keeps its state in a module variable. Without the reset a second import would give
  // back the same module, and nothing would be read again.
  vi.resetModules()
  const location = new URL(`https://parvi.example/start${query}`)
  const replaceState = (_state: unknown, _title: string, url: URL) => {
    location.href = url.href
  }
  vi.stubGlobal('window', { location, history: { state: null, replaceState } })
  return import('./demo-state')
}

afterEach(() => vi.unstubAllGlobals())

beforeEach(() => {
  stored = new Map()
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  })
})

it('keeps the state of the address over a reload, and lets it be left', async () => {
  const first = await load('?lang=tr&state=error#main')
  expect(first.getDemoState()).toBe('error')
  expect(address()).toBe('https://parvi.example/start?lang=tr#main')

  expect((await load('')).getDemoState()).toBe('error')
  expect((await load('?state=none')).getDemoState()).toBeNull()
  expect(stored.size).toBe(0)
})

it.each(['?state=ERROR', '?state=error-x', '?mystate=error', '?state=other', '?state='])(
  'leaves the state alone at %s',
  async (query) => {
    stored.set('parvi-state', 'partial')
    expect((await load(query)).getDemoState()).toBe('partial')
    expect(address()).toContain(query)
  },
)

it('tells its subscribers of changes only, also where nothing can be stored', async () => {
  // Calling a method on undefined throws, so this sends the store through its catch branches: the
  // state then lives in memory alone.
  vi.stubGlobal('sessionStorage', undefined)
  const { getDemoState, setDemoState, subscribeDemoState } = await load('')
  const listener = vi.fn()
  const leave = subscribeDemoState(listener)
  setDemoState('empty')
  setDemoState('empty')
  leave()
  setDemoState(null)
  // The second `empty` changes nothing and `null` comes after leaving, so one call of three is
  // heard.
  expect(listener).toHaveBeenCalledTimes(1)
  expect(getDemoState()).toBeNull()
})

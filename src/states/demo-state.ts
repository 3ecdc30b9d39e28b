import { useSyncExternalStore } from 'react'

/** Ways in which every screen can be looked at. They are a lens over the sample: no record changes. */
export const demoStates = ['loading', 'empty', 'error', 'offline', 'partial', 'conflict'] as const
export type DemoState = (typeof demoStates)[number]

const storageKey = 'parvi-state'
const listeners = new Set<() => void>()
/** Undefined until somebody asks. */
let current: DemoState | null | undefined

const knownState = (text: string | null | undefined): DemoState | undefined =>
  demoStates.find((state) => state === text)

function storedState(): DemoState | null {
  try {
    return knownState(sessionStorage.getItem(storageKey)) ?? null
  } catch {
    return null
  }
}

function store(state: DemoState | null): void {
  try {
    if (state) sessionStorage.setItem(storageKey, state)
    else sessionStorage.removeItem(storageKey)
  } catch {
    // The tab then forgets the state with its next load.
  }
}

/** The state of this tab. A reload keeps it. */
export function getDemoState(): DemoState | null {
  if (current === undefined) {
    current = storedState()
    applyDemoStateFromQuery()
  }
  return current
}

export function setDemoState(state: DemoState | null): void {
  if (state === getDemoState()) return
  current = state
  store(state)
  for (const listener of listeners) listener()
}

export function subscribeDemoState(listener: () => void): () => void {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const useDemoState = (): DemoState | null => useSyncExternalStore(subscribeDemoState, getDemoState)

/** What the address asks for: a state, `none` for the plain sample, or nothing. */
function demoStateFromQuery(query = window.location.search): DemoState | 'none' | undefined {
  const word = /[?&]state=([a-z]+)(?=&|$)/.exec(query)?.[1]
  return word === 'none' ? word : knownState(word)
}

/** Takes over the state that the address names, and takes it out of there: else it would come back with every load. */
export function applyDemoStateFromQuery(query = window.location.search): void {
  const named = demoStateFromQuery(query)
  if (!named) return
  setDemoState(named === 'none' ? null : named)
  const address = new URL(window.location.href)
  address.searchParams.delete('state')
  window.history.replaceState(window.history.state, '', address)
}

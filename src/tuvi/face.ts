import { prefersReducedMotion, type TuviMood } from '@kavold/ui'
import { useSyncExternalStore } from 'react'

/** The assistant's face: it thinks while it works, listens while a person types to it, and looks up when it is done. */
export interface TuviFace {
  readonly face: Extract<TuviMood, 'denkt' | 'hoert'> | undefined
  readonly looking: boolean
}

const lookMs = 1400

let working = false
let listening = false
let current: TuviFace = { face: undefined, looking: false }
let endOfLook: ReturnType<typeof setTimeout> | undefined
const listeners = new Set<() => void>()

function publish({ looking = current.looking }: { readonly looking?: boolean } = {}): void {
  const face = working ? 'denkt' : listening ? 'hoert' : undefined
  if (face === current.face && looking === current.looking) return
  current = { face, looking }
  for (const listener of listeners) listener()
}

export function startLook(): void {
  if (typeof window === 'undefined' || prefersReducedMotion()) return
  clearTimeout(endOfLook)
  publish({ looking: true })
  endOfLook = setTimeout(() => publish({ looking: false }), lookMs)
}

/** The page's root element carries the mark too, so that other tools can tell that an answer is on its way. */
export function setWorking(on: boolean): void {
  const isDone = working && !on
  working = on
  const { dataset } = document.documentElement
  if (on) dataset.tuvi = 'works'
  else if (dataset.tuvi === 'works') delete dataset.tuvi
  publish()
  if (isDone) startLook()
}

export function setListening(on: boolean): void {
  listening = on
  publish()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

export const useFace = (): TuviFace => useSyncExternalStore(subscribe, () => current)

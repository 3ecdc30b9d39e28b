/*
 * Gives each demo state its light and the dictionary keys of its name and its sentence. The Record
 * over DemoState turns a state without an entry into a type error, and the const assertion keeps
 * the exact keys.
 */
import type { Light } from '@kavold/ui/core'
import type { DemoState } from './demo-state'
import type { stateEn } from './states.i18n.en'

/**
 * Ties the keys to the English words: renaming stateEmpty there is a type error here.
 */
type StateWord = keyof typeof stateEn

export const stateLights = {
  loading: 'none',
  empty: 'none',
  error: 'unk',
  offline: 'unk',
  partial: 'wait',
  conflict: 'wait',
} as const satisfies Record<DemoState, Light>

/** The name of each state. */
export const stateWordKeys = {
  loading: 'stateLoading',
  empty: 'stateEmpty',
  error: 'stateError',
  offline: 'stateOffline',
  partial: 'statePartial',
  conflict: 'stateConflict',
} as const satisfies Record<DemoState, StateWord>

/** The sentence that explains it. */
export const stateLineKeys = {
  loading: 'lineLoading',
  empty: 'lineEmpty',
  error: 'lineError',
  offline: 'lineOffline',
  partial: 'linePartial',
  conflict: 'lineConflict',
} as const satisfies Record<DemoState, StateWord>

/*
 * Keeps the switches of a call as a set of the names that are on, starting with 'sheet' alone.
 */
import { useState } from 'react'

/** What the bar of a call turns on and off. */
export type CallSwitch = 'muted' | 'camera' | 'sheet' | 'pointing' | 'calling' | 'transcript'

export interface CallSwitches {
  readonly isOn: (name: CallSwitch) => boolean
  readonly toggle: (name: CallSwitch) => void
}

export function useCallSwitches(): CallSwitches {
  const [on, setOn] = useState<ReadonlySet<CallSwitch>>(new Set(['sheet']))
  return {
    isOn: (name) => on.has(name),
    // Builds a new set, because React would take the same one for no change. Toggling 'muted'
    // turns {sheet} into {sheet, muted}, and toggling it again gives {sheet}.
    toggle: (name) =>
      setOn((held) => new Set(held.has(name) ? [...held].filter((other) => other !== name) : [...held, name])),
  }
}

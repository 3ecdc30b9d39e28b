import {
  type KeyboardEvent,
  type PointerEvent,
  type RefObject,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { useKitWords } from '../i18n/use-words'
import type { Props } from '../props'
import { announce } from '../toast/announce'
import { useToast } from '../toast/toast'
import { focusAfterStamp, placeOfDecision } from './focus-after-stamp'
import { Hold, type HoldHandle, useHoldHandle } from './hold'

export type HoldOptions = Props<{
  /** A promise is waited for before the focus settles. */
  onStamp: () => unknown
  /** Says how to stamp, after a plain click. */
  hint?: string
  disabled?: boolean
  /** Lets another component hold the button. */
  holdRef?: RefObject<HoldHandle | null>
  holdMs?: number
}>

export function vibrateTick(): void {
  try {
    navigator.vibrate?.(12)
  } catch {
    // A device that refuses to vibrate stamps all the same.
  }
}

export const isPressKey = (event: KeyboardEvent) => event.key === 'Enter' || event.key === ' '

/** Holding stamps. A key, or a click without a pointer, opens the plate that asks first. */
export function useHoldButton({ onStamp, hint, disabled = false, holdRef, holdMs }: HoldOptions) {
  const t = useKitWords()
  const toast = useToast()
  const button = useRef<HTMLButtonElement>(null)
  const returnFocus = useRef(false)
  const latest = useRef(onStamp)
  const [holding, setHolding] = useState(false)
  const [plate, setPlate] = useState<'by-key' | 'by-click' | null>(null)
  const [hold] = useState(
    () =>
      new Hold(setHolding, () => {
        vibrateTick()
        latest.current()
      }),
  )

  useLayoutEffect(() => {
    latest.current = onStamp
  })
  useEffect(() => () => hold.end(), [hold])
  useEffect(() => {
    if (!disabled) return
    hold.end()
    setPlate(null)
  }, [disabled, hold])
  useEffect(() => {
    if (plate || !returnFocus.current) return
    returnFocus.current = false
    button.current?.focus()
  }, [plate])

  const start = () => {
    if (!disabled && !plate) hold.start(holdMs)
  }
  const end = () => hold.end()
  useHoldHandle(holdRef, { start, end })

  const ask = (by: 'by-key' | 'by-click') => {
    hold.end()
    setPlate(by)
  }

  return {
    plate,
    holding,
    hint: hint ?? t('holdHint'),
    button: {
      ref: button,
      onPointerDown(event: PointerEvent<HTMLButtonElement>) {
        if (event.pointerType === 'mouse' && event.button !== 0) return
        // A finger is captured by what it presses: without this, sliding off wouldn't be noticed.
        if (event.currentTarget.hasPointerCapture(event.pointerId))
          event.currentTarget.releasePointerCapture(event.pointerId)
        start()
      },
      onPointerUp: end,
      onPointerCancel: end,
      onPointerLeave: end,
      onClick(event: { detail: number }) {
        const meaning = hold.click(event.detail)
        if (meaning === 'ask') ask('by-click')
        if (meaning === 'hint') toast(hint ?? t('holdHint'))
      },
      onKeyDown(event: KeyboardEvent) {
        if (!isPressKey(event)) return
        event.preventDefault()
        if (!event.repeat) ask('by-key')
      },
      onKeyUp(event: KeyboardEvent) {
        if (isPressKey(event)) event.preventDefault()
      },
      onContextMenu: (event: { preventDefault(): void }) => event.preventDefault(),
    },
    cancel() {
      returnFocus.current = true
      setPlate(null)
    },
    confirm(from: Element) {
      const place = placeOfDecision(from)
      const goOn = () => focusAfterStamp(button.current, place)
      setPlate(null)
      vibrateTick()
      const outcome = onStamp()
      announce(t('stampSet'))
      setTimeout(goOn)
      // An outcome that comes later may take the button away, and the focus with it.
      if (outcome instanceof Promise)
        outcome.finally(() => setTimeout(() => document.activeElement === document.body && goOn()))
    },
  }
}

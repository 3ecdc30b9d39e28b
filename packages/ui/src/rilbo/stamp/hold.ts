import { type RefObject, useEffect } from 'react'

/** How long the stamp button has to be held. */
export const holdMs = 700

/** What a click on the stamp button asks for: nothing after a stamp, else the plate or the hint. */
type ClickMeaning = 'ask' | 'stamped' | 'hint'

/** A handle through which another component presses a button, as the key 1 of a round does. */
export interface HoldHandle {
  start(): void
  end(): void
}

/** Fills a handle for as long as the button is there. */
export function useHoldHandle(holdRef: RefObject<HoldHandle | null> | undefined, handle: HoldHandle): void {
  useEffect(() => {
    if (!holdRef) return
    holdRef.current = handle
    return () => {
      if (holdRef.current === handle) holdRef.current = null
    }
  })
}

/** One press of the stamp button. It stamps only when it lasts. */
export class Hold implements HoldHandle {
  readonly #show: (holding: boolean) => void
  readonly #stamp: () => void
  #timer: ReturnType<typeof setTimeout> | undefined
  /** The click that the browser sends after the release is still to come. */
  #stamped = false

  constructor(show: (holding: boolean) => void, stamp: () => void) {
    this.#show = show
    this.#stamp = stamp
  }

  start(ms = holdMs): void {
    if (this.#timer !== undefined) return
    this.#stamped = false
    this.#show(true)
    this.#timer = setTimeout(() => {
      this.end()
      this.#stamped = true
      this.#stamp()
    }, ms)
  }

  end(): void {
    if (this.#timer === undefined) return
    clearTimeout(this.#timer)
    this.#timer = undefined
    this.#show(false)
  }

  /** `count` is the event's click count: 0 when no pointer pressed, as from assistive technology. */
  click(count: number): ClickMeaning {
    const stamped = this.#stamped
    this.#stamped = false
    if (count === 0) return 'ask'
    return stamped ? 'stamped' : 'hint'
  }
}

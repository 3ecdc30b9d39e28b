import { useEffect } from 'react'

const isGone = (target: EventTarget | null) => target instanceof Node && !target.isConnected

/**
 * A click is meant for the control that was pressed. When that is gone by then, whatever lies beneath must not take it:
 * the end of a held stamp that led on to the next question, or the second click of a double click that closed a dialog.
 */
export function useNoStrayClicks(): void {
  useEffect(() => {
    let pressed: EventTarget | null = null
    let clicked: EventTarget | null = null
    const onPress = (event: PointerEvent) => {
      pressed = event.target
    }
    const onClick = (event: MouseEvent) => {
      // Keys click without a press, and count no clicks.
      if ((event.detail > 0 && isGone(pressed)) || (event.detail > 1 && isGone(clicked))) {
        event.preventDefault()
        event.stopPropagation()
      } else {
        clicked = event.target
      }
    }
    document.addEventListener('pointerdown', onPress, { capture: true })
    document.addEventListener('click', onClick, { capture: true })
    return () => {
      document.removeEventListener('pointerdown', onPress, { capture: true })
      document.removeEventListener('click', onClick, { capture: true })
    }
  }, [])
}

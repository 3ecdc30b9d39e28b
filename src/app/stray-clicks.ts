import { useEffect } from 'react'

/**
 * The second click of a double click is meant for the control that took the first. When that closed with its overlay,
 * whatever lies beneath must not take the click.
 */
export function useNoStrayClicks(): void {
  useEffect(() => {
    let clicked: EventTarget | null = null
    const onClick = (event: MouseEvent) => {
      if (event.detail > 1 && clicked instanceof Node && !clicked.isConnected) {
        event.preventDefault()
        event.stopPropagation()
      } else {
        clicked = event.target
      }
    }
    document.addEventListener('click', onClick, { capture: true })
    return () => document.removeEventListener('click', onClick, { capture: true })
  }, [])
}

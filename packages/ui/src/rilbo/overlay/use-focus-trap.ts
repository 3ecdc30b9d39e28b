import { type RefObject, useEffect, useEffectEvent } from 'react'
import { focusableIn, keepFocus } from './focus'

function focusFirst(container: HTMLElement) {
  const first = container.querySelector<HTMLElement>('[data-autofocus]') ?? focusableIn(container)[0]
  if (!first) container.tabIndex = -1
  ;(first ?? container).focus()
}

/** Where Tab has to go when the browser would leave the container. */
function wrapTarget(container: HTMLElement, backwards: boolean): HTMLElement | undefined {
  const elements = focusableIn(container)
  const [first, last] = [elements[0], elements.at(-1)]
  const active = document.activeElement
  if (backwards && active === first) return last
  if (!backwards && active === last) return first
  return container.contains(active) ? undefined : first
}

/** Holds the focus inside a container while its component is there, and gives it back afterwards. */
export function useFocusTrap(container: RefObject<HTMLElement | null>, onEscape?: () => void): void {
  const onKeyDown = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && onEscape) {
      event.preventDefault()
      onEscape()
    }
    if (event.key !== 'Tab' || !container.current) return
    const target = wrapTarget(container.current, event.shiftKey)
    if (!target) return
    event.preventDefault()
    target.focus()
  })

  useEffect(() => {
    if (!container.current) return
    const giveBack = keepFocus()
    focusFirst(container.current)
    // While the event bubbles: a part inside that wants Escape for itself can stop it.
    const listener = (event: KeyboardEvent) => onKeyDown(event)
    document.addEventListener('keydown', listener)
    return () => {
      document.removeEventListener('keydown', listener)
      giveBack()
    }
  }, [container])
}

import { type RefObject, useEffect } from 'react'

/** Less than any keyboard takes, and more than the bars of a browser. */
const leastKeyboardPx = 120

/**
 * Keeps an overlay in the part of the window that a phone's keyboard leaves free. Most browsers make the window itself
 * smaller, as the page asks of them; others lay the keyboard over it.
 */
export function useAboveKeyboard(frame: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    const view = window.visualViewport
    if (!view) return
    const fit = () => {
      const { height, offsetTop, scale } = view
      const covered = innerHeight - height
      // Whoever has zoomed in sees less of the window, too.
      const isOver = covered > leastKeyboardPx && Math.abs(scale - 1) < 0.01
      frame.current?.style.setProperty('inset-block', isOver ? `${offsetTop}px ${covered - offsetTop}px` : null)
      frame.current?.style.setProperty('--vh', isOver ? `${height / 100}px` : null)
    }
    fit()
    view.addEventListener('resize', fit)
    view.addEventListener('scroll', fit)
    return () => {
      view.removeEventListener('resize', fit)
      view.removeEventListener('scroll', fit)
    }
  }, [frame])
}

const stops = ['a[href]', 'button:enabled', 'input:enabled', 'select:enabled', 'textarea:enabled', '[tabindex]']
  .map((stop) => `${stop}:not([tabindex="-1"])`)
  .join()

/** The elements that Tab reaches inside a container, in their order. */
export const focusableIn = (container: HTMLElement): HTMLElement[] =>
  [...container.querySelectorAll<HTMLElement>(stops)].filter(
    (element) => element.getClientRects().length > 0 || element === document.activeElement,
  )

/** Remembers who has the focus and returns the function that gives it back. */
export function keepFocus(): () => void {
  const before = document.activeElement
  return () => {
    if (before instanceof HTMLElement && before.isConnected) before.focus()
  }
}

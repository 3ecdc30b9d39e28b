const stops = ['a[href]', 'button:enabled', 'input:enabled', 'select:enabled', 'textarea:enabled', '[tabindex]']
  .map((stop) => `${stop}:not([tabindex="-1"])`)
  .join()

/** The elements that Tab reaches inside a container, in their order. */
export const focusableIn = (container: HTMLElement): HTMLElement[] =>
  [...container.querySelectorAll<HTMLElement>(stops)].filter(
    (element) => element.getClientRects().length > 0 || element === document.activeElement,
  )

/** Remembers who has the focus and returns the function that gives it back, or to what is left around it. */
export function keepFocus(): () => void {
  const before = document.activeElement
  const around: HTMLElement[] = []
  for (let element = before; element instanceof HTMLElement; element = element.parentElement) around.push(element)
  return () => {
    const target = around.find((element) => element.checkVisibility() && !element.matches(':disabled'))
    if (!target || target === document.body) return
    if (target !== before && !target.hasAttribute('tabindex')) target.tabIndex = -1
    target.focus({ preventScroll: target !== before })
  }
}

/** Whether an element keeps to the foot of the window while the page scrolls. A whole overlay isn't meant. */
function keepsToFoot(element: Element): boolean {
  const { position, bottom } = getComputedStyle(element)
  if (position !== 'sticky' && position !== 'fixed') return false
  return bottom !== 'auto' && element.clientHeight < innerHeight / 2
}

/** Lifts the toast above a field or buttons that stay at the foot of the window: they are what is needed next. */
export function standClear(toast: HTMLElement): void {
  // Where the page ends, they stand a little higher.
  const below = [12, 60]
    .flatMap((height) => document.elementsFromPoint(innerWidth / 2, innerHeight - height))
    .find((element) => !toast.contains(element) && keepsToFoot(element))
  const room = below ? innerHeight - below.getBoundingClientRect().top + 12 : 0
  toast.style.setProperty('--room', `${room}px`)
}

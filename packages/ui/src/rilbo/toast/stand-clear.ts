import { riseClear, type Span } from './rise-clear'

/** What may be needed next, and the stamp that has just come down. Of the rows of a list any other does as well. */
const needed = ':is(a[href], button, input, select, textarea):not(:disabled, [data-row]), .stamp'

/** Whether an element keeps to the foot of the window while the page scrolls. A whole overlay isn't meant. */
function keepsToFoot(element: Element): boolean {
  const { position, bottom } = getComputedStyle(element)
  if (position !== 'sticky' && position !== 'fixed') return false
  return bottom !== 'auto' && element.clientHeight < innerHeight / 2
}

/** Where the toast comes to rest. It may still be on its way there. */
function restOf(toast: HTMLElement): DOMRect {
  const { left = 0, top = 0 } = toast.offsetParent?.getBoundingClientRect() ?? {}
  return new DOMRect(left + toast.offsetLeft, top + toast.offsetTop, toast.offsetWidth, toast.offsetHeight)
}

/** Has the open dialog make room at its foot when the toast comes to lie over it. */
export function askForRoom(toast: HTMLElement): void {
  const dialog = document.querySelector<HTMLElement>('.overlay:not(.is-entering) .dialog')
  if (!dialog) return
  const { top, height } = restOf(toast)
  if (dialog.getBoundingClientRect().bottom <= top) return
  dialog.dataset.underToast = ''
  dialog.style.setProperty('--toast-height', `${height}px`)
  // It came into view before there was that room.
  dialog.querySelector('.stamp.is-landing')?.scrollIntoView({ block: 'nearest' })
}

/** Lifts the toast above everything under it that can be used, and above what stays at the foot of the window. */
export function standClear(toast: HTMLElement): void {
  const rest = restOf(toast)
  const middle = innerHeight / 2
  const inSight = (x: number, y: number) => document.elementsFromPoint(x, y).filter((hit) => !toast.contains(hit))

  // Where the page ends, they stand a little higher.
  const foot = [12, 60].flatMap((height) => inSight(innerWidth / 2, innerHeight - height)).find(keepsToFoot)
  const feet: readonly Span[] = foot ? [foot.getBoundingClientRect()] : []
  const used = [...document.querySelectorAll(needed)].flatMap((element) => {
    const box = element.getBoundingClientRect()
    const isNear = box.bottom > middle && box.top < rest.bottom && box.right > rest.left && box.left < rest.right
    // A dialog or a bar may lie over it.
    const isShown = () => element.contains(inSight(box.x + box.width / 2, box.y + box.height / 2)[0] ?? null)
    return isNear && isShown() ? [box] : []
  })
  const rise = riseClear(rest, [...feet, ...used], middle) || riseClear(rest, feet, 0)
  toast.style.setProperty('--rise', `${rest.top < middle ? 0 : rise}px`)
}

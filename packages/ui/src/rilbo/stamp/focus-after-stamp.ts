import type { MouseEventHandler } from 'react'

/** Where a decision is taken: the nearest building block that says so of itself. A round is looked for first: its items are boards themselves, and each gives way to the next. */
export const placeOfDecision = (from: Element | null): HTMLElement | null =>
  from?.closest<HTMLElement>('[data-round]') ?? from?.closest<HTMLElement>('[data-decision]') ?? null

/** After a stamp by key the focus goes where the person can go on: the button, the next one, or the outcome. */
export function focusAfterStamp(button: HTMLElement | null, place: HTMLElement | null): void {
  const target = button?.isConnected ? button : place?.checkVisibility() ? nextIn(place) : null
  target?.focus()
}

/** A press by key, or a form that is sent, may take its own button away, or all that stood around it. Then the focus goes on nearby, not at the top of the page. */
export function keepFocusAfter(press: Event | undefined): () => void {
  const isByKey = press instanceof SubmitEvent || (press instanceof MouseEvent && press.detail === 0)
  const places = isByKey && press.target instanceof Element ? placesAround(press.target) : []
  return () =>
    // What the press changes may be drawn a moment later than it is done.
    requestAnimationFrame(() =>
      setTimeout(() => {
        // Some only group what stands in them: without a box of their own they can't take the focus.
        const place = places.find((around) => around.checkVisibility())
        if (place && isFocusLost()) focusAfterStamp(null, place)
      }),
    )
}

/** For a button that its own press takes away. */
export const keepingFocus =
  (press: MouseEventHandler<HTMLButtonElement>): MouseEventHandler<HTMLButtonElement> =>
  (event) => {
    const goOn = keepFocusAfter(event.nativeEvent)
    press(event)
    goOn()
  }

/** A button that can't be pressed any more still counts as focused until the next paint. */
const isFocusLost = () => document.activeElement === document.body || document.activeElement?.matches(':disabled')

function placesAround(control: Element): HTMLElement[] {
  const place =
    control.closest<HTMLElement>('[data-round]') ??
    control.closest<HTMLElement>('[data-decision], tr, [role=dialog], main')
  return place ? [place, ...(place.parentElement ? placesAround(place.parentElement) : [])] : []
}

function nextIn(place: HTMLElement): HTMLElement {
  // What else could be stamped on a whole page has nothing to do with the press.
  if (place.id === 'main') return place
  const target =
    place.querySelector<HTMLElement>('[data-hold]:not(:disabled)') ??
    place.querySelector<HTMLElement>('[data-outcome]') ??
    place
  if (!target.matches('button, a, input, select, textarea, [tabindex]')) target.tabIndex = -1
  return target
}

/** The chosen thing and the sheet with its details, where that sheet lies under the work and not beside it. */
function apart(): { readonly chosen: HTMLElement; readonly details: HTMLElement } | undefined {
  const work = document.getElementById('main')
  const details = document.querySelector<HTMLElement>('.inspector')
  if (!work || !details || details.getBoundingClientRect().left >= work.getBoundingClientRect().right) return undefined
  return { chosen: work.querySelector<HTMLElement>('[aria-current="true"]:not([hidden] *)') ?? work, details }
}

/** Brings the details of what was chosen into view, if they are out of sight under the work. */
export const showDetails = (): void => {
  // Other details may only come with the next picture.
  requestAnimationFrame(() => {
    const details = apart()?.details
    details?.scrollIntoView({ block: 'start' })
    details?.focus({ preventScroll: true })
  })
}

/** The way back from there. */
export const showChosen = (): void => {
  const chosen = apart()?.chosen
  chosen?.scrollIntoView({ block: 'center' })
  chosen?.focus({ preventScroll: true })
}

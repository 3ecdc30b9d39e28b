const chosenIn = (work: HTMLElement): HTMLElement =>
  work.querySelector<HTMLElement>('[aria-current="true"]:not([hidden] *)') ?? work

/** The sheet that a choice fills: a conversation in the work, else the details beside it. */
const sheetOfChoice = (): HTMLElement | null => document.querySelector<HTMLElement>('[data-details]')

/** Brings what was chosen into view, if it lies out of sight under the choice and not beside it. */
export const showDetails = (): void => {
  // Other details may only come with the next picture.
  requestAnimationFrame(() => {
    const work = document.getElementById('main')
    const details = sheetOfChoice()
    if (!work || !details) return
    // Rows run on into the sheet beside them by a hair.
    const isBeside = details.getBoundingClientRect().left > chosenIn(work).getBoundingClientRect().right - 2
    if (isBeside) return
    details.scrollIntoView({ block: 'start' })
    details.focus({ preventScroll: true })
  })
}

/** A little more than the bar at the top, or a toast at the foot, takes from the window. */
const covered = 100

/** Whether all of it shows, and keeps that far from the edges of the window. */
export function isInView(element: Element, fromEdge = 0): boolean {
  const { top, bottom } = element.getBoundingClientRect()
  return top >= fromEdge && bottom <= innerHeight - fromEdge
}

function bringIntoView(row: Element): void {
  if (!isInView(row, covered)) row.scrollIntoView({ block: 'center' })
}

/**
 * The same for a record that a link named, or its card where a screen has no details. A screen that is about the record
 * itself, without a list, begins at its top.
 */
export const showDetailsOfLink = (): void => {
  const row = document.querySelector('#main [aria-current="true"]:not([hidden] *, [data-shows="here"] *)')
  if (!row) return
  if (sheetOfChoice()) showDetails()
  else if (row.matches('[data-row]')) bringIntoView(row)
}

/** Brings a record into view that was just added, and may stand anywhere in its list. */
const showRecord = (): void => {
  requestAnimationFrame(() => {
    const row = document.querySelector('#main [aria-current="true"]')
    if (row) bringIntoView(row)
    showDetails()
  })
}

/** Goes on in the details of a record that a button chose, wherever its row stands. The keys go on there too. */
export const goToDetails = (): void => {
  showRecord()
  requestAnimationFrame(() => sheetOfChoice()?.focus({ preventScroll: true }))
}

/** The way back from there. */
export const showChosen = (): void => {
  const work = document.getElementById('main')
  if (!work) return
  const chosen = chosenIn(work)
  chosen.scrollIntoView({ block: 'center' })
  chosen.focus({ preventScroll: true })
}

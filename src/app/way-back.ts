import type { RouterHistory } from '@tanstack/react-router'
import { isInView } from '../browser/show-details'

/** How far the window and the phone's main area are scrolled. */
interface Place {
  readonly page: number
  readonly main: number
  /** The link that led away from there. */
  readonly link: string | undefined
}

const main = () => document.getElementById('main')

const placeNow = (): Place => ({
  page: window.scrollY,
  main: main()?.scrollTop ?? 0,
  link: main()?.querySelector('a:focus')?.getAttribute('href') ?? undefined,
})

/** What stands above it may be longer or shorter by now. */
function showLink(href: string): void {
  const links = Array.from(main()?.querySelectorAll('a') ?? []).filter((link) => link.getAttribute('href') === href)
  if (!links.some((link) => isInView(link))) links[0]?.scrollIntoView({ block: 'center' })
}

/** A screen that comes back may need some pictures until it is as long as it was. */
const picturesToWait = 30

function goToPlace(place: Place, pictures = picturesToWait): void {
  window.scrollTo(0, place.page)
  main()?.scrollTo(0, place.main)
  const isThere = window.scrollY >= place.page - 1
  if (!isThere && pictures > 0) requestAnimationFrame(() => goToPlace(place, pictures - 1))
  else if (place.link) showLink(place.link)
}

/** How a screen was reached: by a link, or by Back and Forward, which lead to where one was. */
type Arrival = { readonly by: 'link' } | { readonly by: 'history'; readonly goToPlace: () => void }

/** Remembers the place on every entry of the history. What it returns tells of the last step, once. */
export function watchSteps(history: RouterHistory): () => Arrival | undefined {
  const places = new Map<number, Place>()
  let entry = history.location.state.__TSR_index
  let arrival: Arrival | undefined
  history.subscribe(({ location, action }) => {
    // The same entry with another selection.
    if (action.type === 'REPLACE') return
    places.set(entry, placeNow())
    entry = location.state.__TSR_index
    const place = places.get(entry) ?? { page: 0, main: 0, link: undefined }
    arrival = action.type === 'PUSH' ? { by: 'link' } : { by: 'history', goToPlace: () => goToPlace(place) }
  })
  return () => {
    const last = arrival
    arrival = undefined
    return last
  }
}

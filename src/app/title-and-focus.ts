import { correctAddress, getLanguage, makeTranslator, productNames, useLanguage } from '@kavold/ui'
import { useRouter } from '@tanstack/react-router'
import { useEffect, useState } from 'react'
import type { ScreenId } from '../browser/place'
import { showDetailsOfLink } from '../browser/show-details'
import { titleWords } from '../browser/titles.i18n'
import { applyDemoStateFromQuery } from '../states/demo-state'
import { watchSteps } from './way-back'

const documentTitle = (screen?: ScreenId): string =>
  screen ? `${makeTranslator(titleWords, getLanguage())(screen)}, ${productNames.parvi}` : productNames.parvi

/** Not one that is loaded again: by then its address also names a record that the screen chose by itself. */
const isFirstLoad = () =>
  performance.getEntriesByType('navigation').every((entry) => 'type' in entry && entry.type === 'navigate')

/** The first screen may still be on its way. */
function onceShown(show: () => void): void {
  if (document.querySelector('h1')) show()
  else requestAnimationFrame(() => onceShown(show))
}

/**
 * Names the page after its screen, and moves the focus to the heading of a screen that was just opened. A link to a
 * record brings its details into view, and Back leads to where one was.
 */
export function TitleAndFocus() {
  const router = useRouter()
  const language = useLanguage()
  // For as long as the page, as the router.
  const [takeArrival] = useState(() => watchSteps(router.history))

  // biome-ignore lint/correctness/useExhaustiveDependencies: the title is read in the language that is set by then
  useEffect(() => {
    const setTitle = () => {
      document.title = documentTitle(router.state.matches.at(-1)?.staticData.screen)
    }
    setTitle()
    return router.subscribe('onResolved', ({ fromLocation, toLocation, pathChanged }) => {
      setTitle()
      applyDemoStateFromQuery()
      correctAddress()
      const arrival = takeArrival()
      if (/[?&]embed=1(?=&|$)/.test(location.search)) return
      const namesRecord = 'id' in toLocation.search
      // A page that was just loaded begins at its top, with the link that skips the rail.
      if (!fromLocation) {
        if (namesRecord && isFirstLoad()) onceShown(showDetailsOfLink)
        return
      }
      if (!pathChanged && !arrival) return
      // With the next picture, for which the page is laid out anyway.
      requestAnimationFrame(() => {
        if (pathChanged) {
          window.scrollTo(0, 0)
          focusHeading()
        }
        if (arrival?.by === 'history') arrival.goToPlace()
        else if (namesRecord) showDetailsOfLink()
      })
    })
  }, [router, language])

  return null
}

function focusHeading(): void {
  // Some screens begin in a field, which has the focus by now.
  if (document.querySelector('#main :focus')) return
  const heading = document.querySelector('h1')
  heading?.setAttribute('tabindex', '-1')
  heading?.focus({ preventScroll: true })
}

import { correctAddress, getLanguage, makeTranslator, productNames, useLanguage } from '@kavold/ui'
import { useRouter } from '@tanstack/react-router'
import { useEffect } from 'react'
import type { ScreenId } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { applyDemoStateFromQuery } from '../states/demo-state'

const documentTitle = (screen?: ScreenId): string =>
  screen ? `${makeTranslator(titleWords, getLanguage())(screen)}, ${productNames.parvi}` : productNames.parvi

/** Names the page after its screen, and moves the focus to the heading of a screen that was just opened. */
export function TitleAndFocus() {
  const router = useRouter()
  const language = useLanguage()

  // biome-ignore lint/correctness/useExhaustiveDependencies: the title is read in the language that is set by then
  useEffect(() => {
    const setTitle = () => {
      document.title = documentTitle(router.state.matches.at(-1)?.staticData.screen)
    }
    setTitle()
    return router.subscribe('onResolved', ({ fromLocation, pathChanged }) => {
      setTitle()
      applyDemoStateFromQuery()
      correctAddress()
      // A page that was just loaded begins at its top, with the link that skips the rail.
      if (!fromLocation || !pathChanged || /[?&]embed=1(?=&|$)/.test(location.search)) return
      // With the next picture, for which the page is laid out anyway.
      requestAnimationFrame(() => {
        window.scrollTo(0, 0)
        // Some screens begin in a field, which has the focus by now.
        if (document.querySelector('#main :focus')) return
        const heading = document.querySelector('h1')
        heading?.setAttribute('tabindex', '-1')
        heading?.focus({ preventScroll: true })
      })
    })
  }, [router, language])

  return null
}

import { setLanguageLoader, useOverlay } from '@kavold/ui'
import { useEffect } from 'react'
import { loadFailedId } from './overlay-load-failed'
import { loadLanguage } from './words/load'

/** Fetches the words of a language that is chosen. When they are out of reach the old one stays, and the person is told. */
export function useLanguageLoader(): void {
  const { open } = useOverlay()
  useEffect(() => {
    setLanguageLoader(async (language) => {
      try {
        await loadLanguage(language)
      } catch (error) {
        open(loadFailedId, { language })
        throw error
      }
    })
  }, [open])
}

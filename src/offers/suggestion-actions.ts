import { useTexts } from '../blocks/format'
import { useRun } from '../data/react'
import type { SuggestionActions } from '../documents/sheet/positions-table'
import { offerEditorWords } from './offer-editor.i18n'

/** Says on the sheet of an offer where a suggested line comes from, and takes it over. */
export function useSuggestionActions(offerId: string): SuggestionActions {
  const { t, format } = useTexts(offerEditorWords)
  const run = useRun()
  return {
    sourceLabel: ({ suggestion }) => t('suggestionSource', { source: suggestion && format.text(suggestion.source) }),
    take: t('take'),
    takeLabel: ({ text }) => `${t('take')}: ${format.text(text)}`,
    onTake: ({ id, text }) =>
      void run(({ commands }) => commands.offers.takeSuggestion(offerId, id), {
        say: t('taken', { text: format.text(text) }),
      }),
  }
}

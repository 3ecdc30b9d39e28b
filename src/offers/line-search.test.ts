/*
 * Checks in each language that the examples quoted in the search field's placeholder really find
 * prices in the sample world.
 */
import { type Language, makeTranslator } from '@kavold/ui/core'
import { expect, test } from 'vitest'
import { sampleWorld } from '../data/sample'
import { priceMatches } from '../prices/price-matches'
import { offerEditorWords } from './offer-editor.i18n'

test.each<Language>(['en', 'de', 'tr'])('the search for lines names examples that find something: %s', (language) => {
  const t = makeTranslator(offerEditorWords, language)
  // The mark “ opens a quotation in English but closes it in German, so it appears in both sets.
  const examples = [...t('addLinePlaceholder').matchAll(/[“„](.+?)[”“]/g)].map(([, example = '']) => example)
  const found = examples.map((example) =>
    priceMatches(sampleWorld().priceBook, example, ({ name, kind }) => `${name[language]} ${t(`kind_${kind}`)}`),
  )
  // Without this count, a placeholder without quotes would pass, as the loop would have nothing to
  // check.
  expect(examples).toHaveLength(2)
  for (const matches of found) expect(matches).not.toEqual([])
})

/*
 * Runs every kind of trail event through describeTrailEvent and goesOn in English and Turkish, and
 * expects no result to begin with a capital.
 */
import { type Language, makeTranslator } from '@kavold/ui/core'
import { expect, test } from 'vitest'
import { makeFormat } from '../blocks/format'
import { type TrailFacts, trailKinds } from '../data/records/lines'
import { trailWords } from '../documents/trail/trail.i18n'
import { describeTrailEvent } from '../documents/trail/trail-event'
import { goesOn } from './goes-on'

/**
 * From no facts to many, so that the different wordings of one kind are reached. Each kind is
 * described four times per language.
 */
const facts: readonly TrailFacts[] = [
  {},
  { address: '' },
  { address: '1@2', invoice: 1, pdf: 1, part: 1, daysBeforeDue: 1 },
  { address: '1@2', validUntil: '2026-10-05', undone: '1' },
]

// Names and German nouns stay large. Here the name is a digit.
test.each<Language>(['en', 'tr'])('no sentence of a trail begins large after a comma: %s', (language) => {
  const context = { people: new Map(), me: '', format: makeFormat(language) }
  const bodies = trailKinds.flatMap((kind) =>
    facts.map(
      (told) =>
        describeTrailEvent({ at: '', kind, by: '1', facts: told }, makeTranslator(trailWords, language), context).body,
    ),
  )
  // Bodies that aren't strings are skipped, and a leading "Tuvi" is allowed because it is a name.
  // \p{Lu} also catches capitals beyond A to Z, such as the Turkish İ.
  const large = bodies.filter((body) => typeof body === 'string' && /^(?!Tuvi)\p{Lu}/u.test(goesOn(body, language)))
  // Comparing sets makes a failure print each offending sentence once, not once per set of facts.
  expect(new Set(large)).toEqual(new Set())
})

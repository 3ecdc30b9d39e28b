/*
 * Checks the texts that personFacts gives for a role and its rights. Each row builds a small world
 * with the owner and one person, asks in English, and compares the `dd` values in their order.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import type { Right, Role } from '../data/records/people'
import { owner, personWith, smallWorld } from '../data/store/testing'
import { personFacts } from './person-facts'
import { teamWords } from './team.i18n'

// The texts follow the order of the rights in personFacts, not the order given here: `capture,
// match` is told as "match payments and photograph receipts".
it.each<[Role, readonly Right[], readonly string[]]>([
  [
    'journeyman',
    ['send', 'capture'],
    ['Write and send offers on the phone, photograph receipts', 'Prices from Services and prices, no margins'],
  ],
  ['journeyman', ['match', 'seeMargins'], ['match payments', 'Prices, purchase prices and margins']],
  [
    'trainee',
    ['capture'],
    ['Photograph receipts, help write offer drafts', 'send, issue, match', 'Prices, no margins'],
  ],
  [
    'trainee',
    ['capture', 'match'],
    ['match payments and photograph receipts', 'send offers and issue invoices', 'Prices, no margins'],
  ],
  ['trainee', [], ['nothing yet', 'send, issue, match', 'Prices, no margins']],
  ['office', [], ['nothing yet', 'Margins and purchase prices']],
])('tells what a %s with the rights %j may do and see', (role, rights, told) => {
  const person = personWith('p-a', rights, { role })
  // Without a stand there is no sign-in and no waiting photo to tell of.
  const around = {
    world: smallWorld({ people: [owner, person] }),
    stand: undefined,
    viewer: owner.id,
    t: makeTranslator(teamWords, 'en'),
    format: makeFormat('en'),
  }
  // The whole list is compared, so an extra row for a phone, a job or an absence would fail too.
  expect(personFacts(person, around).map(({ dd }) => dd)).toEqual(told)
})

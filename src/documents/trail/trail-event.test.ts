/*
 * Checks the wording of trail events on three levels: single entries against exact English texts,
 * the order of the rendered timeline, and the small first letter of bodies. The first and last
 * call describeTrailEvent directly with a hand-made context. The middle one renders DocumentTrail
 * to markup and reads its texts through textOf.
 */
import { type Language, makeTranslator } from '@kavold/ui'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import { type TrailEntry, type TrailFacts, trailKinds } from '../../data/records/lines'
import { owner } from '../../data/store/testing'
import { textOf } from '../testing'
import { DocumentTrail } from './document-trail'
import { trailWords } from './trail.i18n'
import { describeTrailEvent } from './trail-event'

/**
 * The map turns p-ea into Elif, while Kim is no key in it and so comes through as recorded.
 */
const ctx = { people: new Map([['p-ea', { ...owner, name: 'Elif' }]]), me: 'p-rv', format: makeFormat('en') }
const at = '2026-10-05T09:00'

// Each row gives an entry without its time, then the expected light, title and body. An empty
// address reads as handed over, while a missing one drops the delivery from the sentence. The row
// with only n: 7 shows the defaults, computer and 0 minutes.
it.each<[Omit<TrailEntry, 'at'>, string, string, string | undefined]>([
  [{ kind: 'drafted' }, 'none', 'Draft created', undefined],
  [{ kind: 'drafted', by: 'p-ea', facts: { offer: 'AN-1' } }, 'none', 'Draft from the offer AN-1', 'by Elif'],
  [
    { kind: 'sent', by: 'p-ea', facts: { version: 1, checksum: 'a' } },
    'wait',
    'Sent',
    'preview seen by Elif. Version 1, checksum a',
  ],
  [
    { kind: 'sent', by: 'p-ea', facts: { invoice: 1, address: 'b@c', checksum: 'a' } },
    'wait',
    'Sent',
    'preview seen by Elif, delivered to b@c. Checksum a',
  ],
  [
    { kind: 'sent', by: 'p-ea', facts: { invoice: 1, address: '', checksum: 'a' } },
    'wait',
    'Handed over',
    'preview seen by Elif, no e-mail address known. Checksum a',
  ],
  [
    { kind: 'opened', facts: { n: 3, device: 'phone', minutes: 1, looked: 'option' } },
    'none',
    'Opened for the third time',
    'phone, 1 minute, looked at the optional line',
  ],
  [{ kind: 'opened', facts: { n: 7 } }, 'none', 'Opened for the 7th time', 'computer, 0 minutes'],
  [
    { kind: 'confirmed', by: 'Kim', facts: { evidenceClass: 'C', version: 2 } },
    'sign',
    'Confirmed',
    'Kim, class C, version 2',
  ],
  [
    { kind: 'confirmed', by: 'Kim', facts: { offer: 'AN-1', version: 2 } },
    'ok',
    'Offer confirmed',
    'Kim, AN-1, version 2',
  ],
  [{ kind: 'issued', facts: { checksum: 'a', replaces: 'R-1' } }, 'ok', 'Issued', 'checksum a. Replaces R-1'],
  [
    { kind: 'reminderSent', by: 'p-ea', facts: { step: 'first' } },
    'ok',
    '1st reminder sent',
    'by Elif, after the preview',
  ],
  [{ kind: 'paid', facts: { daysBeforeDue: 6 } }, 'ok', 'Paid', '6 days before the due date'],
  [{ kind: 'matched', by: 'p-ea', facts: { part: 500 } }, 'ok', 'Matched', 'part payment of €5.00, by Elif'],
  [{ kind: 'matched', by: 'p-ea', facts: { undone: 'twice' } }, 'wait', 'Match undone', 'by Elif. Reason: twice'],
])('%j', (entry, s, title, body) => {
  // The context has no remindedByHand, so the reminder row gets the title of a mailed one.
  const told = describeTrailEvent({ at, ...entry }, makeTranslator(trailWords, 'en'), ctx)
  expect([told.s, told.title, told.body]).toEqual([s, title, body])
})

it('tells the newest first, and events of one moment in their order', () => {
  // Listed oldest first, so the test fails without sorting. The due entry has a date but no time
  // and must land below the ten o'clock events of its day.
  const events: readonly TrailEntry[] = [
    { at: '2026-10-01T08:00', kind: 'issued' },
    { at: '2026-10-02', kind: 'due' },
    { at: '2026-10-02T10:00', kind: 'viewed' },
    { at: '2026-10-02T10:00', kind: 'matched' },
  ]
  const text = textOf(DocumentTrail, { events, label: 'History', ctx })
  const titles = ['Viewed', 'Matched', 'Due', 'Issued']
  expect(text.match(/Viewed|Matched|Due|Issued/g)).toEqual(titles)
  // The bars show that date, title and body are neighbouring elements. The date-only stamp appears
  // without a clock time, and the body has its capital because DocumentTrail adds it.
  expect(text).toContain('|2 Oct|Due|Payment term')
})

/**
 * Each set is paired with every kind, whether or not the kind reads those facts. Between them they
 * reach all four returns of sentBody: no address, an empty one, one on an invoice, and one without
 * an invoice.
 */
const told: readonly TrailFacts[] = [
  {},
  { address: '' },
  { address: '1@2', invoice: 1, pdf: 1, part: 1, daysBeforeDue: 1 },
  { address: '1@2', validUntil: '2026-10-05', undone: '1' },
]

// Names and German nouns stay large. Here the name is a digit.
it.each<Language>(['en', 'tr'])('begins no sentence large that may go on after a comma: %s', (language) => {
  const t = makeTranslator(trailWords, language)
  const context = { people: new Map(), me: '', format: makeFormat(language) }
  const bodies = trailKinds.flatMap((kind) =>
    told.map((facts) => describeTrailEvent({ at, kind, by: '1', facts }, t, context).body),
  )
  // Missing bodies and nodes are passed over. The u flag makes \p{Lu} match capitals beyond A to
  // Z, and comparing with an empty list prints the offending bodies on failure.
  expect(bodies.filter((body) => typeof body === 'string' && /^(?!Tuvi)\p{Lu}/u.test(body))).toEqual([])
})

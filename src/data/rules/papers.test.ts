/*
 * Checks the folder of papers: adding one, confirming its dates, replacing it by a newer version,
 * and the steps that depend on its state. One paper, added at the top on 2026-10-05, is the
 * starting point, and `withPaper` puts a varied copy of it into a fresh world.
 */
import { describe, expect, it, test } from 'vitest'
import type { Paper } from '../records/papers'
import { owner, run, smallWorld } from '../store/testing'
import { text3Same } from '../values/text3'
import { addPaper, confirmPaper, followPaper, replacePaper, sendPaperRenewal, setPaperOnProfile } from './papers'

const input = { title: 'Prüfung', issuer: 'Innung', issuedOn: '2026-10-01', validUntil: '2027-09-30' }
const added = run(smallWorld(), (ctx) => addPaper(ctx, owner.id, input))
const withPaper = (more: Partial<Paper>) => smallWorld({ papers: [{ ...added.value, ...more }] })

describe('a new paper', () => {
  it('is confirmed at once and gets an id and a file name of its own', () => {
    expect(added.value).toMatchObject({
      id: 'pp-pruefung',
      file: { name: 'pruefung.pdf' },
      confirmed: { by: owner.id },
    })
    // The title is the same, so the id gets a -2. Without an expiry the paper says so in its note
    // and is shown by year.
    const second = run(added.world, (ctx) => addPaper(ctx, owner.id, { ...input, validUntil: null })).value
    expect(second).toMatchObject({
      id: 'pp-pruefung-2',
      shown: 'year',
      note: { en: 'No expiry is printed on the paper' },
    })
  })

  // Tidying turns the blank title into an empty one. 2026-02-30 has the right form but is no day
  // of the calendar, and 2026-09-30 lies one day before the paper was issued.
  it.each([
    [{ title: ' ' }, 'name'],
    [{ issuer: '' }, 'issuer'],
    [{ issuedOn: '2026-02-30' }, 'date'],
    [{ validUntil: '2026-09-30' }, 'validity'],
  ])('is refused with %j', (change, what) => {
    expect(() => run(smallWorld(), (ctx) => addPaper(ctx, owner.id, { ...input, ...change }))).toThrow(
      `missing {"what":"${what}"}`,
    )
  })
})

test('a replaced paper keeps its versions and loses what was true only of the last one', () => {
  const replace = (world: typeof added.world, issuedOn: string, validUntil: string | null) =>
    run(world, (ctx) => replacePaper(ctx, owner.id, 'pp-pruefung', { issuedOn, validUntil }))
  const world = withPaper({
    follow: true,
    renewal: { stage: 'applied', draftedOn: '2026-10-01', to: 'Innung', letter: text3Same('Bitte') },
    renewalNote: text3Same('Entwurf seit {draftedOn}'),
    note: text3Same('Kopie im Ordner'),
  })
  const endless = replace(world, '2026-10-02', null)
  // Watching needs an expiry, and the renewal and the remark on it belonged to the version that
  // goes.
  for (const gone of ['follow', 'renewal', 'renewalNote']) expect(endless.value).not.toHaveProperty(gone)
  // A note of the paper's own wins over the standard one, which fills in where there was none, as
  // in the next line.
  expect(endless.value.note?.de).toBe('Kopie im Ordner')
  expect(replace(added.world, '2026-10-02', null).value.note?.en).toBe('No expiry is printed on the paper')

  // Issued and ending on the same day is allowed. A paper that gains an expiry loses its note,
  // even one of its own.
  const dated = replace(endless.world, '2026-10-03', '2026-10-03').value
  expect(dated).not.toHaveProperty('note')
  // The version replaced last comes first.
  expect(dated.previous).toMatchObject([
    { issuedOn: '2026-10-02', validUntil: null, replacedOn: '2026-10-05' },
    { issuedOn: '2026-10-01', validUntil: '2027-09-30', replacedOn: '2026-10-05' },
  ])
})

test('a paper does only what its state allows', () => {
  // Taking `confirmed` out leaves a paper whose dates nobody has confirmed yet.
  const { confirmed, ...read } = added.value
  const unconfirmed = smallWorld({ papers: [read] })
  const id = 'pp-pruefung'
  expect(() => run(unconfirmed, (ctx) => setPaperOnProfile(ctx, owner.id, id, true))).toThrow('"light":"unk"')
  // Usability matters for putting a paper on the profile, not for taking it off.
  expect(run(unconfirmed, (ctx) => setPaperOnProfile(ctx, owner.id, id, false)).value.onProfile).toBe(false)
  const confirmedNow = run(unconfirmed, (ctx) => confirmPaper(ctx, owner.id, id)).world
  expect(() => run(confirmedNow, (ctx) => confirmPaper(ctx, owner.id, id))).toThrow('"state":"confirmed"')
  expect(run(confirmedNow, (ctx) => setPaperOnProfile(ctx, owner.id, id, true)).value.onProfile).toBe(true)

  expect(() => run(withPaper({ validUntil: null }), (ctx) => followPaper(ctx, id, true))).toThrow('"state":"noExpiry"')
  expect(() => run(added.world, (ctx) => sendPaperRenewal(ctx, owner.id, id))).toThrow('"state":"noRenewal"')
  const renewal = { stage: 'draft', draftedOn: '2026-10-01', to: 'Innung', letter: text3Same('Bitte') } as const
  // Comparing the whole renewal shows that the address and the letter of the draft stay as they
  // were.
  expect(run(withPaper({ renewal }), (ctx) => sendPaperRenewal(ctx, owner.id, id)).value.renewal).toEqual({
    ...renewal,
    stage: 'applied',
    appliedOn: '2026-10-05',
  })
})

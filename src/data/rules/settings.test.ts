/*
 * Runs the settings rules on a small world whose today is 2026-10-05 and looks at the returned
 * value, the world afterwards or the error. The document tests go through `save`, which lays a few
 * changes over `unchanged`, so each case names only what differs. Setup and text blocks call their
 * rules directly.
 */
import { expect, test } from 'vitest'
import type { DocumentSettings, VatPeriod, Workspace } from '../records/workspace'
import { DomainError } from '../store/errors'
import { owner, personWith, run, smallWorld, trainee } from '../store/testing'
import { text3, text3Same } from '../values/text3'
import { applySetup, saveDocumentSettings, saveTextBlock } from './settings'

/**
 * These values agree with the workspace that smallWorld builds, which the test of unchanged
 * settings relies on. A different default there would make that save count as a change.
 */
const unchanged: DocumentSettings = {
  layout: 'left',
  color: 'black',
  tagline: text3Same('Strom'),
  paymentDays: 14,
  vat: 'regular',
  vatFrom: '2026-10-05',
  blocksOn: {},
}
const block = (id: string) => ({ id, title: text3Same(id), text: text3Same(id), onByDefault: true })

const save = (changes: Partial<DocumentSettings>, workspace: Partial<Workspace> = {}, by = owner.id) =>
  run(smallWorld({ workspace, settings: { textBlocks: [block('zeit'), block('gilt')] } }), (ctx) =>
    saveDocumentSettings(ctx, by, { ...unchanged, ...changes }),
  )

test('working alone needs an empty office; guests may stay', () => {
  const guest = personWith('p-kl', [], { guest: { organisation: 'Kanzlei', since: '2020-01-01' } })
  // Each call builds a fresh world, so the first, successful setup cannot affect the second.
  const apply = (people: readonly (typeof owner)[]) =>
    run(smallWorld({ people }), (ctx) => applySetup(ctx, owner.id, { size: 'alone', template: 'care' })).value
  expect(apply([owner, guest])).toMatchObject({ size: 'alone', template: 'care' })
  // The trainee is a person other than the owner and no guest, which is enough to refuse working
  // alone.
  expect(() => apply([owner, trainee])).toThrow(new DomainError('state', { what: 'people', state: 'team' }))
})

test('saving unchanged document settings changes nothing', () => {
  const { world } = save({})
  const before = smallWorld({ settings: { textBlocks: [block('zeit'), block('gilt')] } })
  // The scheme is the one in force, so vatFrom plays no part, and an empty blocksOn leaves both
  // defaults alone.
  expect(world.workspace).toEqual(before.workspace)
  expect(world.settings).toEqual(before.settings)
})

// Both ends of the range count as valid: 0 and 90 pass, while 91 is one too many and 2.5 is not a
// whole number.
test.each([
  [0, true],
  [90, true],
  [91, false],
  [2.5, false],
  [-1, false],
])('payment within %d days: %s', (paymentDays, fine) => {
  if (fine) expect(save({ paymentDays }).value.paymentDays).toBe(paymentDays)
  else expect(() => save({ paymentDays })).toThrow(new DomainError('invalid', { what: 'days' }))
})

test('a new letterhead holds from today on and replaces what was planned', () => {
  const head = { layout: 'left', color: 'black', tagline: text3Same('Strom') } as const
  const letterhead = [
    { ...head, from: '2015-01-01' },
    { ...head, from: '2027-01-01', color: 'graphite' as const },
  ]
  // The input equals the head in force on 5 October, so the list comes back whole, with the
  // graphite entry planned for 2027.
  expect(save({}, { letterhead }).value.letterhead).toEqual(letterhead)
  // One changed tagline is enough: the entry of 2015 stays as history, the one of 2027 goes, and a
  // new one starts today.
  expect(save({ tagline: text3('Strom', 'Power', 'Strom') }, { letterhead }).value.letterhead).toEqual([
    letterhead[0],
    { ...head, from: '2026-10-05', tagline: text3('Strom', 'Power', 'Strom') },
  ])
})

const regular: VatPeriod = { from: '2015-01-01', scheme: 'regular' }
// Each row gives a name, the stored history, the changed input and the expected history. Where the
// input is empty, `unchanged` asks for 'regular', the scheme in force, so a planned 'small'
// disappears. In the last row the only entry starts after today and still survives, because it
// counts as the one in force.
test.each<[string, readonly VatPeriod[], Partial<DocumentSettings>, readonly VatPeriod[]]>([
  [
    'planned for later',
    [regular],
    { vat: 'small', vatFrom: '2026-11-01' },
    [regular, { from: '2026-11-01', scheme: 'small' }],
  ],
  ['taken back', [regular, { from: '2026-11-01', scheme: 'small' }], {}, [regular]],
  [
    'moved',
    [regular, { from: '2026-11-01', scheme: 'small' }],
    { vat: 'small', vatFrom: '2027-01-01' },
    [regular, { from: '2027-01-01', scheme: 'small' }],
  ],
  [
    'kept when it only begins later',
    [{ from: '2027-01-01', scheme: 'regular' }],
    {},
    [{ from: '2027-01-01', scheme: 'regular' }],
  ],
])('the VAT scheme is %s', (_, history, changes, expected) => {
  expect(save(changes, { vat: { history } }).value.vat.history).toEqual(expected)
})

test('the VAT scheme never changes backwards, and only the owner changes it', () => {
  // One day before today is already too early; the rows above show that later dates are accepted.
  expect(() => save({ vat: 'small', vatFrom: '2026-10-04' })).toThrow(
    new DomainError('past', { what: 'vat', from: '2026-10-04', today: '2026-10-05' }),
  )
  expect(() => save({}, {}, trainee.id)).toThrow(
    new DomainError('forbidden', { by: trainee.id, right: 'owner', what: 'settings' }),
  )
})

test('text blocks keep their place, their default and free ids', () => {
  // Only 'gilt' is named in blocksOn, so 'zeit' keeps its default and the order stays.
  expect(save({ blocksOn: { gilt: false } }).world.settings.textBlocks).toEqual([
    block('zeit'),
    { ...block('gilt'), onByDefault: false },
  ])
  const world = smallWorld({ settings: { textBlocks: [block('tb-3'), block('zeit')] } })
  // An absent id is left out of the input altogether, which makes the call create a block instead
  // of changing one.
  const write = (id?: string, title = text3(' Neu ', '', 'Yeni')) =>
    run(world, (ctx) =>
      saveTextBlock(ctx, owner.id, { ...(id && { id }), title, text: text3Same('Text'), onByDefault: false }),
    )
  // 'tb-3' is taken, so the new block becomes 'tb-4'. The title loses its outer spaces, and its
  // empty second language takes over the German 'Neu'.
  expect(write().value).toEqual({
    id: 'tb-4',
    title: text3('Neu', 'Neu', 'Yeni'),
    text: text3Same('Text'),
    onByDefault: false,
  })
  // The rewritten block stays in first place instead of moving to the end.
  expect(write('tb-3').world.settings.textBlocks.map(({ title }) => title.de)).toEqual(['Neu', 'zeit'])
  expect(() => write('tb-9')).toThrow(new DomainError('notFound', { what: 'block', id: 'tb-9' }))
  // A title in another language does not make up for a missing German one.
  expect(() => write('tb-3', text3('', 'New', ''))).toThrow(new DomainError('missing', { what: 'block' }))
})

import { expect, test } from 'vitest'
import type { Profile, ProfileDraft } from '../records/profile'
import { DomainError } from '../store/errors'
import { owner, run, smallWorld, trainee } from '../store/testing'
import { text3, text3Same } from '../values/text3'
import { profileChanges } from '../views/profile/profile-changes'
import { paper } from '../views/testing-records'
import { publishProfile, saveProfileDraft } from './profile'

const draft: ProfileDraft = {
  line: text3Same('Elektro'),
  about: text3Same('Seit 2015'),
  hours: text3Same('Mo bis Fr'),
  services: ['sv-light'],
  areas: [],
  showRate: false,
  showAnswer: false,
  phone: '0221 1000',
  form: { place: true, photos: false, callback: false, date: false },
}
const profile: Partial<Profile> = {
  catalogue: {
    services: [{ id: 'sv-light', icon: 'sun', title: text3Same('Licht'), line: text3Same('') }],
    areas: [{ id: 'ar-koeln', name: 'Köln' }],
  },
  draft,
  live: { ...draft, papers: [], at: '2026-09-01T10:00', by: owner.id },
}

test('a draft is completed before it is kept, and refused while the page would lack something', () => {
  const world = smallWorld({ profile })
  const save = (changes: Partial<ProfileDraft>, by = owner.id) =>
    run(world, (ctx) => saveProfileDraft(ctx, by, { ...draft, ...changes })).value.draft

  expect(save({ about: text3(' Neu ', '', ' '), phone: ' 1 ' })).toEqual({
    ...draft,
    about: text3Same('Neu'),
    phone: '1',
  })
  expect(() => save({}, trainee.id)).toThrow(new DomainError('forbidden', { by: trainee.id, right: 'send' }))
  expect(() => save({ about: text3(' ', 'Us', '') })).toThrow(new DomainError('missing', { what: 'about' }))
  expect(() => save({ phone: ' ' })).toThrow(new DomainError('missing', { what: 'phone' }))
  expect(() => save({ areas: ['ar-bonn'] })).toThrow(new DomainError('notFound', { what: 'area', id: 'ar-bonn' }))
})

test('publishing again needs a difference, and a paper marked for the page is one', () => {
  const publish = (world: ReturnType<typeof smallWorld>) => run(world, (ctx) => publishProfile(ctx, owner.id))
  expect(() => publish(smallWorld({ profile }))).toThrow(
    new DomainError('state', { what: 'profile', state: 'published' }),
  )
  const withPaper = smallWorld({ profile, papers: [paper()] })
  expect(profileChanges(withPaper, draft)).toEqual([{ kind: 'paper', id: 'pp-a', added: true }])
  const { world } = publish(withPaper)
  expect(world.profile.live).toEqual({ ...draft, papers: ['pp-a'], at: '2026-10-05T09:01', by: owner.id })
  expect(profileChanges(world, draft)).toEqual([])
  expect(publish(smallWorld({ profile: { ...profile, live: null } })).value.live).toMatchObject({ papers: [] })
})

test('the differences come in the order of the page', () => {
  const changed = {
    ...draft,
    hours: text3('Mo bis Fr', 'Mon to Fri', 'Mo bis Fr'),
    showRate: true,
    form: { ...draft.form, date: true },
    services: [],
    areas: ['ar-koeln'],
  }
  expect(profileChanges(smallWorld({ profile }), changed)).toEqual([
    { kind: 'hours' },
    { kind: 'showRate' },
    { kind: 'form' },
    { kind: 'service', id: 'sv-light', added: false },
    { kind: 'area', id: 'ar-koeln', added: true },
  ])
})

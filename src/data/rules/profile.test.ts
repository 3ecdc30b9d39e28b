import { expect, test } from 'vitest'
import type { Profile, ProfileDraft } from '../records/profile'
import { DomainError } from '../store/errors'
import { owner, run, smallWorld, trainee } from '../store/testing'
import { customer } from '../store/testing-records'
import { text3, text3Same } from '../values/text3'
import { profileChanges } from '../views/profile-changes'
import { paper } from '../views/testing-records'
import { type ProfileRequest, publishProfile, saveProfileDraft, submitRequest } from './profile'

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
    services: [{ id: 'sv-light', icon: 'bulb', title: text3Same('Licht'), line: text3Same('') }],
    areas: [{ id: 'ar-koeln', name: 'Köln' }],
  },
  draft,
  live: { ...draft, papers: [], at: '2026-09-01T10:00', by: owner.id },
}
const request: ProfileRequest = { name: 'Bea Blum', email: '', organisation: '', place: '', text: 'Licht im Flur.' }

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

test.each<[string, Partial<ProfileRequest>, string]>([
  ['by address, whatever the organisation', { email: ' ADA@Adler.example ', organisation: 'Andere AG' }, 'c-a'],
  ['by organisation', { organisation: ' adler  gmbh ' }, 'c-a'],
  ['by name, without an organisation', { name: 'Adler GmbH' }, 'c-a'],
  ['as somebody new', {}, 'c-bea-blum'],
])('a visitor is found %s', (_, typed, customerId) => {
  // The second contact has no address, as a visitor without one must not match.
  const [ada] = customer().contacts
  const silent = { id: 'k-b', name: 'B', initials: 'B', role: text3Same(''), email: '' }
  const known = customer({ contacts: ada ? [ada, silent] : [] })
  const { value, world } = run(smallWorld({ profile, customers: [known] }), (ctx) =>
    submitRequest(ctx, { ...request, ...typed }),
  )
  expect(value.customerId).toBe(customerId)
  expect(world.customers.get('c-a')).toEqual(known)
})

test('a request keeps all that the visitor typed and becomes a job request', () => {
  const text = 'Bitte das Licht erneuern! Es flackert seit Tagen.'
  const { value, world } = run(smallWorld({ profile }), (ctx) =>
    submitRequest(ctx, { ...request, email: 'Bea@Blum.example', place: 'Ringstraße 1, 50667 Köln', text }),
  )
  expect(value).toEqual({
    id: 'pq-bitte-das-licht-erneuern',
    on: '2026-10-05',
    customerId: 'c-bea-blum',
    text: text3Same(text),
    jobId: 'j-bitte-das-licht-erneuern',
    name: 'Bea Blum',
    email: 'bea@blum.example',
    place: 'Ringstraße 1, 50667 Köln',
  })
  expect(world.profile.inquiries).toEqual([value])
  expect(world.customers.get('c-bea-blum')).toMatchObject({
    kind: 'private',
    street: 'Ringstraße 1',
    city: '50667 Köln',
    contacts: [{ name: 'Bea Blum', email: 'bea@blum.example' }],
  })
  expect(world.jobs.get('j-bitte-das-licht-erneuern')).toMatchObject({
    title: text3Same('Bitte das Licht erneuern!'),
    stage: 'request',
    origin: 'profile',
  })
})

test('an inquiry never takes the id of an earlier one whose job is gone', () => {
  const earlier = { id: 'pq-licht-im-flur', on: '2026-09-01', customerId: 'c-a', text: text3Same('Licht im Flur.') }
  const { world } = run(smallWorld({ profile: { ...profile, inquiries: [earlier] } }), (ctx) =>
    submitRequest(ctx, request),
  )
  expect(world.profile.inquiries.map(({ id }) => id)).toEqual(['pq-licht-im-flur-2', 'pq-licht-im-flur'])
})

test('no request without a page, a name or a text', () => {
  const submit = (typed: Partial<ProfileRequest>, live = profile.live ?? null) =>
    run(smallWorld({ profile: { ...profile, live } }), (ctx) => submitRequest(ctx, { ...request, ...typed }))
  expect(() => submit({}, null)).toThrow(new DomainError('state', { what: 'profile', state: 'unpublished' }))
  expect(() => submit({ name: ' ' })).toThrow(new DomainError('missing', { what: 'name' }))
  expect(() => submit({ text: ' ' })).toThrow(new DomainError('missing', { what: 'text' }))
})

import { expect, test } from 'vitest'
import type { ProfileLive } from '../records/profile'
import { DomainError } from '../store/errors'
import { owner, run, smallWorld } from '../store/testing'
import { customer } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { type ProfileRequest, submitRequest } from './profile-requests'

const published = { live: { ...smallWorld().profile.draft, papers: [], at: '2026-09-01T10:00', by: owner.id } }
const request: ProfileRequest = { name: 'Bea Blum', email: '', organisation: '', place: '', text: 'Licht im Flur.' }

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
  const { value, world } = run(smallWorld({ profile: published, customers: [known] }), (ctx) =>
    submitRequest(ctx, { ...request, ...typed }),
  )
  expect(value.customerId).toBe(customerId)
  expect(world.customers.get('c-a')).toEqual(known)
})

test('a request keeps all that the visitor typed and becomes a job request', () => {
  const text = 'Bitte das Licht erneuern! Es flackert seit Tagen.'
  const { value, world } = run(smallWorld({ profile: published }), (ctx) =>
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

test.each([
  ['Licht im Flur. Danke.', 'Licht im Flur'],
  [`${'a'.repeat(90)}.`, `${'a'.repeat(77)}...`],
])('the job is called by the first sentence, without its full stop: %s', (text, title) => {
  const { value, world } = run(smallWorld({ profile: published }), (ctx) => submitRequest(ctx, { ...request, text }))
  expect(world.jobs.get(value.jobId)?.title).toEqual(text3Same(title))
})

test('an inquiry never takes the id of an earlier one whose job is gone', () => {
  const earlier = { id: 'pq-licht-im-flur', on: '2026-09-01', customerId: 'c-a', text: text3Same('Licht im Flur.') }
  const { world } = run(smallWorld({ profile: { ...published, inquiries: [earlier] } }), (ctx) =>
    submitRequest(ctx, request),
  )
  expect(world.profile.inquiries.map(({ id }) => id)).toEqual(['pq-licht-im-flur-2', 'pq-licht-im-flur'])
})

test('no request without a page, a name or a text', () => {
  const submit = (typed: Partial<ProfileRequest>, live: ProfileLive | null = published.live) =>
    run(smallWorld({ profile: { live } }), (ctx) => submitRequest(ctx, { ...request, ...typed }))
  expect(() => submit({}, null)).toThrow(new DomainError('state', { what: 'profile', state: 'unpublished' }))
  expect(() => submit({ name: ' ' })).toThrow(new DomainError('missing', { what: 'name' }))
  expect(() => submit({ text: ' ' })).toThrow(new DomainError('missing', { what: 'text' }))
})

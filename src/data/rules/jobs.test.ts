/*
 * Checks how a request gets its id and how an offer takes over the request's job.
 */
import { expect, it, test } from 'vitest'
import { owner, run, smallWorld } from '../store/testing'
import { bankLine, customer, job } from '../store/testing-records'
import { noteRequest, startOffer } from './jobs'

// The rows cover a dropped accented letter, a title that leaves no usable character, an id that is
// already taken, and a slug cut from 60 characters to 40.
it.each([
  ['Café Nord', 'j-caf-nord'],
  ['!!!', 'j-anfrage'],
  ['Beleuchtung', 'j-beleuchtung-2'],
  ['x'.repeat(60), `j-${'x'.repeat(40)}`],
])('names the request "%s"', (title, id) => {
  const world = smallWorld({ customers: [customer()], jobs: [job({ id: 'j-beleuchtung' })] })
  const { value } = run(world, (ctx) => noteRequest(ctx, { customerId: 'c-a', title, origin: 'phone' }))
  expect(value).toMatchObject({ id, stage: 'request', receivedOn: '2026-10-05' })
})

test('a request never inherits what came in for a job that is gone', () => {
  // The bank line still points to j-licht although no such job exists. A new request under that id
  // would pick up the old prepayment, so it has to become j-licht-2.
  const match = { kind: 'prepayment', jobId: 'j-licht', by: owner.id, at: '2026-09-01T09:00' } as const
  const world = smallWorld({ customers: [customer()], bank: [bankLine({ state: 'matched', match })] })
  const { value } = run(world, (ctx) => noteRequest(ctx, { customerId: 'c-a', title: 'Licht', origin: 'phone' }))
  expect(value.id).toBe('j-licht-2')
})

test('the request becomes the job of its offer', () => {
  const request = job()
  const world = smallWorld({ customers: [customer()], jobs: [request] })
  const { value, world: after } = run(world, (ctx) => startOffer(ctx, 'j-a'))
  expect(value).toMatchObject({ state: 'draft', title: request.title, jobId: 'j-a' })
  expect(after.offers.get(value.id)).toEqual(value)
  // Compares the whole list of jobs, so a second job left over from drafting the offer would fail
  // the test.
  expect([...after.jobs.values()]).toEqual([{ ...request, stage: 'offer', offerId: value.id }])
  expect(() => run(after, (ctx) => startOffer(ctx, 'j-a'))).toThrow('state {"what":"j-a","state":"offer"}')
})

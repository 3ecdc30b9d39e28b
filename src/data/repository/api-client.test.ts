/*
 * Checks what the client concludes about the server from different answers, and how often the
 * repository asks. Each test passes in its own `fetch`, so no network is needed, and the timing
 * tests run on a fake clock.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { createApiClient } from './api-client'
import { ProbingRepository } from './probing-repository'

const json = (body: unknown, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } })
const none = { server: 'none', session: null }

// Runs after a failed test too, so a fake clock never reaches the next one.
afterEach(() => {
  vi.useRealTimers()
})

// A 401 still proves that the server is there, while an HTML page with status 200 doesn't. Of a
// session only the known fields are kept: `plan` and `token` are dropped.
it.each([
  ['nobody signed in', () => new Response('', { status: 401 }), { server: 'reachable', session: null }],
  ['a page for every path', () => new Response('<html>', { headers: { 'content-type': 'text/html' } }), none],
  ['a failing server', () => json({}, 500), none],
  ['a body that is cut off', () => new Response('{', { headers: { 'content-type': 'application/json' } }), none],
  [
    'a session',
    () => json({ name: 'Elif', workspaces: [{ id: 'w', name: 'Muster', plan: 'x' }], token: 'secret' }),
    { server: 'signedIn', session: { name: 'Elif', workspaces: [{ id: 'w', name: 'Muster' }] } },
  ],
  [
    'a session of another shape',
    () => json({ workspaces: 7 }),
    { server: 'signedIn', session: { name: '', workspaces: [] } },
  ],
])('finds %s', async (_, answer, found) => {
  expect(await createApiClient({ fetch: async () => answer() }).probe()).toEqual(found)
})

it('gives up on an answer whose body never ends', async () => {
  vi.useFakeTimers()
  // A stream without a source never closes, so only a time limit can end the reading.
  const endless = new Response(new ReadableStream(), { headers: { 'content-type': 'application/json' } })
  const probe = createApiClient({ fetch: async () => endless }).probe()
  await vi.advanceTimersByTimeAsync(2500)
  expect(await probe).toEqual(none)
})

it('asks the server again only after half a minute', async () => {
  vi.useFakeTimers()
  const ask = vi.fn(async () => new Response('', { status: 401 }))
  const repository = new ProbingRepository(createApiClient({ origin: '', fetch: ask }))
  // The calls fall at 0, 10 and 31 seconds: the second reuses the first answer, the third asks
  // again.
  for (const wait of [0, 10_000, 21_000]) {
    await vi.advanceTimersByTimeAsync(wait)
    expect(await repository.stand()).toMatchObject({ server: 'reachable', origin: '' })
  }
  expect(ask.mock.calls.map(([path]: readonly unknown[]) => path)).toEqual(['/v1/me', '/v1/me'])
})

/*
 * Checks how papers are shared by a link, from the request that a share may answer to the list of
 * who received a paper. The day is 2026-10-05, and a later step starts from the world that an
 * earlier one returned. The paper is made by `addPaper` itself, so it is confirmed and usable,
 * while its copy `old` ran out the day before.
 */
import { expect, it, test } from 'vitest'
import type { PaperShare } from '../records/papers'
import { owner, run, smallWorld } from '../store/testing'
import { customer } from '../store/testing-records'
import { paperRecipients } from '../views/papers/paper-recipients'
import { shareStatus } from '../views/papers/papers'
import { type NewShare, sharePapers, withdrawShare } from './paper-shares'
import { addPaper } from './papers'

const paper = run(smallWorld(), (ctx) =>
  addPaper(ctx, owner.id, { title: 'Prüfung', issuer: 'Innung', issuedOn: '2026-01-01', validUntil: '2026-11-04' }),
).value
const old = { ...paper, id: 'pp-old', validUntil: '2026-10-04' }
/**
 * The address ends in a space, which has to be trimmed before it can match the waiting request.
 */
const input: NewShare = {
  papers: [paper.id],
  days: 14,
  to: { name: 'Ada Adler', email: 'ada@adler.example ', customerId: 'c-a' },
  allowDownload: true,
}

test('a share answers the request of its address, else begins anew', () => {
  const request: PaperShare = {
    id: 'sh-anfrage',
    to: { name: 'Ada', email: 'ada@adler.example', customerId: 'c-a' },
    papers: [old.id],
    request: { at: '2026-10-04T09:00', via: 'mail' },
    opens: [],
  }
  const world = smallWorld({ papers: [paper, old], paperShares: [request] })
  const answered = run(world, (ctx) => sharePapers(ctx, owner.id, input))
  // The request keeps its id and gets the new papers in place of those asked for. 14 days from
  // 2026-10-05 give 2026-10-19, and on that day the share has already expired.
  expect(answered.value).toMatchObject({ ...request, papers: [paper.id], sent: { validUntil: '2026-10-19' } })
  expect(shareStatus(answered.value, '2026-10-19')).toBe('expired')
  // Once answered, the request no longer waits, so the same input begins a share of its own.
  expect(run(answered.world, (ctx) => sharePapers(ctx, owner.id, input)).value.id).toBe('sh-2')
  // The same address without the `customerId` does not match the request.
  const stranger = { ...input, to: { name: 'Ada', email: 'ada@adler.example' } }
  expect(run(world, (ctx) => sharePapers(ctx, owner.id, stranger)).value).toMatchObject({ id: 'sh-2', to: stranger.to })
})

// The cast gets 15 past the type so that the check at run time is reached. In the last case one
// expired paper is enough to refuse the whole share.
it.each<[Partial<NewShare>, string]>([
  [{ papers: [] }, 'missing {"what":"papers"}'],
  [{ days: 15 as 14 }, 'missing {"what":"validity"}'],
  [{ to: { name: 'Ada', email: 'ada@adler' } }, 'missing {"what":"email"}'],
  [{ papers: [paper.id, 'pp-old'] }, 'invalid {"what":"pp-old","light":"stop"}'],
])('refuses a share with %j', (change, message) => {
  const world = smallWorld({ papers: [paper, old] })
  expect(() => run(world, (ctx) => sharePapers(ctx, owner.id, { ...input, ...change }))).toThrow(message)
})

test('the recipients of a paper, newest first, without a share that was withdrawn unopened', () => {
  const world = smallWorld({
    customers: [customer()],
    papers: [{ ...paper, earlier: [{ customerId: 'c-gone', on: '2025-03-01' }] }],
  })
  const first = run(world, (ctx) => sharePapers(ctx, owner.id, input))
  const second = run(first.world, (ctx) => sharePapers(ctx, owner.id, input))
  const after = run(second.world, (ctx) => withdrawShare(ctx, owner.id, second.value.id)).world
  expect(() => run(after, (ctx) => withdrawShare(ctx, owner.id, second.value.id))).toThrow('"state":"withdrawn"')

  // Put straight into the record below: opened twice, with a download the second time.
  const opens = [
    { at: '2026-10-06T08:00', device: 'phone', minutes: 1, saw: 1, loaded: [] },
    {
      at: '2026-10-07T08:00',
      device: 'phone',
      minutes: 1,
      saw: 1,
      loaded: [{ paperId: paper.id, at: '2026-10-07T08:01' }],
    },
  ] as const
  const opened = run(after, (ctx) => ctx.set('paperShares', { ...first.value, opens })).world
  // `opened` is the day of the first open, `loaded` that of the download. No customer c-gone
  // exists in this world, so that name is empty. The second share is missing because it was
  // withdrawn before it was opened.
  expect(paperRecipients(opened, paper.id)).toEqual([
    { customer: customer(), name: 'Adler GmbH', on: '2026-10-05', opened: '2026-10-06', loaded: '2026-10-07' },
    { name: '', on: '2025-03-01', opened: null, loaded: null },
  ])
  const withdrawn = run(opened, (ctx) => withdrawShare(ctx, owner.id, first.value.id)).world
  // Once opened, a share stays in the list even after it is withdrawn.
  expect(paperRecipients(withdrawn, paper.id)).toEqual(paperRecipients(opened, paper.id))
})

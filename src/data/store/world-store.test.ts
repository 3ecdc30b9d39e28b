/*
 * Drives a `WorldStore` through its public methods alone and pins what a transaction promises: it
 * applies as a whole or not at all, is logged and announced once, and can be undone while nothing
 * later depends on it. A test gets its own store from `storeWith`, writes through `transact` or
 * the shorter `write`, and then compares worlds, log entries and the results of `undo`. The order
 * of the calls within a test matters, since each write and each undo raises the versions by which
 * a later `undo` is judged.
 */
import { expect, test } from 'vitest'
import type { World } from '../records/world'
import { DomainError } from './errors'
import { owner, smallWorld } from './testing'
import { customer, invoice, job, offer } from './testing-records'
import type { TransactionContext } from './transaction'
import { WorldStore } from './world-store'

const by = owner.id

/**
 * The store is built without an `afterUndo` hook, so an undo here puts back exactly what was
 * recorded. `write` passes no idempotency key, so two calls with the same label are two changes.
 */
function storeWith(parts: Parameters<typeof smallWorld>[0] = {}) {
  const store = new WorldStore(smallWorld(parts))
  const write = (label: string, rule: (ctx: TransactionContext) => void) => store.transact(label, by, rule)
  return { store, write }
}

test('a transaction makes a new world a minute later and tells everyone before it returns', () => {
  const { store } = storeWith({ jobs: [job()] })
  const before = store.get()
  const heard: World[] = []
  // The listener reads the store while it is being told, which proves that the new world is in
  // place before `notify` runs.
  store.subscribe(() => heard.push(store.get()))
  const { value, entry } = store.transact('job.move', by, (ctx) => {
    ctx.set('jobs', job({ stage: 'offer' }))
    return [ctx.now, ctx.world.now, ctx.world.jobs.get('j-a')?.stage]
  })
  expect(value).toEqual(['2026-10-05T09:01', '2026-10-05T09:01', 'offer'])
  expect(entry).toEqual({
    seq: 1,
    at: '2026-10-05T09:01',
    label: 'job.move',
    by,
    touched: [{ key: 'jobs', id: 'j-a' }],
  })
  expect(heard).toEqual([store.get()])
  expect(before.jobs.get('j-a')?.stage).toBe('request')
  // Identity, not equality: a collection that the rule left alone is shared between the old and
  // the new world, so comparing references is enough to see that it didn't change.
  expect(store.get().offers).toBe(before.offers)
})

test('a world that a rule has read stays as it was, whatever is written after', () => {
  const { write, store } = storeWith()
  let kept: TransactionContext | undefined
  write('offers', (ctx) => {
    kept = ctx
    ctx.set('offers', offer({ id: 'an-1' }))
    ctx.set('offers', offer({ id: 'an-2' }))
    // Reading `ctx.world` between writes is the point: the writes that follow must go to a fresh
    // copy, or `seen` would gain an-3 and lose an-1.
    const seen = ctx.world
    ctx.set('offers', offer({ id: 'an-3' }))
    ctx.remove('offers', 'an-1')
    expect([...seen.offers.keys()]).toEqual(['an-1', 'an-2'])
    expect([...ctx.world.offers.keys()]).toEqual(['an-2', 'an-3'])
    ctx.set('offers', offer({ id: 'an-4' }))
  })
  // The context outlives its transaction here. The store took its world by such a read too, so a
  // late write can't reach it.
  kept?.set('offers', offer({ id: 'too-late' }))
  expect([...store.get().offers.keys()]).toEqual(['an-2', 'an-3', 'an-4'])
})

test('a rule that throws leaves no trace', () => {
  const { store, write } = storeWith()
  const before = store.get()
  const refusal = new DomainError('invalid')
  // If the failed rule were announced, this error would come out of `transact` in place of
  // `refusal` and the expectation below would fail.
  store.subscribe(() => {
    throw new Error('told of nothing')
  })
  expect(() =>
    write('fails', (ctx) => {
      ctx.set('jobs', job())
      throw refusal
    }),
  ).toThrow(refusal)
  expect(store.get()).toBe(before)
  expect(store.audit()).toEqual([])
})

test('undo puts back what stood before the first write, and the clock goes on', () => {
  const { store, write } = storeWith({ jobs: [job(), job({ id: 'j-b' })], offers: [offer()] })
  const before = store.get()
  // Covers the ways a record can be touched: written twice, new, removed, a single value, and
  // created and removed again within one rule. The job must return to its state before the first
  // write, not to the stage `offer` in between, which is why the undo goes through the writes
  // backwards.
  const { undo } = write('much', (ctx) => {
    ctx.set('jobs', job({ stage: 'offer' }))
    ctx.set('jobs', job({ stage: 'paid' }))
    ctx.set('customers', customer())
    ctx.remove('offers', 'an-0001')
    ctx.setWorkspace({ ...ctx.world.workspace, paymentDays: 30 })
    ctx.set('invoices', invoice())
    ctx.remove('invoices', invoice().id)
  })
  expect(undo()).toBe(true)
  // An undo restores the records but not the time: `now` stays at 09:01, and the undo's own log
  // entry carries that same minute.
  expect(store.get()).toEqual({ ...before, now: '2026-10-05T09:01' })
  // Checked apart because equality of maps ignores the order of their keys. Removing and adding
  // j-a again would move it behind j-b.
  expect([...store.get().jobs.keys()]).toEqual(['j-a', 'j-b'])
  expect(store.audit().map(({ seq, label, at }) => [seq, label, at])).toEqual([
    [1, 'much', '2026-10-05T09:01'],
    [2, 'undo: much', '2026-10-05T09:01'],
  ])
  expect(undo()).toBe(false)
  expect(store.audit()).toHaveLength(2)
})

test('only the latest change of a record can be taken back', () => {
  const { store, write } = storeWith({ jobs: [job()], offers: [offer()] })
  const first = write('first', (ctx) => ctx.set('jobs', job({ stage: 'offer' })))
  const other = write('other', (ctx) => ctx.set('offers', offer({ followUp: true })))
  const second = write('second', (ctx) => ctx.set('jobs', job({ stage: 'paid' })))
  // The first write gave j-a version 1 and the second made it 2, so the version that `first`
  // remembers is out of date.
  expect(first.undo()).toBe(false)
  expect(second.undo()).toBe(true)
  // Still refused, although the job looks as `first` left it: the undo counts as a write and
  // raised the version to 3, never back to 1.
  expect(first.undo()).toBe(false)
  expect(store.get().jobs.get('j-a')?.stage).toBe('offer')
  expect(store.get().offers.get('an-0001')?.followUp).toBe(true)
  expect(other.undo()).toBe(true)
})

test('a new record stays while a later one names it', () => {
  const { store, write } = storeWith()
  const created = write('customer', (ctx) => ctx.set('customers', customer()))
  const named = write('offer', (ctx) => ctx.set('offers', offer({ customerId: 'c-a' })))
  // No version stands in the way, as nobody wrote the customer again. The offer logged later names
  // c-a, and taking the customer out would leave it pointing at nothing.
  expect(created.undo()).toBe(false)
  expect(store.get().customers.has('c-a')).toBe(true)
  expect(named.undo()).toBe(true)
  // Once the offer is gone, the later log entries no longer lead to a record that names c-a.
  expect(created.undo()).toBe(true)
  expect(store.get().customers.size).toBe(0)
})

test('a sealed change and one from before a reset stay', () => {
  const { store, write } = storeWith()
  const sealed = write('sealed', (ctx) => ctx.seal())
  const early = write('early', (ctx) => ctx.set('jobs', job()))
  // Without writes there are no versions to compare, so after the reset the generation alone makes
  // this undo return false.
  const empty = write('nothing', () => {})
  expect(sealed.undo()).toBe(false)
  store.reset(smallWorld())
  // The same write gives the record the version that the early one gave it.
  write('late', (ctx) => ctx.set('jobs', job()))
  expect([early.undo(), empty.undo()]).toEqual([false, false])
  expect(store.get().jobs.has('j-a')).toBe(true)
  // The reset emptied the log, so the numbering starts over with the late write.
  expect(store.audit().map(({ seq }) => seq)).toEqual([1])
})

test('one idempotency key runs once', () => {
  const { store } = storeWith()
  const once = () => store.transact('once', by, (ctx) => ctx.now, { idempotencyKey: 'k' })
  const first = once()
  // The very same result object comes back, so the rule didn't run again. A second run would have
  // moved the clock and logged a second entry.
  expect(once()).toBe(first)
  expect(store.audit()).toHaveLength(1)
})

/*
 * Exercises `FixturesRepository` from outside: its commands, its queue of photos and starting
 * over. Tests build their own repositories on the sample world and swap in another person or photo
 * store where a refusal is wanted. Changes go in through `commands`, `run` or the queue's methods
 * and are read back through the store, `stand` or the rejection. The queue has two places: a photo
 * without data stays in the repository's memory, one with data goes to the device store, and
 * `stand` joins them in that order.
 */
import { describe, expect, it, vi } from 'vitest'
import { sampleWorld } from '../sample'
import { DomainError } from '../store/errors'
import { memoryPhotoStore, missingPhotoStore } from './photo-store'
import { FixturesRepository } from './repository'

describe('commands', () => {
  it('reaches 94 rules', () => {
    const { commands } = new FixturesRepository()
    expect(Object.values(commands).flatMap((group) => Object.keys(group))).toHaveLength(94)
  })

  it('applies a change and tells of it before its result is delivered', async () => {
    const repository = new FixturesRepository()
    const seen: boolean[] = []
    repository.subscribe(() => seen.push(repository.store.get().offers.get('an-0031')?.followUp === true))
    const before = repository.store.get().now
    const pending = repository.commands.offers.setFollowUp('an-0031', true)
    // Checked before `pending` is awaited: `run` applies the rule synchronously, so the listener
    // has already been called, once, with the flag set.
    expect(seen).toEqual([true])

    const { undo } = await pending
    expect((await repository.snapshot()).now > before).toBe(true)
    expect([await undo(), await undo()]).toEqual([true, false])
  })

  it('rejects with the refusal itself, and wraps what is no error', async () => {
    const repository = new FixturesRepository({ person: 'p-nobody' })
    const world = repository.store.get()
    await expect(repository.commands.invoices.createFreeDraft('c-family')).rejects.toBeInstanceOf(DomainError)
    const fails = repository.run('test', () => {
      throw 'a bare text'
    })
    await expect(fails).rejects.toThrow('a bare text')
    // Compares identity, not content: a failed change leaves the very same world object in the
    // store.
    expect(repository.store.get()).toBe(world)
  })
})

describe('the queue of photos', () => {
  const photo = { name: 'slip.jpg', bytes: 3 }

  it('lists photos in memory before those on the device, and discards only the latter', async () => {
    const repository = new FixturesRepository()
    const inMemory = await repository.queuePhoto(photo)
    const kept = await repository.queuePhoto({ ...photo, data: new Uint8Array(1234) })
    // The id counts on from the one sample item, 1 + 1 giving `ob-2`. With data, the size is the
    // data's length, 1234, and not the stated 3.
    expect(inMemory).toMatchObject({ id: 'ob-2', bytes: 3 })
    expect(kept).toMatchObject({ bytes: 1234, local: true, by: 'p-ea' })
    expect((await repository.stand()).outbox.map((item) => item.id)).toEqual(['ob-1', 'ob-2', kept.id])

    const answers = []
    // `ob-1` is queued but not on the device, so it answers false; the second try with the kept id
    // finds it gone.
    for (const id of ['ob-1', kept.id, kept.id]) answers.push(await repository.discardQueued(id))
    expect(answers).toEqual([false, true, false])
  })

  it('queues nothing when the device has no store', async () => {
    const repository = new FixturesRepository({ device: missingPhotoStore() })
    const told = vi.fn()
    repository.subscribe(told)
    await expect(repository.queuePhoto({ ...photo, data: new Uint8Array(1) })).rejects.toMatchObject({
      reason: 'unavailable',
    })
    expect(told).not.toHaveBeenCalled()
  })

  it('refuses an empty photo, and finds one that another open page has kept', async () => {
    const device = memoryPhotoStore()
    const [here, there] = [new FixturesRepository({ device }), new FixturesRepository({ device })]
    await expect(here.queuePhoto({ ...photo, data: new Uint8Array() })).rejects.toMatchObject({ reason: 'empty' })
    expect(await here.keptItems()).toEqual([])
    const kept = await there.queuePhoto({ ...photo, data: new Uint8Array(1) })
    // The call of `keptItems` above has cached an empty list, which would hide the other
    // repository's photo until it is dropped.
    here.readDeviceAnew()
    expect(await here.keptItems()).toEqual([kept])
  })

  it('never says that a photo is gone which is still there', async () => {
    const device = {
      ...missingPhotoStore(),
      // Listing works here while removing rejects, so the id is found and the rejection has to
      // reach the caller instead of a true or false.
      photos: async () => [{ id: 'ph-1', name: '', type: '', bytes: 1, by: 'p-ea', at: '2026-10-05T09:12' }],
    }
    await expect(new FixturesRepository({ device }).discardQueued('ph-1')).rejects.toThrow()
  })
})

it('starts over on the sample but stays offline', async () => {
  const repository = new FixturesRepository()
  await repository.setOnline(false)
  await repository.markHintsRead(['reminders'])
  await repository.commands.offers.setFollowUp('an-0031', true)
  await repository.reset()
  expect(await repository.snapshot()).toEqual(sampleWorld())
  const stand = await repository.stand()
  // `reset` touches neither the online flag nor the time it was set, while the read hints go back
  // to the sample's.
  expect(stand).toMatchObject({ online: false, offlineSince: '2026-10-05T09:12' })
  expect(stand.readHints).not.toContain('reminders')
})

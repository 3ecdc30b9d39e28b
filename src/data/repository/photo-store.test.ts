/*
 * Holds the database store and the memory store to the same expectations, then checks how thrown
 * values become device errors. The first import puts an `indexedDB` on the global object; without
 * it `indexedPhotoStore` would return the store that refuses. Photos go in through `putPhoto` and
 * are read back through the other methods.
 */
import 'fake-indexeddb/auto'
import { describe, expect, it } from 'vitest'
import { indexedPhotoStore, memoryPhotoStore, toDeviceStoreError } from './photo-store'

const photo = (id: string, at: string) => ({ id, name: 'a.jpg', type: 'image/jpeg', bytes: 2, by: 'p-ea', at })

// Each `open` gives new maps or a database under a random name, so the tests don't see each
// other's photos.
describe.each([
  ['the database', () => indexedPhotoStore(`test-${Math.random()}`)],
  ['memory', memoryPhotoStore],
])('photos kept in %s', (_, open) => {
  it('come back in the order of their time, then their id', async () => {
    const store = open()
    const day = '2026-10-05T09:1'
    // Stored as c, b, a: b and c share 09:12, so the id decides between them, and a follows at
    // 09:13.
    for (const record of [photo('c', `${day}2`), photo('b', `${day}2`), photo('a', `${day}3`)]) {
      await store.putPhoto(record, new Uint8Array([1, 2]))
    }
    expect((await store.photos()).map((record) => record.id)).toEqual(['b', 'c', 'a'])
  })

  it('are replaced and removed together with their bytes', async () => {
    const store = open()
    await store.putPhoto(photo('a', ''), new Uint8Array([1]))
    await store.putPhoto(photo('a', ''), new Uint8Array([7, 8]))
    expect(await store.photoData('a')).toEqual(new Uint8Array([7, 8]))
    await store.removePhoto('a')
    await store.removePhoto('a')
    expect([await store.photos(), await store.photoData('a')]).toEqual([[], undefined])
  })
})

it.each([
  [new DOMException('no room', 'QuotaExceededError'), 'full', 'the storage of this device is full'],
  [new Error('broken'), 'failed', 'broken'],
  ['a bare text', 'failed', 'the storage of this device failed'],
])('tells a device error apart: %s', (error, reason, message) => {
  expect(toDeviceStoreError(error)).toMatchObject({ reason, message })
})

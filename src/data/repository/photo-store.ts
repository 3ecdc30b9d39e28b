/*
 * Keeps photo records and their bytes under a shared id, in IndexedDB or in memory, with a
 * refusing store for where `indexedDB` is undefined. Records and bytes lie apart, so listing
 * photos loads no bytes, yet putting and removing touch both. In the database store the methods go
 * through `use`, which opens a connection on first need, shares it between operations and turns
 * failures into a `DeviceStoreError`. A connection that failed to open or was closed is forgotten,
 * so that a later operation can open a new one.
 */
import { type DBSchema, type IDBPDatabase, openDB } from 'idb'
import type { PhotoRecord } from '../records/stand'
import { DeviceStoreError } from '../store/errors'
import { ascending } from '../values/lists'

/** Keeps queued photos on the device, so that they outlive a reload. */
export interface PhotoStore {
  photos(): Promise<readonly PhotoRecord[]>
  putPhoto(photo: PhotoRecord, data: Uint8Array): Promise<void>
  photoData(id: string): Promise<Uint8Array | undefined>
  /** An id that isn't stored is no error. */
  removePhoto(id: string): Promise<void>
}

const photoOrder = ascending<PhotoRecord>(
  (photo) => photo.at,
  (photo) => photo.id,
)

const member = (value: unknown, name: 'name' | 'message'): unknown =>
  typeof value === 'object' && value !== null && name in value ? Reflect.get(value, name) : undefined

/**
 * Looks at `name` and `message` as plain properties, because a thrown value may be of any kind: a
 * bare string has neither and gets the general text.
 */
export function toDeviceStoreError(error: unknown): DeviceStoreError {
  if (error instanceof DeviceStoreError) return error
  if (member(error, 'name') === 'QuotaExceededError') {
    return new DeviceStoreError('full', 'the storage of this device is full')
  }
  const message = member(error, 'message')
  return new DeviceStoreError(
    'failed',
    typeof message === 'string' && message !== '' ? message : 'the storage of this device failed',
  )
}

/**
 * Copies on the way in and out, so a caller that later alters its record or buffer doesn't change
 * what is stored.
 */
export function memoryPhotoStore(): PhotoStore {
  const records = new Map<string, PhotoRecord>()
  const bytes = new Map<string, Uint8Array>()
  return {
    photos: async () => [...records.values()].map((record) => ({ ...record })).sort(photoOrder),
    putPhoto: async (photo, data) => {
      records.set(photo.id, { ...photo })
      bytes.set(photo.id, data.slice())
    },
    photoData: async (id) => bytes.get(id)?.slice(),
    removePhoto: async (id) => {
      records.delete(id)
      bytes.delete(id)
    },
  }
}

const unavailable = async () => {
  throw new DeviceStoreError('unavailable', 'this browser has no storage for the queue')
}

/**
 * Listing answers with nothing, so a screen can still show the rest, while the other operations
 * reject, so that no photo is taken for stored.
 */
export const missingPhotoStore = (): PhotoStore => ({
  photos: async () => [],
  putPhoto: unavailable,
  photoData: unavailable,
  removePhoto: unavailable,
})

interface PhotoDatabase extends DBSchema {
  photos: { key: string; value: PhotoRecord }
  data: { key: string; value: Uint8Array }
}
type Connection = IDBPDatabase<PhotoDatabase>

/** The browser's own database, or a store that refuses where there is none. */
export function indexedPhotoStore(name = 'parvi-device'): PhotoStore {
  if (typeof indexedDB === 'undefined') return missingPhotoStore()
  let connection: Promise<Connection> | undefined
  const forget = () => {
    connection = undefined
  }

  function open(): Promise<Connection> {
    // `openDB` stays pending while another connection blocks it. The promise around it lets
    // `blocked` reject at once instead of leaving the operation waiting.
    return new Promise((resolve, reject) => {
      openDB<PhotoDatabase>(name, 1, {
        upgrade(database) {
          if (!database.objectStoreNames.contains('photos')) database.createObjectStore('photos', { keyPath: 'id' })
          if (!database.objectStoreNames.contains('data')) database.createObjectStore('data')
        },
        blocked: () => reject(new DeviceStoreError('failed', 'the storage of this device is busy')),
        // Another connection waits for this one to close. It is forgotten first, so that the next
        // operation doesn't pick up a closed connection.
        blocking: (_current, _blocked, event) => {
          forget()
          if (event.target instanceof IDBDatabase) event.target.close()
        },
        terminated: forget,
      }).then(resolve, reject)
    })
  }

  /** Runs one operation on the shared connection. One that can't be used is opened anew by the next operation. */
  async function use<T>(operation: (database: Connection) => Promise<T>): Promise<T> {
    try {
      // Keeps the promise and not the database, so operations that start together share one
      // opening. A failed opening has to be forgotten below, or later operations would meet the
      // same rejection again.
      connection ??= open()
      const database = await connection.catch((error: unknown) => {
        forget()
        throw error
      })
      return await operation(database)
    } catch (error) {
      if (member(error, 'name') === 'InvalidStateError') forget()
      throw toDeviceStoreError(error)
    }
  }

  return {
    photos: () => use(async (database) => (await database.getAll('photos')).sort(photoOrder)),
    putPhoto: (photo, data) =>
      use(async (database) => {
        // One transaction spans both stores, so a record is never written without its bytes.
        // Waiting for `done` matters because a request can succeed before the transaction has
        // committed.
        const both = database.transaction(['photos', 'data'], 'readwrite')
        await Promise.all([
          both.objectStore('data').put(data, photo.id),
          both.objectStore('photos').put(photo),
          both.done,
        ])
      }),
    photoData: (id) => use((database) => database.get('data', id)),
    removePhoto: (id) =>
      use(async (database) => {
        const both = database.transaction(['photos', 'data'], 'readwrite')
        await Promise.all([both.objectStore('data').delete(id), both.objectStore('photos').delete(id), both.done])
      }),
  }
}

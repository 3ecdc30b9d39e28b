import type { OutboxItem, PhotoRecord, Stand } from '../records/stand'
import type { World } from '../records/world'
import { keepWhatHolds } from '../rules/undone'
import {
  newPhotoId,
  outboxItemOf,
  sampleOutbox,
  samplePresent,
  sampleReadHints,
  sampleSignIns,
  sampleSources,
  sampleWorld,
} from '../sample'
import { DeviceStoreError } from '../store/errors'
import type { AuditEntry } from '../store/transaction'
import { WorldStore } from '../store/world-store'
import type { Stamp } from '../values/dates'
import { type CommandResult, type Commands, createCommands, type Run } from './commands'
import { type DeviceStorage, noDeviceStorage } from './device-storage'
import { memoryPhotoStore, type PhotoStore } from './photo-store'

export interface RepositoryOptions {
  readonly world?: World
  readonly person?: string
  readonly device?: PhotoStore
  readonly storage?: DeviceStorage
}

interface NewPhoto {
  readonly name: string
  readonly type?: string
  readonly bytes: number
  readonly data?: Uint8Array
}

/** What every screen talks to. Keeps the workspace in memory and what is queued on the device. */
export class FixturesRepository {
  readonly kind = 'fixtures'
  readonly person: string
  readonly commands: Commands
  readonly store: WorldStore
  readonly #device: PhotoStore
  readonly #storage: DeviceStorage
  #online = true
  #offlineSince: Stamp | undefined
  #outbox: readonly OutboxItem[] = sampleOutbox
  #readHints = new Set<string>(sampleReadHints)
  /** The photos of the device store, until one comes or goes. */
  #kept: readonly OutboxItem[] | undefined

  constructor(options: RepositoryOptions = {}) {
    this.store = new WorldStore(options.world ?? sampleWorld(), keepWhatHolds)
    this.person = options.person ?? 'p-ea'
    this.#device = options.device ?? memoryPhotoStore()
    this.#storage = options.storage ?? noDeviceStorage()
    this.commands = createCommands(this.run, this.person)
  }

  async snapshot(): Promise<World> {
    return this.store.get()
  }

  subscribe(listener: () => void): () => void {
    return this.store.subscribe(listener)
  }

  audit(): readonly Omit<AuditEntry, 'touched'>[] {
    return this.store.audit().map(({ seq, at, label, by }) => ({ seq, at, label, by }))
  }

  /** One change. It is applied, and every listener knows of it, before its result is delivered. */
  readonly run: Run = (label, rule) => {
    try {
      const { value, undo } = this.store.transact(label, this.person, rule)
      const result: CommandResult<typeof value> = { value, undo: async () => undo() }
      return Promise.resolve(result)
    } catch (error) {
      return Promise.reject(error instanceof Error ? error : new Error(String(error)))
    }
  }

  async stand(): Promise<Stand> {
    const [kept, persistent, usedBytes] = await Promise.all([
      this.keptItems(),
      this.#storage.persisted(),
      this.#storage.usedBytes(),
    ])
    return structuredClone({
      mode: this.kind,
      server: 'none',
      online: this.#online,
      ...(this.#offlineSince !== undefined && { offlineSince: this.#offlineSince }),
      at: this.store.get().now,
      outbox: [...this.#outbox, ...kept],
      sources: sampleSources,
      devices: sampleSignIns,
      storage: { persistent, usedMb: usedBytes === null ? null : usedBytes / 1_000_000 },
      present: samplePresent,
      readHints: [...this.#readHints],
    } satisfies Stand)
  }

  /** The photos that lie on this device. A store that can't be read shows none, and is read again next time. */
  async keptItems(): Promise<readonly OutboxItem[]> {
    try {
      this.#kept ??= (await this.#device.photos()).map((photo) => outboxItemOf(photo))
      return this.#kept
    } catch {
      return []
    }
  }

  /** Another open page may have kept or sent photos of this device meanwhile. */
  readDeviceAnew(): void {
    this.#kept = undefined
    this.store.notify()
  }

  async setOnline(online: boolean): Promise<void> {
    this.#online = online
    this.#offlineSince = online ? undefined : this.store.get().now
  }

  async markHintsRead(keys: readonly string[]): Promise<void> {
    for (const key of keys) this.#readHints.add(key)
    this.store.notify()
  }

  /** Rejects with a `DeviceStoreError` when the device can't keep the photo; nothing is queued then. */
  async queuePhoto({ name, type = 'image/jpeg', bytes, data }: NewPhoto): Promise<OutboxItem> {
    const photo = { name, type, by: this.person, at: this.store.get().now }
    if (!data) {
      const item = outboxItemOf({ ...photo, id: `ob-${this.#outbox.length + 1}`, bytes }, false)
      this.#outbox = [...this.#outbox, item]
      this.store.notify()
      return structuredClone(item)
    }
    if (data.length === 0) throw new DeviceStoreError('empty', 'the photo is empty')
    const record: PhotoRecord = { ...photo, id: newPhotoId(), bytes: data.length }
    await this.#device.putPhoto(record, data)
    this.#kept = undefined
    void this.#storage.persist()
    this.store.notify()
    return outboxItemOf(record)
  }

  /** False when this device keeps no such photo, or can't tell. A photo that can't be removed is a rejection. */
  async discardQueued(id: string): Promise<boolean> {
    const kept = await this.keptItems()
    if (!kept.some((item) => item.id === id)) return false
    await this.#device.removePhoto(id)
    this.#kept = undefined
    this.store.notify()
    return true
  }

  /** The bank is read outside: there is never a new line here. */
  async refreshBank(): Promise<{ readonly newLines: number; readonly at: Stamp }> {
    return { newLines: 0, at: this.store.get().account.fetchedAt }
  }

  /** Starts over on the sample. What the device keeps, and whether it is online, stays. */
  async reset(): Promise<void> {
    this.#outbox = sampleOutbox
    this.#readHints = new Set(sampleReadHints)
    this.store.reset(sampleWorld())
  }
}

export type Repository = FixturesRepository

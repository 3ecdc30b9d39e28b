import type { World } from '../records/world'
import { mentions } from './references'
import {
  type AuditEntry,
  nextClock,
  type TransactionContext,
  type TransactionOptions,
  type TransactionResult,
  type WritingContext,
} from './transaction'
import { recordAt, recordKeyOf, WorkingWorld, type Written } from './working-world'

interface Transaction {
  readonly entry: AuditEntry
  readonly written: readonly Written[]
  /** The version that each written record got, by record key. */
  readonly versions: ReadonlyMap<string, number>
  readonly generation: number
}

/** Holds the one world in memory and is the only place where it changes. */
export class WorldStore {
  #world: World
  readonly #afterUndo: (ctx: WritingContext) => void
  readonly #listeners = new Set<() => void>()
  /** How often each record was written, by record key. */
  readonly #versions = new Map<string, number>()
  readonly #seen = new Map<string, TransactionResult<unknown>>()
  #log: AuditEntry[] = []
  /** Counts the resets, since versions start over with each and would let an older change be undone. */
  #generation = 0

  /** `afterUndo` takes out what an undo brought back although it doesn't hold any more. */
  constructor(world: World, afterUndo: (ctx: WritingContext) => void = () => {}) {
    this.#world = world
    this.#afterUndo = afterUndo
  }

  get(): World {
    return this.#world
  }

  /** Every transaction and undo, oldest first. */
  audit(): readonly AuditEntry[] {
    return this.#log
  }

  subscribe(listener: () => void): () => void {
    this.#listeners.add(listener)
    return () => this.#listeners.delete(listener)
  }

  notify(): void {
    for (const listener of [...this.#listeners]) listener()
  }

  reset(world: World): void {
    this.#world = world
    this.#versions.clear()
    this.#seen.clear()
    this.#log = []
    this.#generation++
    this.notify()
  }

  /** Runs a rule as one change: all of what it writes is applied, or nothing when it throws. */
  transact<T>(
    label: string,
    by: string,
    rule: (ctx: TransactionContext) => T,
    { idempotencyKey }: TransactionOptions = {},
  ): TransactionResult<T> {
    const seen = idempotencyKey === undefined ? undefined : this.#seen.get(idempotencyKey)
    // A key stands for one operation, so the earlier value has this one's type.
    if (seen) return seen as TransactionResult<T>

    const now = nextClock(this.#world)
    const working = new WorkingWorld({ ...this.#world, now })
    let sealed = false
    const value = rule({
      now,
      get world() {
        return working.world
      },
      set: (collection, record) => working.write(collection, record.id, record),
      remove: (collection, id) => working.write(collection, id, undefined),
      setWorkspace: (workspace) => working.write('workspace', 'workspace', workspace),
      setArchive: (archive) => working.write('archive', 'archive', archive),
      setSingle: (key, single) => working.write(key, key, single),
      seal: () => {
        sealed = true
      },
    })

    const { written } = working
    this.#world = working.world
    const transaction: Transaction = {
      entry: this.#record({ at: now, label, by, touched: written.map(({ key, id }) => ({ key, id })) }),
      written,
      versions: new Map(
        written.map((record) => [recordKeyOf(record), (this.#versions.get(recordKeyOf(record)) ?? 0) + 1]),
      ),
      generation: this.#generation,
    }
    for (const [recordKey, version] of transaction.versions) this.#versions.set(recordKey, version)

    let undone = false
    const undo = () => {
      if (sealed || undone || !this.#mayUndo(transaction)) return false
      undone = true
      this.#undo(transaction)
      return true
    }
    const result: TransactionResult<T> = { value, entry: transaction.entry, undo }
    if (idempotencyKey !== undefined) this.#seen.set(idempotencyKey, result)
    this.notify()
    return result
  }

  #record(entry: Omit<AuditEntry, 'seq'>): AuditEntry {
    const recorded: AuditEntry = { seq: this.#log.length + 1, ...entry }
    this.#log.push(recorded)
    return recorded
  }

  #mayUndo({ entry, written, versions, generation }: Transaction): boolean {
    if (generation !== this.#generation) return false
    for (const [recordKey, version] of versions) if (this.#versions.get(recordKey) !== version) return false
    const created = written.filter(
      (record) => record.before === undefined && recordAt(this.#world, record) !== undefined,
    )
    return !this.#mentionedSince(entry.seq, new Set(created.map(({ id }) => id)))
  }

  /** Whether a record written later names one of the ids. Only those can name a record that was new. */
  #mentionedSince(seq: number, ids: ReadonlySet<string>): boolean {
    if (ids.size === 0) return false
    const later = this.#log.slice(seq).flatMap((entry) => entry.touched)
    return later.some((record) => mentions(recordAt(this.#world, record), ids))
  }

  #undo({ entry, written }: Transaction): void {
    const working = new WorkingWorld(this.#world)
    for (const { key, id, before } of written.toReversed()) working.write(key, id, before)
    this.#afterUndo({
      get world() {
        return working.world
      },
      set: (collection, record) => working.write(collection, record.id, record),
    })
    this.#world = working.world
    for (const record of working.written) {
      const recordKey = recordKeyOf(record)
      this.#versions.set(recordKey, (this.#versions.get(recordKey) ?? 0) + 1)
    }
    this.#record({ at: this.#world.now, label: `undo: ${entry.label}`, by: entry.by, touched: entry.touched })
    this.notify()
  }
}

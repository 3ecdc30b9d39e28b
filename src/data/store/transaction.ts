import type { CollectionName, CollectionRecords, SingleKey, SingleRecords, World } from '../records/world'
import { addMinutes, type Stamp } from '../values/dates'

/** Each transaction moves the world's clock on by a minute, and is dated with the new time. */
export const nextClock = ({ now }: Pick<World, 'now'>): Stamp => addMinutes(now, 1)

/** What a rule receives: the working world and the ways to write to it. */
export interface TransactionContext {
  /**
   * Always the latest state inside the transaction; what was read stays as it was. The next write therefore copies its
   * collection anew: a loop that writes many records reads the world once, before it begins.
   */
  readonly world: World
  readonly now: Stamp
  set<Name extends CollectionName>(collection: Name, record: CollectionRecords[Name]): void
  remove(collection: CollectionName, id: string): void
  setWorkspace(workspace: SingleRecords['workspace']): void
  setArchive(archive: SingleRecords['archive']): void
  setSingle<Key extends SingleKey>(key: Key, value: SingleRecords[Key]): void
  /** Marks the change as one that can never be undone. */
  seal(): void
}

/** All that a rule needs which only changes records. */
export type WritingContext = Pick<TransactionContext, 'world' | 'set'>

export interface AuditEntry {
  readonly seq: number
  readonly at: Stamp
  /** `offer.send`, or `undo: offer.send`. */
  readonly label: string
  readonly by: string
  readonly touched: readonly { readonly key: CollectionName | SingleKey; readonly id: string }[]
}

export interface TransactionResult<T> {
  readonly value: T
  readonly entry: AuditEntry
  /** Takes the change back; false when it stays. */
  readonly undo: () => boolean
}

export interface TransactionOptions {
  /** A second transaction with the same key doesn't run: it gets the first one's result. */
  readonly idempotencyKey?: string
}

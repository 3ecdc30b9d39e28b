import {
  type CollectionName,
  type CollectionRecords,
  isSingleKey,
  type SingleKey,
  type SingleRecords,
  type World,
} from '../records/world'

type AnyRecord = CollectionRecords[CollectionName]

/** A record that was written, with what stood there before the first write; undefined when there was none. */
export interface Written {
  readonly key: CollectionName | SingleKey
  readonly id: string
  readonly before: AnyRecord | SingleRecords[SingleKey] | undefined
}

/** Names a record across all collections. */
export const recordKeyOf = ({ key, id }: Pick<Written, 'key' | 'id'>): string => `${key}:${id}`

export const recordAt = (world: World, { key, id }: Pick<Written, 'key' | 'id'>): Written['before'] =>
  isSingleKey(key) ? world[key] : world[key].get(id)

/**
 * A world that is being changed. Each world it hands out stays as it is: the first write to a collection copies its
 * map, and later writes go to that copy for as long as nobody has seen it.
 */
export class WorkingWorld {
  #world: World
  readonly #unseen = new Map<CollectionName, Map<string, Written['before']>>()
  readonly #written = new Map<string, Written>()

  constructor(world: World) {
    this.#world = world
  }

  /** Whoever reads it may keep it, so the copies made so far are left alone from now on. */
  get world(): World {
    this.#unseen.clear()
    return this.#world
  }

  /** Every record written so far, in the order of the first writes. */
  get written(): readonly Written[] {
    return [...this.#written.values()]
  }

  /** Puts a record in its place, or takes it out when there is none to put. */
  write(key: CollectionName | SingleKey, id: string, record: Written['before']): void {
    const recordKey = recordKeyOf({ key, id })
    if (!this.#written.has(recordKey)) {
      this.#written.set(recordKey, { key, id, before: recordAt(this.#world, { key, id }) })
    }
    if (isSingleKey(key)) this.#world = { ...this.#world, [key]: record }
    else if (record === undefined) this.#own(key).delete(id)
    else this.#own(key).set(id, record)
  }

  /** The collection's map as a copy that may be changed. */
  #own(collection: CollectionName): Map<string, Written['before']> {
    const unseen = this.#unseen.get(collection)
    if (unseen) return unseen
    const copy = new Map<string, Written['before']>(this.#world[collection])
    this.#unseen.set(collection, copy)
    this.#world = { ...this.#world, [collection]: copy }
    return copy
  }
}

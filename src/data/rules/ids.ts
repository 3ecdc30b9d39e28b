import type { World } from '../records/world'
import { textsBeginning } from '../store/references'
import type { TransactionContext } from '../store/transaction'

/** The id, with `-2`, `-3` and so on appended while it is taken. */
export function freeId(taken: Pick<ReadonlySet<string>, 'has'>, id: string): string {
  let free = id
  for (let n = 2; taken.has(free); n++) free = `${id}-${n}`
  return free
}

/** The first free id of those numbered from one more than there are records. */
export function freeNumberedId(collection: ReadonlyMap<string, unknown>, idOf: (n: number) => string): string {
  let n = collection.size + 1
  while (collection.has(idOf(n))) n++
  return idOf(n)
}

export const freeInvoiceId = (world: World, id: string): string => freeId(world.invoices, id)

/** A declined offer's job is gone, yet its payments and its inquiry still name it: they mustn't find another job. */
export const freeJobId = (world: World, id: string): string => freeId(textsBeginning(id, world), id)

export const uniquePriceItemId = ({ world }: TransactionContext, id: string): string => freeId(world.priceBook, id)

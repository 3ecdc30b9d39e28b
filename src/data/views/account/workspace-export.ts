/*
 * Writes the workspace as one indented JSON text and names the file for it. Both the text and the
 * name take their time from `world.now`, not from the clock, so the same world gives the same
 * result and the day in the name fits `exportedAt`.
 */
import type { CollectionName, World } from '../../records/world'
import { stampDate } from '../../values/dates'

const notes = {
  sample: 'Musterdaten: the records of the sample workspace. No originals, no PDF.',
  stored: 'The records of the workspace. Originals and PDF come with the server.',
} as const

/** The one file in which a firm takes its records along. Its members and their order are a format that others read. */
export function writeWorkspaceExport(world: World, sample: boolean): string {
  // `JSON.stringify` doesn't write the entries of a Map, so each collection is spread into an
  // array, in the order in which it yields its records.
  const listOf = (name: CollectionName) => [...world[name].values()]
  return JSON.stringify(
    {
      format: 'kavold-parvi-export',
      version: 1,
      exportedAt: world.now,
      sample,
      note: sample ? notes.sample : notes.stored,
      workspace: world.workspace,
      people: listOf('people'),
      customers: listOf('customers'),
      priceBook: listOf('priceBook'),
      offers: listOf('offers'),
      invoices: listOf('invoices'),
      receipts: listOf('receipts'),
      bank: listOf('bank'),
      jobs: listOf('jobs'),
      months: listOf('months'),
      papers: listOf('papers'),
      threads: listOf('threads'),
      profile: world.profile,
    },
    null,
    2,
  )
}

export const exportFileName = ({ now }: World): string => `kavold-parvi-export-${stampDate(now)}.json`

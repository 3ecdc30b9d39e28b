/*
 * Builds the short texts that say what a receipt is, who captured it, where it came from, and
 * which category and job it has. None of these functions calls a hook: translator, formatter and
 * world are passed in by the caller. Names made of several parts drop the empty ones before
 * joining, so no stray blank or comma is left.
 */
import type { Translator } from '@kavold/ui'
import type { Format } from '../blocks/format'
import { customerName } from '../data/records/customers'
import type { Job } from '../data/records/jobs'
import type { ReceiptDocument } from '../data/records/receipts'
import type { World } from '../data/records/world'
import type { receiptsWords } from './receipts.i18n'

export type ReceiptsTranslator = Translator<(typeof receiptsWords)['en']>

/** Invoice, receipt or till slip, with its number if it has one. */
export const documentName = (t: ReceiptsTranslator, { kindOfDocument, documentNumber }: ReceiptDocument): string =>
  [t(`kind_${kindOfDocument}`), documentNumber].filter(Boolean).join(' ')

/** Who photographed or entered the receipt. */
export const capturerName = (world: World, { capturedBy }: ReceiptDocument): string | undefined =>
  world.people.get(capturedBy)?.name

/** Where the paper came from. `what` names it. */
export function sourceText(
  t: ReceiptsTranslator,
  format: Format,
  { source, receivedOn }: ReceiptDocument,
  what: string,
  name: string | undefined,
): string {
  const date = format.date(receivedOn)
  // Without a name no phrase is built, and `by` reaches the texts below as an empty value.
  const by = name && t('subBy', { name })
  return {
    // The entries are functions so that only the text for the given source is built. A mail has
    // nobody who captured it, so its text takes no `by`.
    mail: () => t('subMail', { what, date }),
    manual: () => t('subManual', { what, date, by }),
    photo: () => t('subPhoto', { what, date, by }),
  }[source]()
}

export const categoryName = (world: World, format: Format, id: string | null | undefined): string => {
  // An id that finds no category gives an empty string, so callers can show the result unchecked.
  const category = world.categories.get(id)
  return category ? format.text(category.name) : ''
}

/** What the job is, and whose. */
export const jobName = (world: World, format: Format, { title, customerId }: Job): string =>
  [format.text(title), customerName(world, customerId)].filter(Boolean).join(', ')

import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { askedOfClient, hasClientPaid } from '../data/views/invoices/paid-ahead'
import { invoiceSums } from '../data/views/sums'
import type { DocHandle } from './sheet/use-doc'

/** The text of a letter about an invoice. Of a partly paid one it also names what is open, as `{rest}`. */
export const namingTheRest = ({ t }: DocHandle, template: string, isPartPaid: boolean): string =>
  isPartPaid ? template.replace('{gross}', t('grossAndRest')) : template

const letters = {
  mail: { asks: 'mailInvoiceBody', thanks: 'mailInvoicePaidBody' },
  answer: { asks: 'draftInvoiceAnswer', thanks: 'draftInvoicePaidAnswer' },
} as const

/** What a letter that brings an invoice says of money. It asks for none once all has come. */
export function invoiceLetter(world: World, doc: DocHandle, invoice: Invoice, letter: keyof typeof letters) {
  const { asks, thanks } = letters[letter]
  const { grossCents } = invoiceSums(world, invoice)
  const restCents = askedOfClient(world, invoice)
  return {
    template: hasClientPaid(world, invoice) ? doc.t(thanks) : namingTheRest(doc, doc.t(asks), restCents < grossCents),
    gross: doc.format.money(grossCents),
    rest: doc.format.money(restCents),
  }
}

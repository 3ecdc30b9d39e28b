/*
 * Lays one dunning letter out as a printable letter sheet. The caller passes in the finished
 * `ReminderLetterContext`; subject and body come from the same text functions that need it, and
 * all parts share one document handle, so words and dates keep to one language.
 */
import { useWords } from '@kavold/ui'
import type { Invoice, Reminder } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invoiceLook } from '../../data/views/looks'
import { PrintSheet } from '../../documents/print-sheet'
import { LetterSheet } from '../../documents/sheet/letter-sheet'
import { DocAddress } from '../../documents/sheet/sheet-parts'
import { useDoc } from '../../documents/sheet/use-doc'
import { invoiceWords } from '../invoice.i18n'
import { type ReminderLetterContext, reminderBodyText, reminderSubject } from './reminder-text'

interface PrintReminderProps {
  readonly invoice: Invoice
  readonly reminder: Reminder
  readonly context: ReminderLetterContext
  readonly world: World
}

/** Prints the letter: for the post, or for whoever has no e-mail address. */
export function PrintReminder({ invoice, reminder, context, world }: PrintReminderProps) {
  const t = useWords(invoiceWords)
  const doc = useDoc(world)
  // Missing until the letter has gone out. The date row then shows the world's current day, while
  // a sent letter keeps its own day when it is printed again.
  const { sentAt } = reminder
  // The contact settled in the letter context replaces the invoice's own, so the address is built
  // for the person whom the greeting names.
  const document = { ...invoice, contactId: context.contact?.id ?? '' }
  return (
    <PrintSheet sm label={t('printLetter')}>
      <LetterSheet
        world={world}
        doc={doc}
        look={invoiceLook(world, invoice)}
        address={<DocAddress world={world} doc={doc} document={document} sentAt={sentAt} />}
        meta={[
          [doc.t('invoiceNumber'), invoice.number ?? ''],
          [doc.t('date'), doc.format.date(stampDate(sentAt ?? world.now), 'numeric')],
        ]}
        subject={reminderSubject(doc, invoice, reminder)}
      >
        {reminderBodyText(doc, context, reminder)}
      </LetterSheet>
    </PrintSheet>
  )
}

import { useWords } from '@kavold/ui'
import type { Invoice, Reminder } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invoiceLook } from '../../data/views/looks'
import { PrintSheet } from '../../documents/print-sheet'
import { DocAddress, DocFoot, DocHead, DocMeta, Paper } from '../../documents/sheet/sheet-parts'
import { useDoc } from '../../documents/sheet/use-doc'
import { invoiceWords } from '../invoice.i18n'
import { type ReminderLetterContext, reminderBodyText, reminderSubject } from './reminder-text'

interface ReminderSheetProps {
  readonly invoice: Invoice
  readonly reminder: Reminder
  readonly context: ReminderLetterContext
  readonly world: World
}

/** Prints the letter: for the post, or for whoever has no e-mail address. */
export function PrintReminder(props: ReminderSheetProps) {
  const t = useWords(invoiceWords)
  return (
    <PrintSheet label={t('printLetter')}>
      <ReminderSheet {...props} />
    </PrintSheet>
  )
}

/** A reminder on the firm's paper, as it goes into an envelope. */
function ReminderSheet({ invoice, reminder, context, world }: ReminderSheetProps) {
  const doc = useDoc(world)
  const { t, format } = doc
  const { sentAt = world.now } = reminder
  const look = invoiceLook(world, invoice)
  return (
    <Paper doc={doc} look={look}>
      <DocHead world={world} doc={doc} head={look.head} />
      <div className="doc-top">
        <DocAddress
          world={world}
          doc={doc}
          document={{ ...invoice, contactId: context.contact?.id ?? '' }}
          sentAt={reminder.sentAt}
        />
        <DocMeta
          rows={[
            [t('invoiceNumber'), invoice.number ?? ''],
            [t('date'), format.date(stampDate(sentAt), 'numeric')],
          ]}
        />
      </div>
      <h2>
        <span>{reminderSubject(doc, invoice, reminder)}</span>
      </h2>
      <p>{reminderBodyText(doc, context, reminder)}</p>
      <DocFoot world={world} doc={doc} />
    </Paper>
  )
}

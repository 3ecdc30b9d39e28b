/*
 * Heads the invoices screen with a short summary and two actions: to write an invoice and to go to
 * the due reminders. The figures are read from views of the world. The reminders button only
 * reports the press, as the parent owns the tab.
 */
import { Button, MainHead, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { bankOverview } from '../../data/views/bank/bank'
import { dueReminders } from '../../data/views/invoices/dunning'
import { invoiceOverview } from '../../data/views/invoices/invoice-overview'
import { openInvoices, openReceivablesCents } from '../../data/views/invoices/invoices'
import { invoiceWords } from '../../invoices/invoice.i18n'

interface InvoicesHeadProps {
  readonly world: World
  /** The reminders are in view, with a main button of their own. */
  readonly showsReminders: boolean
  readonly onReminders: () => void
}

/** What is open, what has come in, and what is late. */
export function InvoicesHead({ world, showsReminders, onReminders }: InvoicesHeadProps) {
  const t = useWords(invoiceWords)
  // At zero the button is left out altogether. Otherwise it stays in place, and is disabled and
  // without its primary look while the reminders are in view.
  const due = dueReminders(world).length
  return (
    <MainHead
      look="explains"
      title={t('title')}
      sub={useSummary(world)}
      actions={
        <>
          <Button icon="plus" to="/rechnung">
            {t('write')}
          </Button>
          {/* It keeps its place: nothing else slides under the pointer that pressed it. */}
          {due > 0 && (
            <Button
              kind={showsReminders ? undefined : 'primary'}
              icon="mail"
              count={due}
              disabled={showsReminders}
              onClick={onReminders}
            >
              {t('checkReminders')}
            </Button>
          )}
        </>
      }
    />
  )
}

function useSummary(world: World): string {
  const { t, format } = useTexts(invoiceWords)
  const { money } = format
  // The first sentence is there in any case, if only to say that nothing is open. The other two
  // become false at a count of zero and are filtered out before the join, so no stray space is
  // left.
  const open = openInvoices(world).length
  const { suggested } = bankOverview(world)
  const { overdue } = invoiceOverview(world)
  return [
    open > 0 ? t('subOpen', { n: open, sum: money(openReceivablesCents(world)) }) : t('subNone'),
    suggested.count > 0 && t('subPayments', { n: suggested.count, sum: money(suggested.cents) }),
    overdue.count > 0 && t('subOverdue', { n: overdue.count, ready: overdue.withReminder }),
  ]
    .filter(Boolean)
    .join(' ')
}

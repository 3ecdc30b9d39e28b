/*
 * Stacks the run's letters, the way to preview and send them, the invoices held back and a note on
 * the deadlines. Nothing is sent from here: the button opens the overlay 'ov-mahn'.
 */
import { Button, PlateNote, useOverlay, useWords } from '@kavold/ui'
import type { World } from '../../data/records/world'
import { dueReminders } from '../../data/views/invoices/dunning'
import { invoiceWords } from '../../invoices/invoice.i18n'
import { DunningRunList, type DunningRunListProps } from './dunning-run-list'
import { HeldBackList } from './held-back-list'

/** Who is reminded now, who isn't yet, and by which deadlines. */
export function RemindersTab(props: DunningRunListProps) {
  const t = useWords(invoiceWords)
  const { world } = props
  // The short names are the placeholders that the text 'dunningNote' is filled with, so they must
  // match it.
  const { reminderAfter: a, firstAfter: b, secondAfter: c, minGap: d } = world.workspace.dunning
  return (
    <>
      <DunningRunList {...props} />
      <PreviewAndSend world={world} />
      <HeldBackList world={world} />
      <PlateNote>{t('dunningNote', { a, b, c, d })}</PlateNote>
    </>
  )
}

function PreviewAndSend({ world }: { readonly world: World }) {
  const t = useWords(invoiceWords)
  const { open } = useOverlay()
  const due = dueReminders(world).length
  // With nothing due, button and hint go together, while the run's list above stays.
  if (due === 0) return null
  return (
    <div className="actions">
      <Button kind="primary" icon="eye" count={due} onClick={() => open('ov-mahn')}>
        {t('previewSend')}
      </Button>
      <p className="small muted">{t('previewHint')}</p>
    </div>
  )
}

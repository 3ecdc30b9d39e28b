/*
 * Shows a read receipt next to its image, fields and checks, and lets a person confirm its
 * category. The pane itself only displays; `Confirming` holds the state and runs the command. It
 * switches between two views, the suggestion with its buttons and a select with all categories,
 * and both end in the same `confirm`.
 */
import { ActionsAtHand, Button } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import { weakestField } from '../../data/views/receipts/reading'
import { CategorySelect } from '../category-select'
import { ReadFields } from '../read-fields'
import { ReceiptChecks } from '../receipt-checks'
import { ReceiptJobSelect } from '../receipt-job-select'
import { ReceiptSlip } from '../receipt-slip'
import { capturerName, categoryName, sourceText } from '../receipt-texts'
import { receiptsWords } from '../receipts.i18n'
import type { DocumentPaneProps } from './receipt-pane-props'

/** A receipt that was read and that a person has to confirm. */
export function CheckReceiptPane({ receipt, world, document }: DocumentPaneProps) {
  const { t, format } = useTexts(receiptsWords)
  // When a weakest field is found, its name serves twice: as the key of the word to show and as
  // the key of its band in `document.fields`. Without one, the general sentence is used.
  const weakest = weakestField(document)
  const source = sourceText(t, format, document, t(`kind_${document.kindOfDocument}`), capturerName(world, document))
  const reading = weakest
    ? t('subWeak', { field: t(weakest), band: t(`band_${document.fields[weakest].band}`) })
    : t('subFields')
  return (
    <>
      <h2>{t('paneTitle', { supplier: receipt.supplier, gross: format.money(document.grossCents) })}</h2>
      <p className="sub">
        {source} {reading}
      </p>
      <div className="read">
        <ReceiptSlip document={document} label={t('imageLabel')} />
        <ReadFields document={document} />
      </div>
      <ReceiptChecks receipt={receipt} world={world} />
      <ReceiptJobSelect receipt={receipt} world={world} />
      <Confirming receipt={receipt} world={world} document={document} />
      <p className="small muted">{t('readFoot')}</p>
    </>
  )
}

/** What a person opens or closes takes the place of what they pressed, and the focus with it. */
const takeFocus = (control: HTMLElement | null) => control?.focus()

/** Takes the suggested category, or asks for another one. */
function Confirming({ receipt, world, document }: DocumentPaneProps) {
  const { t, format } = useTexts(receiptsWords)
  const run = useRun()
  // 'cancelled' shows the same buttons as 'closed', but it also gives the focus to the button for
  // another category, because the one that was pressed has just gone. The first render is
  // 'closed', so opening a receipt doesn't pull the focus there.
  const [choice, setChoice] = useState<'closed' | 'open' | 'cancelled'>('closed')
  // Lives here and not in the open view, so a category picked before cancelling is still selected
  // when the view opens again.
  const [chosen, setChosen] = useState('')
  const { id, supplier, categorySuggestion } = receipt

  // The command gets only the category, also when the button speaks of the date as well. The step
  // is marked as not undoable.
  const confirm = (category: string) =>
    run(({ commands }) => commands.receipts.confirm(id, { category }), {
      say: t('confirmedSaid', { supplier, category: categoryName(world, format, category) }),
      undoable: false,
    })
  // `takeFocus` is defined outside the component and stays the same function, so React calls it
  // when the select is mounted and not on each render. An inline function would take the focus
  // back with every change. The confirm button guards against an empty choice itself, since it
  // acts on a click and not on a form being submitted.
  if (choice === 'open')
    return (
      <div className="stack at-hand">
        <CategorySelect id="be-cat" ref={takeFocus} world={world} value={chosen} onChange={setChosen} />
        <div className="actions">
          <Button sm icon="check" disabled={chosen === ''} onClick={() => confirm(chosen)}>
            {t('confirmChosen')}
          </Button>
          <Button sm kind="quiet" onClick={() => setChoice('cancelled')}>
            {t('cancel')}
          </Button>
        </div>
      </div>
    )
  // Without a suggestion, choosing another category is the only way on.
  return (
    <ActionsAtHand>
      {categorySuggestion && (
        <Button sm icon="check" onClick={() => confirm(categorySuggestion.category)}>
          {t(document.fields.date.alternative === undefined ? 'confirmCategory' : 'confirmDateCategory')}
        </Button>
      )}
      <Button sm kind="quiet" ref={choice === 'cancelled' ? takeFocus : null} onClick={() => setChoice('open')}>
        {t('otherCategory')}
      </Button>
    </ActionsAtHand>
  )
}

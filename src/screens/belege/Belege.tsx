/*
 * Joins the list of receipts with a pane for the selected one. Head and board can both change the
 * selection, which is kept here as an id and looked up in the current world, so the pane follows
 * changes to the record.
 */
import { Legend, useWords } from '@kavold/ui'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { receiptsNewestFirst } from '../../data/views/receipts/lists'
import { ReceiptPane } from '../../receipts/panes/receipt-pane'
import { receiptsWords } from '../../receipts/receipts.i18n'
import { Work } from '../../shell/work'
import { NewReceiptOverlay } from './new-receipt'
import { ReceiptsBoard } from './receipts-board'
import { ReceiptsHead } from './receipts-head'
import { ReceiptsStrip } from './receipts-strip'

/** Every expense with its receipt, or without. */
export default function Belege() {
  const t = useWords(receiptsWords)
  const world = useWorld()
  // Prefers one fixed receipt and otherwise takes the newest. In a world without receipts this is
  // undefined.
  const preferred = world.receipts.get('rc-bau') ?? receiptsNewestFirst(world)[0]
  const [selectedId, select] = useSelection(world.receipts, preferred?.id ?? '')
  // An id that the world doesn't know gives undefined, and then Work gets no inspector.
  const selected = world.receipts.get(selectedId)
  return (
    <Work inspector={selected && { label: t('inspector'), children: <ReceiptPane receipt={selected} world={world} /> }}>
      <ReceiptsHead world={world} onSelect={select} />
      <ReceiptsStrip world={world} />
      <div className="stack">
        <ReceiptsBoard world={world} selectedId={selectedId} onSelect={select} />
        <Legend
          label={t('legendLabel')}
          items={[
            { s: 'ok', word: t('legendOk') },
            { s: 'wait', word: t('legendWait') },
            { s: 'stop', word: t('legendStop') },
          ]}
        />
      </div>
      <NewReceiptOverlay />
    </Work>
  )
}

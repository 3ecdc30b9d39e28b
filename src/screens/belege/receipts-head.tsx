/*
 * Draws the page's title with two buttons: one opens the empty dialog for a new receipt, the other
 * leads to the first unfinished receipt. The second button carries the number of unfinished
 * receipts and goes away when there are none.
 */
import { Button, MainHead, useOverlay, useWords } from '@kavold/ui'
import { goToDetails } from '../../browser/show-details'
import type { World } from '../../data/records/world'
import { unfinishedReceipts } from '../../data/views/receipts/lists'
import { receiptsWords } from '../../receipts/receipts.i18n'

interface ReceiptsHeadProps {
  readonly world: World
  readonly onSelect: (id: string) => void
}

/** The way to a new receipt, and to the oldest one that a person has to look at. */
export function ReceiptsHead({ world, onSelect }: ReceiptsHeadProps) {
  const t = useWords(receiptsWords)
  const { open } = useOverlay()
  const unfinished = unfinishedReceipts(world)
  // Relies on the order in which `unfinishedReceipts` returns them. An empty list gives undefined,
  // which hides the button.
  const [oldest] = unfinished
  // Selects first and moves to the details second, so that the details shown are those of this
  // receipt.
  const review = (id: string) => {
    onSelect(id)
    goToDetails()
  }
  return (
    <MainHead
      look="explains"
      title={t('title')}
      sub={t('sub')}
      actions={
        <>
          <Button icon="camera" onClick={() => open('ov-beleg-neu')}>
            {t('add')}
          </Button>
          {oldest && (
            <Button kind="primary" icon="receipt" count={unfinished.length} onClick={() => review(oldest.id)}>
              {t('review')}
            </Button>
          )}
        </>
      }
    />
  )
}

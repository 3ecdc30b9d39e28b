/*
 * Draws one chip for each text block of an offer and sends a click to the toggleBlock command. The
 * chips keep no state of their own: whether one looks pressed comes from the block's on flag, so
 * it changes only once the caller passes new blocks.
 */
import { Chip } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { DocumentBlock } from '../../data/records/lines'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

interface TextBlockChipsProps {
  readonly offerId: string
  readonly blocks: readonly DocumentBlock[]
}

/** Switches the text blocks that stand under the sums. */
export function TextBlockChips({ offerId, blocks }: TextBlockChipsProps) {
  const { t, format } = useTexts(offerEditorWords)
  const run = useRun()
  return (
    <div className="docblocks" role="group" aria-label={t('blocksLabel')}>
      <span className="engrave">{t('blocks')}</span>
      {blocks.map(({ id, title, on }) => (
        <Chip key={id} pressed={on} onClick={() => run(({ commands }) => commands.offers.toggleBlock(offerId, id))}>
          {format.text(title)}
        </Chip>
      ))}
    </div>
  )
}

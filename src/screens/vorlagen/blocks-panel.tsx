/*
 * Shows each text block as a chip that is pressed when an offer would start with it, and opens the
 * overlay to edit or add blocks. Pressing a chip only changes the unsaved form, while the overlay
 * saves a block by itself.
 */
import { Button, Chip, Panel, useOverlay } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { isBlockOn } from '../../data/views/settings/document-settings'
import { templatesWords } from './templates.i18n'
import type { DocumentPanelProps } from './use-document-form'

/** The standard texts that a new offer starts with. */
export function BlocksPanel({ world, documents: { form, change, isOwner } }: DocumentPanelProps) {
  const { t, format } = useTexts(templatesWords)
  const { open } = useOverlay()
  const blocks = world.settings.textBlocks
  // Undefined when there are no blocks. The edit button then opens the overlay with an undefined
  // id, which makes it start on a new block.
  const [first] = blocks
  return (
    <Panel title={t('blocksTitle')} sub={t('blocksSub')}>
      <div className="row blocks" role="group" aria-label={t('blocksGroup')}>
        {blocks.map((block) => {
          // Read from the form too, so an unsaved press counts. A click stores the opposite under
          // this block's id and copies the other entries, which would otherwise be lost from
          // blocksOn.
          const isOn = isBlockOn(block, form)
          return (
            <Chip
              key={block.id}
              pressed={isOn}
              disabled={!isOwner}
              onClick={() => change({ blocksOn: { ...form.blocksOn, [block.id]: !isOn } })}
            >
              {format.text(block.title)}
            </Chip>
          )
        })}
      </div>
      <p className="small muted">{t('blocksNote')}</p>
      {isOwner && (
        <div className="actions">
          <Button sm onClick={() => open('ov-baustein', { id: first?.id })}>
            {t('blocksEdit')}
          </Button>
          <Button sm kind="quiet" onClick={() => open('ov-baustein')}>
            {t('blocksNew')}
          </Button>
        </div>
      )}
    </Panel>
  )
}

/*
 * Wraps the block editor in a dialog with a list to pick the block from. The payload only decides
 * where it starts; after that the picked id is the dialog's own state. Each pick mounts a fresh
 * editor through its key, so the editor's language goes back to German and its edits are those of
 * the picked block.
 */
import { Dialog, DialogHead, Overlay, usePayload } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import { templatesWords } from './templates.i18n'
import { TextBlockEditor } from './text-block-editor'

/**
 * Types the payload for whoever opens this overlay: an id to edit that block, or none to write a
 * new one.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-baustein': { readonly id: string | undefined } | undefined
  }
}

interface TextBlockOverlayProps {
  readonly onSaved: (id: string) => void
}

/** Writes the standard texts of offers. */
export function TextBlockOverlay({ onSaved }: TextBlockOverlayProps) {
  return (
    <Overlay id="ov-baustein">
      <TextBlockDialog onSaved={onSaved} />
    </Overlay>
  )
}

function TextBlockDialog({ onSaved }: TextBlockOverlayProps) {
  const { t, format } = useTexts(templatesWords)
  const payload = usePayload('ov-baustein')
  const blocks = useWorld((world) => world.settings.textBlocks)
  const [pickedId, pick] = useState(payload?.id ?? 'new')
  // Undefined for "new" and also for an id that is not in the list. Both show the empty editor,
  // and the select is then set to "new".
  const block = blocks.find(({ id }) => id === pickedId)
  return (
    <Dialog wide>
      <DialogHead title={t(block ? 'blockEditTitle' : 'blockNewTitle')} sub={t('blockSub')} />
      <label htmlFor="bb-pick">
        {t('blockPick')}
        <select id="bb-pick" value={block ? block.id : 'new'} onChange={(event) => pick(event.target.value)}>
          {blocks.map(({ id, title }) => (
            <option key={id} value={id}>
              {format.text(title)}
            </option>
          ))}
          <option value="new">{t('blockPickNew')}</option>
        </select>
      </label>
      <TextBlockEditor key={pickedId} block={block} onSaved={onSaved} />
    </Dialog>
  )
}

/*
 * Lays out the document settings as one form beside a preview sheet. The edits live in
 * useDocumentForm, and its result goes to the panels and the preview, so that a change in one
 * panel shows at once in what the others read; the number circles and the languages get only the
 * world. The language is shared by the letterhead and the preview alone. The overlay reports each
 * saved block to forgetBlock, which takes that block's on or off choice out of the unsaved form.
 */
import { Button, type Language, MainHead, Notice, useWords } from '@kavold/ui'
import { useState } from 'react'
import { DiscardEdits } from '../../blocks/discard-edits'
import { SecondSetupStep } from '../../blocks/setup-steps'
import { useWorld } from '../../data/react'
import { ownerOf } from '../../data/records/people'
import { Work } from '../../shell/work'
import { BlocksPanel } from './blocks-panel'
import { CirclesPanel } from './circles-panel'
import { LanguagesPanel } from './languages-panel'
import { LetterheadPanel } from './letterhead-panel'
import { PaymentPanel } from './payment-panel'
import { SheetPreview } from './sheet-preview'
import { templatesWords } from './templates.i18n'
import { TextBlockOverlay } from './text-block-overlay'
import { useDocumentForm } from './use-document-form'
import { VatSchemePanel } from './vat-scheme-panel'
import './vorlagen.css'

/** How the documents look and what stands on them, beside a real sheet. */
export default function Vorlagen() {
  const t = useWords(templatesWords)
  const world = useWorld()
  const { workspace } = world
  // The stored language is only the starting value. Switching the preview changes this state and
  // leaves the workspace's setting as it is.
  const [language, setLanguage] = useState<Language>(workspace.documentLanguage)
  const documents = useDocumentForm(world)
  const { isOwner, canSave, save, forgetBlock } = documents
  // One object to spread, so that panels and preview work on the same form and the same change
  // function.
  const panel = { world, documents }
  return (
    <Work>
      <MainHead
        look="saves"
        title={t('title')}
        sub={t('sub')}
        actions={
          isOwner && (
            <>
              {canSave && <DiscardEdits {...documents} />}
              <Button kind="primary" disabled={!canSave} onClick={save}>
                {t('save')}
              </Button>
            </>
          )
        }
      />
      <div className="stack">
        <SecondSetupStep />
        {!isOwner && (
          <Notice quiet title={t('notOwnerTitle')}>
            <p>{t('notOwnerText', { owner: ownerOf(world)?.name })}</p>
          </Notice>
        )}
        <div className="cols letterhead">
          <fieldset className="stack" disabled={!isOwner}>
            <LetterheadPanel {...panel} language={language} />
            <BlocksPanel {...panel} />
            <PaymentPanel {...panel} />
            <CirclesPanel world={world} />
            <VatSchemePanel {...panel} />
            <LanguagesPanel world={world} />
          </fieldset>
          <SheetPreview {...panel} language={language} onLanguage={setLanguage} />
        </div>
      </div>
      <TextBlockOverlay onSaved={forgetBlock} />
    </Work>
  )
}

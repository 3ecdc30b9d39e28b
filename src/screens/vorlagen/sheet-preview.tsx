/*
 * Draws an offer with the unsaved settings of the page, so that edits can be judged before they
 * are saved. The outer component follows each keystroke, while the sheet gets a deferred copy of
 * the form and may lag a moment behind. Both look up the same offer: the outer one for its number,
 * the inner one for the sheet or for a text when there is none.
 */
import { type Language, useWords, wholeCodes } from '@kavold/ui'
import { memo, useDeferredValue } from 'react'
import { PreviewBar } from '../../blocks/preview-bar'
import { previewWords } from '../../blocks/preview-bar.i18n'
import type { DocumentSettings } from '../../data/records/workspace'
import { stampDate } from '../../data/values/dates'
import {
  previewBlocks,
  previewLook,
  previewOffer,
  untranslatedBlocks,
} from '../../data/views/settings/document-settings'
import { OfferSheet } from '../../offers/offer-sheet'
import { templatesWords } from './templates.i18n'
import type { DocumentPanelProps } from './use-document-form'

interface SheetPreviewProps extends DocumentPanelProps {
  readonly language: Language
  /**
   * Reports the choice to the page, which owns the language, because the tagline field has to
   * follow it.
   */
  readonly onLanguage: (language: Language) => void
}

/** The newest offer that went out, as it would look with the settings of the page. */
export function SheetPreview({ world, documents, language, onLanguage }: SheetPreviewProps) {
  const t = useWords(templatesWords)
  const tPreview = useWords(previewWords)
  // Can be missing. The line with the number is then left out, and the sheet's place holds a short
  // text.
  const offer = previewOffer(world)
  return (
    <div className="stack sheet-preview">
      <PreviewBar language={language} onLanguage={onLanguage} />
      {offer && <p className="meta">{wholeCodes(t('pvSub', { number: offer.number }))}</p>}
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: it scrolls by itself, for which keys need it to have the focus */}
      <div className="preview-sheet" role="group" aria-label={tPreview('preview')} tabIndex={0}>
        {/* What is typed shows in its field first, then on the sheet. */}
        <PreviewSheet world={world} form={useDeferredValue(documents.form)} language={language} />
      </div>
    </div>
  )
}

interface PreviewSheetProps extends Pick<SheetPreviewProps, 'world' | 'language'> {
  readonly form: DocumentSettings
}

/**
 * The memo is what makes deferring pay off: on a keystroke React first renders with the old form,
 * the props are then equal, and the costly sheet is skipped until the new form comes through.
 */
const PreviewSheet = memo(function PreviewSheet({ world, form, language }: PreviewSheetProps) {
  const t = useWords(templatesWords)
  const offer = previewOffer(world)
  if (!offer) return <p>{t('pvNone')}</p>
  // Look and blocks come from the form, while the set of untranslated ids comes from the stored
  // blocks in the chosen language. The sheet gets these ids with the label to mark them by.
  const preview = {
    lang: language,
    look: previewLook(stampDate(world.now), form),
    blocks: previewBlocks(world, form),
    water: t('water'),
    stillGerman: {
      ids: new Set(untranslatedBlocks(world, language).map(({ id }) => id)),
      label: t('stillGerman'),
    },
  }
  return <OfferSheet offer={offer} world={world} positionsLabel={t('pvPositions')} preview={preview} />
})

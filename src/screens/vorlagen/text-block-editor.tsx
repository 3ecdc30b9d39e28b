/*
 * Edits the title and text of one block in one language at a time, together with its default. What
 * is typed goes through useEdits into a store outside the component, so closing the editor doesn't
 * lose it. Saving hands all languages over at once, and only after it succeeds are the edits
 * dropped, the page told and the overlay closed.
 */
import { ActionsAtHand, Button, type Language, useOverlay, useWords } from '@kavold/ui'
import { useState } from 'react'
import { DiscardEdits } from '../../blocks/discard-edits'
import { createKept } from '../../blocks/kept'
import { LanguageChoice } from '../../blocks/language-choice'
import { Switch } from '../../blocks/switch'
import { LongTextField, TextField } from '../../blocks/text-field'
import { useEdits } from '../../blocks/use-edits'
import { useRun } from '../../data/react'
import type { TextBlock } from '../../data/records/lines'
import { text3Same, trimText3, withoutCopies } from '../../data/values/text3'
import { tidy } from '../../data/values/tidy'
import { stillGerman } from '../../data/views/settings/document-settings'
import { appendField } from './append-field'
import { templatesWords } from './templates.i18n'

/**
 * Where a new block starts: empty in each language and on by default.
 */
const emptyBlock = { title: text3Same(''), text: text3Same(''), onByDefault: true } as const

/**
 * Picks what can be edited and leaves the id out, so that a stored block and the empty one take
 * the same shape before useEdits gets them.
 */
const editable = ({ title, text, onByDefault }: Omit<TextBlock, 'id'>) => ({
  title: withoutCopies(title),
  text: withoutCopies(text),
  onByDefault,
})

/** What was typed of each block, and of a new one, outlives the editor. */
const keptBlock = createKept<ReturnType<typeof editable> | undefined>(undefined)

interface TextBlockEditorProps {
  /** None for a new one. */
  readonly block: TextBlock | undefined
  /**
   * Gets the id from the saved result, since a new block has none before.
   */
  readonly onSaved: (id: string) => void
}

/** One text block, a language at a time. */
export function TextBlockEditor({ block, onSaved }: TextBlockEditorProps) {
  const t = useWords(templatesWords)
  const run = useRun()
  const { close } = useOverlay()
  // The id tells the kept edits of one block from those of another. A new block has an undefined
  // id and so its own place.
  const edits = useEdits(editable(block ?? emptyBlock), keptBlock, block?.id)
  const { edited, change } = edits
  const { title, text, onByDefault } = edited
  const [language, setLanguage] = useState<Language>('de')
  // Replaces the text of the current language only. The field and both fill buttons go through it.
  const setText = (next: string) => change({ text: { ...text, [language]: next } })
  // Judged on a trimmed copy, so that spaces alone don't count as text. The edits themselves keep
  // their spaces, or a space could not be typed between two words.
  const isMissing = stillGerman({ text: trimText3(text) }, language)

  const save = async () => {
    // The message names the block by its title in the current language, else by the German one:
    // with an empty English title and the German title "Dank" it says "Dank". It takes || because
    // an empty title has to fall through.
    const name = tidy(title[language]) || tidy(title.de)
    // The id goes along only for an existing block. Taking the save back restores the edits that
    // were dropped after it.
    const saved = await run(
      ({ commands }) => commands.settings.saveBlock({ ...(block && { id: block.id }), ...edited }),
      { say: t('blockSaved', { title: name }), takenBack: edits.restore },
    )
    // Without a result the edits and the open overlay stay, so nothing typed is lost.
    if (!saved) return
    edits.drop()
    onSaved(saved.id)
    close()
  }
  return (
    <>
      <LanguageChoice label={t('blockLangGroup')} chosen={language} onChoose={setLanguage} />
      <TextField
        label={t('blockTitleField')}
        id="bb-title"
        data-autofocus=""
        lang={language}
        placeholder={language === 'de' ? undefined : title.de}
        value={title[language]}
        onChange={(next) => change({ title: { ...title, [language]: next } })}
      />
      <LongTextField
        label={t('blockTextField')}
        id="bb-text"
        rows={4}
        lang={language}
        placeholder={language === 'de' ? undefined : text.de}
        value={text[language]}
        onChange={setText}
      />
      <div className="row fills">
        <span className="small muted">{t('blockFields')}</span>
        <Button sm kind="quiet" onClick={() => setText(appendField(text[language], '{validUntil}'))}>
          {t('fieldValidUntil')}
        </Button>
        <Button sm kind="quiet" onClick={() => setText(appendField(text[language], '{paymentTerms}'))}>
          {t('fieldTerms')}
        </Button>
      </div>
      {isMissing && <p className="small">{t('blockStill')}</p>}
      <Switch label={t('blockDefault')} checked={onByDefault} onChange={(next) => change({ onByDefault: next })} />
      <ActionsAtHand>
        <Button kind="primary" onClick={save}>
          {t('blockSave')}
        </Button>
        {edits.isChanged ? (
          <DiscardEdits discard={edits.discard} restore={edits.restore} />
        ) : (
          <Button kind="quiet" onClick={close}>
            {t('blockCancel')}
          </Button>
        )}
      </ActionsAtHand>
    </>
  )
}

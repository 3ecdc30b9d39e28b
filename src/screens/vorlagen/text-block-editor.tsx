import { Button, type Language, useOverlay, useWords } from '@kavold/ui'
import { useState } from 'react'
import { Segments } from '../../blocks/segments'
import { Switch } from '../../blocks/switch'
import { useRun } from '../../data/react'
import type { TextBlock } from '../../data/records/lines'
import { languages, text3Same, trimText3, withoutCopies } from '../../data/values/text3'
import { tidy } from '../../data/values/tidy'
import { stillGerman } from '../../data/views/settings/document-settings'
import { appendField } from './append-field'
import { templatesWords } from './templates.i18n'

const emptyBlock = { title: text3Same(''), text: text3Same(''), onByDefault: true } as const

const editable = ({ title, text, onByDefault }: Omit<TextBlock, 'id'>) => ({
  title: withoutCopies(title),
  text: withoutCopies(text),
  onByDefault,
})

interface TextBlockEditorProps {
  /** None for a new one. */
  readonly block: TextBlock | undefined
  readonly onSaved: (id: string) => void
}

/** One text block, a language at a time. */
export function TextBlockEditor({ block, onSaved }: TextBlockEditorProps) {
  const t = useWords(templatesWords)
  const run = useRun()
  const { close } = useOverlay()
  const [{ title, text, onByDefault }, setDraft] = useState(() => editable(block ?? emptyBlock))
  const [language, setLanguage] = useState<Language>('de')
  const change = (changes: Partial<Omit<TextBlock, 'id'>>) => setDraft((draft) => ({ ...draft, ...changes }))
  const setText = (next: string) => change({ text: { ...text, [language]: next } })
  const isMissing = stillGerman({ text: trimText3(text) }, language)

  const save = async () => {
    const name = tidy(title[language]) || tidy(title.de)
    const saved = await run(
      ({ commands }) => commands.settings.saveBlock({ ...(block && { id: block.id }), title, text, onByDefault }),
      { say: t('blockSaved', { title: name }) },
    )
    if (!saved) return
    onSaved(saved.id)
    close()
  }
  return (
    <>
      <Segments
        label={t('blockLangGroup')}
        options={languages.map((value) => ({ value, text: t(`lang_${value}`) }))}
        chosen={language}
        onChoose={setLanguage}
      />
      <label htmlFor="bb-title">
        {t('blockTitleField')}
        <input
          id="bb-title"
          data-autofocus=""
          lang={language}
          placeholder={language === 'de' ? undefined : title.de}
          value={title[language]}
          onChange={(event) => change({ title: { ...title, [language]: event.target.value } })}
        />
      </label>
      <label htmlFor="bb-text">
        {t('blockTextField')}
        <textarea
          id="bb-text"
          rows={4}
          lang={language}
          placeholder={language === 'de' ? undefined : text.de}
          value={text[language]}
          onChange={(event) => setText(event.target.value)}
        />
      </label>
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
      <div className="actions">
        <Button kind="primary" onClick={save}>
          {t('blockSave')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {t('blockCancel')}
        </Button>
      </div>
    </>
  )
}

/*
 * Edits the layout, the tagline and the colour of the letterhead straight in the shared form, with
 * no state of its own. The language comes from the page, so switching the preview also switches
 * which tagline the field shows. Nothing here checks for the owner: the fieldset around the panels
 * disables the inputs for others.
 */
import { type Language, Panel, useWords } from '@kavold/ui'
import { languageWords } from '../../blocks/languages.i18n'
import { Segments } from '../../blocks/segments'
import { TextField } from '../../blocks/text-field'
import { templatesWords } from './templates.i18n'
import type { DocumentPanelProps } from './use-document-form'

/** The head of every sheet. Its line is edited in the language of the preview. */
export function LetterheadPanel({
  documents: { form, change },
  language,
}: Pick<DocumentPanelProps, 'documents'> & { readonly language: Language }) {
  // The tagline keeps one text per language in the form. Typing replaces the entry of the current
  // language and copies the rest, so a switch of language loses nothing that was typed.
  const t = useWords(templatesWords)
  const tLanguage = useWords(languageWords)
  // The select hands back a plain string, so it is narrowed to the two colours of the form:
  // graphite if it says so, black for anything else.
  return (
    <Panel title={t('headTitle')} sub={t('headSub')}>
      <Segments
        label={t('layoutGroup')}
        options={[
          { value: 'left', text: t('layoutLeft') },
          { value: 'center', text: t('layoutCenter') },
        ]}
        chosen={form.layout}
        onChoose={(layout) => change({ layout })}
      />
      <div className="pair">
        <div>
          <TextField
            label={t('taglineLabel')}
            id="vo-line"
            lang={language}
            value={form.tagline[language]}
            onChange={(line) => change({ tagline: { ...form.tagline, [language]: line } })}
          />
          <p className="small muted">{t('taglineHelp', { language: tLanguage(language) })}</p>
        </div>
        <div>
          <label htmlFor="vo-colour">
            {t('colorLabel')}
            <select
              id="vo-colour"
              value={form.color}
              onChange={(event) => change({ color: event.target.value === 'graphite' ? 'graphite' : 'black' })}
            >
              <option value="black">{t('colorBlack')}</option>
              <option value="graphite">{t('colorGraphite')}</option>
            </select>
          </label>
          <p className="small muted">{t('colorHelp')}</p>
        </div>
      </div>
    </Panel>
  )
}

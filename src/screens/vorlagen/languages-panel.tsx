/*
 * Gives each language a light and a count of the text blocks done in it, worked out from the
 * stored blocks. Edits still open in the block editor don't count until they are saved.
 */
import { Panel, StatusLight, useWords } from '@kavold/ui'
import { languageWords } from '../../blocks/languages.i18n'
import type { World } from '../../data/records/world'
import { languages } from '../../data/values/text3'
import { untranslatedBlocks } from '../../data/views/settings/document-settings'
import { templatesWords } from './templates.i18n'

/** How far the text blocks are translated. */
export function LanguagesPanel({ world }: { readonly world: World }) {
  const t = useWords(templatesWords)
  const tLanguage = useWords(languageWords)
  const all = world.settings.textBlocks.length
  return (
    <Panel title={t('langTitle')} sub={t('langSub')}>
      <ul className="list">
        {languages.map((language) => {
          // With 5 blocks and 2 of them untranslated the row reads 3 of 5 and its light waits; at
          // 0 missing the light is ok. The documents' own language shows the total of 5 instead,
          // though its light still follows this count.
          const missing = untranslatedBlocks(world, language).length
          return (
            <li key={language}>
              <StatusLight s={missing === 0 ? 'ok' : 'wait'} size="s" />
              <span>
                <b>{tLanguage(language)}</b>{' '}
                <span className="meta">
                  {language === world.workspace.documentLanguage
                    ? t('langOffice', { n: all })
                    : t('langDone', { done: all - missing, all })}
                </span>
              </span>
            </li>
          )
        })}
      </ul>
      <p className="small muted">{t('langNote')}</p>
    </Panel>
  )
}

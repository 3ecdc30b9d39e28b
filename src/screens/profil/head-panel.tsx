/*
 * Edits the two texts at the top of the public page through the shared editor and shows the page's
 * address. A note names the language the texts are being written for.
 */
import { KeyValueRows, Panel, useWords } from '@kavold/ui'
import { languageWords } from '../../blocks/languages.i18n'
import { familyHost } from '../../browser/public-site'
import { PageTextField } from './page-text-field'
import { profileEditorWords } from './profile-editor.i18n'
import type { PanelProps } from './use-profile-editor'

/** The firm's own words at the top of the page, and where the page stands. */
export function HeadPanel({ world, editor }: PanelProps) {
  const t = useWords(profileEditorWords)
  const tLanguage = useWords(languageWords)
  // Built from the stored slug, so it is for display only. The break point after the path lets a
  // long address wrap before the slug.
  const address = (
    <>
      {familyHost}/p/
      <wbr />
      <span className="whole">{world.profile.slug}</span>
    </>
  )
  return (
    <Panel title={t('headTitle')} sub={t('headSub')}>
      <PageTextField id="pf-zeile" label={t('tagline')} field="line" editor={editor} />
      <PageTextField id="pf-text" label={t('about')} field="about" long editor={editor} />
      <p className="small muted">{t('textFor', { language: tLanguage(editor.language) })}</p>
      <KeyValueRows lines={false} rows={[{ dt: t('address'), dd: address, mono: true }]} />
    </Panel>
  )
}

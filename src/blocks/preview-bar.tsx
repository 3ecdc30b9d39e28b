import { Icon, type Language, useWords } from '@kavold/ui'
import { LanguageChoice } from './language-choice'
import { previewWords } from './preview-bar.i18n'
import './preview-bar.css'

interface PreviewBarProps {
  readonly language: Language
  readonly onLanguage: (language: Language) => void
  /** Leads to the preview, where that lies further down. */
  readonly onShow?: () => void
}

/** The head of what others will see, beside the settings that make it. */
export function PreviewBar({ language, onLanguage, onShow }: PreviewBarProps) {
  const t = useWords(previewWords)
  const name = (
    <>
      <Icon name="eye" />
      {t('preview')}
    </>
  )
  return (
    <div className="preview-bar">
      {onShow ? (
        <button type="button" onClick={onShow}>
          {name}
        </button>
      ) : (
        <b>{name}</b>
      )}
      <LanguageChoice label={t('language')} chosen={language} onChoose={onLanguage} />
    </div>
  )
}

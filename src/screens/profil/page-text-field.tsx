/*
 * Binds one text of the draft to a short or long field, showing and writing only the entry of the
 * current language.
 */
import { LongTextField, TextField } from '../../blocks/text-field'
import type { PanelProps } from './use-profile-editor'

interface PageTextFieldProps extends Pick<PanelProps, 'editor'> {
  readonly id: string
  readonly label: string
  readonly field: 'line' | 'about' | 'hours'
  readonly long?: boolean
}

/** One of the page's texts, in the language of the preview. */
export function PageTextField({ id, label, field, long, editor }: PageTextFieldProps) {
  const { typed, language, isReadOnly, change } = editor
  // While another language than German is current, the German text stands as placeholder, so an
  // empty translation shows what there is to translate.
  const shared = {
    id,
    label,
    lang: language,
    value: typed[field][language],
    placeholder: language === 'de' ? undefined : typed[field].de,
    disabled: isReadOnly,
    // The whole text object is handed on, so the other languages' entries are spread in first and
    // only the current one is replaced.
    onChange: (text: string) => change({ [field]: { ...typed[field], [language]: text } }),
  }
  return long ? <LongTextField rows={3} {...shared} /> : <TextField {...shared} />
}

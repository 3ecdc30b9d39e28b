/*
 * Puts a label around a native input or textarea for one text of the draft, and passes what is
 * typed to editor.change.
 */
import type { PanelProps } from './use-profile-editor'

interface TextFieldProps extends Pick<PanelProps, 'editor'> {
  readonly id: string
  readonly label: string
  readonly field: 'line' | 'about' | 'hours'
  readonly long?: boolean
}

/** One of the page's texts, in the language of the preview. */
export function TextField({ id, label, field, long, editor }: TextFieldProps) {
  const { typed, language, isReadOnly, change } = editor
  const shared = {
    id,
    lang: language,
    value: typed[field][language],
    placeholder: language === 'de' ? undefined : typed[field].de,
    disabled: isReadOnly,
    // The order matters: the computed key comes after the spread, so with 'en' current the typed
    // text overwrites en, while de and tr keep their values.
    onChange: ({ target }: { readonly target: { readonly value: string } }) =>
      change({ [field]: { ...typed[field], [language]: target.value } }),
  }
  return (
    <label htmlFor={id}>
      {label}
      {long ? <textarea rows={3} {...shared} /> : <input {...shared} />}
    </label>
  )
}

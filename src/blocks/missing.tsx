import { tidy } from '../data/values/tidy'
import { useTexts } from './format'
import { missingWords } from './missing.i18n'

/** The names of the fields in which nothing stands yet. */
export const emptyFields = (fields: Readonly<Record<string, string>>): readonly string[] =>
  Object.keys(fields).filter((name) => tidy(fields[name]) === '')

interface MissingProps {
  /** Each by the name under which it is asked for. */
  readonly what: readonly string[]
}

/** Says beside a locked button what it waits for. */
export function Missing({ what }: MissingProps) {
  const { t, format } = useTexts(missingWords)
  return (
    what.length > 0 && (
      <span className="small muted">{t('missing', { what: format.list(what.map(format.inSentence)) })}</span>
    )
  )
}

import { useTexts } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import { stampDate } from '../../data/values/dates'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

interface DescriptionQuoteProps {
  readonly offer: Offer
  /** How many of the lines read from it aren't taken over yet. */
  readonly missing: number
  /** Whether the inspector tells what was read. */
  readonly isRead: boolean
  readonly onRead: () => void
}

/** The job in the words in which it was told. */
export function DescriptionQuote({ offer: { description }, missing, isRead, onRead }: DescriptionQuoteProps) {
  const { t, format } = useTexts(offerEditorWords)
  if (!description) return null
  const day = format.date(stampDate(description.at), 'weekday')
  return (
    <blockquote className="docquote">
      {format.text(description.text)}{' '}
      <cite>
        {missing > 0 ? t('describedBy', { day, n: missing }) : t('describedByNone', { day })}{' '}
        <button type="button" className="linkbtn" aria-current={isRead} onClick={onRead}>
          {t('whatRead')}
        </button>
      </cite>
    </blockquote>
  )
}

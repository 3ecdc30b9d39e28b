import { useTexts } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

interface DescriptionQuoteProps {
  readonly world: World
  readonly offer: Offer
  /** Whether the sheet has lines that were read from it. */
  readonly hasSuggested: boolean
  /** How many of the lines read from it aren't taken over yet. */
  readonly missing: number
  /** Whether the inspector tells what was read. */
  readonly isRead: boolean
  readonly onRead: () => void
}

/** The job in the words in which it was told. */
export function DescriptionQuote({
  world: { people },
  offer: { description },
  hasSuggested,
  missing,
  isRead,
  onRead,
}: DescriptionQuoteProps) {
  const { t, format } = useTexts(offerEditorWords)
  if (!description) return null
  const day = format.date(stampDate(description.at), 'weekday')
  return (
    <blockquote className="docquote">
      {format.text(description.text)}{' '}
      <cite>
        {hasSuggested ? (
          <>
            {missing > 0 ? t('describedBy', { day, n: missing }) : t('describedByNone', { day })}{' '}
            <button type="button" className="linkbtn" aria-current={isRead} onClick={onRead}>
              {t('whatRead')}
            </button>
          </>
        ) : (
          `${people.get(description.by)?.name ?? ''}, ${day}`
        )}
      </cite>
    </blockquote>
  )
}

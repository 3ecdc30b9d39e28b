import type { Translator } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import { AnswerRow, Answers } from '../../client-page/answers'
import type { Offer } from '../../data/records/offers'
import type { ClientOffer } from '../../data/views/offers/client-offers'
import type { OfferStatus } from '../../data/views/offers/offers'
import { offerPageWords } from './offer-page.i18n'

type OfferPageTranslator = Translator<(typeof offerPageWords)['en']>

interface OfferAnswersProps {
  readonly offer: Offer
  readonly status: OfferStatus
  readonly firm: string
  readonly figures: ClientOffer
}

/** What the client confirms, what it costs and what happens next, which is nothing once the offer is over. */
export function OfferAnswers({ offer: { explain }, status, firm, figures }: OfferAnswersProps) {
  const { t, format } = useTexts(offerPageWords)
  const what = explain ? format.text(explain.what) : whatText(figures, t, format)
  const cost = costText(figures, t, format)
  const next = explain ? format.text(explain.next) : t('nextDefault')

  if (status === 'declined' || status === 'expired')
    return (
      <Answers label={t('qaLabelOver')}>
        <AnswerRow icon="checklist" title={t('qWhatOver')}>
          {what}
        </AnswerRow>
        <AnswerRow icon="euro" title={t('qCostOver')}>
          {cost}
        </AnswerRow>
      </Answers>
    )
  return (
    <Answers label={t('qaLabel')}>
      <AnswerRow icon="checklist" title={t(status === 'confirmed' ? 'qWhatDone' : 'qWhat')}>
        {what}
      </AnswerRow>
      <AnswerRow icon="euro" title={t('qCost')}>
        {cost} {t('qCostMore', { firm })}
      </AnswerRow>
      <AnswerRow icon="calendar" title={t('qNext')}>
        {firm} {next} {t('nextTail')}
      </AnswerRow>
    </Answers>
  )
}

const chosenLines = ({ options }: ClientOffer) => options.flatMap(({ line, isChosen }) => (isChosen ? [line] : []))

function whatText(figures: ClientOffer, t: OfferPageTranslator, format: Format): string {
  const { ordinaryLines } = figures
  const lines = ordinaryLines.length > 0 ? ordinaryLines : chosenLines(figures)
  const n = lines.length
  if (n === 0) return t('qWhatOptional')
  const titles = format.list(lines.slice(0, 3).map((line) => format.text(line.text)))
  return t(n > 3 ? 'qWhatSome' : 'qWhatFallback', { n, titles })
}

function costText(figures: ClientOffer, t: OfferPageTranslator, format: Format): string {
  const { totals, withoutVat, hasLines } = figures
  const gross = format.money(totals.grossCents)
  const [option] = chosenLines(figures)
  if (option) return t(withoutVat ? 'qCostOptionSmall' : 'qCostOption', { gross, option: format.text(option.text) })
  return hasLines ? t(withoutVat ? 'qCostPlainSmall' : 'qCostPlain', { gross }) : t('qCostNone')
}

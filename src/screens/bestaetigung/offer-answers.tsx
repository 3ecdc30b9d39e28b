import { useTexts } from '../../blocks/format'
import { AnswerRow, Answers } from '../../client-page/answers'
import type { Offer } from '../../data/records/offers'
import type { ClientOffer } from '../../data/views/offers/client-offers'
import type { OfferStatus } from '../../data/views/offers/offers'
import { offerPageWords } from './offer-page.i18n'

interface OfferAnswersProps {
  readonly offer: Offer
  readonly status: OfferStatus
  readonly firm: string
  readonly figures: ClientOffer
}

/** What the client confirms, what it costs and what happens next, which is nothing once the offer is over. */
export function OfferAnswers({ offer: { explain }, status, firm, figures }: OfferAnswersProps) {
  const { t, format } = useTexts(offerPageWords)
  const { ordinaryLines, options, totals, withoutVat } = figures
  const gross = format.money(totals.grossCents)
  const chosen = options.flatMap(({ line, isChosen }) => (isChosen ? [line] : []))
  const [option] = chosen

  const named = ordinaryLines.length > 0 ? ordinaryLines : chosen
  const n = named.length
  const titles = format.list(named.slice(0, 3).map((line) => format.text(line.text)))
  const what = explain
    ? format.text(explain.what)
    : n === 0
      ? t('qWhatOptional')
      : t(n > 3 ? 'qWhatSome' : 'qWhatFallback', { n, titles })
  const cost = option
    ? t(withoutVat ? 'qCostOptionSmall' : 'qCostOption', { gross, option: format.text(option.text) })
    : figures.hasLines
      ? t(withoutVat ? 'qCostPlainSmall' : 'qCostPlain', { gross })
      : t('qCostNone')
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

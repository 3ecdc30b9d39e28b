/*
 * Answers the client's questions about an offer in sentences: what it covers, what it costs and
 * what follows. `whatText` and `costText` build the first two from the figures for the current
 * choice, so they change with it. An offer that is declined or expired keeps these two under other
 * titles and loses the third.
 */
import type { Translator } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import { AnswerRow, Answers } from '../../client-page/answers'
import type { DocumentLine } from '../../data/records/lines'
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
export function OfferAnswers({ offer, status, firm, figures }: OfferAnswersProps) {
  const { t, format } = useTexts(offerPageWords)
  const what = whatText(offer, figures, t, format)
  const cost = costText(figures, t, format)
  // The offer's own words come first, with a general sentence for offers that have none.
  const next = offer.explain ? format.text(offer.explain.next) : t('nextDefault')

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

/**
 * The figures leave out options that weren't picked, so an optional line found here is a chosen
 * one.
 */
const chosenLines = ({ lines }: ClientOffer) => lines.filter((line) => line.optional)

const namesOf = (lines: readonly DocumentLine[], format: Format) =>
  format.list(lines.map((line) => format.text(line.text)))

/** The firm's own words stand for the version that they were written for. What the client chose is named to the last. */
function whatText({ explain, version }: Offer, figures: ClientOffer, t: OfferPageTranslator, format: Format): string {
  const { lines } = figures
  const chosen = chosenLines(figures)
  // From version 2 on the firm's words are passed over and the sentence is built from the lines.
  // In version 1 the chosen options are added behind them.
  if (explain && version === 1) {
    const what = format.text(explain.what)
    return chosen.length > 0 ? `${what} ${t('qWhatChosen', { titles: namesOf(chosen, format) })}` : what
  }
  const n = lines.length
  // Happens when all lines are optional and none is picked yet.
  if (n === 0) return t('qWhatOptional')
  // At most three fixed lines are named, but every chosen one. Four fixed lines and one choice
  // give n = 5 with 4 names, so the wording is "among them"; three fixed and three chosen are
  // named in full.
  const named = [...lines.filter((line) => !line.optional).slice(0, 3), ...chosen]
  return t(n > named.length ? 'qWhatSome' : 'qWhatFallback', { n, titles: namesOf(named, format) })
}

function costText(figures: ClientOffer, t: OfferPageTranslator, format: Format): string {
  const { lines, totals, withoutVat } = figures
  // Without lines there is no amount to state, so this comes before the totals are put into words.
  if (lines.length === 0) return t('qCostNone')
  const gross = format.money(totals.grossCents)
  const chosen = chosenLines(figures)
  // Two questions pick one of four wordings: whether options were chosen, and whether the offer is
  // without VAT.
  return chosen.length > 0
    ? t(withoutVat ? 'qCostOptionSmall' : 'qCostOption', { gross, options: namesOf(chosen, format) })
    : t(withoutVat ? 'qCostPlainSmall' : 'qCostPlain', { gross })
}

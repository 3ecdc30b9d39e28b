import { Button, StepTrail, useWords } from '@kavold/ui'
import type { DocumentLine } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { daysWithClient, offerSentOn } from '../../data/views/offer-details'
import { sentMargins } from '../../data/views/offer-reckoning'
import { offerEditorWords } from '../../panes/offer-editor.i18n'
import { useFormat } from '../../view/format'
import { MarginBlock } from './margin-block'

interface SentPaneProps {
  readonly offer: Offer
  readonly lines: readonly DocumentLine[]
  readonly world: World
}

/** How far an offer has come that left the office. */
export function OfferSentPane({ offer, lines, world }: SentPaneProps) {
  const t = useWords(offerEditorWords)
  const format = useFormat()
  const { fixed, withOptional } = sentMargins(lines)
  return (
    <>
      <h2>{t('paneSentTitle', { number: offer.number })}</h2>
      <p className="sub">{t('paneSentSub')}</p>
      <StepTrail label={t('planLabel')} steps={useSteps(offer, world)} />
      <MarginBlock
        margin={fixed}
        sub={withOptional && t('marginWithout')}
        extra={
          withOptional && {
            dt: t('kvMarginOptional'),
            dd: t('kvMarginValue', {
              amount: format.money(withOptional.marginCents),
              pct: format.permille(withOptional.permille, ''),
            }),
          }
        }
      />
      <div className="actions">
        <Button sm to={`/angebote?id=${offer.id}`}>
          {t('toHistoryAction')}
        </Button>
        <Button sm kind="quiet" to="/gespraeche">
          {t('toConversation')}
        </Button>
      </div>
    </>
  )
}

/** The path so far, and behind it either the client's answer or how long there is to wait for it. */
function useSteps(offer: Offer, world: World) {
  const t = useWords(offerEditorWords)
  const format = useFormat()
  const { opens, validUntil, confirmation, declination } = offer
  const soFar = [
    { s: 'ok' as const, label: t('planSent', { date: format.date(offerSentOn(offer)) }) },
    ...(opens.length > 0 ? [{ s: 'ok' as const, label: t('planOpened', { times: opens.length }) }] : []),
  ]
  const dayOf = (answer: { readonly at: string }) => ({ date: format.date(stampDate(answer.at)) })
  if (confirmation) return [...soFar, { label: t('planConfirmed', dayOf(confirmation)), current: true }]
  if (declination) return [...soFar, { label: t('planDeclined', dayOf(declination)), current: true }]
  return [
    ...soFar,
    { label: t('planWaiting', { day: daysWithClient(world, offer) }), current: true },
    { label: t('planExpires', { date: format.date(validUntil) }) },
  ]
}

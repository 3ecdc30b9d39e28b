/*
 * Lists what can be worked on while on site, as one board of open requests and one of drafts. Both
 * lists are derived from the world on each render, and the rows keep no state: each is a link that
 * puts the id of a job or an offer into the address of the same screen. An empty list keeps its
 * board, with a count of 0 and a line of text.
 */
import { Board, BoardHead, BoardMore, BoardRows, Row, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { type Stamp, stampDate } from '../../data/values/dates'
import { draftOffers, type OpenRequest, openRequests } from '../../data/views/offers/field-offers'
import { offerSums } from '../../data/views/sums'
import { offerPhoneWords } from './offer-phone.i18n'
import { requestOrigin } from './request-origin'

/** What somebody on site may write an offer for. */
export function OfferPickList({ world }: { readonly world: World }) {
  const t = useWords(offerPhoneWords)
  const requests = openRequests(world)
  const drafts = draftOffers(world)
  return (
    <>
      <h2>{t('pickHead')}</h2>
      <Board>
        <BoardHead title={t('requestsTitle')} sub={t('requestsSub')} no={requests.length} />
        {requests.length === 0 && <BoardMore>{t('nothingText')}</BoardMore>}
        <BoardRows>
          {requests.map((request) => (
            <RequestRow key={request.job.id} world={world} request={request} />
          ))}
        </BoardRows>
      </Board>
      <Board>
        <BoardHead title={t('draftsTitle')} sub={t('draftsSub')} no={drafts.length} />
        {drafts.length === 0 && <BoardMore>{t('nothingHead')}</BoardMore>}
        <BoardRows>
          {drafts.map((offer) => (
            <DraftRow key={offer.id} world={world} offer={offer} />
          ))}
        </BoardRows>
      </Board>
    </>
  )
}

function RequestRow({ world, request: { job, visitAt } }: { readonly world: World; readonly request: OpenRequest }) {
  const { t, format } = useTexts(offerPhoneWords)
  // Compares calendar days, not moments. A visit at 16:00 on the day of world.now shows just the
  // time, even once 16:00 has passed; a visit on another day gets the full stamp.
  const visitWhen = (at: Stamp) =>
    stampDate(at) === stampDate(world.now) ? t('visitToday', { time: format.time(at) }) : format.stamp(at)
  // A request without a visit is still listed and can be opened; it has the neutral sign and no
  // state text.
  return (
    <Row
      s={visitAt ? 'wait' : 'none'}
      title={customerName(world, job.customerId)}
      meta={t('requestMeta', { title: format.text(job.title), origin: requestOrigin(job, t, format) })}
      state={visitAt && t('visit', { when: visitWhen(visitAt) })}
      chev
      to={`/angebot-mobil?id=${job.id}`}
    />
  )
}

function DraftRow({ world, offer }: { readonly world: World; readonly offer: Offer }) {
  const { t, format } = useTexts(offerPhoneWords)
  // Formatted once because the row shows it twice, in the meta text and as its value.
  const gross = format.money(offerSums(world, offer).grossCents)
  return (
    <Row
      s="none"
      title={t('subOffer', { number: offer.number, customer: customerName(world, offer.customerId) })}
      meta={t('draftMeta', { title: format.text(offer.title), gross })}
      val={gross}
      chev
      to={`/angebot-mobil?id=${offer.id}`}
    />
  )
}

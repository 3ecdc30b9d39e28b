/*
 * Lists the offers that wait for a customer's answer, or one line saying that there are none. The
 * board picks the offers and counts them for its head; each row then works out its own news, sum
 * and link from the same world.
 */
import { Board, BoardHead, BoardMore, BoardRows, Row, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { offersWaitingOnCustomers } from '../../data/views/day/start-board'
import { clientNews } from '../../data/views/offers/client-news'
import { offerSums } from '../../data/views/sums'
import { clientNewsText } from '../../offers/client-news'
import { clientNewsWords } from '../../offers/client-news.i18n'
import { startWords } from './start.i18n'

/** The offers whose customers have to decide. */
export function WaitingOffers({ world }: { readonly world: World }) {
  const t = useWords(startWords)
  const offers = offersWaitingOnCustomers(world)
  return (
    <Board mini>
      <BoardHead title={t('waitTitle')} no={offers.length} />
      {offers.length === 0 ? (
        <BoardMore>{t('waitNone')}</BoardMore>
      ) : (
        <BoardRows>
          {offers.map((offer) => (
            <WaitingOfferRow key={offer.id} offer={offer} world={world} />
          ))}
        </BoardRows>
      )}
    </Board>
  )
}

function WaitingOfferRow({ offer, world }: { readonly offer: Offer; readonly world: World }) {
  // The row mixes two sets of words, its own and those of the client news, so each has its own
  // lookup.
  const { t, format } = useTexts(startWords)
  const tNews = useWords(clientNewsWords)
  const news = clientNews(world, offer)
  // A question counts even when timesOpened is 0, so both are tested. Only an offer with neither
  // gets the fixed text.
  const opened = news.asksIn || news.timesOpened > 0 ? clientNewsText(news, tNews) : tNews('signWaitByNone')
  return (
    <Row
      small
      s="wait"
      to={`/angebote?id=${offer.id}`}
      title={customerName(world, offer.customerId)}
      meta={t('waitMeta', { number: offer.number, opened })}
      val={format.money(offerSums(world, offer).grossCents)}
    />
  )
}

/*
 * Fills the slots of SubjectPane for a thread about an offer: a status sign, the plates and three
 * links. The plates keep a fixed order, from the version last sent over what was pinned in the
 * thread to the answer of the client. SentVersion and ClientStamp return null when they have
 * nothing to tell, so the list gets shorter instead of showing gaps. The sign and the stamp both
 * take today from world.now, so they judge the offer by the same day.
 */
import { Button, Plate, Sign, useWords } from '@kavold/ui'
import { useTexts } from '../../../blocks/format'
import { wasHandedOver } from '../../../data/records/lines'
import type { Offer } from '../../../data/records/offers'
import type { World } from '../../../data/records/world'
import { stampDate } from '../../../data/values/dates'
import { offerValidUntil } from '../../../data/views/looks'
import { clientNews } from '../../../data/views/offers/client-news'
import { isWithClient, offerStatus } from '../../../data/views/offers/offers'
import { offerSums } from '../../../data/views/sums'
import { clientNewsWords } from '../../../offers/client-news.i18n'
import { conversationWords } from '../../../threads/conversation.i18n'
import { PinnedPlates } from './pinned-plates'
import type { PaneProps } from './readers'
import { SubjectPane } from './subject-pane'

interface OfferProps {
  readonly world: World
  readonly offer: Offer
}

/** The offer of a conversation, with the version that the client has and their stamp. */
export function OfferThreadPane({ thread, world, offer }: PaneProps & OfferProps) {
  const t = useWords(conversationWords)
  return (
    <SubjectPane
      world={world}
      thread={thread}
      title={t('docOffer')}
      sign={<OfferSign world={world} offer={offer} />}
      platesLabel={t('platesOffer')}
      plates={
        <>
          <SentVersion offer={offer} />
          <PinnedPlates world={world} thread={thread} />
          <ClientStamp world={world} offer={offer} />
        </>
      }
      links={
        <>
          <Button sm to={`/ruf?id=${thread.id}`}>
            {t('aCall')}
          </Button>
          <Button sm to={`/angebot?id=${offer.id}`}>
            {t('aOffer')}
          </Button>
          <Button sm kind="quiet" to={`/bestaetigung?id=${offer.id}`}>
            {t('aPage')}
          </Button>
        </>
      }
    />
  )
}

function OfferSign({ world, offer }: OfferProps) {
  const { t, format } = useTexts(conversationWords)
  const gross = format.money(offerSums(world, offer).grossCents)
  const until = format.date(offerValidUntil(world, offer))
  // Were both present, the confirmation would win. With neither, the date below falls back to the
  // offer's own, so there is always something to format, though only the confirmed and declined
  // signs put it into words.
  const decided = offer.confirmation ?? offer.declination
  const date = format.date(decided ? stampDate(decided.at) : offer.date)
  // There is no default: each of the six statuses returns a sign, and a new one needs a case here
  // or the component returns undefined. Sent and opened share the waiting sign; how often the
  // client looked is told by ClientStamp.
  switch (offerStatus(offer, stampDate(world.now))) {
    case 'confirmed':
      return <Sign sm s="sign" word={t('signOfferConfirmed')} by={t('signOfferConfirmedBy', { gross, date })} />
    case 'declined':
      return <Sign sm s="stop" word={t('signOfferDeclined')} by={t('signOfferDeclinedBy', { gross, date })} />
    case 'expired':
      return <Sign sm s="stop" word={t('signOfferExpired')} by={t('signOfferExpiredBy', { gross, until })} />
    case 'draft':
      return <Sign sm s="none" word={t('signOfferDraft')} by={t('signOfferDraftBy', { gross })} />
    case 'sent':
    case 'opened':
      return <Sign sm s="wait" word={t('signOfferWaiting')} by={t('signOfferWaitingBy', { gross, until })} />
  }
}

function SentVersion({ offer }: Pick<OfferProps, 'offer'>) {
  const { t, format } = useTexts(conversationWords)
  // Takes the last of the list, so versions have to be kept oldest first.
  const last = offer.versions.at(-1)
  // Covers an empty list as well as a last version without a sending stamp.
  if (!last?.sentAt) return null
  return (
    <Plate
      s="ok"
      title={t(wasHandedOver(offer) ? 'plateVersionByHand' : 'plateVersion', {
        version: last.version,
        date: format.date(stampDate(last.sentAt)),
      })}
      src={t('plateVersionSrc', { checksum: last.checksum })}
      state={t('plateVersionState')}
    />
  )
}

function ClientStamp({ world, offer }: OfferProps) {
  const { t, format } = useTexts(conversationWords)
  const { confirmation } = offer
  const tNews = useWords(clientNewsWords)
  const { asksIn, timesOpened: n } = clientNews(world, offer)
  // Called only once it is clear that no confirmation exists and the client has the offer. A
  // question outranks the count: opened three times with asksIn set still reads as asked.
  // Otherwise 0 gives the unread words, and 3 goes through nTimes first, so the sentence gets a
  // finished phrase.
  const read = () => {
    if (asksIn) return tNews('asked')
    return n === 0 ? t('plateNoStampUnread') : t('plateNoStampSrc', { times: t('nTimes', { n }) })
  }
  // Comes before the isWithClient check, so a confirmed offer shows its stamp whatever that check
  // would say.
  if (confirmation)
    return (
      <Plate
        s="sign"
        title={t('plateStamped')}
        src={t('plateStampedSrc', {
          by: confirmation.by,
          date: format.date(stampDate(confirmation.at)),
          class: confirmation.evidenceClass,
        })}
        state={t('plateStampedState')}
      />
    )
  if (!isWithClient(offer, stampDate(world.now))) return null
  return <Plate s="unk" title={t('plateNoStamp')} src={read()} state={t('plateNoStampState')} />
}

import { Button, useWords } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { dayName, useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import { stampDate, stampOf } from '../../data/values/dates'
import { nextFollowUpDay } from '../../data/views/offers/offer-details'
import { isDecided } from '../../data/views/offers/offers'
import { morningTime } from '../../tuvi/messages/later'
import { messageWords } from '../../tuvi/messages.i18n'
import { conversationWords } from '../conversation.i18n'
import { DraftButton } from './draft-button'
import { NoteFrame, type NoteProps, useAnswerNote } from './note-frame'

/** Says that an offer is read and not confirmed, and offers to follow it up. */
export function OfferOpenedNote(props: NoteProps) {
  const { world, thread, entry, refs } = props
  const { t, format } = useTexts(conversationWords)
  const messages = useWords(messageWords)
  const answer = useAnswerNote(props)
  const offer = world.offers.get(refs.offerId ?? '')
  if (!offer) return null
  const decided = isDecided(offer)
  const until = entry.answered?.until
  const wait = () => answer('wait', stampOf(nextFollowUpDay(offer, stampDate(world.now)), morningTime))
  return (
    <NoteFrame
      entry={entry}
      follows={offer.followUp}
      text={
        decided
          ? messages('openedDecided')
          : fillFigures(
              t('noteOfferOpened'),
              { times: t('nTimes', { n: offer.opens.length }), until: format.date(offer.validUntil) },
              { template: messages('tplFollowUp') },
            )
      }
      quick={
        !decided && (
          <>
            <DraftButton world={world} draft={{ kind: 'followUp', about: offer.id }}>
              {t('quickDraft')}
            </DraftButton>
            <Button sm kind="quiet" onClick={wait}>
              {t('quickWait')}
            </Button>
            <Button sm kind="quiet" to={`/ruf?id=${thread.id}`}>
              {t('quickCall')}
            </Button>
          </>
        )
      }
      answer={
        entry.answered?.choice === 'wait' && until
          ? t('ansWait', {
              day: dayName(stampDate(until), format),
              customer: customerName(world, offer.customerId),
            })
          : undefined
      }
    />
  )
}

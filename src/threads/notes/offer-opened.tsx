/*
 * Renders the note about an opened offer from the records as they stand. The need for a follow-up
 * decides both the wording and whether the quick buttons and the answer line appear. Pressing wait
 * hands `useAnswerNote` a stamp, and a stamp found in `entry.answered` is what the answer line
 * names as the day.
 */
import { Button, useWords } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { dayName, useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import { stampDate, stampOf } from '../../data/values/dates'
import { clientNews } from '../../data/views/offers/client-news'
import { followUpNeed, isFollowUpDue } from '../../data/views/offers/follow-up'
import { nextFollowUpDay } from '../../data/views/offers/offer-details'
import { staysOnOffer } from '../../data/views/tuvi/follows'
import { followUpText } from '../../tuvi/messages/follow-up-text'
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
  const offer = world.offers.get(refs.offerId)
  // An offer that is gone makes the whole note disappear. The return stands behind the hooks
  // because React needs the same hooks in the same order on each render.
  if (!offer) return null
  // The need is taken for the moment of the entry, not for `world.now`. A need of another kind
  // than `opened` gets the general follow-up text instead of this note's own.
  const need = followUpNeed(world, offer, entry.at)
  const isDue = isFollowUpDue(need)
  const until = entry.answered?.until
  // The waiting ends at `morningTime` on the next follow-up day, which is counted from today's
  // date at the time of the press.
  const wait = () => answer('wait', stampOf(nextFollowUpDay(offer, stampDate(world.now)), morningTime))
  return (
    <NoteFrame
      entry={entry}
      follows={staysOnOffer(world, offer)}
      text={
        need.kind !== 'opened'
          ? followUpText(world, offer, need, messages, format)
          : fillFigures(
              t('noteOfferOpened'),
              { times: t('nTimes', { n: clientNews(world, offer).timesOpened }), until: format.date(offer.validUntil) },
              { template: messages('tplFollowUp') },
            )
      }
      quick={
        isDue && (
          <>
            <DraftButton world={world} threadId={thread.id} draft={{ kind: 'followUp', about: offer.id }}>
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
        isDue &&
        until &&
        t('ansWait', { day: dayName(stampDate(until), format), customer: customerName(world, offer.customerId) })
      }
    />
  )
}

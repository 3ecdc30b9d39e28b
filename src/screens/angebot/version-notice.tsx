/*
 * Shows a notice with two cards, one for the version that was sent and one for the next, each with
 * its total. Which card is picked is the caller's state: a click hands 'sent' or 'next' to onPick
 * and shows a toast, and the mark moves once the caller passes the new picked value.
 */
import { Icon, Notice, useToast } from '@kavold/ui'
import { ChoiceCard, ChoiceCards } from '../../blocks/choice-cards'
import { useTexts } from '../../blocks/format'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import type { OfferSheetVersion } from '../../data/views/looks'
import { compareVersions, sendingRecord, type ViewedVersion } from '../../data/views/offers/offer-editor'
import { isWithClient } from '../../data/views/offers/offers'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import './version-notice.css'

interface VersionNoticeProps {
  readonly world: World
  readonly offer: Offer
  readonly sent: OfferSheetVersion
  readonly next: OfferSheetVersion
  readonly picked: ViewedVersion
  readonly onPick: (viewed: ViewedVersion) => void
}

/** Tells which version the client has while another is being written, and shows either. */
export function VersionNotice({ world, offer, sent, next, picked, onPick }: VersionNoticeProps) {
  const { t, format } = useTexts(offerEditorWords)
  const toast = useToast()
  const { on, to, checksum } = sendingRecord(world, offer)
  // A difference of 0 picks the versionSame note on the new card; any other amount is printed in
  // versionChanged.
  const { sentCents, nextCents, differenceCents } = compareVersions(sent, next)
  // Judged on the day of world.now, and it changes only the wording: when false, the notice uses
  // the noticeVersionExpired text, while both cards stay usable.
  const canConfirm = isWithClient(offer, stampDate(world.now))
  const old = sent.number
  const n = next.number
  // Returns the click handler instead of acting, so calling show(...) during rendering picks
  // nothing yet.
  const show = (viewed: ViewedVersion, said: string) => () => {
    onPick(viewed)
    toast(said)
  }
  return (
    <Notice
      quiet
      title={
        <>
          <Icon name="bell" size="s" />
          {t('noticeVersion', { n })}
        </>
      }
    >
      <p>{t(canConfirm ? 'noticeVersionText' : 'noticeVersionExpired', { n, old, contact: to })}</p>
      <ChoiceCards>
        <ChoiceCard
          label={t(wasHandedOver(offer) ? 'versionOldHandedOver' : 'versionOld', { n: old, date: format.date(on) })}
          amount={format.money(sentCents)}
          note={t('versionOldChecksum', { checksum })}
          picked={picked === 'sent'}
          action={t('read')}
          onPick={show('sent', t('readSaid', { n: old }))}
        />
        <ChoiceCard
          label={t('versionNew', { n })}
          amount={format.money(nextCents)}
          note={
            differenceCents === 0
              ? t('versionSame', { old })
              : t('versionChanged', { old, diff: format.money(differenceCents) })
          }
          picked={picked === 'next'}
          action={t('edit')}
          onPick={show('next', t('editSaid', { n }))}
        />
      </ChoiceCards>
    </Notice>
  )
}

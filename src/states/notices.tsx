/*
 * Puts the notices about the current state above a screen. Two sources feed them: the demo state,
 * which somebody chose or the address named, and the stand, which says whether the repository is
 * online. `LensBar` and the notices for partial and conflict follow the first, `OfflineNotice` the
 * second, so a real loss of the network can show beside a chosen state. A state is left through
 * `setDemoState`, and the parts that read it then render again by themselves.
 */
import { Button, Notice, StatusLight, useToast, useWords, wholeCodes } from '@kavold/ui'
import { memo, type ReactNode } from 'react'
import { useTexts } from '../blocks/format'
import { useScreen } from '../browser/place'
import { useSetOnline, useStand, useWorld } from '../data/react'
import { customerName } from '../data/records/customers'
import type { Offer } from '../data/records/offers'
import type { World } from '../data/records/world'
import { setDemoState, useDemoState } from './demo-state'
import { emptyArea } from './empty-area'
import { partialItems } from './partial-items'
import { stateLineKeys, stateWordKeys } from './state-words'
import './states.css'
import { stateWords } from './states.i18n'

/** Where a notice stands: at the desk, on the phone, or on a page that a client sees. */
type NoticePlace = 'office' | 'phone' | 'public'

/** What every shell says above its screen about the state that is shown. */
export const StateNotices = memo(function StateNotices({ place = 'office' }: { readonly place?: NoticePlace }) {
  const t = useWords(stateWords)
  const state = useDemoState()
  const screen = useScreen()
  // On a screen without an empty area, such as a settings page, the state `empty` has nothing of
  // its own to show, so the bar gets an extra line. Otherwise this is false and the bar leaves
  // that line out.
  const showsSample = state === 'empty' && !emptyArea(screen)
  return (
    <>
      <LensBar extra={showsSample && t(place === 'public' ? 'lensPublic' : 'lensSame')} />
      <OfflineNotice place={place} />
      {state === 'partial' && <PartialNotice />}
      {state === 'conflict' && <ConflictNotice phone={place === 'phone'} />}
    </>
  )
})

/** Names the state, with the way back. Without a network the offline notice stands in its place. */
function LensBar({ extra }: { readonly extra?: ReactNode }) {
  const t = useWords(stateWords)
  const state = useDemoState()
  if (!state || state === 'offline') return null
  return (
    <div className="notice quiet lens-bar" role="status">
      <p>{t('lensBar', { state: t(stateWordKeys[state]), line: t(stateLineKeys[state]) })}</p>
      {extra && <p>{extra}</p>}
      <div className="actions">
        <Button sm onClick={() => setDemoState(null)}>
          {t('lensBack')}
        </Button>
      </div>
    </div>
  )
}

/** Shown whenever there is no network, whether the state was chosen or is real. */
function OfflineNotice({ place = 'office' }: { readonly place?: NoticePlace }) {
  const { t, format } = useTexts(stateWords)
  const toast = useToast()
  const setOnline = useSetOnline()
  const stand = useStand()
  // Without a stand nothing is known about the network yet, so nothing is said about it.
  if (!stand || stand.online) return null

  // When no start of the outage is known, the time of the stand itself is used.
  const time = format.time(stand.offlineSince ?? stand.at)
  const checkNetwork = async () => {
    const online = navigator.onLine
    // The chosen state goes first. If `offline` stayed chosen while the repository went online,
    // this notice would vanish and `LensBar` would still hold back, so neither would say that the
    // state is on.
    if (online) setDemoState(null)
    // Awaited, so that the toast comes only after the change has gone through.
    await setOnline(online)
    toast(t(online ? 'offlineBack' : 'offlineStill'))
  }
  return (
    <Notice
      role="status"
      icon="cloud-off"
      title={t('offlineTitle', { time })}
      actions={
        <Button sm onClick={() => void checkNetwork()}>
          {t('offlineReconnect')}
        </Button>
      }
    >
      <p>{place === 'phone' ? t('offlinePhone') : t(place === 'public' ? 'offlinePublic' : 'offlineText', { time })}</p>
    </Notice>
  )
}

function PartialNotice() {
  const { t, format } = useTexts(stateWords)
  const items = partialItems(useWorld(), format, t)
  return (
    <Notice role="status" s="wait" title={t('partialTitle')}>
      <p>{t('partialRule')}</p>
      <ul className="list">
        {items.map(({ key, text, to }) => (
          <li key={key}>
            <StatusLight s="wait" size="s" />
            <span>{wholeCodes(text)}</span>
            <Button sm to={to}>
              {t('partialOpen')}
            </Button>
          </li>
        ))}
      </ul>
    </Notice>
  )
}

/** The offer that stands for a record with two versions. */
export function conflictOffer({ offers }: World, id = 'an-0032'): Offer | undefined {
  // A map keeps the order in which its entries were added, so "first" below means added first. If
  // `an-0032` is missing and a sent offer stands before a draft, the draft is taken; without a
  // draft it is the sent one. An empty map gives undefined.
  const all = [...offers.values()]
  return offers.get(id) ?? all.find((offer) => offer.state === 'draft') ?? all[0]
}

/** When the two versions of the example were written. */
export const conflictTimes = { office: '08:40', phone: '08:52' } as const

function ConflictNotice({ phone = false }: { readonly phone?: boolean }) {
  const t = useWords(stateWords)
  const world = useWorld()
  const offer = conflictOffer(world)
  // Without a single offer there is no record to name, and the notice is left out.
  if (!offer) return null
  return (
    <Notice
      role="status"
      s="wait"
      title={t('conflictTitle')}
      actions={
        !phone && (
          <Button sm to={`/konflikt?id=${offer.id}`}>
            {t('conflictDecide')}
          </Button>
        )
      }
    >
      <p>
        {wholeCodes(
          t('conflictText', {
            number: offer.number,
            customer: customerName(world, offer.customerId),
            ...conflictTimes,
          }),
        )}
      </p>
      {phone && <p>{t('conflictPhone')}</p>}
    </Notice>
  )
}

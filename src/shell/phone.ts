import { type Light, useOverlay, useWords } from '@kavold/ui'
import type { ScreenId } from '../browser/place'
import { usePerson, useStand, useWorld } from '../data/react'
import { stampClock } from '../data/values/dates'
import { waitingItems, waitingPhotos } from '../data/views/outbox'
import { openMessages } from '../data/views/tuvi/messages'
import { useDemoState } from '../states/demo-state'
import { fieldWords } from './field.i18n'

/** What the phone's bar counts: photos that wait for the network, and the assistant's open messages. */
export function usePhoneCounts(): Partial<Record<ScreenId, number>> {
  const photos = waitingPhotos(useStand(), usePerson())
  const messages = useWorld((world) => openMessages(world).length)
  // A new workspace has nothing to count.
  if (useDemoState() === 'empty') return {}
  return {
    'beleg-mobil': photos.length,
    'tuvi-mobil': messages,
  }
}

/** The clock, the network, and whether everything on the phone is sent. */
export function usePhoneStatus() {
  const t = useWords(fieldWords)
  const { open } = useOverlay()
  const stand = useStand()
  const now = useWorld((world) => world.now)
  const pending = waitingItems(stand, 'phone', usePerson()).length
  const offline = stand?.online === false
  const word = offline ? t('standOffline') : pending > 0 ? t('standWaiting', { n: pending }) : t('standOk')
  const s: Light = !stand ? 'none' : offline ? 'unk' : pending > 0 ? 'wait' : 'ok'
  const label = t('standAria', { what: word, time: stampClock(stand?.at ?? now) })
  return { time: stampClock(now), offline, stand: { s, word, label, onClick: () => open('ov-stand') } }
}

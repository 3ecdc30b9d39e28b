import { type Light, useWords } from '@kavold/ui'
import { usePerson, useStand, useWorld } from '../data/react'
import { stampClock } from '../data/values/dates'
import { waitingItems } from '../data/views/outbox'
import { openMessages } from '../data/views/tuvi/messages'
import { fieldWords } from './field.i18n'

/** What the phone's navigation counts: photos that wait for the network, and the assistant's open messages. */
export interface PhoneCounts {
  readonly beleg: number
  readonly tuvi: number
}

export function usePhoneCounts(): PhoneCounts {
  const waiting = waitingItems(useStand(), 'phone', usePerson())
  return {
    beleg: waiting.filter((item) => item.kind === 'receipt-photo').length,
    tuvi: useWorld((world) => openMessages(world).length),
  }
}

export interface PhoneStand {
  readonly s: Light
  readonly what: string
  readonly time: string
  readonly label: string
}

/** Whether everything on the phone is sent. */
export function usePhoneStand(): PhoneStand {
  const t = useWords(fieldWords)
  const stand = useStand()
  const now = useWorld((world) => world.now)
  const pending = waitingItems(stand, 'phone', usePerson()).length
  const online = stand?.online ?? true
  const what = !online ? t('standOffline') : pending > 0 ? t('standWaiting', { n: pending }) : t('standOk')
  const time = stampClock(stand?.at ?? now)
  return {
    s: !stand ? 'none' : !online ? 'unk' : pending > 0 ? 'wait' : 'ok',
    what,
    time,
    label: t('standAria', { what, time }),
  }
}

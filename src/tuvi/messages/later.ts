import type { TuviMessage } from '../../data/records/assistant'
import type { World } from '../../data/records/world'
import { type CivilDate, type Stamp, stampClock, stampDate } from '../../data/values/dates'
import { laterFromNow } from '../../data/views/tuvi/assistant'
import type { MessageTranslator } from '../messages.i18n'

/** When something that waits until some day comes back on it. */
export const morningTime = '09:00'

/** In how many hours a message about a payment comes back. */
export const paymentLaterHours = 2

/** What the answer "later" is called, and what the assistant then says. */
interface LaterWords {
  readonly label: string
  readonly said: string
}

function laterWords(until: Stamp, today: CivilDate, t: MessageTranslator): LaterWords {
  const time = stampClock(until)
  return stampDate(until) === today
    ? { label: t('quickLater', { time }), said: t('ansLater', { time }) }
    : { label: t('quickLaterTomorrow', { time }), said: t('ansLaterTomorrow', { time }) }
}

/** The words for putting a message off now. They name the time that the answer will keep. */
export const laterNow = (world: World, t: MessageTranslator, hours?: number): LaterWords =>
  laterWords(laterFromNow(world, hours), stampDate(world.now), t)

/** What was said when the message was put off. */
export const laterSaid = ({ answered }: TuviMessage, t: MessageTranslator): string =>
  answered?.choice === 'later' && answered.until ? laterWords(answered.until, stampDate(answered.at), t).said : ''

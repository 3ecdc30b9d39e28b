import type { Light } from '@kavold/ui/core'
import type { OutboxItem, SignIns, Stand } from '../data/records/stand'
import { waitingItems } from '../data/views/outbox'

interface StandSummary {
  readonly light: Light
  readonly headline: 'standOk' | 'standWaiting' | 'standWaitingPhone' | 'standOffline'
  /** What waits on the device in use, queued by its person, and what waits on others. */
  readonly here: readonly OutboxItem[]
  readonly elsewhere: readonly OutboxItem[]
}

/** What the device in use has to say about the data, in one line. */
export function summarizeStand(stand: Stand, place: keyof SignIns): StandSummary {
  const here = waitingItems(stand, place, stand.devices[place].person)
  const elsewhere = stand.outbox.filter((item) => item.state !== 'sent' && !here.includes(item))
  const items = { here, elsewhere }
  if (!stand.online) return { light: 'unk', headline: 'standOffline', ...items }
  if (here.length > 0) return { light: 'wait', headline: 'standWaiting', ...items }
  return { light: 'ok', headline: elsewhere.length > 0 ? 'standWaitingPhone' : 'standOk', ...items }
}

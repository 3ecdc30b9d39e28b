import type { OutboxItem, Stand } from '../records/stand'

/** What the person queued on that device and what isn't sent yet. Nothing is known before the stand is. */
export const waitingItems = (
  stand: Stand | undefined,
  device: OutboxItem['device'],
  person: string,
): readonly OutboxItem[] =>
  stand?.outbox.filter((item) => item.device === device && item.by === person && item.state !== 'sent') ?? []

/** The receipts that the person photographed and that no office has read yet. */
export const waitingPhotos = (stand: Stand | undefined, person: string): readonly OutboxItem[] =>
  waitingItems(stand, 'phone', person).filter(({ kind }) => kind === 'receipt-photo')

/*
 * Lists photos that are stored but not yet sent, with size and time, and takes up no room when
 * there are none.
 */
import { Board, BoardHead, BoardRows, Row } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { usePerson, useStand } from '../../data/react'
import { waitingPhotos } from '../../data/views/outbox'
import { receiptPhoneWords } from './receipt-phone.i18n'

/** The person's photos that wait on this phone for the network. */
export function PhotoQueue() {
  const { t, format } = useTexts(receiptPhoneWords)
  const photos = waitingPhotos(useStand(), usePerson())
  // This return has to come after the hooks above, as React needs the same hooks on every render,
  // with or without photos.
  if (photos.length === 0) return null
  return (
    <Board rows>
      <BoardHead title={t('queueHead')} sub={t('queueSub')} no={photos.length} />
      <BoardRows>
        {photos.map(({ id, title, bytes, at }) => (
          <Row
            key={id}
            s="wait"
            title={format.text(title)}
            meta={t('queueMeta', {
              size: format.megabytes(bytes),
              time: format.time(at),
            })}
            state={t('queueNote')}
          />
        ))}
      </BoardRows>
    </Board>
  )
}

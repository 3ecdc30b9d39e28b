/*
 * Draws a Plate for each pinned entry of a thread that carries one, in the order of
 * thread.entries, with the day, time and name of whoever said it.
 */
import { Plate } from '@kavold/ui'
import { useTexts } from '../../../blocks/format'
import { stampDate } from '../../../data/values/dates'
import { memberName } from '../../../data/views/threads/threads'
import { conversationWords } from '../../../threads/conversation.i18n'
import type { PaneProps } from './readers'

/** What was said and hangs on the document since. */
export function PinnedPlates({ world, thread }: PaneProps) {
  const { t, format } = useTexts(conversationWords)
  return thread.entries.map(({ id, at, from, plate, pinned }) => {
    // Both are needed: a plate that isn't pinned stays out, and so does a pinned entry without
    // one.
    if (!plate || !pinned) return null
    const said = { date: format.date(stampDate(at)), time: format.time(at), name: memberName(world, from) }
    return (
      <Plate
        key={id}
        s={plate.s}
        title={format.text(plate.label)}
        src={t('platePinSrc', said)}
        state={t('platePinState')}
      />
    )
  })
}

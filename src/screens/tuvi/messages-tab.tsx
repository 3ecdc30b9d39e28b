/*
 * Frames the assistant's messages with a heading, a link to the notification settings and a
 * closing note, and shows a line of text in place of the thread while there are none.
 */
import { BoardMore, IconButton, PlateNote, ThreadBox, ThreadHead, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useWorld } from '../../data/react'
import { MessageDays } from '../../tuvi/messages/message-days'
import { tuviPageWords } from '../../tuvi/page.i18n'

/** Everything that the assistant has written. */
export const MessagesTab = memo(function MessagesTab() {
  const t = useWords(tuviPageWords)
  // Only whether there are messages matters here; MessageDays is given no messages and gets them
  // itself.
  const hasMessages = useWorld((world) => world.messages.size > 0)
  return (
    <>
      <ThreadBox>
        <ThreadHead
          title={t('msgTitle')}
          sub={t('msgSub')}
          actions={<IconButton icon="bell" label={t('msgHintsLink')} to="/hinweise-einstellungen" />}
        />
        {hasMessages ? <MessageDays label={t('msgLabel')} /> : <BoardMore>{t('msgNone')}</BoardMore>}
      </ThreadBox>
      <PlateNote>{t('msgNote')}</PlateNote>
    </>
  )
})

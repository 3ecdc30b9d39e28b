/*
 * Shows the newest morning letter from the world in a small thread, with a button that leads to
 * all messages. Its words come from the message texts, not from those of the start screen.
 */
import { IconButton, MessageList, ThreadBox, ThreadHead, useWords } from '@kavold/ui'
import type { World } from '../../data/records/world'
import { newestMorningLetter } from '../../data/views/tuvi/messages'
import { MorningLetter } from '../../tuvi/messages/morning-letter'
import { messageWords } from '../../tuvi/messages.i18n'

/** The assistant's latest letter. */
export function TuviBox({ world }: { readonly world: World }) {
  const t = useWords(messageWords)
  // May be missing; the thread then keeps its head over an empty list.
  const letter = newestMorningLetter(world)
  return (
    <ThreadBox>
      <ThreadHead
        title="Tuvi"
        sub={t('threadSub')}
        actions={<IconButton icon="chev" to="/tuvi" label={t('allMessages')} />}
      />
      <MessageList label={t('messagesLabel')}>{letter && <MorningLetter message={letter} />}</MessageList>
    </ThreadBox>
  )
}

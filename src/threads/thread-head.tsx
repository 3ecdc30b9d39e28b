/*
 * Builds the head of a conversation out of the texts, chip and link that the summary functions
 * work out. The initials and the line of names draw on the same two lists, `firmMembers` and
 * `threadGuests`, so a guest whose access was withdrawn is missing from both. Only the initials
 * put the acting person first; the names keep the order of the thread.
 */
import { Chip, IconButton, Presence, ThreadHead, wholeCodes } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { usePerson } from '../data/react'
import { isCallable, type Thread, type ThreadMember } from '../data/records/threads'
import type { World } from '../data/records/world'
import { ascending } from '../data/values/lists'
import { memberInitials } from '../data/views/threads/threads'
import { conversationWords } from './conversation.i18n'
import { threadGuests, threadTitle } from './thread-facts'
import { firmMembers, threadDocumentLink, threadStatusChip, threadSubLine, threadWho } from './thread-summary'

interface ConversationHeadProps {
  readonly world: World
  readonly thread: Thread
}

/** Names the conversation, says who takes part and where its document stands. */
export function ConversationHead({ world, thread }: ConversationHeadProps) {
  const { t, format } = useTexts(conversationWords)
  const chip = threadStatusChip(world, thread, t, format)
  const link = threadDocumentLink(world, thread, t)
  const who = threadWho(world, thread, t, format)
  // `usePresent` is a hook although it is called inside the markup. It has to stay outside the
  // conditions there, or the order of hooks would change between renders.
  return (
    <ThreadHead
      title={threadTitle(world, thread, t, format)}
      sub={wholeCodes(threadSubLine(world, thread, t, format))}
      actions={
        (isCallable(thread) || link) && (
          <>
            {isCallable(thread) && (
              <IconButton
                icon="video"
                to={`/ruf?id=${thread.id}`}
                label={t(thread.kind === 'invoice' ? 'callInvoice' : 'callOffer')}
              />
            )}
            {link && <IconButton {...link} />}
          </>
        )
      }
      meta={
        <>
          <Presence people={usePresent(world, thread)} label={t('presLabel', { names: who })} />
          <span className="who-line">{who}</span>
          {chip && <Chip s={chip.s}>{chip.text}</Chip>}
        </>
      }
    />
  )
}

/** The acting person first, then the others of the firm, then the guests. */
function usePresent(world: World, thread: Thread) {
  const me = usePerson()
  const isMe = (member: ThreadMember) => 'person' in member && member.person === me
  // Takes the guest mark first and the member second, so that one function serves both lists
  // below.
  const chip = (guest: boolean) => (member: ThreadMember) => ({
    initials: memberInitials(world, member),
    me: isMe(member),
    guest,
  })
  // The sort key is 0 for the acting person and 1 for the others. The sort is stable, so members
  // A, me, B come out as me, A, B. `toSorted` works on a copy and leaves the list of the thread as
  // it is.
  return [
    ...firmMembers(world, thread)
      .toSorted(ascending((member) => (isMe(member) ? 0 : 1)))
      .map(chip(false)),
    ...threadGuests(world, thread).map(chip(true)),
  ]
}

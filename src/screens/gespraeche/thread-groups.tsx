/*
 * Draws grouped threads as boards, with a count or a time at the end of each row. ThreadGroupsList
 * gets the groups ready made, while ThreadRow reads the world itself and takes its words from
 * row-text. The selection is not kept here: a click reports the id through onSelect, and the
 * choice comes back as selectedId.
 */
import { Board, BoardHead, BoardRows, LongList, Row, useWords, WhoChip } from '@kavold/ui'
import { memo } from 'react'
import { useFormat, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { Thread } from '../../data/records/threads'
import { stampDate } from '../../data/values/dates'
import { lastActivityAt, type ThreadGroups, threadRecords, unansweredCount } from '../../data/views/threads/threads'
import { conversationWords } from '../../threads/conversation.i18n'
import { threadRowMeta, threadRowTitle } from './row-text'

export interface SelectProps {
  readonly selectedId: string
  readonly onSelect: (threadId: string) => void
}

/**
 * The order here is the order on screen. The ids are also keys of ThreadGroups, and `as const`
 * keeps them literal so that threads[id] is typed.
 */
const groups = [
  { id: 'waiting', title: 'groupWaiting' },
  { id: 'documents', title: 'groupDocuments' },
  { id: 'office', title: 'groupOffice' },
] as const

interface ThreadGroupsListProps extends SelectProps {
  readonly groups: ThreadGroups
}

/** The conversations by what they ask of the office. A group without any isn't there. */
export function ThreadGroupsList({ groups: threads, selectedId, onSelect }: ThreadGroupsListProps) {
  const t = useWords(conversationWords)
  // This is the constant above; the prop of the same name was renamed to threads so as not to hide
  // it.
  return groups
    .filter(({ id }) => threads[id].length > 0)
    .map(({ id, title }) => (
      <Board key={id} mini rings={id === 'waiting'}>
        <BoardHead title={t(title)} no={threads[id].length} />
        <BoardRows>
          <LongList items={threads[id]} chosen={selectedId}>
            {(thread) => (
              <ThreadRow thread={thread} group={id} isSelected={thread.id === selectedId} onSelect={onSelect} />
            )}
          </LongList>
        </BoardRows>
      </Board>
    ))
}

interface ThreadRowProps extends Pick<SelectProps, 'onSelect'> {
  readonly thread: Thread
  readonly group: keyof ThreadGroups
  readonly isSelected: boolean
}

/**
 * The row gets isSelected instead of the selected id, so a new choice changes the props of just
 * the two rows whose flag flips. Memo can skip the others as long as thread and onSelect keep
 * their identity. Changes of the world still arrive through useWorld.
 */
const ThreadRow = memo(function ThreadRow({ thread, group, isSelected, onSelect }: ThreadRowProps) {
  const { t, format } = useTexts(conversationWords)
  const world = useWorld()
  const initials = threadRecords(world, thread).colleague?.initials
  return (
    <Row
      small
      s={group === 'waiting' ? 'wait' : 'none'}
      leading={group === 'office' ? <WhoChip size="s" initials={initials} /> : undefined}
      title={threadRowTitle(world, thread, t, format)}
      meta={threadRowMeta(world, thread, t, format)}
      current={isSelected}
      onClick={() => onSelect(thread.id)}
    >
      {group === 'waiting' ? <Unanswered n={unansweredCount(world, thread)} /> : <LastActive thread={thread} />}
    </Row>
  )
})

function Unanswered({ n }: { readonly n: number }) {
  const t = useWords(conversationWords)
  return (
    <span className="n" role="img" aria-label={t('unanswered', { n })}>
      {n}
    </span>
  )
}

/** The time of today, or the day. */
function LastActive({ thread }: { readonly thread: Thread }) {
  const format = useFormat()
  const today = useWorld((world) => stampDate(world.now))
  // An empty string means no activity, and the false that follows from it draws nothing. Otherwise
  // a stamp from today shows its time, and one from another day shows its date.
  const at = lastActivityAt(thread)
  return at !== '' && <time>{stampDate(at) === today ? format.time(at) : format.date(stampDate(at))}</time>
}

import {
  AnsweredMeta,
  assistantName,
  MessageAttachments,
  MessageHead,
  MessageItem,
  MessageText,
  QuickReplies,
  WhoChip,
} from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { NoteAnswer, NoteRefs, Thread, ThreadEntry } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import type { Stamp } from '../../data/values/dates'
import { conversationWords } from '../conversation.i18n'

export interface NoteProps {
  readonly world: World
  readonly thread: Thread
  readonly entry: ThreadEntry
  readonly refs: NoteRefs
}

interface NoteFrameProps {
  readonly entry: ThreadEntry
  readonly text: ReactNode
  readonly attachments?: ReactNode
  /** What a person can do about it while no answer holds. */
  readonly quick: ReactNode
  /** What the answer came to, while that still holds. */
  readonly answer?: string | false | undefined
  /** The assistant follows the matter by itself. */
  readonly follows?: boolean | undefined
}

/** What the assistant found in the records. Only the firm reads it. */
export function NoteFrame({ entry, text, attachments, quick, answer, follows = false }: NoteFrameProps) {
  const { t, format } = useTexts(conversationWords)
  return (
    <MessageItem who={<WhoChip tuvi />} note answered={entry.answered !== undefined}>
      <MessageHead
        name={assistantName}
        role={t(follows ? 'roleTuviFollow' : 'roleTuvi')}
        time={format.time(entry.at)}
      />
      <MessageText>{text}</MessageText>
      {attachments && <MessageAttachments>{attachments}</MessageAttachments>}
      {entry.answered && answer ? (
        <AnsweredMeta who={t('ansYou')}>{answer}</AnsweredMeta>
      ) : (
        quick && <QuickReplies>{quick}</QuickReplies>
      )}
    </MessageItem>
  )
}

/** Answers the note, once and for all. */
export function useAnswerNote({ thread, entry }: Pick<NoteProps, 'thread' | 'entry'>) {
  const run = useRun()
  return (choice: NoteAnswer, until?: Stamp) =>
    run(({ commands }) => commands.threads.answer(thread.id, entry.id, choice, until))
}

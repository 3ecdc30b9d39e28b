import {
  AnsweredMeta,
  MessageAttachments,
  MessageHead,
  MessageItem,
  MessageMeta,
  QuickReplies,
  useWords,
  WhoChip,
  WhyLink,
} from '@kavold/ui'
import type { ReactNode } from 'react'
import { useFormat } from '../../blocks/format'
import type { TuviMessage } from '../../data/records/assistant'
import { stampClock } from '../../data/values/dates'
import { messageWords } from '../messages.i18n'
import './messages.css'
import type { WhyData } from './why'

interface MessageFrameProps {
  readonly message: TuviMessage
  readonly head: string
  /** The standing order that the message comes from. */
  readonly role: string
  readonly why: WhyData
  readonly attachments?: ReactNode
  /** How it can be answered, until it is. */
  readonly quick?: ReactNode
  /** What came of the answer. */
  readonly line: string
  readonly children: ReactNode
}

/** A message of the assistant. It rings until it has an answer, and always says why it came. */
export function MessageFrame(props: MessageFrameProps) {
  const { message, head, role, why, attachments, quick, line, children } = props
  const t = useWords(messageWords)
  const format = useFormat()
  const isAnswered = message.answered !== undefined
  return (
    <MessageItem who={<WhoChip tuvi />} rings={!isAnswered} answered={isAnswered}>
      <MessageHead name={head} role={role} time={stampClock(message.at)} />
      {children}
      {attachments && <MessageAttachments>{attachments}</MessageAttachments>}
      {isAnswered ? (
        line !== '' && <AnsweredMeta who={t('you')}>{line}</AnsweredMeta>
      ) : (
        <QuickReplies>{quick}</QuickReplies>
      )}
      <MessageMeta>
        {t('ruleNote', { cost: format.money(0) })}{' '}
        <WhyLink why={why} s="sug">
          {t('whyLink')}
        </WhyLink>
      </MessageMeta>
    </MessageItem>
  )
}

import {
  AnsweredMeta,
  MessageAttachments,
  MessageHead,
  MessageItem,
  MessageMeta,
  QuickReplies,
  WhoChip,
  WhyLink,
} from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import { stampClock } from '../../data/values/dates'
import { messageWords } from '../messages.i18n'
import './messages.css'

interface MessageFrameProps {
  readonly message: TuviMessage
  /** The rule that made the message, where it names more than its standing order. */
  readonly rule?: string
  /** The records that it was read from. */
  readonly source: string
  readonly attachments?: ReactNode
  /** How it can be answered, until it is. */
  readonly quick?: ReactNode
  /** What came of the answer. */
  readonly line: string
  readonly children: ReactNode
}

/** A message of the assistant. It rings until it has an answer, and always says why it came. */
export function MessageFrame({ message, rule, source, attachments, quick, line, children }: MessageFrameProps) {
  const { t, format } = useTexts(messageWords)
  const { orders, people } = useWorld()
  const { kind } = message
  const order = orders.get(message.order)
  const isAnswered = message.answered !== undefined
  return (
    <MessageItem who={<WhoChip tuvi />} rings={!isAnswered} answered={isAnswered}>
      <MessageHead name={t(`${kind}Head`)} role={t(`${kind}Role`)} time={stampClock(message.at)} />
      {children}
      {attachments && <MessageAttachments>{attachments}</MessageAttachments>}
      {isAnswered ? (
        line !== '' && <AnsweredMeta who={t('you')}>{line}</AnsweredMeta>
      ) : (
        <QuickReplies>{quick}</QuickReplies>
      )}
      <MessageMeta>
        {t('ruleNote', { cost: format.money(0) })}{' '}
        <WhyLink
          s="sug"
          why={{
            title: t(`${kind}Head`),
            head: t('whyHead'),
            sub: t('whySub'),
            rule: rule ?? t(`whyRule_${kind}`),
            src: source,
            since:
              order && t('whySince', { date: format.date(order.since, 'numeric'), name: people.get(order.by)?.name }),
            next: t(`whyNext_${kind}`),
          }}
        >
          {t('whyLink')}
        </WhyLink>
      </MessageMeta>
    </MessageItem>
  )
}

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
import { asksPerson } from '../../data/views/tuvi/messages'
import { messageWords } from '../messages.i18n'
import './messages.css'

interface MessageFrameProps {
  readonly message: TuviMessage
  /** What it is about today. */
  readonly head: string
  /** Whether it waits for a person, where that isn't for its records to say. */
  readonly asks?: boolean
  /** The rule that made the message, where it names more than its standing order. */
  readonly rule?: string
  /** The records that it was read from. */
  readonly source: string
  readonly attachments?: ReactNode
  /** How it can be answered, until it is. */
  readonly quick?: ReactNode
  /** What came of the answer; empty once that is over. */
  readonly line: string
  readonly children: ReactNode
}

/** A message of the assistant. It rings while it waits for a person, and always says why it came. */
export function MessageFrame(props: MessageFrameProps) {
  const { message, head, rule, source, attachments, quick, line, children } = props
  const { t, format } = useTexts(messageWords)
  const world = useWorld()
  const { orders, people } = world
  const { kind } = message
  const order = orders.get(message.order)
  const { asks = asksPerson(world, message) } = props
  return (
    <MessageItem who={<WhoChip tuvi />} rings={asks} answered={!asks}>
      <MessageHead name={head} role={t(`${kind}Role`)} time={stampClock(message.at)} />
      {children}
      {attachments && <MessageAttachments>{attachments}</MessageAttachments>}
      {asks && <QuickReplies>{quick}</QuickReplies>}
      {message.answered && line !== '' && <AnsweredMeta who={t('you')}>{line}</AnsweredMeta>}
      <MessageMeta>
        {t('ruleNote', { cost: format.money(0) })}{' '}
        <WhyLink
          s="sug"
          why={{
            title: head,
            head: t('whyHead'),
            sub: t('whySub'),
            rule: rule ?? t(`whyRule_${kind}`),
            src: source,
            since:
              order && t('whySince', { date: format.date(order.since, 'numeric'), name: people.get(order.by)?.name }),
            // The steps that the message proposes are over with it.
            next: asks ? t(`whyNext_${kind}`) : undefined,
          }}
        >
          {t('whyLink')}
        </WhyLink>
      </MessageMeta>
    </MessageItem>
  )
}

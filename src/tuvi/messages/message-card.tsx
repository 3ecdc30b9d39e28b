/*
 * Picks the component that draws a message from the message's kind and passes the message on.
 */
import type { ComponentType } from 'react'
import type { TuviMessage, TuviMessageKind } from '../../data/records/assistant'
import { MorningLetter } from './morning-letter'
import { OpenedCard } from './opened-card'
import { PaperCard } from './paper-card'
import { PaymentCard } from './payment-card'
import { ReminderCard } from './reminder-card'

/**
 * The `satisfies` clause demands an entry for each message kind, so the lookup below can't come
 * back empty for a typed message.
 */
const cards = {
  morning: MorningLetter,
  opened: OpenedCard,
  payment: PaymentCard,
  reminder: ReminderCard,
  paper: PaperCard,
} as const satisfies Record<TuviMessageKind, ComponentType<{ readonly message: TuviMessage }>>

/** A message of the assistant with its answers, as an item of a `MessageList`. */
export function MessageCard({ message }: { readonly message: TuviMessage }) {
  const Card = cards[message.kind]
  return <Card message={message} />
}

/*
 * Shows the conversation about one offer or invoice on the client's page and lets the client add
 * to it. The items are worked out from `world` on each render and drawn either as reminders or as
 * messages, with the form for a new question below them. A question that is sent goes through the
 * threads command, not into any list held here, so it shows once a `world` that has it is passed
 * in. Only the unsent text is kept on this side, under the document's id.
 */
import {
  Composer,
  MessageEvent,
  MessageHead,
  MessageItem,
  MessageList,
  MessageMeta,
  MessageText,
  Panel,
  useWords,
  WhoChip,
} from '@kavold/ui'
import { useId } from 'react'
import { type Format, useTexts } from '../blocks/format'
import { createKept, useKept } from '../blocks/kept'
import { useRun } from '../data/react'
import { wasReminderHandedOver } from '../data/records/customers'
import { reminderSteps } from '../data/records/invoices'
import type { TrailEntry } from '../data/records/lines'
import { ownerOf } from '../data/records/people'
import type { ThreadEntry } from '../data/records/threads'
import type { World } from '../data/records/world'
import { type Stamp, stampDate } from '../data/values/dates'
import { tidy } from '../data/values/tidy'
import { replyRecipient } from '../data/views/threads/reply-recipient'
import { memberInitials, memberName, pageConversation } from '../data/views/threads/threads'
import { clientPageWords } from './client-page.i18n'

interface ClientQuestionsProps {
  readonly world: World
  readonly kind: 'offer' | 'invoice'
  /** The id of the offer or invoice. */
  readonly about: string
  readonly title: string
  /** Names the list of messages. */
  readonly label: string
}

/** The client's questions about a document, with the firm's answers and the reminders it sent. */
export function ClientQuestions({ world, kind, about, title, label }: ClientQuestionsProps) {
  const items = pageConversation(world, kind, about)
  const hasMail = replyRecipient(world, { kind, about }).email !== ''
  // A reminder that went out since then answers nothing.
  const last = items.findLast((item) => item.kind !== 'event')
  // With a question, an answer, a second question and then a reminder, `last` is the second
  // question, so the note of its arrival stands under that one alone. If the firm wrote last, no
  // message carries it.
  return (
    <Panel title={title}>
      {items.length > 0 && (
        <MessageList label={label}>
          {items.map((item) =>
            item.kind === 'event' ? (
              <ReminderSent key={item.at} world={world} about={about} event={item.event} />
            ) : (
              <ClientMessage
                key={item.entry.id}
                world={world}
                entry={item.entry}
                mine={item.mine}
                isAwaitingAnswer={item.mine && item === last}
                hasMail={hasMail}
              />
            ),
          )}
        </MessageList>
      )}
      <AskForm world={world} kind={kind} about={about} hasMail={hasMail} />
    </Panel>
  )
}

const moment = (format: Format, at: Stamp) => `${format.date(stampDate(at))}, ${format.time(at)}`

interface ReminderSentProps extends Pick<ClientQuestionsProps, 'world' | 'about'> {
  readonly event: TrailEntry
}

function ReminderSent({ world, about, event }: ReminderSentProps) {
  const { t, format } = useTexts(clientPageWords)
  const invoice = world.invoices.get(about)
  // Undefined when no invoice has this id, which then counts as not handed over.
  const byHand = invoice && wasReminderHandedOver(world, invoice, event.at)
  // Looked up among the known steps instead of used as it comes, because it becomes part of a
  // word's key below. A missing or unknown step reads as a plain reminder.
  const step = reminderSteps.find((known) => known === event.facts?.step) ?? 'reminder'
  return (
    <MessageEvent s="none" time={moment(format, event.at)}>
      <b>{t(`step_${step}`)}</b> {t(byHand ? 'reminderByHand' : 'reminderBy', { firm: world.workspace.name })}
    </MessageEvent>
  )
}

interface ClientMessageProps {
  readonly world: World
  readonly entry: ThreadEntry
  readonly mine: boolean
  /**
   * True for the client's own message when no other message, from either side, follows it.
   */
  readonly isAwaitingAnswer: boolean
  readonly hasMail: boolean
}

function ClientMessage({ world, entry, mine, isAwaitingAnswer, hasMail }: ClientMessageProps) {
  const { t, format } = useTexts(clientPageWords)
  const firm = world.workspace.name
  // Clients see their own messages under "You" and without a role; those of the firm's people
  // carry the member's name, with the firm as the role.
  return (
    <MessageItem own={mine} who={<WhoChip size="s" initials={memberInitials(world, entry.from)} guest={mine} />}>
      <MessageHead
        name={mine ? t('you') : memberName(world, entry.from)}
        role={!mine && firm}
        time={moment(format, entry.at)}
      />
      <MessageText>{entry.text && format.text(entry.text)}</MessageText>
      {isAwaitingAnswer && <MessageMeta>{t(hasMail ? 'arrived' : 'arrivedHere', { firm })}</MessageMeta>}
    </MessageItem>
  )
}

/** What the client began to ask about each document. */
const keptQuestion = createKept('')

type AskFormProps = Pick<ClientQuestionsProps, 'world' | 'kind' | 'about'> & Pick<ClientMessageProps, 'hasMail'>

function AskForm({ world, kind, about, hasMail }: AskFormProps) {
  const t = useWords(clientPageWords)
  const run = useRun()
  // Kept by document, so a question begun about one invoice doesn't turn up in the form of
  // another.
  const [question, changeQuestion] = useKept(keptQuestion, about)
  const firm = world.workspace.name

  const ask = async () => {
    // `tidy` serves this check alone: what it leaves empty isn't sent, and anything else goes to
    // the command just as it was typed.
    if (tidy(question) === '') return
    const entry = await run(({ commands }) => commands.threads.ask({ kind, id: about, text: question }), {
      say: t('asked', { firm }),
      undoable: false,
    })
    // Emptied only after the run has given back an entry. Without one the text stays in the field,
    // and the client can send it again without retyping.
    if (entry) changeQuestion(() => '')
  }

  return (
    <Composer
      id={useId()}
      label={t('askLabel', { firm })}
      placeholder={t(hasMail ? 'askPlaceholder' : 'askPlaceholderHere')}
      to={t('askTo', { owner: ownerOf(world)?.name, firm })}
      value={question}
      onChange={(written) => changeQuestion(() => written)}
      onSubmit={ask}
      submitLabel={t('askSend')}
      tools={[]}
    />
  )
}

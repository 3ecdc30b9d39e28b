/*
 * Draws one entry of a conversation, either as a note of the assistant or as a message by a
 * person. A message that carries a plate also gets a button that pins it or takes the pin off. The
 * button only runs the command; the chip and the pressed state are read from `entry.pinned` when
 * the entry is drawn again.
 */
import { Chip, IconButton, MessageHead, MessageItem, MessageMeta, MessageText, WhoChip, wholeCodes } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { usePerson, useRun } from '../data/react'
import type { Thread, ThreadEntry } from '../data/records/threads'
import type { World } from '../data/records/world'
import { isFromGuest, memberInitials, memberName } from '../data/views/threads/threads'
import { conversationWords } from './conversation.i18n'
import { entryMeta, entryRole } from './entry-words'
import { TuviNote } from './notes/tuvi-note'

interface EntryProps {
  readonly world: World
  readonly thread: Thread
  readonly entry: ThreadEntry
}

export function ThreadEntryMessage(props: EntryProps) {
  return props.entry.kind === 'tuvi' ? <TuviNote {...props} /> : <PersonMessage {...props} />
}

function PersonMessage({ world, thread, entry }: EntryProps) {
  const { t, format } = useTexts(conversationWords)
  const me = usePerson()
  const { from, kind, text, plate, pinned } = entry
  // `from` may be the plain string `tuvi`, and `in` throws on a string, so that case has to be
  // ruled out first.
  const isMine = from !== 'tuvi' && 'person' in from && from.person === me
  const isGuest = isFromGuest(world, entry)
  // Being a note goes before being one's own: a note by the acting person is not drawn as `own`,
  // though its chip still marks them.
  const isNote = kind === 'note'
  const meta = entryMeta(world, thread, entry, t, format)
  return (
    <MessageItem
      who={<WhoChip initials={memberInitials(world, from)} me={isMine} guest={isGuest} />}
      note={isNote}
      own={isMine && !isNote}
      acts={plate && <PinButton thread={thread} entry={entry} plate={plate} />}
    >
      <MessageHead
        name={memberName(world, from)}
        role={entryRole(world, thread, entry, t, format)}
        time={format.time(entry.at)}
      />
      <MessageText>{text && wholeCodes(format.text(text))}</MessageText>
      {(meta !== '' || pinned) && (
        <MessageMeta>
          {meta}
          {pinned && (
            <Chip s="ok" icon="check">
              {t('pinnedChip')}
            </Chip>
          )}
        </MessageMeta>
      )}
    </MessageItem>
  )
}

/**
 * `plate` is required here although an entry may lack it. `PersonMessage` draws the button only
 * when there is one, so its label can be read without a check.
 */
interface PinProps extends Pick<EntryProps, 'thread' | 'entry'> {
  readonly plate: NonNullable<ThreadEntry['plate']>
}

/** Hangs what the message says on the document, and takes it off again. */
function PinButton({ thread, entry, plate }: PinProps) {
  const { t, format } = useTexts(conversationWords)
  const run = useRun()
  const isPinned = entry.pinned !== undefined
  // The command is given the state that is wanted, not a request to switch: an entry without a pin
  // sends `true`, a pinned one `false`.
  const pin = () =>
    run(({ commands }) => commands.threads.pin(thread.id, entry.id, !isPinned), {
      say: isPinned ? t('unpinnedSaid') : t('pinnedSaid', { label: format.text(plate.label) }),
    })
  // A thread with a colleague borrows the customer wording, so `colleague` gives
  // `pinLabel_customer` while `invoice` gives `pinLabel_invoice`.
  return (
    <IconButton
      icon="pin-plate"
      aria-pressed={isPinned}
      label={isPinned ? t('unpinLabel') : t(`pinLabel_${thread.kind === 'colleague' ? 'customer' : thread.kind}`)}
      onClick={pin}
    />
  )
}

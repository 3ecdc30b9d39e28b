import { Button, Composer, useOverlay, useToast, useWords } from '@kavold/ui'
import { createKept, useKept } from '../blocks/kept'
import { useRights, useRun } from '../data/react'
import type { Thread } from '../data/records/threads'
import type { World } from '../data/records/world'
import { tidy } from '../data/values/tidy'
import { replyRecipient } from '../data/views/threads/reply-recipient'
import { threadRecords } from '../data/views/threads/threads'
import { useDoc } from '../documents/sheet/use-doc'
import { conversationWords } from './conversation.i18n'
import { buildReplyDraft } from './drafts'
import { draftKindOf, threadGuests } from './thread-facts'

interface ThreadComposerProps {
  readonly world: World
  readonly thread: Thread
}

/** Writes to a colleague, or notes something for the office. A client is only reached through the preview. */
export function ThreadComposer(props: ThreadComposerProps) {
  return props.thread.kind === 'colleague' ? <ColleagueComposer {...props} /> : <OfficeComposer {...props} />
}

const keptText = createKept('')

/** The text of each conversation until it is sent, and the command that puts it into the thread. */
function useEntryText({ id }: Thread, said: string) {
  const run = useRun()
  const [text, changeText] = useKept(keptText, id)
  const setText = (written: string) => changeText(() => written)
  /** Leaves alone what was written since. */
  const restore = () => changeText((written) => written || text)
  const submit = async () => {
    if (tidy(text) === '') return
    const entry = await run(({ commands }) => commands.threads.note(id, tidy(text)), { say: said, takenBack: restore })
    if (entry) setText('')
  }
  return { text, setText, restore, field: { id: composerId(id), value: text, onChange: setText, onSubmit: submit } }
}

const composerId = (threadId: string): string => `comp-${threadId}`

/** Puts the cursor where the person goes on writing, once what they pressed is done. */
export const focusComposer = (threadId: string): void => {
  requestAnimationFrame(() => document.getElementById(composerId(threadId))?.focus())
}

/** Puts a reply into the conversation's field, behind what is written there. */
export function takeIntoComposer(threadId: string, reply: string): void {
  keptText.change(threadId, (written) => (tidy(written) === '' ? reply : `${written}\n\n${reply}`))
  focusComposer(threadId)
}

function ColleagueComposer({ world, thread }: ThreadComposerProps) {
  const t = useWords(conversationWords)
  const name = threadRecords(world, thread).colleague?.name
  const { field } = useEntryText(thread, t('sentColleague', { name }))
  return (
    <Composer
      {...field}
      label={t('composerLabelColleague', { name })}
      placeholder={t('composerPlaceholderColleague', { name })}
      to={t('composerToColleague', { name })}
      submitLabel={t('submitColleague')}
      tools={[]}
    />
  )
}

function OfficeComposer({ world, thread }: ThreadComposerProps) {
  const t = useWords(conversationWords)
  const { send } = useRights()
  const { field, ...written } = useEntryText(thread, t('noted'))
  const [guest] = threadGuests(world, thread)
  const { name } = replyRecipient(world, thread)
  return (
    <>
      <Composer
        {...field}
        label={t('composerLabel')}
        placeholder={guest ? t('composerPlaceholder', { name }) : t('composerLabel')}
        to={t('composerTo')}
        submitLabel={t('submitNote')}
        quiet
        tools={[]}
        extra={guest && send && <PreviewButton world={world} thread={thread} name={name} {...written} />}
      />
      {guest && !send && <p className="small muted">{t('noSendRight')}</p>}
    </>
  )
}

interface PreviewProps extends ThreadComposerProps {
  /** Whom the text would go to. */
  readonly name: string
  readonly text: string
  readonly setText: (text: string) => void
  /** Brings the text back that is in the field now. */
  readonly restore: () => void
}

/** Shows what was written as the guest will read it, or a ready-made reply while nothing is written. */
function PreviewButton({ world, thread, name, text, setText, restore }: PreviewProps) {
  const t = useWords(conversationWords)
  const { open } = useOverlay()
  const toast = useToast()
  const doc = useDoc(world)
  const preview = () => {
    const edit = (written: string) => {
      setText(written)
      focusComposer(thread.id)
    }
    const back = { onEdit: edit, onSent: () => setText(''), onTakenBack: restore }
    const draft = draftKindOf(world, thread)
    if (tidy(text) !== '') open('ov-antwort', { typed: { target: { thread: thread.id }, text }, ...back })
    else if (draft && buildReplyDraft(world, doc, draft)) open('ov-antwort', { draft, ...back })
    else {
      toast(t('previewEmpty', { name }))
      focusComposer(thread.id)
    }
  }
  return (
    <Button sm kind="primary" icon="eye" onClick={preview}>
      {t(thread.kind === 'month' ? 'previewAdviser' : 'previewCustomer')}
    </Button>
  )
}

/*
 * Holds two parts of a call's controls: a field that notes a point, and a button that leads to
 * sending. NotePoint hands the tidied text to onNote and keeps its draft under the thread id.
 * SendProtocol asks useProtocolPreview for a function that opens the preview; when it gets
 * undefined, the button is disabled and a line of text stands under it.
 */
import { Button, submitTo, useWords } from '@kavold/ui'
import { createKept, useKept } from '../../blocks/kept'
import { useRights } from '../../data/react'
import type { Thread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { tidy } from '../../data/values/tidy'
import { replyRecipient } from '../../data/views/threads/reply-recipient'
import type { Protocol } from './protocol'
import { callWords } from './ruf.i18n'
import { useProtocolPreview } from './use-protocol-preview'

/**
 * One store serves the drafts of different threads: the thread id given to useKept picks the
 * draft.
 */
const keptText = createKept('')

interface NotePointProps {
  readonly threadId: string
  readonly onNote: (text: string) => void
}

/** What was typed outlives the call, until it is noted. */
export function NotePoint({ threadId, onNote }: NotePointProps) {
  const t = useWords(callWords)
  const [text, change] = useKept(keptText, threadId)
  const note = () => {
    // Text that tidy leaves empty is not noted, and the field stays as it is.
    if (tidy(text) === '') return
    onNote(tidy(text))
    // Comes after onNote, so the draft is still there if that call throws.
    change(() => '')
  }
  return (
    <form className="call-note" onSubmit={submitTo(note)}>
      <label htmlFor="ruf-point">{t('addLabel')}</label>
      <input
        id="ruf-point"
        type="text"
        autoComplete="off"
        placeholder={t('addPlaceholder')}
        value={text}
        onChange={({ target }) => change(() => target.value)}
      />
      <Button type="submit">{t('addButton')}</Button>
    </form>
  )
}

interface SendProtocolProps {
  readonly world: World
  readonly thread: Thread
  readonly protocol: Protocol
}

/** Leads to the preview of the protocol. The points stay until it is sent. */
export function SendProtocol({ world, thread, protocol }: SendProtocolProps) {
  const t = useWords(callWords)
  const { send } = useRights()
  const preview = useProtocolPreview(world, thread, protocol)
  // Stands below the hooks, since React needs the same hooks in the same order on each render. The
  // preview is undefined without this right too, so the check comes first and gives its own
  // reason.
  if (!send) return <p className="meta">{t('noSendRight')}</p>
  return (
    <>
      <Button kind="primary" block icon="file" disabled={!preview} onClick={() => preview?.()}>
        {t('send')}
      </Button>
      {!preview && <p className="meta">{t('sendNone', { name: replyRecipient(world, thread).name })}</p>}
    </>
  )
}

import { Button, useOverlay, useWords } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { useRights } from '../../data/react'
import type { Thread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { replyRecipient } from '../../data/views/threads/reply-recipient'
import { useDoc } from '../../documents/sheet/use-doc'
import { replyTargetOf } from '../../threads/thread-facts'
import { type Protocol, protocolText } from './protocol'
import { callWords } from './ruf.i18n'

export function NotePoint({ onNote }: { readonly onNote: (text: string) => void }) {
  const t = useWords(callWords)
  const [text, setText] = useState('')
  const note = (event: FormEvent) => {
    event.preventDefault()
    if (text.trim() === '') return
    onNote(text.trim())
    setText('')
  }
  return (
    <form className="call-note" onSubmit={note}>
      <label htmlFor="ruf-point">{t('addLabel')}</label>
      <input
        id="ruf-point"
        type="text"
        autoComplete="off"
        placeholder={t('addPlaceholder')}
        value={text}
        onChange={(event) => setText(event.target.value)}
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
  const { open } = useOverlay()
  const doc = useDoc(world)
  const { points, clear, restore } = protocol
  if (!send) return <p className="meta">{t('noSendRight')}</p>
  const target = replyTargetOf(thread)
  const preview = () =>
    target &&
    open('ov-antwort', {
      typed: { target, text: protocolText(doc, world.now, points) },
      onSent: clear,
      onTakenBack: () => restore(points),
    })
  return (
    <>
      <Button kind="primary" block icon="file" disabled={points.length === 0} onClick={preview}>
        {t('send')}
      </Button>
      {points.length === 0 && <p className="meta">{t('sendNone', { name: replyRecipient(world, thread).name })}</p>}
    </>
  )
}

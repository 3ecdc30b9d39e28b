/*
 * Opens the call screen for the thread whose id stands in the address, or a plain notice when no
 * such thread is found. The switches and the protocol are created once in Call and handed to the
 * stage and the side, so both halves work on the same state.
 */
import { Button, MainHead, useRootClass, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useSearchId } from '../../browser/selection'
import { useWorld } from '../../data/react'
import type { Thread } from '../../data/records/threads'
import { type CallDocument, callDocumentOf, callThreadOf } from '../../data/views/threads/calls'
import { Work } from '../../shell/work'
import { conversationWords } from '../../threads/conversation.i18n'
import { threadTitle } from '../../threads/thread-facts'
import { CallSide } from './call-side'
import { CallStage } from './call-stage'
import { useProtocol } from './protocol'
import './ruf.css'
import { callWords } from './ruf.i18n'
import { useCallSwitches } from './switches'

/** A call with a client: the document lies open between both, and what is agreed becomes a protocol. */
export default function Ruf() {
  // The key on Call ties its component state to the thread: when the id changes to another thread,
  // React mounts a fresh Call and nothing held in the old one carries over.
  const id = useSearchId('')
  const thread = callThreadOf(useWorld(), id)
  return thread ? <Call key={thread.id} thread={thread} /> : <NoCall />
}

function NoCall() {
  const t = useWords(callWords)
  return (
    <Work here={t('crumbNone')}>
      <MainHead title={t('titleCustomer')} />
      <div className="stack">
        <p>{t('none')}</p>
        <div className="actions">
          <Button to="/gespraeche">{t('toConversations')}</Button>
        </div>
      </div>
    </Work>
  )
}

/**
 * The two keys weigh the same facts in a different order. For the title a customer thread wins
 * over the document, for the subtitle an invoice wins over the thread. A customer thread with an
 * invoice therefore gets titleCustomer with subInvoice, and a thread of another kind without a
 * document falls back to the offer wording in both.
 */
const headKeys = ({ kind }: Thread, document: CallDocument | undefined) =>
  ({
    title: kind === 'customer' ? 'titleCustomer' : document?.kind === 'invoice' ? 'titleInvoice' : 'titleOffer',
    sub: document?.kind === 'invoice' ? 'subInvoice' : kind === 'customer' ? 'subCustomer' : 'subOffer',
  }) as const

function Call({ thread }: { readonly thread: Thread }) {
  const { t, format } = useTexts(callWords)
  const c = useWords(conversationWords)
  const world = useWorld()
  const switches = useCallSwitches()
  const protocol = useProtocol(thread.id)
  useRootClass('has-call')
  const document = callDocumentOf(world, thread)
  const { title, sub } = headKeys(thread, document)
  const call = { world, thread, document, switches }
  return (
    <Work here={t('crumb', { name: threadTitle(world, thread, c, format) })} areaId={thread.id}>
      <MainHead title={t(title)} sub={t(sub)} />
      <div className="call">
        <CallStage {...call} protocol={protocol} />
        <CallSide {...call} protocol={protocol} />
      </div>
    </Work>
  )
}

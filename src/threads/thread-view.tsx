import { ThreadBox, useWords } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useWorld } from '../data/react'
import type { Thread } from '../data/records/threads'
import { conversationWords } from './conversation.i18n'
import { ThreadComposer } from './thread-composer'
import { ConversationHead } from './thread-head'
import { ThreadTimeline } from './thread-timeline'
import './thread-view.css'

interface ThreadViewProps {
  readonly thread: Thread
  /** Leads back to the list, where the thread lies under it. */
  readonly back?: ReactNode
}

/** One conversation: what it is about, all that was said and happened, and the place to answer. */
export function ThreadView({ thread, back }: ThreadViewProps) {
  const t = useWords(conversationWords)
  const world = useWorld()
  return (
    <ThreadBox chosen>
      {back}
      <ConversationHead world={world} thread={thread} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it */}
      <div className="talk-history" role="group" aria-label={t('streamLabel')} tabIndex={0}>
        <ThreadTimeline world={world} thread={thread} />
      </div>
      <ThreadComposer world={world} thread={thread} />
    </ThreadBox>
  )
}

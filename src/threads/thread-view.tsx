import { ThreadBox } from '@kavold/ui'
import { useWorld } from '../data/react'
import type { Thread } from '../data/records/threads'
import { ThreadComposer } from './thread-composer'
import { ConversationHead } from './thread-head'
import { ThreadTimeline } from './thread-timeline'
import './thread-view.css'

/** One conversation: what it is about, all that was said and happened, and the place to answer. */
export function ThreadView({ thread }: { readonly thread: Thread }) {
  const world = useWorld()
  return (
    <ThreadBox>
      <ConversationHead world={world} thread={thread} />
      <div className="talk-history">
        <ThreadTimeline world={world} thread={thread} />
      </div>
      <ThreadComposer world={world} thread={thread} />
    </ThreadBox>
  )
}

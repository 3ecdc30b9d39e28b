/*
 * Prepares the step from noted points to a reply. The hook returns a function that opens the reply
 * overlay with the protocol filled in, and the overlay's callbacks then clear the points or put
 * them back.
 */
import { useOverlay } from '@kavold/ui'
import { useRights } from '../../data/react'
import { ownerOf } from '../../data/records/people'
import type { Thread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { useDoc } from '../../documents/sheet/use-doc'
import { replyTargetOf } from '../../threads/thread-facts'
import { type Protocol, protocolText } from './protocol'

/** Shows the points as the client will read them. Nothing while there are none, or for whoever may not send. */
export function useProtocolPreview(
  world: World,
  thread: Thread,
  { points, clear, restore }: Protocol,
): ((onSent?: () => void) => void) | undefined {
  const { send } = useRights()
  const { open } = useOverlay()
  const doc = useDoc(world)
  const target = replyTargetOf(thread)
  // Callers read undefined as "nothing to open" and disable their button by it.
  if (!send || !target || points.length === 0) return undefined
  const closing = doc.t('protocolClosing', { owner: ownerOf(world)?.name })
  return (onSent) =>
    open('ov-antwort', {
      typed: { target, text: `${protocolText(doc, world.now, points)}\n\n${closing}` },
      onSent: () => {
        clear()
        onSent?.()
      },
      // Uses the points as they were when the overlay was opened, since the store was emptied on
      // sending. With pt-1 and pt-2 sent and pt-3 noted since, the list becomes pt-1, pt-2, pt-3.
      onTakenBack: () => restore(points),
    })
}

import { Button, type ButtonKind, useOverlay } from '@kavold/ui'
import type { World } from '../../data/records/world'
import { useDoc } from '../../documents/sheet/use-doc'
import type { DraftRequest } from '../answer-request'
import { buildReplyDraft } from '../drafts'
import { takeIntoComposer } from '../thread-composer'

interface DraftButtonProps {
  readonly world: World
  /** In whose field the reply can be changed first. */
  readonly threadId: string
  readonly draft: DraftRequest
  readonly kind?: ButtonKind
  readonly children: string
}

/** Leads to a ready-made reply, where the records allow one. */
export function DraftButton({ world, threadId, draft, kind, children }: DraftButtonProps) {
  const { open } = useOverlay()
  const doc = useDoc(world)
  const onEdit = (reply: string) => takeIntoComposer(threadId, reply)
  return (
    buildReplyDraft(world, doc, draft) && (
      <Button sm kind={kind} onClick={() => open('ov-antwort', { draft, onEdit })}>
        {children}
      </Button>
    )
  )
}

import { Button, type ButtonKind, useOverlay } from '@kavold/ui'
import type { World } from '../../data/records/world'
import { useDoc } from '../../documents/sheet/use-doc'
import type { DraftRequest } from '../answer-request'
import { buildReplyDraft } from '../drafts'

interface DraftButtonProps {
  readonly world: World
  readonly draft: DraftRequest
  readonly kind?: ButtonKind
  readonly children: string
}

/** Leads to a ready-made reply, where the records allow one. */
export function DraftButton({ world, draft, kind, children }: DraftButtonProps) {
  const { open } = useOverlay()
  const doc = useDoc(world)
  return (
    buildReplyDraft(world, doc, draft) && (
      <Button sm kind={kind} onClick={() => open('ov-antwort', { draft })}>
        {children}
      </Button>
    )
  )
}

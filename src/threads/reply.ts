import type { World } from '../data/records/world'
import type { DocHandle } from '../documents/sheet/use-doc'
import type { DraftRequest, ReplyTarget, TypedReply } from './answer-request'
import { buildReplyDraft, fillReplyDraft, type ReplyDraft, type ReplyEnvelope, replyEnvelope } from './drafts'
import { replyTargetOf } from './thread-facts'

/** A reply as it will be sent. */
export interface Reply extends ReplyEnvelope {
  readonly target: ReplyTarget
  readonly text: string
  /** What the text was made from, unless a person wrote it. */
  readonly draft?: ReplyDraft
}

function targetOf({ threads }: World, { target }: TypedReply): ReplyTarget | undefined {
  if ('kind' in target) return target
  const thread = threads.get(target.thread)
  return thread && replyTargetOf(thread)
}

interface Asked {
  readonly draft?: DraftRequest | undefined
  readonly typed?: TypedReply | undefined
}

/** The reply that a request comes to. Nothing when its records are gone. */
export function replyFor(world: World, doc: DocHandle, { draft: request, typed }: Asked): Reply | undefined {
  const draft = request && buildReplyDraft(world, doc, request)
  if (draft) return { ...draft, text: fillReplyDraft(draft), draft }
  const target = typed && targetOf(world, typed)
  return target && { ...replyEnvelope(world, doc, target), target, text: typed.text }
}

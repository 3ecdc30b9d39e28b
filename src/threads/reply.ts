import type { Recipient } from '../data/records/customers'
import type { World } from '../data/records/world'
import { standsOnPage } from '../data/views/threads/reply-recipient'
import { threadById } from '../data/views/threads/thread-by-id'
import type { DocHandle } from '../documents/sheet/use-doc'
import type { AnswerRequest, ReplyTarget, TypedReply } from './answer-request'
import { buildReplyDraft, fillReplyDraft, type ReplyDraft, type ReplyEnvelope, replyEnvelope } from './drafts'
import { replyTargetOf } from './thread-facts'

/** A reply as it will be sent. */
export interface Reply extends ReplyEnvelope {
  readonly target: ReplyTarget
  /** How it reaches the recipient: by mail, on the page of the document, by both or not at all. */
  readonly way: 'both' | 'mail' | 'page' | 'none'
  readonly text: string
  /** What the text was made from, unless a person wrote it. */
  readonly draft?: ReplyDraft
}

function targetOf(world: World, { target }: TypedReply): ReplyTarget | undefined {
  if ('kind' in target) return target
  const thread = threadById(world, target.thread)
  return thread && replyTargetOf(thread)
}

function wayTo(world: World, target: ReplyTarget, { email }: Recipient): Reply['way'] {
  if (standsOnPage(world, target)) return email ? 'both' : 'page'
  return email ? 'mail' : 'none'
}

/** The reply that a request comes to. Nothing when its records are gone. */
export function replyFor(world: World, doc: DocHandle, asked: AnswerRequest): Reply | undefined {
  if ('draft' in asked) {
    const draft = buildReplyDraft(world, doc, asked.draft)
    if (!draft) return undefined
    return { ...draft, text: fillReplyDraft(draft), draft, way: wayTo(world, draft.target, draft.to) }
  }
  const target = targetOf(world, asked.typed)
  if (!target) return undefined
  const envelope = replyEnvelope(world, doc, target)
  return { ...envelope, target, text: asked.typed.text, way: wayTo(world, target, envelope.to) }
}

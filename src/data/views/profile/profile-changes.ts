/*
 * Compares a profile draft with what is live and lists the differences: single fields first, then
 * services, areas and papers that were added or removed.
 */
import { type ProfileDraft, profileFormFields } from '../../records/profile'
import type { World } from '../../records/world'
import { text3Equal } from '../../values/text3'
import { listChanges, profilePapers } from './profile'

/**
 * These hold text3 values, which text3Equal compares; the plain fields below are compared by
 * identity.
 */
const textFields = ['line', 'about', 'hours'] as const
const plainFields = ['phone', 'showRate', 'showAnswer'] as const

/** What the draft would change on the published page; nothing before the first publishing. */
export function profileChanges(world: World, draft: ProfileDraft) {
  const { live } = world.profile
  // An empty list here means unpublished, not unchanged.
  if (live === null) return []
  const fields = [
    ...textFields.filter((field) => !text3Equal(draft[field], live[field])),
    ...plainFields.filter((field) => draft[field] !== live[field]),
    ...(profileFormFields.some((field) => draft.form[field] !== live.form[field]) ? (['form'] as const) : []),
  ]
  // The papers come from the switches on the paper records, not from the draft.
  const papers = profilePapers(world).map((paper) => paper.id)
  return [
    ...fields.map((kind) => ({ kind })),
    ...listChanges(draft.services, live.services, 'service'),
    ...listChanges(draft.areas, live.areas, 'area'),
    ...listChanges(papers, live.papers, 'paper'),
  ]
}

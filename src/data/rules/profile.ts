import type { Profile, ProfileDraft } from '../records/profile'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { trimText3 } from '../values/text3'
import { tidy } from '../values/tidy'
import { profilePapers } from '../views/profile/profile'
import { profileChanges } from '../views/profile/profile-changes'
import { requireRight } from './guards'

function requireInCatalogue(ids: readonly string[], catalogue: readonly { readonly id: string }[], what: string) {
  const unknown = ids.find((id) => !catalogue.some((entry) => entry.id === id))
  if (unknown !== undefined) throw new DomainError('notFound', { what, id: unknown })
}

/** The draft with its texts trimmed and completed, once everything that the page needs is there. */
function validateProfileDraft(profile: Profile, draft: ProfileDraft): ProfileDraft {
  const about = trimText3(draft.about)
  const phone = tidy(draft.phone)
  if (about.de === '') throw new DomainError('missing', { what: 'about' })
  if (phone === '') throw new DomainError('missing', { what: 'phone' })
  requireInCatalogue(draft.services, profile.catalogue.services, 'service')
  requireInCatalogue(draft.areas, profile.catalogue.areas, 'area')
  return { ...draft, line: trimText3(draft.line), about, hours: trimText3(draft.hours), phone }
}

function writeProfile(ctx: TransactionContext, changes: Partial<Profile>): Profile {
  const profile = { ...ctx.world.profile, ...changes }
  ctx.setSingle('profile', profile)
  return profile
}

export function saveProfileDraft(ctx: TransactionContext, by: string, draft: ProfileDraft): Profile {
  requireRight(ctx.world, by, 'send')
  return writeProfile(ctx, { draft: validateProfileDraft(ctx.world.profile, draft) })
}

/** Publishes the given draft, or the stored one. After the first time, only when it changes the page. */
export function publishProfile(ctx: TransactionContext, by: string, given?: ProfileDraft): Profile {
  requireRight(ctx.world, by, 'send')
  const { profile } = ctx.world
  const draft = given ? validateProfileDraft(profile, given) : profile.draft
  if (profile.live && profileChanges(ctx.world, draft).length === 0)
    throw new DomainError('state', { what: 'profile', state: 'published' })
  const papers = profilePapers(ctx.world).map((paper) => paper.id)
  return writeProfile(ctx, { draft, live: { ...draft, papers, at: ctx.now, by } })
}

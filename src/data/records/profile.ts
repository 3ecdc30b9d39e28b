/*
 * Describes a workspace's public profile, with the version being edited kept apart from the
 * published one. The published version extends the draft type, so it holds a full set of the same
 * content plus its papers and who published it when. Inquiries sit beside both and name a customer
 * by id.
 */
import type { IconName } from '@kavold/ui/core'
import type { CivilDate, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'

interface ProfileService {
  readonly id: string
  readonly icon: IconName
  readonly title: Text3
  readonly line: Text3
}

interface ProfileArea {
  readonly id: string
  readonly name: string
}

/**
 * The type of the form switches comes from this list, so a field added here must be given a value
 * in each draft and published profile.
 */
export const profileFormFields = ['place', 'photos', 'callback', 'date'] as const
type ProfileFormField = (typeof profileFormFields)[number]

export interface ProfileDraft {
  readonly line: Text3
  readonly about: Text3
  readonly hours: Text3
  readonly services: readonly string[]
  readonly areas: readonly string[]
  readonly showRate: boolean
  readonly showAnswer: boolean
  readonly phone: string
  /** What the public request form asks for. */
  readonly form: Readonly<Record<ProfileFormField, boolean>>
}

/**
 * Because this extends the draft, a field added there becomes required here too.
 */
export interface ProfileLive extends ProfileDraft {
  readonly papers: readonly string[]
  readonly at: Stamp
  readonly by: string
}

export interface ProfileInquiry {
  readonly id: string
  readonly on: CivilDate
  readonly customerId: string
  readonly text: Text3
  readonly jobId?: string
  readonly offerId?: string
  /** What the visitor typed into the form. */
  readonly name?: string
  readonly organisation?: string
  readonly email?: string
  readonly place?: string
}

export interface Profile {
  readonly slug: string
  readonly since: number
  readonly catalogue: { readonly services: readonly ProfileService[]; readonly areas: readonly ProfileArea[] }
  readonly draft: ProfileDraft
  /** Null before the first publishing. */
  readonly live: ProfileLive | null
  readonly answers: { readonly sameDay: number; readonly of: number }
  readonly inquiries: readonly ProfileInquiry[]
}

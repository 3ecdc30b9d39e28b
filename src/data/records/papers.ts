import type { CivilDate, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'

export interface PaperFile {
  readonly name: string
  readonly pages: number
  readonly kb: number
  /** Empty for a paper entered by hand. */
  readonly checksum: string
}

export interface PaperVersion {
  readonly issuedOn: CivilDate
  /** Null when the paper names no first day. */
  readonly validFrom: CivilDate | null
  /** Null when there is no expiry. */
  readonly validUntil: CivilDate | null
  readonly file: PaperFile
  /** Set once a person confirmed the dates. */
  readonly confirmed?: { readonly by: string; readonly at: Stamp }
}

export interface PaperRenewal {
  readonly stage: 'draft' | 'applied'
  readonly draftedOn: CivilDate
  readonly to: string
  /** With the placeholders `{firm}`, `{taxNumber}`, `{validUntil}` and `{name}`. */
  readonly letter: Text3
  readonly appliedOn?: CivilDate
}

export interface Paper extends PaperVersion {
  readonly id: string
  readonly title: Text3
  /** The issuer's line under the title. */
  readonly line: Text3
  /** May hold `{issuer}` and `{issuedOn}`. */
  readonly about: Text3
  readonly issuer: string
  readonly requiredBy: readonly { readonly customerId: string; readonly how: 'always' | 'asked' }[]
  readonly renewal?: PaperRenewal
  readonly follow?: boolean
  readonly note?: Text3
  readonly contents?: Text3
  readonly caution?: Text3
  /** May hold `{draftedOn}`. */
  readonly renewalNote?: Text3
  /** How the validity shows when the paper has no expiry. */
  readonly shown?: 'year' | 'date' | 'since'
  readonly onProfile: boolean
  /** Customers who received the paper before the world's records. */
  readonly earlier?: readonly { readonly customerId: string; readonly on: CivilDate }[]
  /** Replaced versions, newest first. */
  readonly previous?: readonly (PaperVersion & { readonly replacedOn: CivilDate })[]
}

export const shareDays = [7, 14, 30] as const
export type ShareDays = (typeof shareDays)[number]

export interface ShareOpening {
  readonly at: Stamp
  readonly device: 'phone' | 'desktop'
  readonly minutes: number
  /** How many papers were seen. */
  readonly saw: number
  readonly loaded: readonly { readonly paperId: string; readonly at: Stamp }[]
}

export interface PaperShare {
  readonly id: string
  readonly to: {
    readonly name: string
    readonly email: string
    readonly customerId?: string
    readonly contactId?: string
  }
  readonly papers: readonly string[]
  readonly about?: Text3
  readonly offerId?: string
  /** The customer asked for the papers. */
  readonly request?: { readonly at: Stamp; readonly via: string }
  readonly sent?: {
    readonly at: Stamp
    readonly by: string
    /** The day on which the link ends. */
    readonly validUntil: CivilDate
    readonly days: ShareDays
    readonly allowDownload: boolean
  }
  readonly opens: readonly ShareOpening[]
  readonly withdrawn?: { readonly by: string; readonly at: Stamp }
}

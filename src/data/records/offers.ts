import type { CivilDate, Stamp } from '../values/dates'
import { type Text3, text3, text3Equal } from '../values/text3'
import type { DocumentBlock, DocumentLine, TrailEntry } from './lines'
import type { DocumentLook } from './workspace'

export interface OfferVersion {
  readonly version: number
  readonly sentAt: Stamp
  readonly checksum: string
  /** As sent. */
  readonly lines: readonly DocumentLine[]
  /** The day whose prices the version uses. */
  readonly priceAsOf: CivilDate
}

/** The version of a sent offer that is being written and isn't sent yet. */
export interface NextVersion {
  readonly version: number
  readonly createdAt: Stamp
  readonly lines: readonly DocumentLine[]
  readonly blocks: readonly DocumentBlock[]
  readonly intro: Text3
  readonly validUntil: CivilDate
  readonly priceAsOf: CivilDate
}

export interface OfferOpening {
  readonly at: Stamp
  readonly device: 'phone' | 'desktop'
  readonly minutes: number
  /** What the client looked at longest. */
  readonly looked?: string
}

/** B: through the link with a code; C: on site. */
type ClientEvidence = 'B' | 'C'

export interface Confirmation {
  readonly by: string
  readonly role?: Text3
  readonly at: Stamp
  readonly evidenceClass: ClientEvidence
  readonly means: 'link-code' | 'on-site'
  readonly version: number
  readonly checksum: string
  readonly chosenOptionalIds: readonly string[]
}

export interface Declination {
  readonly by: string
  readonly at: Stamp
  readonly reason: Text3
}

type OfferState = 'draft' | 'sent' | 'confirmed' | 'declined'

export interface Offer {
  readonly id: string
  readonly number: string
  readonly customerId: string
  readonly contactId?: string
  readonly title: Text3
  readonly state: OfferState
  readonly version: number
  readonly lines: readonly DocumentLine[]
  readonly intro: Text3
  readonly blocks: readonly DocumentBlock[]
  readonly date: CivilDate
  readonly validUntil: CivilDate
  readonly sentAt?: Stamp
  readonly look?: DocumentLook
  /** Openings of the current version, oldest first. */
  readonly opens: readonly OfferOpening[]
  readonly trail: readonly TrailEntry[]
  readonly versions: readonly OfferVersion[]
  readonly next?: NextVersion
  /** The lines at today's prices, for an expired offer whose prices have changed since. */
  readonly extension?: { readonly changedSince: CivilDate; readonly lines: readonly DocumentLine[] }
  readonly confirmation?: Confirmation
  readonly declination?: Declination
  readonly followUp?: boolean
  readonly jobId?: string
  readonly object?: string
  /** The job as noted in the field. */
  readonly description?: { readonly text: Text3; readonly at: Stamp; readonly by: string }
  /** The plain explanation that the client reads. */
  readonly explain?: { readonly what: Text3; readonly next: Text3 }
}

/** Stands on an offer until somebody says what it is about. */
export const newOfferTitle = text3('Neues Angebot', 'New offer', 'Yeni teklif')

export const isUntitled = ({ title }: Offer): boolean => text3Equal(title, newOfferTitle)

/** The version that is being written. One left over from before the client decided no longer counts. */
export const pendingNext = (offer: Offer): NextVersion | undefined => (offer.state === 'sent' ? offer.next : undefined)

import type { Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'

/** A line of an offer or an invoice. */
export interface DocumentLine {
  readonly id: string
  readonly text: Text3
  readonly note?: Text3
  readonly priceItemId?: string
  readonly qtyMilli: number
  readonly unit: string
  readonly unitPriceCents: number
  readonly vatBp: number
  /** The regular rate, set aside while the small-business scheme applies. */
  readonly regularBp?: number
  readonly costUnitCents?: number
  /** A line that the client may choose. */
  readonly optional?: boolean
  /** Not part of the offer until a person takes it. */
  readonly suggestion?: { readonly source: Text3; readonly taken: boolean }
  readonly origin?: 'offer' | 'free' | 'hours' | 'receipt'
}

export interface TextBlock {
  readonly id: string
  readonly title: Text3
  readonly text: Text3
  readonly onByDefault: boolean
}

/** A document's copy of a text block, switched on or off. */
export interface DocumentBlock {
  readonly id: string
  readonly title: Text3
  readonly text: Text3
  readonly on: boolean
}

export const trailKinds = [
  'drafted',
  'sent',
  'opened',
  'question',
  'answered',
  'versionCreated',
  'confirmed',
  'declined',
  'expired',
  'issued',
  'viewed',
  'due',
  'reminderPrepared',
  'reminderSent',
  'paid',
  'matched',
  'cancellation',
  'cancelled',
  'replaced',
] as const
export type TrailKind = (typeof trailKinds)[number]

export interface TrailFacts {
  readonly version?: number
  readonly checksum?: string
  /** The contact's name. */
  readonly to?: string
  /** The how-many-th opening. */
  readonly n?: number
  readonly device?: string
  readonly minutes?: number
  readonly looked?: string
  readonly question?: Text3
  readonly answer?: Text3
  readonly evidenceClass?: string
  readonly reason?: Text3
  readonly validUntil?: string
  readonly prices?: string
  readonly source?: string
  readonly offer?: string
  readonly number?: string
  readonly step?: string
  readonly days?: number
  readonly daysBeforeDue?: number
  readonly where?: string
  readonly pdf?: 1
  /** Who read the letter before it went out. */
  readonly preview?: string
  readonly address?: string
  /** Marks the sending of an invoice. */
  readonly invoice?: 1
  readonly code?: string
  /** The cents of a part payment. */
  readonly part?: number
  /** Why a match was undone. */
  readonly undone?: string
  readonly cancels?: string
  readonly replaces?: string
}

/** One event of a document. Trails only grow at their end. */
export interface TrailEntry {
  /** A bare date for events without a known time. */
  readonly at: Stamp
  readonly kind: TrailKind
  /** A person's id, or the name of the client. */
  readonly by?: string
  readonly facts?: TrailFacts
}

/** How a document last went out. */
export const lastSending = (trail: readonly TrailEntry[]): TrailFacts | undefined =>
  trail.findLast(({ kind }) => kind === 'sent')?.facts

/** The client got the document from a person: there was no address to mail it to. */
export const wasHandedOver = ({ trail }: { readonly trail: readonly TrailEntry[] }): boolean =>
  lastSending(trail)?.address === ''

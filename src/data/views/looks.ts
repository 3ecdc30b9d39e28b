import { applyVatScheme } from '../records/figures'
import { lookOf, lookOn } from '../records/history'
import type { Invoice } from '../records/invoices'
import type { DocumentBlock, DocumentLine } from '../records/lines'
import { type Offer, pendingNext } from '../records/offers'
import type { DocumentLook } from '../records/workspace'
import type { World } from '../records/world'
import { addDays, type CivilDate, type Stamp, stampDate } from '../values/dates'
import type { Text3 } from '../values/text3'

const lookToday = (world: World): DocumentLook => lookOn(world.workspace, stampDate(world.now))

/** A draft follows the firm's letterhead and VAT scheme; a sent offer keeps those that it went out with. */
export const offerLook = (world: World, offer: Offer): DocumentLook =>
  offer.state === 'draft' ? lookToday(world) : lookOf(world.workspace, offer, offer.date)

export const invoiceLook = (world: World, invoice: Invoice): DocumentLook =>
  invoice.state === 'draft'
    ? lookToday(world)
    : lookOf(world.workspace, invoice, invoice.issuedOn ?? stampDate(world.now))

/** The lines as the document prints them. Every sum that a person sees is a sum of these. */
export const applyLook = (lines: readonly DocumentLine[], look: DocumentLook): readonly DocumentLine[] =>
  applyVatScheme(lines, look.scheme)

/** One version of an offer as it is read, its lines under its own look. */
export interface OfferSheetVersion {
  readonly number: number
  readonly date: CivilDate
  readonly validUntil: CivilDate
  readonly intro: Text3
  readonly blocks: readonly DocumentBlock[]
  readonly lines: readonly DocumentLine[]
  readonly look: DocumentLook
  /** Unless it is still being written. */
  readonly sentAt?: Stamp | undefined
}

/** A version is never begun, shown or sent already expired: then its time starts anew. */
export function openUntil({ now, workspace }: World, validUntil: CivilDate): CivilDate {
  const today = stampDate(now)
  return validUntil < today ? addDays(today, workspace.offerValidDays) : validUntil
}

/** The last day on which the client can confirm the offer. */
export const offerValidUntil = (world: World, { state, validUntil }: Offer): CivilDate =>
  state === 'draft' ? openUntil(world, validUntil) : validUntil

/** The draft itself, or the version that the client has. */
export function currentVersion(world: World, offer: Offer): OfferSheetVersion {
  const { version: number, date, intro, blocks, sentAt } = offer
  const look = offerLook(world, offer)
  const validUntil = offerValidUntil(world, offer)
  return { number, date, validUntil, intro, blocks, look, lines: applyLook(offer.lines, look), sentAt }
}

/** The version that is being written while the client has another. It goes out under today's look. */
export function pendingVersion(world: World, offer: Offer): OfferSheetVersion | undefined {
  const next = pendingNext(offer)
  if (!next) return undefined
  const { version: number, createdAt, intro, blocks, lines } = next
  const look = lookToday(world)
  const validUntil = openUntil(world, next.validUntil)
  return { number, date: stampDate(createdAt), validUntil, intro, blocks, look, lines: applyLook(lines, look) }
}

/** The optional lines that the client confirmed with the offer; undefined while that is open. */
export const confirmedChoice = (offer: Offer): ReadonlySet<string> | undefined =>
  offer.confirmation && new Set(offer.confirmation.chosenOptionalIds)

/*
 * Chooses the component for an entry of the assistant by the kind of its note and passes it the
 * world, the thread, the entry and the records that the note refers to.
 */
import type { ComponentType } from 'react'
import type { NoteKind, Thread, ThreadEntry } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { CustomerStateNote } from './customer-state'
import { InvoiceWhichNote } from './invoice-which'
import { MonthStateNote } from './month-state'
import type { NoteProps } from './note-frame'
import { OfferOpenedNote } from './offer-opened'

/**
 * `satisfies` makes the compiler ask for a component for each `NoteKind`, so a new kind cannot be
 * added without one.
 */
const notes = {
  invoiceWhich: InvoiceWhichNote,
  monthState: MonthStateNote,
  offerOpened: OfferOpenedNote,
  customerState: CustomerStateNote,
} as const satisfies Record<NoteKind, ComponentType<NoteProps>>

interface TuviNoteProps {
  readonly world: World
  readonly thread: Thread
  readonly entry: ThreadEntry
}

/** What the assistant says is worked out anew each time, so that it always speaks of today. */
export function TuviNote({ entry, ...place }: TuviNoteProps) {
  if (!entry.note) return null
  // A note without references gets an empty object, so components can read a field such as
  // `refs.offerId` without a check.
  const { kind, refs = {} } = entry.note
  const Note = notes[kind]
  return <Note {...place} entry={entry} refs={refs} />
}

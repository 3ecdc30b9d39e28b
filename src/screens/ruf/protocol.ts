import { createKept, useKept } from '../../blocks/kept'
import { useWorld } from '../../data/react'
import { type Stamp, stampDate } from '../../data/values/dates'
import type { DocHandle } from '../../documents/sheet/use-doc'

/** Something that was agreed. */
interface ProtocolPoint {
  readonly id: string
  readonly text: string
  readonly at: Stamp
}

/** The points as they are sent, in the language of the documents. */
export const protocolText = ({ t, format }: DocHandle, now: Stamp, points: readonly ProtocolPoint[]): string =>
  [t('protocolIntro', { date: format.date(stampDate(now), 'numeric') }), ...points.map(({ text }) => `- ${text}`)].join(
    '\n',
  )

interface Held {
  readonly points: readonly ProtocolPoint[]
  /** How many were ever noted: no number is given twice. */
  readonly noted: number
}

const held = createKept<Held>({ points: [], noted: 0 })

export interface Protocol {
  readonly points: readonly ProtocolPoint[]
  readonly note: (text: string) => void
  readonly remove: (id: string) => void
  readonly clear: () => void
  /** Puts points back that were cleared, before those noted since. */
  readonly restore: (points: readonly ProtocolPoint[]) => void
}

/** The points noted in the calls of one conversation, until they are sent or removed. */
export function useProtocol(threadId: string): Protocol {
  const now = useWorld((world) => world.now)
  const [{ points }, set] = useKept(held, threadId)
  return {
    points,
    note: (text) =>
      set((latest) => {
        const noted = latest.noted + 1
        return { noted, points: [...latest.points, { id: `pt-${noted}`, text, at: now }] }
      }),
    remove: (id) => set((latest) => ({ ...latest, points: latest.points.filter((point) => point.id !== id) })),
    clear: () => set((latest) => ({ ...latest, points: [] })),
    restore: (cleared) => set((latest) => ({ ...latest, points: [...cleared, ...latest.points] })),
  }
}

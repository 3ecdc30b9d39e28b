import { useState } from 'react'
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

const noPoints = { points: [] as readonly ProtocolPoint[], noted: 0 }

export interface Protocol {
  readonly points: readonly ProtocolPoint[]
  readonly note: (text: string) => void
  readonly remove: (id: string) => void
  readonly clear: () => void
  /** Puts points back that were cleared, before those noted since. */
  readonly restore: (points: readonly ProtocolPoint[]) => void
}

/** The points of one call. They live as long as the call is in view. */
export function useProtocol(): Protocol {
  const now = useWorld((world) => world.now)
  const [{ points }, set] = useState(noPoints)
  return {
    points,
    note: (text) =>
      set((held) => {
        const noted = held.noted + 1
        return { noted, points: [...held.points, { id: `pt-${noted}`, text, at: now }] }
      }),
    remove: (id) => set((held) => ({ ...held, points: held.points.filter((point) => point.id !== id) })),
    clear: () => set((held) => ({ ...held, points: [] })),
    restore: (cleared) => set((held) => ({ ...held, points: [...cleared, ...held.points] })),
  }
}

import { Plates } from '@kavold/ui'
import type { ReactNode } from 'react'
import { type PaneProps, ThreadReaders } from './readers'

interface SubjectPaneProps extends PaneProps {
  readonly title: string
  /** Where the subject stands. */
  readonly sign: ReactNode
  readonly platesLabel: string
  /** The facts that hang on it. */
  readonly plates: ReactNode
  /** What a guest sees of it. */
  readonly seen?: ReactNode
  /** Where it is worked on. */
  readonly links: ReactNode
}

/** What a conversation is about, beside it. */
export function SubjectPane({ world, thread, title, sign, platesLabel, plates, seen, links }: SubjectPaneProps) {
  return (
    <>
      <h2>{title}</h2>
      {sign}
      <Plates label={platesLabel}>{plates}</Plates>
      {seen}
      <ThreadReaders world={world} thread={thread} />
      <div className="actions">{links}</div>
    </>
  )
}

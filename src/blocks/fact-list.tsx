import type { ReactNode } from 'react'
import './fact-list.css'

export interface Fact {
  readonly id: string
  readonly title: string
  readonly meta: string
  /** At the right: an amount, or how the fact stands. */
  readonly value: ReactNode
  /** What the eye should find first. */
  readonly isMarked?: boolean
}

/** Facts under each other, inside a panel. */
export function FactList({ facts }: { readonly facts: readonly Fact[] }) {
  return (
    <ul className="fact-list">
      {facts.map(({ id, title, meta, value, isMarked }) => (
        <li key={id} className={isMarked ? 'is-marked' : undefined}>
          <span>
            <b>{title}</b>
            <span className="meta">{meta}</span>
          </span>
          <span className="val">{value}</span>
        </li>
      ))}
    </ul>
  )
}

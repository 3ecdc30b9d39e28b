import { Icon, type IconName } from '@kavold/ui'
import type { ReactNode } from 'react'

/** What a client wants to know first, each with its answer. Its children are `AnswerRow`s. */
export const Answers = ({ label, children }: { readonly label: string; readonly children: ReactNode }) => (
  <ul className="qa" aria-label={label}>
    {children}
  </ul>
)

interface AnswerRowProps {
  readonly icon: IconName
  readonly title: string
  readonly children: ReactNode
}

export const AnswerRow = ({ icon, title, children }: AnswerRowProps) => (
  <li>
    <Icon name={icon} />
    <span>
      <b>{title}</b> {children}
    </span>
  </li>
)

/*
 * Lays out cards with a label, an amount and a button each; which one is picked is held by the
 * caller.
 */
import { Button, classNames } from '@kavold/ui'
import type { ReactNode } from 'react'
import './version-cards.css'

/** Two versions of a document side by side, one of them picked. */
export function VersionCards({ children }: { readonly children: ReactNode }) {
  return <div className="version-cards">{children}</div>
}

export function VersionCard({
  label,
  amount,
  note,
  picked,
  action,
  onPick,
}: {
  readonly label: string
  readonly amount: string
  readonly note?: string | undefined
  /**
   * Sets both the visible mark and `aria-pressed`, so sight and screen reader agree. A click only
   * calls `onPick`; the card changes when this prop does.
   */
  readonly picked: boolean
  readonly action: string
  readonly onPick: () => void
}) {
  return (
    <div className={classNames('version-card', picked && 'is-picked')}>
      <span className="small">{label}</span>
      <b className="eur">{amount}</b>
      {note && <span className="small muted">{note}</span>}
      <Button sm aria-pressed={picked} onClick={onPick}>
        {action}
      </Button>
    </div>
  )
}

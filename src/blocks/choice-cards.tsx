/*
 * Lays out cards of which one can be picked. The cards hold no state: the parent sets picked on
 * each and changes it in onPick, so keeping it to one picked card is up to the parent.
 */
import { Button, classNames, wholeCodes } from '@kavold/ui'
import type { ReactNode } from 'react'
import './choice-cards.css'

interface ChoiceCardsProps {
  readonly label?: string
  readonly children: ReactNode
}

/** Documents or versions side by side, one of them picked. */
export const ChoiceCards = ({ label, children }: ChoiceCardsProps) => (
  <div className="choice-cards" role="group" aria-label={label}>
    {children}
  </div>
)

interface ChoiceCardProps {
  readonly label: string
  readonly amount: string
  /**
   * An empty note is left out just like a missing one.
   */
  readonly note?: string | undefined
  readonly picked: boolean
  /**
   * The text on the button. The parent words it to suit the picked state, which the button also
   * reports through aria-pressed.
   */
  readonly action: string
  readonly onPick: () => void
}

/**
 * The button stays active on a picked card, so onPick can be called again for it and has to cope
 * with that.
 */
export const ChoiceCard = ({ label, amount, note, picked, action, onPick }: ChoiceCardProps) => (
  <div className={classNames('choice-card', picked && 'is-picked')}>
    <span className="small">{wholeCodes(label)}</span>
    <b className="eur">{amount}</b>
    {note && <span className="small muted">{note}</span>}
    <Button sm aria-pressed={picked} onClick={onPick}>
      {action}
    </Button>
  </div>
)

/*
 * Renders the button that has to be held to stamp a decision, with room beside it for other
 * buttons. The calling pane supplies the label and the work, as onStamp. While disabled, the hint
 * underneath is left out but the children stay as they are, so a suggestion that cannot be stamped
 * can still be dismissed.
 */
import { HoldButton, HoldHint, useWords } from '@kavold/ui'
import type { ReactNode } from 'react'
import { paymentsWords } from './payments.i18n'

interface HoldDecisionProps {
  readonly label: string
  readonly disabled?: boolean
  readonly onStamp: () => unknown
  /** What else can be decided. */
  readonly children?: ReactNode
}

/** The one decision that a bank line asks for. */
export function HoldDecision({ label, disabled = false, onStamp, children }: HoldDecisionProps) {
  const t = useWords(paymentsWords)
  return (
    <div className="decide">
      <div className="actions">
        <HoldButton icon="pen" hint={t('holdHint')} disabled={disabled} onStamp={onStamp}>
          {label}
        </HoldButton>
        {children}
      </div>
      {!disabled && <HoldHint />}
    </div>
  )
}

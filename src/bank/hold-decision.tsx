import { HoldButton, HoldHint, useWords } from '@kavold/ui'
import { paymentsWords } from './payments.i18n'

interface HoldDecisionProps {
  readonly label: string
  readonly disabled?: boolean
  readonly onStamp: () => unknown
}

/** The one decision that a bank line asks for. */
export function HoldDecision({ label, disabled = false, onStamp }: HoldDecisionProps) {
  const t = useWords(paymentsWords)
  return (
    <div className="decide">
      <div className="actions">
        <HoldButton icon="pen" hint={t('holdHint')} disabled={disabled} onStamp={onStamp}>
          {label}
        </HoldButton>
      </div>
      {!disabled && <HoldHint />}
    </div>
  )
}

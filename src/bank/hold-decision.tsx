import { HoldButton, HoldHint, useWords } from '@kavold/ui'
import { paymentsWords } from './payments.i18n'

interface HoldDecisionProps {
  readonly label: string
  readonly onStamp: () => unknown
}

/** The one decision that a bank line asks for. */
export function HoldDecision({ label, onStamp }: HoldDecisionProps) {
  const t = useWords(paymentsWords)
  return (
    <div className="decide">
      <div className="actions">
        <HoldButton icon="pen" hint={t('holdHint')} onStamp={onStamp}>
          {label}
        </HoldButton>
      </div>
      <HoldHint />
    </div>
  )
}

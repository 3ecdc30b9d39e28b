import { Button, HoldButton, HoldHint, useOverlay } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../../blocks/format'
import { ownerOf } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface StamperProps {
  readonly world: World
  readonly label: string
  readonly onStamp: () => Promise<unknown>
  readonly back: string
  /** What is settled with the stamp, and therefore stands in sight beside it. */
  readonly children?: ReactNode
}

/** Who stamps for the firm, the stamp, and the way back. */
export function Stamper({ world, label, onStamp, back, children }: StamperProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const { close } = useOverlay()
  const owner = ownerOf(world)
  return (
    <div className="decide">
      <p className="small">{t('stampsBy', { name: owner?.name, role: owner && format.text(owner.title) })}</p>
      <div className="actions">
        {children}
        <HoldButton icon="pen" hint={t('issueHold')} onStamp={onStamp}>
          {label}
        </HoldButton>
        <Button onClick={close}>{back}</Button>
      </div>
      <HoldHint />
    </div>
  )
}

interface AfterStampProps {
  readonly label: string
  readonly children: string
}

/** Back to the sheet, and what can be done there. */
export function AfterStamp({ label, children }: AfterStampProps) {
  const { close } = useOverlay()
  return (
    <div className="actions">
      <Button sm onClick={close}>
        {label}
      </Button>
      <span className="small muted">{children}</span>
    </div>
  )
}

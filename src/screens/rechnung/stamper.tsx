import { Button, HoldButton, HoldHint, useOverlay } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { ownerOf } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface StamperProps {
  readonly world: World
  readonly label: string
  readonly onStamp: () => Promise<unknown>
  readonly back: string
}

/** Who stamps for the firm, the stamp, and the way back. It isn't kept at hand: on the way one passes what it does. */
export function Stamper({ world, label, onStamp, back }: StamperProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const { close } = useOverlay()
  const owner = ownerOf(world)
  return (
    <>
      <p className="small muted">{t('stampsBy', { name: owner?.name, role: owner && format.text(owner.title) })}</p>
      <div className="actions">
        <HoldButton icon="pen" hint={t('issueHold')} onStamp={onStamp}>
          {label}
        </HoldButton>
        <Button onClick={close}>{back}</Button>
      </div>
      <HoldHint />
    </>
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

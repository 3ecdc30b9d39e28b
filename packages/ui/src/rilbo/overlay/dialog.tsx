import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import { wholeCodes } from '../parts/whole-codes'
import { CloseButton } from './close-button'
import { useHeadingId, useOverlay } from './overlay-state'

interface DialogProps {
  wide?: boolean | undefined
  children?: ReactNode
}

export function Dialog({ wide, children }: DialogProps) {
  return (
    <div className={classNames('dialog', wide && 'wide')} data-decision="" data-ground="">
      {children}
    </div>
  )
}

interface DialogHeadProps {
  title: ReactNode
  sub?: ReactNode
  autoFocusClose?: boolean | undefined
}

export function DialogHead({ title, sub, autoFocusClose }: DialogHeadProps) {
  const { close } = useOverlay()
  return (
    <div className="dialog-head">
      <div>
        <h2 id={useHeadingId()}>{wholeCodes(title)}</h2>
        {sub && <p className="sub">{wholeCodes(sub)}</p>}
      </div>
      <CloseButton onClick={close} autoFocus={autoFocusClose} />
    </div>
  )
}

import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import { CloseButton } from './close-button'
import { useHeadingId, useOverlay } from './overlay-state'

interface DrawerProps {
  title: ReactNode
  /** Stands before the title, as the assistant's face does. */
  lead?: ReactNode
  sub?: ReactNode
  /** The number on the clip of the assistant's drawer. */
  n?: number | undefined
  foot?: ReactNode
  className?: string | undefined
  bodyClassName?: string | undefined
  children?: ReactNode
}

/** The box of an overlay of the kind `right`. */
export function Drawer({ title, lead, sub, n, foot, className, bodyClassName, children }: DrawerProps) {
  const { close } = useOverlay()
  const heading = <h2 id={useHeadingId()}>{title}</h2>
  return (
    <div className={classNames('drawer', className)}>
      <div className="drawer-head" data-n={n}>
        {lead || sub ? (
          <div className="tuvi-id">
            {lead}
            <div>
              {heading}
              {sub && <p className="sub">{sub}</p>}
            </div>
          </div>
        ) : (
          heading
        )}
        <CloseButton onClick={close} />
      </div>
      <div className={classNames('drawer-body', bodyClassName)}>{children}</div>
      {foot && <div className="drawer-foot">{foot}</div>}
    </div>
  )
}

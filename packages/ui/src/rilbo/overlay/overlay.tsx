import { type ReactNode, useEffect, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import type { OverlayId } from '../app'
import { classNames } from '../class-names'
import { useNoOldToast } from '../toast/toast'
import { useOpenOverlay, useOverlay } from './overlay-state'
import { useFocusTrap } from './use-focus-trap'

export type OverlayKind = 'center' | 'top' | 'right'

export interface OverlayProps {
  id: OverlayId
  kind?: OverlayKind
  label?: string | undefined
  labelledBy?: string | undefined
  /** A press beside the content doesn't close it. */
  sticky?: boolean | undefined
  children?: ReactNode
}

/** Shows its content while the overlay state names its id; every opening starts it afresh. */
export function Overlay(props: OverlayProps) {
  const { openId } = useOpenOverlay()
  const { close } = useOverlay()
  return openId === props.id ? <OverlayFrame {...props} onClose={close} /> : null
}

/** Stands at the end of the page: inside the work it would lie under what is fixed to the window's edges. */
export function OverlayFrame({
  id,
  kind = 'center',
  label,
  labelledBy,
  sticky,
  onClose,
  children,
}: OverlayProps & { onClose: () => void }) {
  const frame = useRef<HTMLDivElement>(null)
  const entering = useEntering(260)
  useFocusTrap(frame, onClose)
  useNoOldToast()
  return createPortal(
    <div
      ref={frame}
      id={id}
      className={classNames('overlay', kind !== 'center' && kind, entering && 'is-entering')}
      role="dialog"
      aria-modal="true"
      aria-label={label}
      aria-labelledby={labelledBy}
      onMouseDown={(event) => {
        // The second press of a double click was meant for the button that opened it.
        if (sticky || event.detail > 1 || event.target !== event.currentTarget) return
        // Otherwise the browser takes the focus away again from the element that gets it back.
        event.preventDefault()
        onClose()
      }}
    >
      {children}
    </div>,
    document.body,
  )
}

function useEntering(ms: number): boolean {
  const [entering, setEntering] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setEntering(false), ms)
    return () => clearTimeout(timer)
  }, [ms])
  return entering
}

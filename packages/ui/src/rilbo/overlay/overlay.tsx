import { type ReactNode, useEffect, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import type { OverlayId } from '../app'
import { classNames } from '../class-names'
import { useRootClass } from '../root-class'
import { useNoOldToast } from '../toast/toast'
import { useHeadingId, useOpenOverlay, useOverlay } from './overlay-state'
import { useAboveKeyboard } from './use-above-keyboard'
import { useFocusTrap } from './use-focus-trap'

type OverlayKind = 'center' | 'top' | 'right'

interface OverlayProps {
  id: OverlayId
  kind?: OverlayKind
  /** The name of an overlay that shows no heading. */
  label?: string | undefined
  /** A press beside the content doesn't close it. */
  sticky?: boolean | undefined
  children?: ReactNode
}

/** Shows its content while the overlay state names its id; every opening starts it afresh. */
export function Overlay({ id, ...frame }: OverlayProps) {
  const { openId } = useOpenOverlay()
  return openId === id ? <OverlayFrame {...frame} /> : null
}

/**
 * The frame of the open overlay. It stands at the end of the page: inside the work it would lie under what is fixed to
 * the window's edges.
 */
export function OverlayFrame({ kind = 'center', label, sticky, children }: Omit<OverlayProps, 'id'>) {
  const { openId } = useOpenOverlay()
  const { close } = useOverlay()
  const headingId = useHeadingId()
  const frame = useRef<HTMLDivElement>(null)
  const entering = useEntering(260)
  useFocusTrap(frame, close)
  useAboveKeyboard(frame)
  useNoOldToast()
  useRootClass('has-overlay')
  useRootClass('has-drawer', kind === 'right')
  return createPortal(
    <div
      ref={frame}
      id={openId ?? undefined}
      className={classNames('overlay', kind !== 'center' && kind, entering && 'is-entering')}
      role="dialog"
      aria-modal="true"
      aria-label={label}
      aria-labelledby={label === undefined ? headingId : undefined}
      onMouseDown={(event) => {
        // The second press of a double click was meant for the button that opened it.
        if (sticky || event.detail > 1 || event.target !== event.currentTarget) return
        // Otherwise the browser takes the focus away again from the element that gets it back.
        event.preventDefault()
        close()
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

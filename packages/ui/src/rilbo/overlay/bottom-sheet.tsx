import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { useNoOldToast } from '../toast/toast'
import { CloseButton } from './close-button'
import { focusableIn, keepFocus } from './focus'
import { useOpenOverlay } from './overlay-state'

export interface BottomSheetProps {
  id: string
  title: ReactNode
  onClose: () => void
  children?: ReactNode
}

/** Rises inside the phone frame. The page around it stays usable, so Tab may leave it. */
export function BottomSheet({ id, title, onClose, children }: BottomSheetProps) {
  const sheet = useRef<HTMLDivElement>(null)
  const { openId } = useOpenOverlay()
  useNoOldToast()
  const onKeyDown = useEffectEvent((event: KeyboardEvent) => {
    // An overlay above the sheet is closed first.
    if (event.key === 'Escape' && !openId && !event.defaultPrevented) onClose()
  })

  useEffect(() => {
    const giveBack = keepFocus()
    if (sheet.current) focusableIn(sheet.current)[0]?.focus()
    const listener = (event: KeyboardEvent) => onKeyDown(event)
    document.addEventListener('keydown', listener)
    return () => {
      document.removeEventListener('keydown', listener)
      giveBack()
    }
  }, [])

  return (
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes it with Escape or the close button */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: as above */}
      <div className="scrim" onClick={onClose} />
      <div
        ref={sheet}
        id={id}
        className="bsheet is-entering"
        role="dialog"
        aria-labelledby={`h-${id}`}
        data-decision=""
      >
        <div className="bsheet-head">
          <h2 id={`h-${id}`}>{title}</h2>
          <CloseButton onClick={onClose} />
        </div>
        {children}
      </div>
    </>
  )
}

import { Icon } from '@kavold/ui'
import type { ReactNode } from 'react'
import './preview-bar.css'

interface PreviewBarProps {
  readonly label: string
  /** Leads to the preview, where that lies further down. */
  readonly onShow?: () => void
  /** The languages that it can be read in. */
  readonly children: ReactNode
}

/** The head of what others will see, beside the settings that make it. */
export function PreviewBar({ label, onShow, children }: PreviewBarProps) {
  const name = (
    <>
      <Icon name="eye" />
      {label}
    </>
  )
  return (
    <div className="preview-bar">
      {onShow ? (
        <button type="button" onClick={onShow}>
          {name}
        </button>
      ) : (
        <b>{name}</b>
      )}
      {children}
    </div>
  )
}

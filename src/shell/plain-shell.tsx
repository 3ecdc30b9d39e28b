import type { ReactNode } from 'react'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'

interface PlainShellProps {
  /** Shows the page's own texts whatever the demo state. */
  readonly asIs?: boolean
  readonly children?: ReactNode
}

/** A page without the office around it. */
export function PlainShell({ asIs = false, children }: PlainShellProps) {
  const stateBody = useStateBody()
  return (
    <main className="screen" id="main" tabIndex={-1}>
      <StateNotices />
      {asIs ? children : (stateBody ?? children)}
    </main>
  )
}

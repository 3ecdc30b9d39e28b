/*
 * Wraps a single decision in a bare main area under the state notices, and shows the body from
 * `useStateBody` instead of the children when there is one.
 */
import type { ReactNode } from 'react'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'

/** Nothing but one thing to decide. */
export function FocusShell({ children }: { readonly children?: ReactNode }) {
  const stateBody = useStateBody()
  return (
    <main className="screen focus" id="main" tabIndex={-1}>
      <StateNotices />
      {stateBody ?? children}
    </main>
  )
}

import type { ReactNode } from 'react'
import { useScreen } from '../browser/place'
import { useDemoState } from './demo-state'
import { emptyArea } from './empty-area'
import { EmptyBoard } from './empty-board'
import { ErrorBoard } from './error-board'
import { LoadingBoard } from './loading-board'

interface StateBodyOptions {
  readonly board?: boolean
  readonly heading?: boolean
  readonly phone?: boolean
}

/** What stands in place of the screen in the state that is shown. Mostly nothing: then the screen itself does. */
export function useStateBody({ board = true, heading = true, phone = false }: StateBodyOptions = {}): ReactNode {
  const state = useDemoState()
  const screen = useScreen()
  if (state === 'loading') return <LoadingBoard board={board} heading={heading} />
  if (state === 'error') return <ErrorBoard heading={heading} />
  if (state === 'empty' && emptyArea(screen)) return <EmptyBoard heading={heading} phone={phone} />
  return undefined
}

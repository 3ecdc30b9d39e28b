import { ClipTab, useOverlay, useWords } from '@kavold/ui'
import { Outlet } from '@tanstack/react-router'
import type { MouseEvent, ReactNode } from 'react'
import { useWorld } from '../data/react'
import { openMessages } from '../data/views/tuvi/messages'
import { useDemoState } from '../states/demo-state'
import { shellWords } from './shell.i18n'

/** What stays when the screen changes. The screen lies in it as its `Work`. */
export function Desk({ rail }: { readonly rail: ReactNode }) {
  return (
    <div className="screen desk">
      <SkipLink />
      {rail}
      <Outlet />
      <MessagesClip />
    </div>
  )
}

/** Leads past the rail. The address stays as it is: its fragment would be a new entry of the history. */
function SkipLink() {
  const t = useWords(shellWords)
  const skip = (event: MouseEvent) => {
    event.preventDefault()
    document.getElementById('main')?.focus()
  }
  return (
    // biome-ignore lint/a11y/useValidAnchor: it is a link to a place of this page
    <a className="skip-link" href="#main" onClick={skip}>
      {t('skip')}
    </a>
  )
}

function MessagesClip() {
  const t = useWords(shellWords)
  const { open } = useOverlay()
  const messages = useWorld((world) => openMessages(world).length)
  const count = useDemoState() === 'empty' ? 0 : messages
  return (
    <ClipTab
      count={count}
      label={count > 0 ? t('clipLabel', { n: count }) : t('clipNone')}
      onClick={() => open('ov-tuvi')}
    />
  )
}

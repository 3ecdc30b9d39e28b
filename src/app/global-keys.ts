import { useOpenOverlay, useOverlay } from '@kavold/ui'
import { useEffect, useEffectEvent } from 'react'
import { useShellName } from '../browser/place'

/** What J and K move over: rows, the cards of a board, the lights in a grid's cells and the names in a ledger. */
const rows = 'main [data-row]'

const isEditable = (target: EventTarget | null): boolean =>
  target instanceof HTMLElement && (target.isContentEditable || target.matches('input, textarea, select'))

/** Focuses the row that many steps away; the first one when none has the focus. Tells whether there are rows at all. */
function moveOverRows(step: 1 | -1): boolean {
  const visible = [...document.querySelectorAll<HTMLElement>(rows)].filter((row) =>
    row.checkVisibility({ visibilityProperty: true }),
  )
  const at = visible.findIndex((row) => row.matches(':focus'))
  const target = at < 0 ? visible[0] : visible[at + step]
  target?.focus({ preventScroll: true })
  target?.scrollIntoView({ block: 'nearest' })
  return visible.length > 0
}

/** The keys that work on every screen. The list behind the question mark names them. */
export function GlobalShortcuts() {
  const { openId } = useOpenOverlay()
  const { open, close } = useOverlay()
  const shell = useShellName()

  const onKeyDown = useEffectEvent((event: KeyboardEvent) => {
    const key = event.key.toLowerCase()
    if ((event.ctrlKey || event.metaKey) && key === 'k') {
      event.preventDefault()
      if (event.repeat) return
      if (openId === 'ov-cmd') close()
      else open('ov-cmd')
      return
    }
    if (event.ctrlKey || event.metaKey || event.altKey || openId !== null || isEditable(event.target)) return

    if (key === 'w' || key === '?') {
      event.preventDefault()
      open(key === 'w' ? 'ov-tuvi' : 'ov-keys')
    } else if ((event.key === 'j' || event.key === 'k') && shell !== 'focus') {
      if (moveOverRows(event.key === 'j' ? 1 : -1)) event.preventDefault()
    }
  })

  useEffect(() => {
    const listener = (event: Event) => {
      // A browser that fills in a form sends key events that name no key.
      if (event instanceof KeyboardEvent) onKeyDown(event)
    }
    document.addEventListener('keydown', listener)
    return () => document.removeEventListener('keydown', listener)
  }, [])
  return null
}

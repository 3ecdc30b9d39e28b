/*
 * Decides which theme the page wears and lets components below the provider read and change the
 * choice. A theme held by the app or the address comes first, then the person's choice, and `auto`
 * follows the system. The result goes to the root element, the choice to the device's memory.
 */
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react'
import { recall, remember } from '../device-memory'
import { isThemeChoice, type Theme, type ThemeChoice, themeInAddress } from './choices'

const storageKey = 'rilbo-theme'

export interface ThemeState {
  readonly choice: ThemeChoice
  /** The theme on the page. */
  readonly applied: Theme
  readonly set: (choice: ThemeChoice) => void
  /** The address or the app holds the theme for this page, whatever was chosen. */
  readonly locked: boolean
}

const ThemeContext = createContext<ThemeState>({ choice: 'auto', applied: 'tag', set: () => {}, locked: false })

export const useTheme = (): ThemeState => useContext(ThemeContext)

export function ThemeProvider({ lock, children }: { lock?: Theme | undefined; children?: ReactNode }) {
  // The app's `lock` wins over the address.
  const held = lock ?? themeInAddress(location.search)
  const system = useSystemTheme()
  // Under a held theme the choice starts as that theme, and the stored one isn't read.
  const [choice, setChoice] = useState<ThemeChoice>(() => held ?? storedChoice())
  // With `auto` on a dark system this is `nacht`; with `tag` chosen it stays `tag` there.
  const applied = held ?? (choice === 'auto' ? system : choice)
  useThemeOnPage(applied)

  const set = useCallback((next: ThemeChoice) => {
    setChoice(next)
    remember(storageKey, next)
  }, [])
  const locked = held !== undefined
  const state = useMemo(() => ({ choice, applied, set, locked }), [choice, applied, set, locked])
  return <ThemeContext value={state}>{children}</ThemeContext>
}

function storedChoice(): ThemeChoice {
  const stored = recall(storageKey)
  // An unknown or missing value counts as `auto`.
  return isThemeChoice(stored) ? stored : 'auto'
}

const prefersDark = () => globalThis.matchMedia?.('(prefers-color-scheme: dark)')

function followSystem(listener: () => void) {
  const query = prefersDark()
  query?.addEventListener('change', listener)
  return () => query?.removeEventListener('change', listener)
}

/**
 * Where `matchMedia` is missing, this is `tag`.
 */
const useSystemTheme = (): Theme => useSyncExternalStore(followSystem, () => (prefersDark()?.matches ? 'nacht' : 'tag'))

/** Paper is always printed by day. */
function useThemeOnPage(applied: Theme) {
  useEffect(() => {
    const root = document.documentElement
    const show = (theme: Theme) => () => {
      root.dataset.theme = theme
    }
    const [print, printed] = [show('tag'), show(applied)]
    printed()
    if (/[?&]embed=1(&|$)/.test(location.search)) root.classList.add('is-embed')
    addEventListener('beforeprint', print)
    addEventListener('afterprint', printed)
    // Without this, an `afterprint` listener of an earlier theme would bring that theme back.
    return () => {
      removeEventListener('beforeprint', print)
      removeEventListener('afterprint', printed)
    }
  }, [applied])
}

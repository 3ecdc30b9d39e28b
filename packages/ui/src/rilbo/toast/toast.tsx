import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import { keepFocus } from '../overlay/focus'
import { wholeCodes } from '../parts/whole-codes'
import { standClear } from './stand-clear'

export interface ToastOptions {
  undo?: (() => void) | undefined
  ms?: number | undefined
}

export type ShowToast = (text: string, options?: ToastOptions) => void

interface ToastState {
  readonly text: string
  readonly undo: (() => void) | null
  readonly shown: boolean
}

const nothing: ToastState = { text: '', undo: null, shown: false }

/** Contexts of their own, so that whoever only shows or hides toasts isn't drawn again with each of them. */
const ToastContext = createContext<ShowToast>(() => {})
const HideContext = createContext(() => {})
const BarContext = createContext<{ state: ToastState; hide: () => void }>({ state: nothing, hide: () => {} })

export function ToastProvider({ children }: { children?: ReactNode }) {
  const [state, setState] = useState(nothing)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const hide = useCallback(() => {
    clearTimeout(timer.current)
    setState(nothing)
  }, [])
  const toast = useCallback<ShowToast>(
    (text, { undo, ms = 7000 } = {}) => {
      clearTimeout(timer.current)
      setState({ text, undo: undo ?? null, shown: true })
      timer.current = setTimeout(hide, ms)
    },
    [hide],
  )
  useEffect(() => () => clearTimeout(timer.current), [])

  const bar = useMemo(() => ({ state, hide }), [state, hide])
  return (
    <ToastContext value={toast}>
      <HideContext value={hide}>
        <BarContext value={bar}>{children}</BarContext>
      </HideContext>
    </ToastContext>
  )
}

export const useToast = (): ShowToast => useContext(ToastContext)

/** What opens above the page has the floor: the toast that was there goes. */
export function useNoOldToast(): void {
  const hide = useContext(HideContext)
  useEffect(hide, [hide])
}

export function Toast() {
  const t = useKitWords()
  const { state, hide } = useContext(BarContext)
  const bar = useRef<HTMLDivElement>(null)
  const goBack = useRef<() => void>(undefined)
  const isAtUndo = useRef(false)
  useLayoutEffect(() => {
    // The button goes, pressed or in its time: whoever came to it by key goes on where they were.
    if (state.undo || !isAtUndo.current) return
    isAtUndo.current = false
    goBack.current?.()
  }, [state])
  useEffect(() => {
    if (!state.shown) return
    // What it tells of may still be changing the page.
    const settled = setTimeout(() => {
      goBack.current = keepFocus()
      if (bar.current) standClear(bar.current)
    }, 60)
    return () => clearTimeout(settled)
  }, [state])
  return (
    <div ref={bar} className={classNames('toast', state.shown && 'is-shown')} role="status" aria-live="polite">
      <span>{wholeCodes(state.text)}</span>
      <button
        type="button"
        hidden={!state.undo}
        onFocus={({ currentTarget }) => {
          isAtUndo.current = currentTarget.matches(':focus-visible')
        }}
        onBlur={() => {
          isAtUndo.current = false
        }}
        onClick={() => {
          // Hidden first: the undo may have a toast of its own to show.
          hide()
          state.undo?.()
        }}
      >
        {t('undo')}
      </button>
    </div>
  )
}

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
import { useRootClass } from '../root-class'
import { askForRoom, standClear } from './stand-clear'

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
const LeaveContext = createContext(() => {})
const BarContext = createContext<{ state: ToastState; hide: () => void }>({ state: nothing, hide: () => {} })

export function ToastProvider({ children }: { children?: ReactNode }) {
  const [state, setState] = useState(nothing)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isOld = useRef(false)

  const hide = useCallback(() => {
    clearTimeout(timer.current)
    setState(nothing)
  }, [])
  const toast = useCallback<ShowToast>(
    (text, { undo, ms = 7000 } = {}) => {
      clearTimeout(timer.current)
      isOld.current = false
      setState({ text, undo: undo ?? null, shown: true })
      timer.current = setTimeout(hide, ms)
    },
    [hide],
  )
  useEffect(() => () => clearTimeout(timer.current), [])

  // Whoever goes on has had its news. Until then a command itself may still lead somewhere.
  useEffect(() => {
    const goOn = () => {
      isOld.current = true
    }
    const steps = ['pointerdown', 'keydown', 'popstate'] as const
    for (const step of steps) window.addEventListener(step, goOn, { capture: true })
    return () => {
      for (const step of steps) window.removeEventListener(step, goOn, { capture: true })
    }
  }, [])
  const leave = useCallback(() => {
    if (isOld.current) hide()
  }, [hide])

  const bar = useMemo(() => ({ state, hide }), [state, hide])
  return (
    <ToastContext value={toast}>
      <LeaveContext value={leave}>
        <BarContext value={bar}>{children}</BarContext>
      </LeaveContext>
    </ToastContext>
  )
}

export const useToast = (): ShowToast => useContext(ToastContext)

/** Ends the toast of what was done before, and leaves alone the one of the command that leads on. */
export const useLeaveToast = (): (() => void) => useContext(LeaveContext)

/** What opens above the page has the floor, and takes its own news along when it closes. */
export function useNoOldToast(): void {
  const leave = useLeaveToast()
  useEffect(() => {
    leave()
    return leave
  }, [leave])
}

export function Toast() {
  const t = useKitWords()
  const { state, hide } = useContext(BarContext)
  const bar = useRef<HTMLDivElement>(null)
  const goBack = useRef<() => void>(undefined)
  const isAtUndo = useRef(false)
  useRootClass('has-toast', state.shown)
  useLayoutEffect(() => {
    // The button goes, pressed or in its time: whoever came to it by key goes on where they were.
    if (state.undo || !isAtUndo.current) return
    isAtUndo.current = false
    goBack.current?.()
  }, [state])
  useLayoutEffect(() => {
    if (state.shown && bar.current) askForRoom(bar.current)
  }, [state])
  useEffect(() => {
    if (!state.shown) return
    // What it tells of may still be changing the page.
    const settled = setTimeout(() => {
      goBack.current = keepFocus()
      if (bar.current) standClear(bar.current)
    }, 60)
    // Whoever goes on by key may scroll the next button under it.
    const onFocus = ({ target }: FocusEvent) => {
      const isAhead = target instanceof Element && target.matches(':focus-visible') && !bar.current?.contains(target)
      if (isAhead) requestAnimationFrame(() => bar.current && standClear(bar.current))
    }
    document.addEventListener('focusin', onFocus)
    return () => {
      clearTimeout(settled)
      document.removeEventListener('focusin', onFocus)
    }
  }, [state])
  return (
    <div ref={bar} className={classNames('toast', state.shown && 'is-shown')} role="status" aria-live="polite">
      <span>{wholeCodes(state.text)}</span>
      <button
        type="button"
        hidden={!state.undo}
        // A field that is saved when it is left would put another sentence, and its undo, under the pointer.
        onMouseDown={(event) => event.preventDefault()}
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

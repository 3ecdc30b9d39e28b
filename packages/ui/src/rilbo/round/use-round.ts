import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useKitWords } from '../i18n/use-words'
import { useOpenOverlay } from '../overlay/overlay-state'
import { placeOfDecision } from '../stamp/focus-after-stamp'
import type { HoldHandle } from '../stamp/hold'
import type { ShowToast } from '../toast/toast'
import { answered, failed, move, openRound, type RoundAnswer, reopened, roundKey } from './round'
import { Turns } from './turns'

export const roundAnswerWords = {
  ok: 'roundOk',
  stop: 'roundStop',
  later: 'decisionLater',
  hand: 'decisionHand',
} as const satisfies Record<RoundAnswer, string>

export interface RoundState {
  readonly index: number
  readonly total: number
  readonly done: number
  readonly handed: number
  readonly finished: boolean
  readonly answers: readonly (RoundAnswer | null)[]
  /** To the next open item, or back to the one before. */
  readonly go: (step: 1 | -1) => void
  readonly answer: (answer: RoundAnswer) => void
  /** Starts over. What the answers did stays done. */
  readonly again: () => void
  /** For the item's ok button, so that the key 1 can press it. */
  readonly holdRef: RefObject<HoldHandle | null>
}

/**
 * Walks through open items, one answer each.
 *
 * `onAnswer` may return a promise. When it fails, the item loses its mark again; the message is the caller's to show.
 * An answer that the screen doesn't offer for the item is none, whichever key asks for it.
 */
export function useRound(
  total: number,
  onAnswer: (index: number, answer: RoundAnswer) => unknown,
  onUndo: (index: number) => unknown,
  toast: ShowToast,
  titles: readonly string[],
  initial?: readonly (RoundAnswer | null | undefined)[],
  offers: (index: number, answer: RoundAnswer) => boolean = (_, given) => given !== 'hand',
): RoundState {
  const t = useKitWords()
  const { openId } = useOpenOverlay()
  const holdRef = useRef<HoldHandle>(null)
  const [round, setRound] = useState(() => openRound(total, initial))
  // Two keys may be pressed before the page is drawn again: each has to see what the one before it did.
  const latest = useRef(round)
  const [turns] = useState(() => new Turns())

  const change = (next: typeof round) => {
    stayIn(placeOfDecision(document.activeElement))
    latest.current = next
    setRound(next)
  }

  const answer = (given: RoundAnswer) => {
    const { index, answers } = latest.current
    if (answers[index] !== null || !offers(index, given)) return
    change(answered(latest.current, given))
    turns
      .take(index, () => onAnswer(index, given))
      .then((hasFailed) => {
        if (hasFailed) change(failed(latest.current, index))
      })
    toast(`${t(roundAnswerWords[given])}: ${titles[index] ?? ''}`, {
      undo() {
        change(reopened(latest.current, index))
        turns.take(index, (wasDone) => wasDone && onUndo(index))
      },
    })
  }
  const go = (step: 1 | -1) => change(move(latest.current, step))

  const onKeyDown = useEffectEvent((event: KeyboardEvent) => {
    if (openId !== null || event.ctrlKey || event.metaKey || event.altKey) return
    if (event.target instanceof Element && event.target.matches('input, textarea, select')) return
    const action = roundKey(event.key, event.repeat)
    if (action === 'hold') holdRef.current?.start()
    else if (typeof action === 'number') go(action)
    else if (action) answer(action)
  })
  useEffect(() => {
    const onKeyUp = (event: KeyboardEvent) => {
      if (event.key === '1') holdRef.current?.end()
    }
    const press = (event: KeyboardEvent) => onKeyDown(event)
    document.addEventListener('keydown', press)
    document.addEventListener('keyup', onKeyUp)
    return () => {
      document.removeEventListener('keydown', press)
      document.removeEventListener('keyup', onKeyUp)
    }
  }, [])

  const { index, answers } = round
  const done = answers.filter((given) => given !== null).length
  return {
    index,
    total,
    done,
    handed: answers.filter((given) => given === 'hand').length,
    finished: done === total,
    answers,
    go,
    answer,
    again: () => change(openRound(total)),
    holdRef,
  }
}

/** What has the focus may leave the page with its item. The focus goes on to the next item, not to the top of the page. */
function stayIn(round: HTMLElement | null) {
  setTimeout(() => {
    if (document.activeElement !== document.body || !round?.isConnected) return
    const next = round.querySelector<HTMLElement>('.round-item') ?? round
    next.tabIndex = -1
    next.focus()
  })
}

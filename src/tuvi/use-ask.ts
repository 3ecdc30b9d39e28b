import { useCallback, useEffect, useRef, useState } from 'react'
import { useRepository } from '../data/react'
import type { AskedQuestion, AskReference } from '../data/views/tuvi/answer-kinds'
import { resolveQuestion } from '../data/views/tuvi/answers'
import { setWorking } from './face'

/** A question on its way up the ladder: a rule is looked for, or none was found. */
export interface PendingQuestion {
  readonly question: string
  readonly phase: 'rule' | 'climbed'
  /** The device's clock when it was asked. */
  readonly started: number
}

const ruleMs = 420
const climbedMs = 1100

/** Asks the assistant. The answer is there at once; it is shown at a pace at which one can follow it. */
export function useAsk() {
  const { store } = useRepository()
  const [asked, setAsked] = useState<AskedQuestion>()
  const [pending, setPending] = useState<PendingQuestion>()
  const timers = useRef<ReturnType<typeof setTimeout>[]>([])

  const stop = useCallback(() => {
    for (const timer of timers.current) clearTimeout(timer)
    timers.current = []
    setWorking(false)
  }, [])
  useEffect(() => stop, [stop])

  const show = useCallback(
    (answered: AskedQuestion | undefined) => {
      stop()
      setPending(undefined)
      setAsked(answered)
    },
    [stop],
  )

  const ask = useCallback(
    (text: string, references: readonly AskReference[] = []) => {
      const answered = resolveQuestion(store.get(), text, references)
      const { question, answer } = answered
      if (question === '') return
      stop()
      const started = Date.now()
      setAsked(undefined)
      setPending({ question, phase: 'rule', started })
      setWorking(true)
      const finish = () => show(answered)
      timers.current = answer
        ? [setTimeout(finish, ruleMs)]
        : [setTimeout(() => setPending({ question, phase: 'climbed', started }), ruleMs), setTimeout(finish, climbedMs)]
    },
    [store, stop, show],
  )

  return { asked, setAsked: show, pending, ask }
}

import { useLocation, useNavigate } from '@tanstack/react-router'
import { useEffect, useRef } from 'react'
import type { Search } from './search'

declare module '@tanstack/react-router' {
  interface HistoryState {
    /** The question in the address was typed here. A link from elsewhere can't say so. */
    readonly typed?: true
  }
}

/** Hands a question that a person has typed to the assistant's page. */
export function useHandQuestion() {
  const navigate = useNavigate()
  return (question: string) => void navigate({ to: '/tuvi', search: { frage: question }, state: { typed: true } })
}

/** Takes a question out of the address, once, so that going back doesn't ask it again. */
export function useHandedQuestion(take: (question: string, typed: boolean) => void): void {
  const { search, state } = useLocation()
  const { frage = '' }: Search = search
  const { typed = false, __TSR_key: entry } = state
  const navigate = useNavigate()
  const taken = useRef<string>(undefined)
  useEffect(() => {
    if (frage.trim() === '' || taken.current === entry) return
    taken.current = entry
    // What comes of it may lead on: the router would make one step of both, and keep the question behind it.
    void navigate({ to: '/tuvi', search: ({ frage: _, ...search }: Search) => search, replace: true }).then(() =>
      take(frage, typed),
    )
  })
}

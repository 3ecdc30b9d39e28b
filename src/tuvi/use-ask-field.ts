/*
 * Keeps the text and the references of an unasked question under the id of its field, where
 * `writeQuestion` can also replace them from outside. `useAskField` derives the mention and its
 * options from that text at each render; its own state is only the highlighted index and whether
 * the list was dismissed. Typing goes through `write`, `choose` turns a mention into a reference,
 * and `submit` hands both to `onAsk` before it empties them.
 */
import { useLanguage } from '@kavold/ui'
import { type KeyboardEvent, useMemo, useState } from 'react'
import { createKept, useKept } from '../blocks/kept'
import { useWorld } from '../data/react'
import type { AskReference } from '../data/views/tuvi/answer-kinds'
import { setListening } from './face'
import { findMention, type MentionOption, mentionOptions } from './mentions'

export type OnAsk = (text: string, references: readonly AskReference[]) => void

const isSame = (a: AskReference) => (b: AskReference) => a.id === b.id && a.label === b.label

interface Written {
  readonly text: string
  readonly references: readonly AskReference[]
}

/** What stands in each field, until it is asked. */
const keptWritten = createKept<Written>({ text: '', references: [] })

/** Puts a question into a field, for the person to ask. */
export const writeQuestion = (fieldId: string, text: string): void =>
  keptWritten.change(fieldId, () => ({ text, references: [] }))

/** A question being written: its text, the records named in it, and the list from which one is chosen. */
export function useAskField(id: string, onAsk: OnAsk) {
  const world = useWorld()
  const language = useLanguage()
  const [{ text, references }, change] = useKept(keptWritten, id)
  const [active, setActive] = useState(0)
  // What stood here before opens no list by itself.
  const [isDismissed, setDismissed] = useState(true)

  const mention = findMention(text)
  const { trigger, query } = mention ?? {}
  const found = useMemo(
    () => (trigger === undefined || query === undefined ? [] : mentionOptions(world, query, language, trigger)),
    [world, query, language, trigger],
  )
  const options = found.filter((option) => !references.some(isSame(option)))
  const isOpen = mention !== undefined && !isDismissed
  // The list can shrink below `active`: at 4 with 3 options left this gives 2. Without options it
  // is -1, which finds no option, so the keys keep their usual effect.
  const activeAt = Math.min(active, options.length - 1)

  // Builds on the latest value, so that a `write` in the same handler keeps the references set
  // just before it.
  const setReferences = (next: readonly AskReference[]) => change((latest) => ({ ...latest, references: next }))

  const write = (next: string) => {
    change((latest) => ({ ...latest, text: next }))
    setActive(0)
    setDismissed(false)
    setListening(next.trim() !== '')
  }

  const choose = ({ kind, id, label }: MentionOption) => {
    setReferences([...references, { kind, id, label }])
    write(mention?.before ?? text)
  }

  const submit = () => {
    // A reference alone is enough to ask.
    if (text.trim() === '' && references.length === 0) return
    onAsk(text, references)
    setReferences([])
    write('')
  }

  const onKeyDown = (event: KeyboardEvent) => {
    const option = isOpen ? options[activeAt] : undefined
    if (!option) {
      if (event.key === 'Backspace' && text === '') setReferences(references.slice(0, -1))
      return
    }
    const onKey: { readonly [Key in string]?: () => void } = {
      ArrowDown: () => setActive((activeAt + 1) % options.length),
      // Adding the length keeps the remainder from going negative: from 0 of 3, (0 - 1 + 3) % 3 is
      // 2, the last option.
      ArrowUp: () => setActive((activeAt - 1 + options.length) % options.length),
      Enter: () => choose(option),
      Tab: () => choose(option),
      Escape: () => setDismissed(true),
    }
    const act = onKey[event.key]
    if (!act) return
    event.preventDefault()
    // The overlay around the field would close with the list.
    if (event.key === 'Escape') event.stopPropagation()
    act()
  }

  return {
    text,
    write,
    references,
    // Compares by identity, so the caller has to pass an object out of `references`, not a copy.
    drop: (reference: AskReference) => setReferences(references.filter((one) => one !== reference)),
    isOpen,
    options,
    activeAt,
    choose,
    submit,
    onKeyDown,
  }
}

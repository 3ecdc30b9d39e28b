import { type KeyboardEvent, useEffect, useId, useMemo, useRef, useState } from 'react'
import { type CommandOption, findableCommands, findCommands } from './command-search'

/** What a command bar finds while one types, and the entry that its keys and the pointer have reached. */
export function useCommandBar<Option extends CommandOption>(
  options: readonly Option[],
  onChoose: (option: Option) => void,
  onAsk: (question: string) => void,
) {
  const id = useId()
  const field = useRef<HTMLInputElement>(null)
  const list = useRef<HTMLDivElement>(null)
  const [typed, setTyped] = useState('')
  const [reached, setReached] = useState(0)

  const query = typed.trim()
  const commands = useMemo(() => findableCommands(options), [options])
  const hits = findCommands(commands, query)
  // The question to the assistant comes last.
  const count = hits.length + (query === '' ? 0 : 1)
  const active = Math.max(0, Math.min(reached, count - 1))
  const entryId = (place: number) => `${id}-${place}`

  const choose = (place: number) => {
    const option = hits[place]
    if (option) onChoose(option)
    else if (query !== '') onAsk(query)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: another entry has become the active one
  useEffect(() => {
    // A bar that only stands on the page must not scroll it.
    if (document.activeElement !== field.current) return
    list.current?.querySelector('[aria-selected="true"]')?.scrollIntoView({ block: 'nearest' })
  }, [active])

  return {
    query,
    hits,
    count,
    /** None while the question to the assistant is the active entry. */
    hit: hits[active],
    field: {
      ref: field,
      'aria-expanded': count > 0,
      'aria-controls': `${id}-list`,
      'aria-activedescendant': count > 0 ? entryId(active) : undefined,
      value: typed,
      onChange: ({ target }: { readonly target: HTMLInputElement }) => {
        setTyped(target.value)
        setReached(0)
      },
      onKeyDown: (event: KeyboardEvent) => {
        const action = {
          ArrowDown: () => setReached(Math.min(active + 1, count - 1)),
          ArrowUp: () => setReached(Math.max(active - 1, 0)),
          Enter: () => choose(active),
        }[event.key]
        if (!action || event.nativeEvent.isComposing) return
        event.preventDefault()
        action()
      },
    },
    list: { ref: list, id: `${id}-list` },
    entry: (place: number) => ({
      id: entryId(place),
      'aria-selected': place === active,
      onMouseMove: () => setReached(place),
      onClick: () => choose(place),
    }),
  }
}

import { Fragment, type KeyboardEvent, type ReactNode, useEffect, useId, useMemo, useRef, useState } from 'react'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import { wholeCodes } from '../parts/whole-codes'
import { type Props, shows } from '../props'
import { type CommandGroup, type CommandOption, commandGroups, findableCommands, findCommands } from './command-search'

const groupWords = { go: 'cmdGoTo', do: 'cmdDo', find: 'cmdFind' } as const satisfies Record<CommandGroup, string>

type CommandBarProps<Option extends CommandOption> = Props<{
  options: readonly Option[]
  placeholder?: string
  onChoose: (option: Option) => void
  /** Hands the typed question to the assistant. */
  onAsk: (question: string) => void
}>

/** Finds places, actions and records while one types. The last entry asks the assistant. */
export function CommandBar<Option extends CommandOption>(props: CommandBarProps<Option>) {
  const { options, placeholder, onChoose, onAsk } = props
  const t = useKitWords()
  const id = useId()
  const field = useRef<HTMLInputElement>(null)
  const list = useRef<HTMLDivElement>(null)
  const [typed, setTyped] = useState('')
  const [chosen, setChosen] = useState(0)

  const query = typed.trim()
  const commands = useMemo(() => findableCommands(options), [options])
  const hits = findCommands(commands, query)
  const entries = hits.length + (query === '' ? 0 : 1)
  const active = Math.max(0, Math.min(chosen, entries - 1))
  const hit = hits[active]
  const entryId = (place: number) => `${id}-${place}`

  const choose = (place: number) => {
    const option = hits[place]
    if (option) onChoose(option)
    else if (query !== '') onAsk(query)
  }

  const onKeyDown = (event: KeyboardEvent) => {
    const action = {
      ArrowDown: () => setChosen(Math.min(active + 1, entries - 1)),
      ArrowUp: () => setChosen(Math.max(active - 1, 0)),
      Enter: () => choose(active),
    }[event.key]
    if (!action || event.nativeEvent.isComposing) return
    event.preventDefault()
    action()
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: another entry has become the active one
  useEffect(() => {
    // A bar that only stands on the page must not scroll it.
    if (document.activeElement !== field.current) return
    list.current?.querySelector('[aria-selected="true"]')?.scrollIntoView({ block: 'nearest' })
  }, [active])

  const entry = (place: number, icon: IconName, title: ReactNode, sub: string | undefined, tag: string) => (
    // The keys are those of the input, which keeps the focus and names the active entry.
    // biome-ignore lint/a11y/useFocusableInteractive: see above
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div
      key={place}
      id={entryId(place)}
      className="cmd-opt"
      role="option"
      aria-selected={place === active}
      onMouseMove={() => setChosen(place)}
      onClick={() => choose(place)}
    >
      <Icon name={icon} />
      <span>
        {title}
        {shows(sub) && <span className="sub">{wholeCodes(sub)}</span>}
      </span>
      <span className="cmd-tag">{tag}</span>
    </div>
  )

  return (
    <div className="cmd">
      <div className="cmd-input">
        <Icon name="search" />
        <input
          ref={field}
          type="text"
          className="cmd-field"
          role="combobox"
          aria-expanded={entries > 0}
          aria-controls={`${id}-list`}
          aria-activedescendant={entries > 0 ? entryId(active) : undefined}
          aria-autocomplete="list"
          aria-label={t('commandHint')}
          autoComplete="off"
          spellCheck={false}
          data-autofocus=""
          placeholder={placeholder ?? t('cmdPlaceholder')}
          value={typed}
          onChange={(event) => {
            setTyped(event.target.value)
            setChosen(0)
          }}
          onKeyDown={onKeyDown}
        />
        <kbd>Esc</kbd>
      </div>
      <div className="cmd-body">
        <div ref={list} id={`${id}-list`} className="cmd-list" role="listbox" aria-label={t('hits')}>
          {commandGroups.map((group) => {
            const first = hits.findIndex((option) => option.group === group)
            if (first < 0) return null
            return (
              <Fragment key={group}>
                <p className="cmd-group" role="presentation">
                  {t(groupWords[group])}
                </p>
                {hits
                  .filter((option) => option.group === group)
                  .map(({ icon, title, sub, tag }, place) => entry(first + place, icon, title, sub, tag))}
              </Fragment>
            )
          })}
          {query !== '' &&
            entry(
              hits.length,
              'tuvi',
              <>
                {t('askTuvi')}: <span>{query}</span>
              </>,
              t('answerSources'),
              t('question'),
            )}
          {entries === 0 && (
            <p className="cmd-none" role="presentation">
              {t('noHit')}
            </p>
          )}
        </div>
        <div className="cmd-preview">
          {entries > 0 && (
            <>
              <b>{hit ? hit.title : t('askTuvi')}</b>
              <p>{hit ? wholeCodes(hit.preview) : t('askTuviPreview')}</p>
            </>
          )}
        </div>
      </div>
      <div className="cmd-foot">
        <span>
          <kbd>↑</kbd> <kbd>↓</kbd> {t('choose')}
        </span>
        <span>
          <kbd>Enter</kbd> {t('openIt')}
        </span>
        <span>
          <kbd>Esc</kbd> {t('closeIt')}
        </span>
        <span>{t('previewFirst')}</span>
      </div>
    </div>
  )
}

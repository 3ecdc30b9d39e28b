/*
 * Draws a search field with its grouped hits, a closing entry for the assistant and a preview of
 * the active hit. The state comes from `useCommandBar`, which supplies the attributes for the
 * field, the list and each entry by its position. Those positions have to match the order on
 * screen, with the assistant's entry after the last hit.
 */
import { type ComponentProps, Fragment, type ReactNode } from 'react'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import { wholeCodes } from '../parts/whole-codes'
import { type Props, shows } from '../props'
import { type CommandGroup, type CommandOption, commandGroups } from './command-search'
import { useCommandBar } from './use-command-bar'

/**
 * Every group needs a heading key here, or the type check fails; `as const` keeps the keys literal
 * so that `t` accepts them.
 */
const groupWords = { go: 'cmdGoTo', do: 'cmdDo', find: 'cmdFind' } as const satisfies Record<CommandGroup, string>

/**
 * Generic over the option, so that `onChoose` hands back the caller's own type with whatever
 * further members it has.
 */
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
  // `hit` may be missing although `count` is above zero; the preview then describes the assistant
  // instead.
  const { query, hits, count, hit, field, list, entry } = useCommandBar(options, onChoose, onAsk)
  return (
    <div className="cmd">
      <div className="cmd-input">
        <Icon name="search" />
        <input
          {...field}
          type="text"
          className="cmd-field"
          role="combobox"
          aria-autocomplete="list"
          aria-label={t('commandHint')}
          autoComplete="off"
          spellCheck={false}
          data-autofocus=""
          placeholder={placeholder ?? t('cmdPlaceholder')}
        />
        <kbd>Esc</kbd>
      </div>
      <div className="cmd-body">
        <div {...list} className="cmd-list" role="listbox" aria-label={t('hits')}>
          {commandGroups.map((group) => {
            // Position in `hits` where this group begins. Adding the place within the group gives
            // an entry's overall position, provided that the hits of a group stand together and
            // the groups follow the order of `commandGroups`. With two "go" hits and one "do" hit,
            // "do" begins at 2, and the assistant's entry gets `hits.length`, 3. Interleaved
            // groups would give two entries the same position.
            const first = hits.findIndex((option) => option.group === group)
            // A group without hits shows no heading either.
            if (first < 0) return null
            return (
              <Fragment key={group}>
                <p className="cmd-group" role="presentation">
                  {t(groupWords[group])}
                </p>
                {hits
                  .filter((option) => option.group === group)
                  .map(({ icon, title, sub, tag }, place) => (
                    <Entry
                      key={first + place}
                      {...entry(first + place)}
                      icon={icon}
                      title={title}
                      sub={sub}
                      tag={tag}
                    />
                  ))}
              </Fragment>
            )
          })}
          {query !== '' && (
            <Entry
              {...entry(hits.length)}
              icon="tuvi"
              title={
                <>
                  {t('askTuvi')}: <span>{query}</span>
                </>
              }
              sub={t('answerSources')}
              tag={t('question')}
            />
          )}
          {count === 0 && (
            <p className="cmd-none" role="presentation">
              {t('noHit')}
            </p>
          )}
        </div>
        <div className="cmd-preview">
          {count > 0 && (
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

/**
 * The `title` of a div is a string; it is taken out so that an entry can have markup as its title,
 * as the assistant's entry does.
 */
type EntryProps = Omit<ComponentProps<'div'>, 'title'> &
  Props<{ icon: IconName; title: ReactNode; sub: string | undefined; tag: string }>

/**
 * `rest` carries what `entry` returned for this position. It is spread after the class and role,
 * so a member of the same name would replace them.
 */
function Entry({ icon, title, sub, tag, ...rest }: EntryProps) {
  return (
    // The keys are those of the input, which keeps the focus and names the active entry.
    // biome-ignore lint/a11y/useFocusableInteractive: see above
    <div className="cmd-opt" role="option" {...rest}>
      <Icon name={icon} />
      <span>
        {title}
        {shows(sub) && <span className="sub">{wholeCodes(sub)}</span>}
      </span>
      <span className="cmd-tag">{tag}</span>
    </div>
  )
}

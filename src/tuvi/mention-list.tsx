/*
 * Draws the suggestions for a record being named in a question, and holds no state. The caller
 * supplies the options and the active index and gets the chosen option back through `onChoose`.
 * Keyboard focus stays in the caller's field, so the buttons are kept out of the tab order.
 */
import { Icon, type IconName, useRootClass, useWords } from '@kavold/ui'
import type { AskReference } from '../data/views/tuvi/answer-kinds'
import { type AskTranslator, askWords } from './ask.i18n'
import type { MentionOption } from './mentions'

/**
 * Keyed by the kind of record, not by the word shown: a person has the kind "customer" and so gets
 * the customer's icon. A kind without an icon fails to compile.
 */
export const referenceIcons = {
  offer: 'offer',
  invoice: 'invoice',
  customer: 'users',
  paper: 'file',
} as const satisfies Record<AskReference['kind'], IconName>

/**
 * Exported so that other code can refer to an option by the same id. List "refs" and index 2 give
 * "refs-2".
 */
export const mentionOptionId = (listId: string, at: number): string => `${listId}-${at}`

interface MentionListProps {
  readonly id: string
  readonly options: readonly MentionOption[]
  /**
   * An index into `options`; one outside the list simply marks no option as selected.
   */
  readonly activeAt: number
  readonly onChoose: (option: MentionOption) => void
}

/** The records that fit what is being named. The field beside it keeps the focus and hears the keys. */
export function MentionList({ id, options, activeAt, onChoose }: MentionListProps) {
  const t = useWords(askWords)
  useRootClass('has-ask-options')
  if (options.length === 0)
    return (
      <p className="ask-options none" role="status" id={id}>
        {t('mentionNone')}
      </p>
    )
  // Preventing the default of the mouse press keeps the button from taking the focus before the
  // click arrives. The key joins id and label because a contact person shares the id of their
  // customer.
  return (
    <div className="ask-options" role="listbox" id={id} aria-label={t('refList')}>
      {options.map((option, at) => (
        <button
          key={`${option.id} ${option.label}`}
          type="button"
          id={mentionOptionId(id, at)}
          role="option"
          tabIndex={-1}
          aria-selected={at === activeAt}
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => onChoose(option)}
        >
          <Icon name={referenceIcons[option.kind]} />
          <b>{option.label}</b>
          <span className="meta">{kindWord(option, t)}</span>
        </button>
      ))}
    </div>
  )
}

const kindWord = ({ word, customer }: MentionOption, t: AskTranslator): string =>
  word === 'person' ? t('refKind_person', { customer }) : t(`refKind_${word}`)

import { AskLine, classNames, Icon, useWords } from '@kavold/ui'
import type { AskReference } from '../data/views/tuvi/answer-kinds'
import { askWords } from './ask.i18n'
import './ask-input.css'
import { setListening } from './face'
import { MentionList, mentionOptionId, referenceIcons } from './mention-list'
import { type OnAsk, useAskField } from './use-ask-field'

interface AskInputProps {
  readonly id: string
  readonly onAsk: OnAsk
  /** In place of the field's own words. */
  readonly words?: { readonly label?: string; readonly placeholder?: string; readonly submit?: string }
  /** The list of records opens under the field. */
  readonly below?: boolean
  readonly hint?: boolean
  /** The overlay around the field begins with it. */
  readonly focusFirst?: boolean
}

/** Whether a field may take the focus by itself. On a phone that would bring up the keyboard. */
export const isTypedOn = (): boolean => matchMedia('(pointer: fine)').matches

/** One line to ask the assistant on. `@` and `#` put records and papers beside the text. */
export function AskInput({ id, onAsk, words = {}, below = false, hint = true, focusFirst = false }: AskInputProps) {
  const t = useWords(askWords)
  const { text, write, references, drop, isOpen, options, activeAt, choose, submit, onKeyDown } = useAskField(id, onAsk)
  const hasOptions = isOpen && options.length > 0
  const listId = `${id}-refs`
  const hintId = `${id}-hint`

  const remove = (reference: AskReference) => {
    drop(reference)
    document.getElementById(id)?.focus()
  }

  return (
    <div className={classNames('ask-field', below && 'below')}>
      <AskLine
        id={id}
        value={text}
        onChange={write}
        onSubmit={submit}
        label={words.label ?? t('askLabel')}
        placeholder={words.placeholder ?? t('askPlaceholder')}
        submitLabel={words.submit ?? t('askSubmit')}
        refs={references.map((reference) => (
          <span key={`${reference.id} ${reference.label}`} className="ask-ref">
            <Icon name={referenceIcons[reference.kind]} size="s" />
            {reference.label}
            <button
              type="button"
              aria-label={t('refRemove', { label: reference.label })}
              onClick={() => remove(reference)}
            >
              <Icon name="x" size="s" />
            </button>
          </span>
        ))}
        inputProps={{
          ...(focusFirst && isTypedOn() && { 'data-autofocus': '' }),
          role: 'combobox',
          'aria-autocomplete': 'list',
          'aria-expanded': hasOptions,
          'aria-controls': isOpen ? listId : undefined,
          'aria-activedescendant': hasOptions ? mentionOptionId(listId, activeAt) : undefined,
          'aria-describedby': hint ? hintId : undefined,
          onKeyDown,
          onBlur: () => setListening(false),
        }}
      />
      {isOpen && <MentionList id={listId} options={options} activeAt={activeAt} onChoose={choose} />}
      {hint && (
        <p className="ask-hint" id={hintId}>
          {t('askHint')}
        </p>
      )}
    </div>
  )
}

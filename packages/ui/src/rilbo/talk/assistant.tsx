/*
 * Draws where a person meets the assistant: the line to ask it, the sheet with its answer, the
 * draft of a reminder, and a ladder with a rung marked. Nothing here keeps state. Text and flags
 * come in as props, and typing, submitting and speaking go out through callbacks, so a change
 * shows only once the caller passes new props.
 */
import type { ComponentProps, ReactNode } from 'react'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import { Icon } from '../icons/icon'
import { Button, IconButton } from '../light/button'
import { Chip } from '../light/chip'
import { type Props, shows } from '../props'
import { submitTo } from './composer'

/** How far the assistant may climb: rules, checks, the language model. */
export function Ladder({ rung, children }: { rung: 0 | 1 | 2; children: ReactNode }) {
  return (
    <span className="ladder" data-rung={rung}>
      <svg className="ladder-art" width="14" height="22" viewBox="0 0 14 22" aria-hidden="true">
        <path d="M2 1v20M9 1v20M2 5h7M2 11h7M2 17h7" />
        <path className="ladder-tick" d="M11.5 17H14" />
      </svg>
      <span className="ladder-lab">{children}</span>
    </span>
  )
}

type AskLineProps = Props<{
  id: string
  /**
   * The caller owns the text. Submitting doesn't empty the field; for that the caller passes an
   * empty string.
   */
  value: string
  onChange: (text: string) => void
  /**
   * Also runs while the field is blank, right after the focus has gone there, so the caller
   * decides what a blank question means.
   */
  onSubmit: () => void
  /**
   * Without it no microphone button is drawn.
   */
  onVoice?: () => void
  placeholder?: string
  label?: string
  submitLabel?: string
  /** The records that the question refers to. */
  refs?: ReactNode
  /**
   * Spread after `type` and `autoComplete`, which it may replace, but before `id`, `placeholder`,
   * `value` and `onChange`, which win over it. An `onChange` given in here never runs.
   */
  inputProps?: ComponentProps<'input'>
}>

export function AskLine(props: AskLineProps) {
  const { id, value, onChange, onSubmit, onVoice, placeholder, label, submitLabel, refs, inputProps } = props
  const t = useKitWords()
  // `submitTo` tests the first input or textarea in the form for blank text. `refs` stands before
  // the question's field, so an input inside it would be tested and focused instead.
  return (
    <form className="ask-line" role="search" onSubmit={submitTo(onSubmit)}>
      <Icon name="tuvi" />
      {refs}
      <label className="vh" htmlFor={id}>
        {label ?? t('askLabel')}
      </label>
      <input
        type="text"
        autoComplete="off"
        {...inputProps}
        id={id}
        placeholder={placeholder ?? t('askPlaceholder')}
        value={value}
        onChange={(event) => onChange(event.target.value)}
      />
      {onVoice && <IconButton icon="mic" label={t('speak')} onClick={onVoice} />}
      <Button type="submit" kind="primary" sm>
        {submitLabel ?? t('askSubmit')}
      </Button>
    </form>
  )
}

type AnswerSheetProps = Props<{
  id?: string
  question: ReactNode
  text: ReactNode
  foot?: ReactNode
  /**
   * Sets the attribute only: the sheet stays mounted, and its children keep their state.
   */
  hidden?: boolean
  /** Plates with the sources. */
  children?: ReactNode
}>

export function AnswerSheet({ id, question, text, foot, hidden, children }: AnswerSheetProps) {
  const t = useKitWords()
  return (
    <div id={id} className="answer" role="group" aria-label={t('answerSheet')} hidden={hidden}>
      <p className="answer-q">{question}</p>
      <p className="answer-text">{text}</p>
      {children}
      {shows(foot) && <p className="answer-foot">{foot}</p>}
    </div>
  )
}

type ReminderDraftProps = Props<{
  label: ReactNode
  template: ReactNode
  /** The letter has gone out: it is no longer pencilled. */
  sent?: boolean
  /**
   * Stands between head and foot with no paragraph around it, so it may hold block elements, which
   * `foot` may not.
   */
  children: ReactNode
  foot?: ReactNode
}>

export function ReminderDraft({ label, template, sent, children, foot }: ReminderDraftProps) {
  const t = useKitWords()
  return (
    <div className={classNames('draft', sent && 'is-sent')} role="group" aria-label={t('reminderDraft')}>
      <div className="draft-head">
        <Chip s={sent ? 'ok' : 'sug'}>{label}</Chip>
        <span className="xs muted">{template}</span>
      </div>
      {children}
      {shows(foot) && <p className="draft-foot">{foot}</p>}
    </div>
  )
}

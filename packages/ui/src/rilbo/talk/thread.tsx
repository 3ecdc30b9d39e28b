/*
 * Draws a conversation: a box with a head, and an ordered list that holds messages, events and
 * marks between days. A message is put together by the caller, who places head, text, meta line,
 * attachments and quick replies inside a `MessageItem`. Everything is drawn from props alone. Many
 * states go out as classes or as data attributes that are either present or absent.
 */
import type { ReactNode } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { Language } from '../i18n/language'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'

type ThreadBoxProps = Props<{
  /** It shows what is chosen in a list beside it. */
  chosen?: boolean
  children: ReactNode
}>

/**
 * With `tabIndex` -1 a script can focus the box, while the Tab key passes it by.
 */
export function ThreadBox({ chosen, children }: ThreadBoxProps) {
  return (
    <div className="thread" tabIndex={-1} data-details={chosen ? '' : undefined}>
      {children}
    </div>
  )
}

type ThreadHeadProps = Props<{ title: ReactNode; sub?: ReactNode; actions?: ReactNode; meta?: ReactNode }>

/**
 * With a `sub` the title gets a span of its own and the class `has-sub`; without one it stands
 * bare in the paragraph.
 */
export function ThreadHead({ title, sub, actions, meta }: ThreadHeadProps) {
  return (
    <div className="thread-head">
      {shows(sub) ? (
        <p className="title has-sub">
          <span className="t">{title}</span> <small>{sub}</small>
        </p>
      ) : (
        <p className="title">{title}</p>
      )}
      {shows(actions) && <div className="actions">{actions}</div>}
      {shows(meta) && <p className="meta">{meta}</p>}
    </div>
  )
}

/**
 * An ordered list takes only list items: `MessageItem`, `MessageEvent` and `DayMark` each draw
 * one, so they can be mixed freely as children.
 */
export function MessageList({ id, label, children }: Props<{ id?: string; label: string; children: ReactNode }>) {
  return (
    <ol className="msgs" id={id} aria-label={label}>
      {children}
    </ol>
  )
}

export function DayMark({ children }: { children: ReactNode }) {
  return <li className="daymark">{children}</li>
}

type MessageItemProps = Props<{
  /**
   * Stands directly in the list item, before the body and outside it.
   */
  who: ReactNode
  /** Seen inside the firm only. */
  note?: boolean
  own?: boolean
  /** It wants an answer, until it has one. */
  rings?: boolean
  /**
   * Silences `rings` and marks the item. It doesn't say who answered: for that the caller adds an
   * `AnsweredMeta` to the children.
   */
  answered?: boolean
  acts?: ReactNode
  children: ReactNode
}>

/**
 * `rings` and `answered` may both stay true: the class `rings` is set only for the first without
 * the second. A caller can therefore leave `rings` as it is and only set `answered` when the
 * answer comes.
 */
export function MessageItem({ who, note, own, rings, answered, acts, children }: MessageItemProps) {
  return (
    <li
      className={classNames('msg', note && 'note', rings && !answered && 'rings')}
      data-decision=""
      data-own={own ? '' : undefined}
      data-answered={answered ? '' : undefined}
    >
      {who}
      <div className="msg-body">{children}</div>
      {shows(acts) && <div className="msg-acts">{acts}</div>}
    </li>
  )
}

/** Something that happened between the messages. */
export function MessageEvent({ s, time, children }: { s: Light; time: string; children: ReactNode }) {
  // Shares the class `msg` with real messages, so a rule for `.msg` reaches events as well, unless
  // it leaves out `.event`.
  return (
    <li className="msg event">
      <StatusLight s={s} size="s" />
      <span>{children}</span>
      <time>{time}</time>
    </li>
  )
}

export function MessageHead({ name, role, time }: Props<{ name: ReactNode; role?: ReactNode; time?: string }>) {
  return (
    <p className="msg-head">
      <b>{name}</b>
      {shows(role) && <span className="role">{role}</span>}
      {shows(time) && <time>{time}</time>}
    </p>
  )
}

/**
 * `lang` is for text in another language than the page, so that a screen reader pronounces it
 * rightly. Undefined leaves the attribute out, and the language around it holds.
 */
export function MessageText({ children, lang }: Props<{ children: ReactNode; lang?: Language }>) {
  return (
    <p className="msg-text" lang={lang}>
      {children}
    </p>
  )
}

export function MessageMeta({ children, answered }: Props<{ children: ReactNode; answered?: boolean }>) {
  return <p className={classNames('msg-meta', answered && 'answered')}>{children}</p>
}

/** Who answered, and how. */
export function AnsweredMeta({ who, children }: { who: ReactNode; children: ReactNode }) {
  // Always passes `answered`, so this line looks the same wherever it is used.
  return (
    <MessageMeta answered>
      {who}: {children}
    </MessageMeta>
  )
}

export function MessageAttachments({ children }: { children: ReactNode }) {
  return <div className="msg-att">{children}</div>
}

type AttachmentProps = Props<{
  /**
   * Falls back to `file`, and is ignored when `kind` is `pic`.
   */
  icon?: IconName
  title: ReactNode
  small?: ReactNode
  to?: Address
  onClick?: () => void
  /** A picture shows its thumb in place of an icon. */
  kind?: 'pic'
  /**
   * Drawn only with `kind` set to `pic`; otherwise the icon is shown and this is dropped.
   */
  thumb?: ReactNode
}>

/**
 * `kind` does two things: it is the class as it stands, and it picks the thumb over the icon. A
 * further kind would need a style and a branch here.
 */
export function Attachment({ icon = 'file', title, small, to, onClick, kind, thumb }: AttachmentProps) {
  return (
    <Pressable to={to} onClick={onClick} as="span" className={classNames('att', kind)}>
      {kind === 'pic' ? <span className="thumb">{thumb}</span> : <Icon name={icon} />}
      <span>
        {title}
        {shows(small) && <small>{small}</small>}
      </span>
    </Pressable>
  )
}

/** Answers by one tap. */
export function QuickReplies({ children }: { children?: ReactNode }) {
  return <div className="quick">{children}</div>
}

/** A figure taken from the records: nobody typed it. */
export function LockedFigure({ children, lang }: Props<{ children: ReactNode; lang?: Language }>) {
  return (
    <span className="fig" lang={lang}>
      <Icon name="lock" />
      {children}
    </span>
  )
}

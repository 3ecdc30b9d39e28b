import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { type Props, shows } from '../props'
import { wholeCodes } from './whole-codes'

type MainHeadProps = Props<{
  title: ReactNode
  sub?: ReactNode
  /**
   * On a phone `explains` moves the sentence under what it explains, and `saves` keeps the buttons of a long form under
   * the thumb; at the desk they stay in sight at the top. A form is then the one element after its head.
   */
  look?: 'explains' | 'saves'
  actions?: ReactNode
  children?: ReactNode
}>

/** The head of a screen: its title, one sentence and at most two buttons. */
export function MainHead({ title, sub, look, actions, children }: MainHeadProps) {
  return (
    <div className={classNames('main-head', look)} data-decision="">
      <div>
        <h1>{wholeCodes(title)}</h1>
        {shows(sub) && <p className="sub">{wholeCodes(sub)}</p>}
      </div>
      {shows(actions) && <div className="actions">{actions}</div>}
      {children}
    </div>
  )
}

/** The sheet of paper beside the desk, with the details of what is chosen. */
export function Inspector({ label, children }: { label: string; children: ReactNode }) {
  return (
    <aside className="inspector" aria-label={label} tabIndex={-1} data-details="" data-decision="">
      {children}
    </aside>
  )
}

export function PanelHead({ title, sub }: Props<{ title: ReactNode; sub?: ReactNode }>) {
  return (
    <div className="panel-head">
      <h2 className="engrave">{title}</h2>
      {shows(sub) && <span className="muted">{wholeCodes(sub)}</span>}
    </div>
  )
}

type PanelProps = Props<{
  title?: ReactNode
  sub?: ReactNode
  /** Sunk into the desk, for something quiet. */
  well?: boolean
  id?: string
  className?: string
  children?: ReactNode
}>

export function Panel({ title, sub, well, id, className, children }: PanelProps) {
  return (
    <div id={id} className={classNames('panel', well && 'well', className)} data-decision="" data-ground="">
      {shows(title) && <PanelHead title={title} sub={sub} />}
      {children}
    </div>
  )
}

type NoticeProps = Props<{
  s?: Light
  /** In place of the light. */
  icon?: IconName
  /** Read aloud when it appears. */
  role?: 'status' | 'alert'
  title: ReactNode
  quiet?: boolean
  actions?: ReactNode
  children?: ReactNode
}>

export function Notice({ s, icon, role, title, quiet, actions, children }: NoticeProps) {
  return (
    <div className={classNames('notice', quiet && 'quiet')} role={role} data-s={s}>
      <h2>
        {icon && <Icon name={icon} />}
        {s && <StatusLight s={s} size="s" />}
        {wholeCodes(title)}
      </h2>
      {children}
      {shows(actions) && <div className="actions">{actions}</div>}
    </div>
  )
}

/** What is done about the paper above: it stays in sight at the foot of the window, a dialog or the inspector. */
export function ActionsAtHand({ children }: { children: ReactNode }) {
  return <div className="actions at-hand">{children}</div>
}

/** Holds the place of content that isn't there yet. */
export function Slot({ children, bar }: Props<{ children?: ReactNode; bar?: boolean }>) {
  return (
    <div className="slot">
      {bar && <div className="slot-bar" />}
      {children}
    </div>
  )
}

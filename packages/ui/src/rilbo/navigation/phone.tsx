import type { ReactNode } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { Language } from '../i18n/language'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { Tick } from '../light/tick'
import { wholeCodes } from '../parts/whole-codes'
import { Link } from '../pointing/link'
import { type Props, shows } from '../props'

type PhoneFrameProps = Props<{
  /** Black shapes instead of colour, for work in the sun. */
  draussen?: boolean
  lang?: Language
  children: ReactNode
}>

export function PhoneFrame({ draussen, lang, children }: PhoneFrameProps) {
  return (
    <div className={classNames('phone', draussen && 'draussen')} lang={lang}>
      {children}
    </div>
  )
}

type StatusBarProps = Props<{
  time: string
  offline?: boolean
  /** Where the data on the device stands. */
  stand?: { s: Light; word: ReactNode; label: string; onClick: () => void }
}>

export function StatusBar({ time, offline, stand }: StatusBarProps) {
  return (
    <div className="statusbar">
      <span className="clock" aria-hidden="true">
        {time}
      </span>
      {stand && (
        <button type="button" className="stand-line" aria-label={stand.label} onClick={stand.onClick}>
          <StatusLight s={stand.s} size="s" />
          <span>{stand.word}</span>
        </button>
      )}
      <span className="sys" aria-hidden="true">
        <Icon name={offline ? 'cloud-off' : 'signal'} />
        <Icon name="battery" />
      </span>
    </div>
  )
}

type AppBarProps = Props<{
  title: ReactNode
  sub?: ReactNode
  back?: { to: Address; label: string }
  /** The title is read, not seen. */
  hideTitle?: boolean
  tools?: ReactNode
}>

/** With a way back the bar has three columns, and empty spans hold the places of what is missing. */
export function AppBar({ title, sub, back, hideTitle, tools }: AppBarProps) {
  return (
    <header className={classNames('appbar', back && 'back')}>
      {back && (
        <Link to={back.to} className="iconbtn" aria-label={back.label}>
          <Icon name="back" />
        </Link>
      )}
      {hideTitle ? (
        <h1 className="vh">{title}</h1>
      ) : shows(sub) ? (
        <h1 className="has-sub">
          <span className="t">{wholeCodes(title)}</span> <span className="sub">{wholeCodes(sub)}</span>
        </h1>
      ) : (
        <h1>{title}</h1>
      )}
      {hideTitle && back && <span />}
      {shows(tools) ? <div className="tools">{tools}</div> : back && <span />}
    </header>
  )
}

export function PhoneMain({ children }: { children: ReactNode }) {
  return (
    <main className="scroll" id="main" tabIndex={-1}>
      {children}
    </main>
  )
}

/** The screen's main action, under the thumb. */
export function PrimaryBar({ label, children }: Props<{ label?: string; children: ReactNode }>) {
  const region = label === undefined ? {} : { role: 'region', 'aria-label': label }
  return (
    <div className="primary-bar" {...region}>
      {children}
    </div>
  )
}

type NavItem = Props<{
  to: Address
  icon: IconName
  label: ReactNode
  count?: number | string
  current?: boolean
}>

export function NavBar({ items }: { items: readonly NavItem[] }) {
  const t = useKitWords()
  return (
    <nav className="navbar" aria-label={t('areas')}>
      {items.map(({ to, icon, label, count, current }) => (
        <Link key={to} to={to} aria-current={current ? 'page' : undefined}>
          <Icon name={icon} />
          {label}
          {shows(count) && (
            <span className="n">
              <Tick value={count} />
            </span>
          )}
        </Link>
      ))}
    </nav>
  )
}

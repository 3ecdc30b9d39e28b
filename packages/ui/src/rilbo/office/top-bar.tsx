import { Fragment, type ReactNode } from 'react'
import type { Address } from '../app'
import { useKitWords } from '../i18n/use-words'
import { Icon } from '../icons/icon'
import { assistantName } from '../icons/products'
import type { Light } from '../light'
import { IconButton } from '../light/button'
import { StatusLight } from '../light/status-light'
import { Link } from '../pointing/link'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'
import { WhoChip } from '../talk/who-chip'

type PresentPerson = Props<{ initials: string; me?: boolean; guest?: boolean }>

export type TopBarProps = Props<{
  /** The current place stands last. */
  crumbs: readonly Props<{ label: ReactNode; to?: Address }>[]
  /** Says that the data are samples. */
  note?: Props<{ word: ReactNode; title: string; label?: string; onClick?: () => void }>
  /** Who else is working here now. */
  presence?: { people: readonly PresentPerson[]; label: string }
  onCommand: () => void
  tuvi?: Props<{ s: Light; rings?: boolean; word: ReactNode; to?: Address; onClick?: () => void }>
  hints?: { label: string; count: number; onClick: () => void }
  who: { initials: string; label: string; onClick: () => void }
}>

export function TopBar({ crumbs, note, presence, onCommand, tuvi, hints, who }: TopBarProps) {
  const t = useKitWords()
  return (
    <header className="topbar">
      <div className="path">
        <nav className="crumbs" aria-label={t('path')}>
          {crumbs.map(({ label, to }, place) => (
            <Fragment key={place}>
              {place > 0 && <span aria-hidden="true">/</span>}
              {place === crumbs.length - 1 ? <b>{label}</b> : to === undefined ? label : <Link to={to}>{label}</Link>}
            </Fragment>
          ))}
        </nav>
        {note && <SampleNote {...note} />}
        {presence && presence.people.length > 0 && <Presence {...presence} />}
      </div>
      <button type="button" className="trigger" aria-keyshortcuts="Control+K" onClick={onCommand}>
        <Icon name="search" size="s" />
        <span>{t('commandHint')}</span>
        <span className="short" aria-hidden="true">
          {t('commandShort')}
        </span>
        <kbd>{t('ctrlK')}</kbd>
      </button>
      {tuvi && <TuviPill {...tuvi} />}
      {hints && <IconButton icon="bell" label={hints.label} count={hints.count || undefined} onClick={hints.onClick} />}
      <button type="button" className="who" aria-label={who.label} onClick={who.onClick}>
        {who.initials}
      </button>
    </header>
  )
}

function SampleNote({ word, title, label, onClick }: NonNullable<TopBarProps['note']>) {
  return (
    <Pressable as="span" className="chip sample" title={title} aria-label={label} onClick={onClick}>
      {word}
    </Pressable>
  )
}

function TuviPill({ s, rings, word, to, onClick }: NonNullable<TopBarProps['tuvi']>) {
  return (
    <Pressable to={to} className="pill tuvi" onClick={onClick}>
      <StatusLight s={s} size="s" rings={rings} />
      <span>
        {assistantName} <b>{word}</b>
      </span>
    </Pressable>
  )
}

type PresenceProps = Props<{ people: readonly PresentPerson[]; label: string; word?: ReactNode }>

export function Presence({ people, label, word }: PresenceProps) {
  return (
    <span className="pres" role="group" aria-label={label}>
      {people.map(({ initials, me, guest }, place) => (
        <WhoChip key={place} initials={initials} size="s" me={me} guest={guest} />
      ))}
      {shows(word) && <span className="pres-word">{word}</span>}
    </span>
  )
}

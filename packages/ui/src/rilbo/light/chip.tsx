/*
 * Renders small labelled chips, with an optional glyph, status colour and confidence band. A chip
 * is a button only if it has a click handler; otherwise it is plain text in a span.
 */
import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Glyph } from '../icons/icon'
import { lightIcons } from '../icons/light-icons'
import type { Light } from '../light'
import type { Props } from '../props'
import { firstClick } from './first-click'

/** How sure a suggestion is. */
type BandLevel = 1 | 2 | 3

export function Band({ b }: { b: BandLevel }) {
  const t = useKitWords()
  // The three bars are empty elements, so this word is all that a screen reader gets of the level.
  const label = b === 1 ? 'bandLow' : b === 2 ? 'bandMid' : 'bandHigh'
  return (
    <span className="band" data-b={b} role="img" aria-label={t(label)}>
      <i />
      <i />
      <i />
    </span>
  )
}

type ChipProps = Props<{
  s?: Light
  icon?: IconName
  band?: BandLevel
  className?: string
  onClick?: () => void
  /** Whether a chip that chooses is chosen. */
  pressed?: boolean
  disabled?: boolean
  hidden?: boolean
  children: ReactNode
}>

export function Chip({ s, icon, band, className, onClick, pressed, disabled, hidden, children }: ChipProps) {
  // Both are as wide: nothing beside it moves when it is chosen.
  const choice = pressed === undefined ? undefined : pressed ? 'check' : 'plus'
  // An explicit icon wins, then the choice, then the light: `s="ok"` alone shows "check", but with
  // `pressed={false}` it shows "plus". With none of them there is no glyph.
  const glyph = icon ?? choice ?? (s && lightIcons[s])
  const content = (
    <>
      {glyph && <Glyph name={glyph} />}
      <span>{children}</span>
      {band && <Band b={band} />}
    </>
  )
  // Only this form uses `disabled` and `aria-pressed`; an undefined `pressed` leaves the attribute
  // out, so the chip isn't announced as a toggle.
  if (onClick)
    return (
      <button
        type="button"
        className={classNames('chip btn-chip', className)}
        data-s={s}
        hidden={hidden}
        aria-pressed={pressed}
        disabled={disabled}
        onClick={firstClick(onClick)}
      >
        {content}
      </button>
    )
  return (
    <span className={classNames('chip', className)} data-s={s} hidden={hidden}>
      {content}
    </span>
  )
}

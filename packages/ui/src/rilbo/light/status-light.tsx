import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Glyph } from '../icons/icon'
import { lightIcons } from '../icons/light-icons'
import type { Light } from '../light'
import { useOverlay } from '../overlay/overlay-state'
import { type Props, shows } from '../props'

/** What the overlay `ov-why` explains about a light. It has a row for each of rule, src, since and next. */
export type WhyPayload = Props<{
  title: string
  s?: Light
  /** The rule that sets the light. */
  rule?: string
  /** Where the facts come from. */
  src?: string
  since?: string
  next?: string
  /** In place of the overlay's own title and sub line. */
  head?: string
  sub?: string
}>

declare module '../app' {
  interface AppOverlays {
    'ov-why': WhyPayload & { readonly s: Light }
  }
}

function useWhy(why: WhyPayload | undefined, light: Light) {
  const { open } = useOverlay()
  return () => why && open('ov-why', { ...why, s: why.s ?? light })
}

type StatusLightProps = Props<{
  s: Light
  size?: 's' | 'l'
  rings?: boolean
  glyph?: IconName
  className?: string
  /** Makes the light a button that explains itself. */
  why?: WhyPayload
  /** Read aloud in place of the light. */
  word?: ReactNode
}>

export function StatusLight({ s, size, rings, glyph, className, why, word }: StatusLightProps) {
  const t = useKitWords()
  const explain = useWhy(why, s)
  const classes = classNames('light', size, rings && 'rings', className)
  const content = <Glyph name={glyph ?? lightIcons[s]} />
  if (why)
    return (
      <button
        type="button"
        className={classes}
        data-s={s}
        data-why={why.title}
        aria-label={t('whyLight')}
        onClick={explain}
      >
        {content}
      </button>
    )
  return (
    <>
      <span className={classes} data-s={s}>
        {content}
      </span>
      {shows(word) && <span className="vh">{word}</span>}
    </>
  )
}

export function WhyLink({ why, s = 'none', children }: Props<{ why: WhyPayload; s?: Light; children?: string }>) {
  const t = useKitWords()
  const explain = useWhy(why, s)
  const question = children ?? t('whyLight')
  return (
    <button
      type="button"
      className="linkbtn"
      data-why={why.title}
      aria-label={`${question} ${why.title}`}
      onClick={explain}
    >
      {question}
    </button>
  )
}

export function Legend({ items, label }: { items: readonly { s: Light; word: ReactNode }[]; label: string }) {
  return (
    <ul className="legend" aria-label={label}>
      {items.map(({ s, word }) => (
        <li key={s}>
          <StatusLight s={s} size="s" />
          {word}
        </li>
      ))}
    </ul>
  )
}

/** A light with its word beside it, as in the cell of a table. */
export function LightLabel({ s, children }: { s: Light; children: ReactNode }) {
  return (
    <span className="cellw">
      <StatusLight s={s} size="s" />
      {children}
    </span>
  )
}

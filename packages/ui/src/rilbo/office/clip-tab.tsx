import { classNames } from '../class-names'
import { Tick } from '../light/tick'
import type { Props } from '../props'
import { useRootClass } from '../root-class'
import { TuviGlyph, type TuviMood } from '../talk/who-chip'

type ClipTabProps = Props<{
  /** The assistant's open messages. */
  count: number
  label: string
  onClick: () => void
  face?: TuviMood
  look?: boolean
}>

/** The assistant's tab at the edge of the page, which makes room for it. */
export function ClipTab({ count, label, onClick, face, look }: ClipTabProps) {
  useRootClass('has-clip-tab')
  return (
    <button
      type="button"
      className={classNames('clip-tab', count > 0 && 'has-news')}
      aria-label={label}
      title={label}
      aria-keyshortcuts="W"
      onClick={onClick}
    >
      <TuviGlyph face={face} look={look} />
      <span className="clip-n" aria-hidden="true">
        <Tick value={count} />
      </span>
    </button>
  )
}

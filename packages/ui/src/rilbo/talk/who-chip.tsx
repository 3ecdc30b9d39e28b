import { classNames } from '../class-names'
import type { Props } from '../props'

/** The assistant rests, listens, thinks, reports or waits. */
export type TuviMood = 'ruht' | 'hoert' | 'denkt' | 'meldet' | 'wartet'

/** The assistant's glyph. Its mood shows in the eye. */
export function TuviGlyph({ face, look }: Props<{ face?: TuviMood; look?: boolean }>) {
  return (
    <svg className={look ? 'tuvi-look tuvi-blink' : undefined} data-tuvi={face} aria-hidden="true">
      <use href="#i-tuvi" />
    </svg>
  )
}

type WhoChipProps = Props<{
  initials?: string
  size?: 's' | 'l'
  me?: boolean
  guest?: boolean
  tuvi?: boolean
  face?: TuviMood
  /** The assistant looks up and blinks. */
  look?: boolean
  title?: string
  className?: string
}>

/** A person by their initials, or the assistant. */
export function WhoChip({ initials, size, me, guest, tuvi, face, look, title, className }: WhoChipProps) {
  return (
    <span
      className={classNames('who-chip', size, me && 'me', guest && 'guest', tuvi && 'tuvi', className)}
      title={title}
    >
      {tuvi ? <TuviGlyph face={face} look={look} /> : initials}
    </span>
  )
}

import { classNames } from '../class-names'
import type { IconName } from './drawings'

interface IconProps {
  name: IconName
  size?: 's' | 'l' | undefined
  className?: string | undefined
}

export function Icon({ name, size, className }: IconProps) {
  return (
    <svg className={classNames('icon', size, className)} aria-hidden="true">
      <use href={`#i-${name}`} />
    </svg>
  )
}

/** An icon without a size of its own: it fills the light or chip around it. */
export function Glyph({ name }: { name: IconName }) {
  return (
    <svg aria-hidden="true">
      <use href={`#i-${name}`} />
    </svg>
  )
}

/*
 * Renders the kit's buttons, with a text or with an icon and a label, as a link when `to` is given
 * and as a real button otherwise. Both build their content once for either form, roll a changing
 * count through `Tick`, and pass clicks through `firstClick` unless the button is meant to repeat.
 */
import type { ComponentProps } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import { Link } from '../pointing/link'
import type { Props } from '../props'
import { firstClick } from './first-click'
import { Tick } from './tick'

export type ButtonKind = 'primary' | 'quiet' | 'stop' | 'sign'

/**
 * Gives other elements the look of a button; `kind` itself serves as the class name.
 */
export const buttonClass = (kind?: ButtonKind, sm?: boolean, block?: boolean, extra?: string) =>
  classNames('btn', kind, sm && 'sm', block && 'block', extra)

type PressProps = ComponentProps<'button'> &
  Props<{
    /** Meant for fast pressing, as plus and minus are: each click of a multiple click counts. */
    repeats?: boolean
  }>

type ButtonProps = PressProps &
  Props<{
    kind?: ButtonKind
    sm?: boolean
    block?: boolean
    /** How many things the button is about. */
    count?: number | string
    icon?: IconName
    iconSize?: 's' | 'l'
    /** Makes it a link. Further attributes belong to the button only. */
    to?: Address
  }>

export function Button(props: ButtonProps) {
  const {
    kind,
    sm,
    block,
    count,
    icon,
    iconSize = 's',
    to,
    type = 'button',
    className,
    children,
    repeats,
    onClick,
    ...rest
  } = props
  const classes = buttonClass(kind, sm, block, className)
  const content = (
    <>
      {icon && <Icon name={icon} size={iconSize} />}
      {children}
      {count !== undefined && (
        <>
          {' '}
          <span className="n">
            <Tick value={count} />
          </span>
        </>
      )}
    </>
  )
  // A link takes only the target, classes and content: `onClick`, `type` and the remaining
  // attributes are dropped here.
  if (to !== undefined)
    return (
      <Link to={to} className={classes}>
        {content}
      </Link>
    )
  // The type defaults to "button" because HTML's own default would submit a surrounding form.
  return (
    <button type={type} className={classes} {...rest} onClick={repeats ? onClick : firstClick(onClick)}>
      {content}
    </button>
  )
}

type IconButtonProps = PressProps & Props<{ icon?: IconName; label: string; count?: number | string; to?: Address }>

export function IconButton({
  icon,
  label,
  count,
  to,
  className,
  children,
  repeats,
  onClick,
  ...rest
}: IconButtonProps) {
  const classes = classNames('iconbtn', className)
  // The `aria-label` replaces the content as the button's name, so the count isn't read aloud; a
  // caller who wants it heard has to put it into `label`.
  const content = (
    <>
      {icon && <Icon name={icon} />}
      {children}
      {count !== undefined && (
        <span className="count" aria-hidden="true">
          <Tick value={count} />
        </span>
      )}
    </>
  )
  if (to !== undefined)
    return (
      <Link to={to} className={classes} aria-label={label}>
        {content}
      </Link>
    )
  // The remaining attributes come after type and label and can override them, while the click
  // handler comes last and stays wrapped.
  return (
    <button
      type="button"
      className={classes}
      aria-label={label}
      {...rest}
      onClick={repeats ? onClick : firstClick(onClick)}
    >
      {content}
    </button>
  )
}

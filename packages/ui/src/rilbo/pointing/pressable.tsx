import type { AllHTMLAttributes, ElementType } from 'react'
import type { Address } from '../app'
import type { Props } from '../props'
import { callAddress } from './call-address'
import { Link } from './link'

type PressableProps = Omit<AllHTMLAttributes<HTMLElement>, 'as' | 'onClick' | 'type'> &
  Props<{
    to?: Address
    /** A phone number to call. */
    call?: string
    onClick?: () => void
    /** The element to draw when there is nothing to press. */
    as?: ElementType
  }>

/** A link when it leads somewhere or calls somebody, else a button. */
export function Pressable({ to, call, onClick, as: Still, ...rest }: PressableProps) {
  if (to !== undefined) return <Link to={to} onClick={onClick} {...rest} />
  if (call !== undefined) return <a href={callAddress(call)} {...rest} />
  if (Still && !onClick) return <Still {...rest} />
  return <button type="button" onClick={onClick} {...rest} />
}

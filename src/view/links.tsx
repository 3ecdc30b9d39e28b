import { classNames } from '@kavold/ui'
import { useLinkProps, useNavigate } from '@tanstack/react-router'
import type { AnchorHTMLAttributes, MouseEvent, ReactNode } from 'react'
import { type Search, splitAddress } from './search'

type LinkAttributes = Omit<AnchorHTMLAttributes<HTMLAnchorElement>, 'href'>

interface AddressLinkProps extends LinkAttributes {
  readonly path: string
  readonly search: Readonly<Record<string, string>>
}

/** The router's link, on which the caller's attributes win: a rail sets `aria-current` itself. */
function AddressLink({ path, search, className, onClick, ...rest }: AddressLinkProps) {
  const {
    'aria-current': _current,
    'data-status': _status,
    className: _class,
    onClick: follow,
    ...router
  }: ReturnType<typeof useLinkProps> & { 'data-status'?: string } = useLinkProps({ to: path, search, preload: 'intent' })
  const click = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event)
    if (!event.defaultPrevented) follow?.(event)
  }
  return <a {...router} {...rest} className={className} onClick={click} />
}

/** The link that the kit draws every link with. */
export function RouterLink({ to, ...rest }: LinkAttributes & { readonly to: string }) {
  return <AddressLink {...splitAddress(to)} {...rest} />
}

/** A link to a screen with a record or a tab selected. */
export function RecordLink({
  to,
  id,
  tab,
  className,
  ...rest
}: LinkAttributes & {
  readonly to: string
  readonly id?: string | undefined
  readonly tab?: string | undefined
  readonly children: ReactNode
}) {
  const search = { ...(id !== undefined && { id }), ...(tab !== undefined && { tab }) }
  return <AddressLink path={to} search={search} className={classNames(className) || undefined} {...rest} />
}

/** Goes to a screen, as a new entry of the history. */
export function useGo() {
  const navigate = useNavigate()
  return (target: { readonly to: string; readonly search?: Search }) =>
    void navigate({ to: target.to, search: target.search ?? {} })
}

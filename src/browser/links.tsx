import type { LinkProps } from '@kavold/ui'
import type { Path } from '@kavold/ui/core'
import { useLinkProps, useNavigate } from '@tanstack/react-router'
import type { MouseEvent } from 'react'
import { type Search, splitAddress } from './search'

interface AddressLinkProps extends Omit<LinkProps, 'to'> {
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
  }: ReturnType<typeof useLinkProps> & { 'data-status'?: string } = useLinkProps({
    to: path,
    search,
    preload: 'intent',
  })
  const click = (event: MouseEvent<HTMLAnchorElement>) => {
    onClick?.(event)
    if (!event.defaultPrevented) follow?.(event)
  }
  // The router gives the address, so this is a link although the markup doesn't show one.
  return <a {...router} {...rest} href={router.href} className={className} onClick={click} />
}

/** The link that the kit draws every link with. */
export function RouterLink({ to, ...rest }: LinkProps) {
  return <AddressLink {...splitAddress(to)} {...rest} />
}

/** A link to a screen with a record or a tab selected. */
export function RecordLink({
  to,
  id,
  tab,
  ...rest
}: Omit<LinkProps, 'id' | 'to'> & {
  readonly to: Path
  readonly id?: string | undefined
  readonly tab?: string | undefined
}) {
  const search = { ...(id !== undefined && { id }), ...(tab !== undefined && { tab }) }
  return <AddressLink path={to} search={search} {...rest} />
}

/** Goes to a screen, as a new entry of the history. */
export function useGo() {
  const navigate = useNavigate()
  return (target: { readonly to: Path; readonly search?: Search }) =>
    void navigate({ to: target.to, search: target.search ?? {} })
}

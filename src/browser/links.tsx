import type { LinkProps } from '@kavold/ui'
import type { Path } from '@kavold/ui/core'
import { useNavigate, useRouter } from '@tanstack/react-router'
import type { MouseEvent } from 'react'
import { useScreen } from './place'
import { keptOnEveryAddress, pickSearch, type Search, splitAddress, stringifySearch } from './search'

interface AddressLinkProps extends Omit<LinkProps, 'to'> {
  readonly path: string
  readonly search: Search
}

/**
 * A link that the router follows. The router's own ones reckon their address anew whenever the selection changes, and a
 * desk has dozens of them.
 */
function AddressLink({ path, search, onClick, onMouseEnter, onFocus, onTouchStart, ...rest }: AddressLinkProps) {
  const router = useRouter()
  const target = { to: path, search }
  const kept = pickSearch(keptOnEveryAddress, router.latestLocation.search)
  // One that can't be fetched yet is asked for again by the click, which says so.
  const fetchScreen = () => void router.preloadRoute(target).catch(() => {})
  return (
    <a
      {...rest}
      href={path + stringifySearch({ ...search, ...kept })}
      onClick={(event) => {
        onClick?.(event)
        if (event.defaultPrevented || !isPlainClick(event)) return
        event.preventDefault()
        void router.navigate(target)
      }}
      onMouseEnter={inTurn(onMouseEnter, fetchScreen)}
      onFocus={inTurn(onFocus, fetchScreen)}
      onTouchStart={inTurn(onTouchStart, fetchScreen)}
    />
  )
}

/** Others are the browser's: a new tab, a new window, a download. */
const isPlainClick = ({ button, metaKey, ctrlKey, shiftKey, altKey, currentTarget }: MouseEvent<HTMLAnchorElement>) =>
  button === 0 && !metaKey && !ctrlKey && !shiftKey && !altKey && !currentTarget.target

const inTurn =
  <Event,>(first: ((event: Event) => void) | undefined, second: () => void) =>
  (event: Event) => {
    first?.(event)
    second()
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

/** Goes to a screen, as a new entry of the history. One that is in view already stays where it is. */
export function useGo() {
  const navigate = useNavigate()
  const here = `/${useScreen()}`
  return ({ to, search = {} }: { readonly to: Path; readonly search?: Search }) =>
    void navigate({ to, search, resetScroll: to !== here })
}

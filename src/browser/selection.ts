import { useMatch, useNavigate, useRouter, useSearch } from '@tanstack/react-router'
import { useCallback, useEffect, useRef } from 'react'
import { useScreen } from './place'
import type { Search, SearchKey } from './search'

const useAddressSearch = (): Search => useSearch({ strict: false })

/** Sets one part of the query and replaces the history's entry, so that Back leaves the screen. */
export function useSetSearchParam() {
  const navigate = useNavigate()
  // By name: the address may be that of the next screen already, while this one is still in view.
  const to = `/${useScreen()}`
  return useCallback(
    (key: SearchKey, value: string) =>
      void navigate({
        to,
        search: (search: Search) => ({ ...search, [key]: value }),
        replace: true,
        resetScroll: false,
      }),
    [navigate, to],
  )
}

export const useSearchId = (fallback: string): string => useAddressSearch().id ?? fallback

/**
 * The selected record, kept in the address. An address that names one which the screen doesn't know selects nothing: a
 * link about somebody never opens somebody else's record. The fallback takes the place of one that goes while it shows.
 */
export function useSelection(
  records: Pick<ReadonlyMap<string, unknown>, 'has'>,
  fallback: string,
): [string, (id: string) => void] {
  const { id } = useAddressSearch()
  const set = useSetSearchParam()
  const router = useRouter()
  const here = useMatch({ strict: false, select: ({ pathname }) => pathname })
  const entered = useRef(false)
  const isKnown = id !== undefined && records.has(id)
  const shown = useRef<string>(undefined)
  useEffect(() => {
    if (isKnown) shown.current = id
  }, [isKnown, id])
  useEffect(() => {
    if (entered.current) return
    entered.current = true
    if (id !== undefined || fallback === '') return
    // The address follows once the screen is painted, which it would hold up. By then another record may be chosen, or
    // the person on the way to another screen: the first record of its kind brings a screen into view that early.
    requestAnimationFrame(() =>
      setTimeout(() => {
        const { pathname, search } = router.latestLocation
        if (pathname === here && !('id' in search)) set('id', fallback)
      }),
    )
  })
  // The same function as long as the screen stands, so that rows which didn't change needn't be drawn again.
  const select = useCallback((next: string) => set('id', next), [set])
  if (isKnown) return [id, select]
  return [id === undefined || id === shown.current ? fallback : '', select]
}

/** The selected tab, kept in the address. The first one isn't written there by itself. */
export function useTab<Tab extends string>(tabs: readonly [Tab, ...Tab[]]): [Tab, (tab: Tab) => void] {
  const { tab } = useAddressSearch()
  const set = useSetSearchParam()
  const choose = useCallback((next: Tab) => set('tab', next), [set])
  return [tabs.find((known) => known === tab) ?? tabs[0], choose]
}

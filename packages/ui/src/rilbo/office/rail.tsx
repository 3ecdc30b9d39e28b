import { type ReactNode, useEffect, useRef } from 'react'
import type { Address } from '../app'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Icon } from '../icons/icon'
import { type Product, Wordmark } from '../icons/products'
import type { Light } from '../light'
import { StatusLight } from '../light/status-light'
import { Tick } from '../light/tick'
import { Pressable } from '../pointing/pressable'
import { type Props, shows } from '../props'

type RailPlace = Props<{ id: string; icon: IconName; label: ReactNode; to?: Address; onClick?: () => void }>

export type RailItem = RailPlace &
  Props<{
    count?: number | string
    /** The count informs; nothing waits. */
    calm?: boolean
    /** A line stands before the item. */
    sepBefore?: boolean
  }>

type RailFootItem = RailPlace

interface StandPlateProps {
  s: Light
  word: ReactNode
  value: ReactNode
  onClick: () => void
}

type RailProps = Props<{
  product: Product
  /** Where the wordmark leads. */
  home: Address
  workspace?: ReactNode
  onWorkspace?: () => void
  workspaceLabel?: string
  items: readonly RailItem[]
  /** The id of the current item. */
  current?: string
  foot: readonly RailFootItem[]
  stand?: StandPlateProps
  navLabel?: string
}>

/** The areas lie side by side, as in the style sheet. */
const narrow = '(width <= 56.25em)'

export function Rail(props: RailProps) {
  const { product, home, workspace, onWorkspace, workspaceLabel, items, current, foot, stand, navLabel } = props
  const t = useKitWords()
  const areas = useRef<HTMLElement>(null)
  // On a narrow window the current one may be far along.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another item may be the current one now
  useEffect(() => {
    // With the next picture, when the places of a new screen are reckoned in any case.
    const frame = requestAnimationFrame(() => {
      if (!window.matchMedia(narrow).matches) return
      const nav = areas.current
      const item = nav?.querySelector<HTMLElement>('[aria-current]')
      // Only along the rail: the page itself keeps its place.
      if (nav && item) nav.scrollLeft = item.offsetLeft - nav.offsetLeft - (nav.clientWidth - item.offsetWidth) / 2
    })
    return () => cancelAnimationFrame(frame)
  }, [current])
  return (
    <aside className="rail">
      <div className="rail-brand">
        <Wordmark product={product} to={home} />
        {shows(workspace) && (
          <button type="button" className="ws" aria-label={workspaceLabel} onClick={onWorkspace}>
            <span>{workspace}</span>
            <Icon name="chev-d" />
          </button>
        )}
      </div>
      <nav ref={areas} aria-label={navLabel ?? t('areas')}>
        {items.map(({ count, calm, sepBefore, ...place }) => (
          <RailEntry key={place.id} place={place} current={place.id === current} sepBefore={sepBefore}>
            {shows(count) && (
              <span className={classNames('n', calm && 'calm')}>
                <Tick value={count} />
              </span>
            )}
          </RailEntry>
        ))}
      </nav>
      <div className="rail-foot">
        {stand && <StandPlate {...stand} />}
        {foot.map((place) => (
          <RailEntry key={place.id} place={place} />
        ))}
      </div>
    </aside>
  )
}

type RailEntryProps = Props<{ place: RailPlace; current?: boolean; sepBefore?: boolean; children?: ReactNode }>

function RailEntry({ place: { icon, label, to, onClick }, current, sepBefore, children }: RailEntryProps) {
  return (
    <>
      {sepBefore && <span className="sep" aria-hidden="true" />}
      <Pressable to={to} onClick={onClick} aria-current={current ? 'page' : undefined}>
        <Icon name={icon} />
        <span>{label}</span>
        {children}
      </Pressable>
    </>
  )
}

/** Where the data on the device stands. */
export function StandPlate({ s, word, value, onClick }: StandPlateProps) {
  return (
    <button type="button" className="stand-plate" onClick={onClick}>
      <StatusLight s={s} size="s" />
      <span>
        {word} <b>{value}</b>
      </span>
    </button>
  )
}

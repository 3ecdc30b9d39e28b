import {
  createContext,
  type ElementType,
  memo,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react'
import { flushSync } from 'react-dom'

/** About what a window shows: a screen that opens waits for no others. As many follow as soon as it stands. */
const smallBlock = 15
const smallBlocks = 2

/** How many of the others are drawn at once. */
const largeBlock = 100

const startOf = (block: number): number =>
  Math.min(block, smallBlocks) * smallBlock + Math.max(0, block - smallBlocks) * largeBlock

const blockOf = (row: number): number =>
  row < startOf(smallBlocks)
    ? Math.floor(row / smallBlock)
    : smallBlocks + Math.floor((row - startOf(smallBlocks)) / largeBlock)

/** How far from the window a block is drawn, so that neither the wheel nor a held key gets there first. */
const nearPx = (block: number): number => (block < smallBlocks ? 100_000 : 500)

export type LongListProps<Item> = {
  items: readonly Item[]
  /** The id of the chosen one, which is drawn wherever it stands. */
  chosen?: string | undefined
  /** The element that keeps the place of rows. */
  gap?: ElementType
  children: (item: Item) => ReactNode
}

/** Draws the first rows and the chosen one, and the others when they near the window or are printed. */
export function LongList<Item extends { readonly id: string }>(props: LongListProps<Item>) {
  const { items, chosen, gap = 'div', children: row } = props
  const [drawn, setDrawn] = useState<ReadonlySet<number>>(new Set([0]))
  const isPrinting = useIsPrinting()
  const draw = useCallback((block: number) => setDrawn((before) => new Set(before).add(block)), [])

  const chosenBlock = blockOf(items.findIndex(({ id }) => id === chosen))
  if (chosenBlock > 0 && !drawn.has(chosenBlock)) draw(chosenBlock)

  return Array.from({ length: blockOf(items.length - 1) + 1 }, (_, block) => {
    const start = startOf(block)
    const rows = items.slice(start, startOf(block + 1))
    if (!drawn.has(block) && !isPrinting)
      return <Gap key={`gap ${block}`} as={gap} block={block} rows={rows.length} onNear={draw} />
    return rows.map((item, place) => (
      <PlaceInList key={item.id} value={start + place}>
        {row(item)}
      </PlaceInList>
    ))
  }).flat()
}

const PlaceInList = createContext<number | undefined>(undefined)

/** The place of a row's record among all, as some of the rows before it may not be drawn. */
export const usePlaceInList = () => useContext(PlaceInList)

type GapProps = { as: ElementType; block: number; rows: number; onNear: (block: number) => void }

/** As high as the rows that aren't drawn yet will roughly be. */
const Gap = memo(function Gap({ as: Element, block, rows, onNear }: GapProps) {
  const place = useRef<HTMLElement>(null)
  useEffect(() => {
    const list = place.current?.parentElement
    if (!place.current || !list) return
    const margin = `${nearPx(block)}px`
    const drawNear: IntersectionObserverCallback = ([entry]) => {
      if (!entry?.isIntersecting) return
      if (entry.boundingClientRect.bottom > 0) onNear(block)
      else keepInView(list, () => onNear(block))
    }
    // The second margin is for a list that scrolls by itself. In the window both add up.
    const observer = new IntersectionObserver(drawNear, { rootMargin: margin, scrollMargin: margin })
    observer.observe(place.current)
    return () => observer.disconnect()
  }, [block, onNear])
  return <Element ref={place} className="rows-to-come" style={{ '--rows': rows }} aria-hidden />
})

/** Draws above the window without moving what is in it. Most browsers see to that by themselves. */
function keepInView(list: Element, draw: () => void): void {
  if (CSS.supports('overflow-anchor', 'auto')) {
    draw()
    return
  }
  const end = () => list.getBoundingClientRect().bottom
  const before = end()
  flushSync(draw)
  window.scrollBy(0, end() - before)
}

function useIsPrinting(): boolean {
  const [isPrinting, setPrinting] = useState(false)
  useEffect(() => {
    // The browser takes its picture as soon as the event is over.
    const begin = () => flushSync(() => setPrinting(true))
    const end = () => setPrinting(false)
    window.addEventListener('beforeprint', begin)
    window.addEventListener('afterprint', end)
    return () => {
      window.removeEventListener('beforeprint', begin)
      window.removeEventListener('afterprint', end)
    }
  }, [])
  return isPrinting
}

import { type ReactNode, useDeferredValue, useLayoutEffect, useRef } from 'react'
import { classNames } from '../class-names'
import { type Props, shows } from '../props'
import { tabByKey } from './tab-keys'

export type Tab<Id extends string = string> = Props<{ id: Id; label: ReactNode; count?: number | string }>

const tabId = (prefix: string, id: string) => `${prefix}-tab-${id}`
/** Where a button elsewhere chooses a tab, the focus goes on there. */
export const focusTab = (prefix: string, id: string) => document.getElementById(tabId(prefix, id))?.focus()

const panelId = (prefix: string, id: string) => `${prefix}-panel-${id}`

type TabsProps<Id extends string> = Props<{
  /** Begins the ids of the tabs and their panels. */
  prefix: string
  label: string
  tabs: readonly Tab<Id>[]
  value: Id
  onChange: (id: Id) => void
  className?: string
}>

export function Tabs<Id extends string>({ prefix, label, tabs, value, onChange, className }: TabsProps<Id>) {
  const list = useRef<HTMLDivElement>(null)
  const isNew = useRef(true)
  const isFirst = value === tabs[0]?.id
  // Many tabs scroll sideways: the chosen one comes into view, and the page stays where it is.
  useLayoutEffect(() => {
    // The first tab is in view to begin with, and measuring it would hold up the screen.
    const isInView = isNew.current && isFirst
    isNew.current = false
    if (isInView) return
    const chosen = document.getElementById(tabId(prefix, value))
    if (!list.current || !chosen) return
    const { left, right } = list.current.getBoundingClientRect()
    const tab = chosen.getBoundingClientRect()
    list.current.scrollLeft += Math.min(0, tab.left - left) + Math.max(0, tab.right - right)
  }, [prefix, value, isFirst])
  return (
    <div ref={list} className={classNames('tabs', className)} role="tablist" aria-label={label}>
      {tabs.map(({ id, label, count }) => (
        <button
          key={id}
          type="button"
          role="tab"
          id={tabId(prefix, id)}
          aria-selected={id === value}
          aria-controls={panelId(prefix, id)}
          tabIndex={id === value ? 0 : -1}
          onClick={() => onChange(id)}
          onKeyDown={(event) => {
            const next = tabByKey(tabs, id, event.key)
            if (!next) return
            event.preventDefault()
            focusTab(prefix, next.id)
            onChange(next.id)
          }}
        >
          {label}
          {shows(count) && (
            <>
              {' '}
              <span className="n">{count}</span>
            </>
          )}
        </button>
      ))}
    </div>
  )
}

type TabPanelProps = Props<{ prefix: string; id: string; value: string; className?: string; children?: ReactNode }>

/** Every panel is always there, so that a hidden one keeps what was typed into it. */
export function TabPanel({ prefix, id, value, className, children }: TabPanelProps) {
  // The chosen one shows first; the hidden ones are filled after that.
  const isFilled = useDeferredValue(true, value === id) || value === id
  return (
    <div
      id={panelId(prefix, id)}
      className={className}
      role="tabpanel"
      aria-labelledby={tabId(prefix, id)}
      hidden={value !== id}
    >
      {isFilled && children}
    </div>
  )
}

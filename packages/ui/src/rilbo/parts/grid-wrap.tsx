import { type ReactNode, useEffect, useRef, useState } from 'react'

/** What a wide grid is called: by its table's own label, else by the heading of the part that it stands in. */
function regionLabel(wrapper: Element): string {
  const table = wrapper.querySelector('table')
  const heading = wrapper.closest('.panel, .rilbo, .dialog')?.querySelector('h2, h3, .title .t')
  const names = [table?.getAttribute('aria-label'), table?.querySelector('caption')?.textContent, heading?.textContent]
  return names.map((name) => name?.trim()).find((name) => name) ?? ''
}

/** Lets a wide table scroll by itself instead of the page. While it does, the keyboard reaches it as a region with a name. */
export function GridWrap({ children }: { children: ReactNode }) {
  const wrapper = useRef<HTMLDivElement>(null)
  const [label, setLabel] = useState<string | null>(null)

  // After each rendering: the content may be another one, or speak another language.
  useEffect(() => {
    const element = wrapper.current
    if (!element) return
    const sizes = new ResizeObserver(() =>
      setLabel(element.scrollWidth > element.clientWidth + 1 ? regionLabel(element) : null),
    )
    for (const each of [element, ...element.children]) sizes.observe(each)
    return () => sizes.disconnect()
  })

  const scrolls = label === null ? undefined : { tabIndex: 0, 'data-scrolls': '' }
  const region = label ? { role: 'region', 'aria-label': label } : undefined
  return (
    <div ref={wrapper} className="gridwrap" {...scrolls} {...region}>
      {children}
    </div>
  )
}

import { useEffect } from 'react'

/** What a wide grid is called: by its table's own label, else by the heading of the part that it stands in. */
function scrollRegionLabel(wrapper: Element): string {
  const table = wrapper.querySelector('table')
  const heading = wrapper.closest('.panel, .rilbo, .dialog')?.querySelector('h2, h3, .title .t')
  const names = [table?.getAttribute('aria-label'), table?.querySelector('caption')?.textContent, heading?.textContent]
  return names.map((name) => name?.trim()).find((name) => name) ?? ''
}

/** Lets the keyboard reach every grid that scrolls sideways, as a region with a name. */
function markScrollRegions(root: ParentNode = document): void {
  // All are measured before the first is marked: a mark would have the page laid out again.
  const grids = [...root.querySelectorAll('.gridwrap')].map(
    (wrapper) => [wrapper, wrapper.scrollWidth > wrapper.clientWidth + 1] as const,
  )
  for (const [wrapper, scrolls] of grids) {
    if (scrolls) {
      wrapper.setAttribute('tabindex', '0')
      wrapper.setAttribute('data-scrolls', '')
      const label = scrollRegionLabel(wrapper)
      if (label !== '') {
        wrapper.setAttribute('role', 'region')
        wrapper.setAttribute('aria-label', label)
      }
    } else if (wrapper.hasAttribute('data-scrolls')) {
      for (const name of ['tabindex', 'role', 'aria-label', 'data-scrolls']) wrapper.removeAttribute(name)
    }
  }
}

/** Marks the grids anew when the page or its size has changed, once the change is painted. */
export function useScrollRegions(): void {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let frame = 0
    const watched = new WeakSet<Element>()
    const sizes = new ResizeObserver(schedule)
    const tree = new MutationObserver(schedule)

    function schedule() {
      frame ||= requestAnimationFrame(() => {
        timer = setTimeout(mark)
      })
    }

    function mark() {
      frame = 0
      markScrollRegions()
      for (const wrapper of document.querySelectorAll('.gridwrap')) {
        if (watched.has(wrapper)) continue
        watched.add(wrapper)
        for (const element of [wrapper, ...wrapper.children]) sizes.observe(element)
      }
    }

    tree.observe(document.body, { childList: true, subtree: true })
    window.addEventListener('resize', schedule)
    void document.fonts.ready.then(schedule)
    schedule()
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
      tree.disconnect()
      sizes.disconnect()
      window.removeEventListener('resize', schedule)
    }
  }, [])
}

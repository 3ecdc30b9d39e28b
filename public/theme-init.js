// Sets the theme before the first paint. The kit's theme provider follows the same rule once the app runs.
;(() => {
  const root = document.documentElement
  const query = location.search
  const stored = () => {
    try {
      return /^(tag|nacht|draussen)$/.exec(localStorage.getItem('rilbo-theme') ?? '')?.[0]
    } catch {
      return undefined
    }
  }
  try {
    root.dataset.theme =
      /[?&]theme=(tag|nacht|draussen)(?=&|$)/.exec(query)?.[1] ??
      stored() ??
      (matchMedia('(prefers-color-scheme: dark)').matches ? 'nacht' : 'tag')
    if (/[?&]embed=1(?=&|$)/.test(query)) root.classList.add('is-embed')
    // For screen captures: a fixed height unit, and everything that scrolls at its full length.
    const height = /[?&]vh=(\d+(?:\.\d+)?)(?=&|$)/.exec(query)?.[1]
    if (height && /[?&]shot=1(?=&|$)/.test(query)) root.style.setProperty('--vh', `${height}px`)
    if (/[?&]full=1(?=&|$)/.test(query)) root.classList.add('is-full')
  } catch {
    // The theme of the markup stays.
  }
})()

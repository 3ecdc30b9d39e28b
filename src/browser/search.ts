/** The parts of an address's query that the app reads. All are plain texts. */
export type SearchKey = 'lang' | 'theme' | 'embed' | 'id' | 'tab' | 'frage'
export type Search = { readonly [Key in SearchKey]?: string }

export const keptOnEveryAddress = ['lang', 'theme', 'embed'] as const satisfies readonly SearchKey[]
export const keptOnScreens = ['id', 'tab', 'frage'] as const satisfies readonly SearchKey[]

/** Those of the keys whose value is a text with something in it. */
export const pickSearch = (keys: readonly SearchKey[], search: Readonly<Record<string, unknown>>): Search =>
  Object.fromEntries(
    keys.flatMap((key) => {
      const value = search[key]
      return typeof value === 'string' && value !== '' ? [[key, value]] : []
    }),
  )

/**
 * The router's own reading turns `embed=1` into a number, which would get lost: values stay texts here. Of a part that
 * stands twice the first holds, as it does for the language and the theme.
 */
export function parseSearch(query: string): Record<string, string> {
  const parts = new URLSearchParams(query)
  return Object.fromEntries([...parts.keys()].map((key) => [key, parts.get(key) ?? '']))
}

export const stringifySearch = (search: Readonly<Record<string, unknown>>): string => {
  const query = new URLSearchParams()
  for (const [key, value] of Object.entries(search)) if (typeof value === 'string') query.set(key, value)
  const text = query.toString()
  return text === '' ? '' : `?${text}`
}

/** `/rechnung?id=inv-0147` as a path and its search. */
export function splitAddress(to: string): { readonly path: string; readonly search: Record<string, string> } {
  const at = to.indexOf('?')
  return at < 0 ? { path: to, search: {} } : { path: to.slice(0, at), search: parseSearch(to.slice(at)) }
}

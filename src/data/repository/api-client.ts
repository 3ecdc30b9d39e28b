interface Session {
  readonly name: string
  readonly workspaces: readonly { readonly id: string; readonly name: string }[]
}

export interface ProbeResult {
  readonly server: 'none' | 'reachable' | 'signedIn'
  readonly session: Session | null
}

interface ApiClientOptions {
  readonly origin?: string
  readonly timeoutMs?: number
  readonly fetch?: typeof fetch
}

const noServer: ProbeResult = { server: 'none', session: null }

const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null
const textOf = (value: unknown): string => (typeof value === 'string' ? value : '')

/** A server may answer in another shape: what is missing is empty, and never a failure. */
const sessionOf = (body: unknown): Session => {
  const { name, workspaces } = isRecord(body) ? body : {}
  return {
    name: textOf(name),
    workspaces: (Array.isArray(workspaces) ? workspaces : [])
      .filter(isRecord)
      .map((workspace) => ({ id: textOf(workspace.id), name: textOf(workspace.name) })),
  }
}

/** Asks the app's own server. Each request, its body included, ends at the time limit. */
export function createApiClient(options: ApiClientOptions = {}) {
  const origin = options.origin ?? globalThis.location?.origin ?? ''
  const timeoutMs = options.timeoutMs ?? 2500

  async function request<T>(path: string, read: (response: Response) => Promise<T>): Promise<T> {
    const abort = new AbortController()
    let timer: ReturnType<typeof setTimeout> | undefined
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => {
        abort.abort()
        reject(new Error('no answer in time'))
      }, timeoutMs)
    })
    const ask = options.fetch ?? fetch
    const answer = ask(`${origin}${path}`, { signal: abort.signal, credentials: 'same-origin' }).then(read)
    try {
      return await Promise.race([answer, late])
    } finally {
      clearTimeout(timer)
    }
  }

  const items = (path: string): Promise<readonly unknown[]> =>
    request(path, async (response) => {
      const body: unknown = response.ok ? await response.json() : null
      return isRecord(body) && Array.isArray(body.items) ? body.items : []
    }).catch(() => [])

  return {
    origin,

    /** Is there a server, and is somebody signed in? Never fails. */
    probe: (): Promise<ProbeResult> =>
      request('/v1/me', async (response): Promise<ProbeResult> => {
        if (response.status === 401) return { server: 'reachable', session: null }
        // A host that answers every path with the page is no server of ours.
        if (!response.ok || !response.headers.get('content-type')?.includes('json')) return noServer
        return { server: 'signedIn', session: sessionOf(await response.json()) }
      }).catch(() => noServer),

    documentTypes: () => items('/v1/catalog/document-types'),
    issuers: () => items('/v1/catalog/issuers'),
  }
}

export type ApiClient = ReturnType<typeof createApiClient>

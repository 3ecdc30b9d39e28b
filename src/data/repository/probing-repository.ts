import type { Stand } from '../records/stand'
import type { ApiClient, ProbeResult } from './api-client'
import { FixturesRepository, type RepositoryOptions } from './repository'

/** How long an answer of the server counts. */
const probeMs = 30_000

/** Also knows whether there is a server, and who is signed in there. */
export class ProbingRepository extends FixturesRepository {
  #last: { readonly startedAt: number; readonly answer: ProbeResult } | undefined

  constructor(
    readonly client: ApiClient,
    options: RepositoryOptions = {},
  ) {
    super(options)
  }

  async probe(): Promise<ProbeResult> {
    const startedAt = Date.now()
    if (this.#last && startedAt - this.#last.startedAt < probeMs) return this.#last.answer
    const answer = await this.client.probe()
    this.#last = { startedAt, answer }
    return answer
  }

  override async stand(): Promise<Stand> {
    const stand = await super.stand()
    const { server, session } = await this.probe()
    return { ...stand, server, origin: this.client.origin, ...(session && { account: session }) }
  }
}

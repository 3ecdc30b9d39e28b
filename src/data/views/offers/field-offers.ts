import { untakenSuggestions } from '../../records/figures'
import type { Job } from '../../records/jobs'
import type { Offer } from '../../records/offers'
import type { Stamp } from '../../values/dates'
import { descending } from '../../values/lists'
import { oncePerWorld } from '../once'

/** The drafts that somebody on site may go on with, the newest first. */
export const draftOffers = oncePerWorld((world): readonly Offer[] =>
  [...world.offers.values()].filter((offer) => offer.state === 'draft').toSorted(descending((offer) => offer.number)),
)

/** How many of an offer's lines were suggested, and how many of those were taken over. */
export function suggestedLines({ lines }: Offer): { readonly count: number; readonly taken: number } {
  const count = lines.filter((line) => line.suggestion).length
  return { count, taken: count - untakenSuggestions(lines).length }
}

/** A request that no offer answers yet. */
export interface OpenRequest {
  readonly job: Job
  /** When somebody from the firm looks at it on site. */
  readonly visitAt?: Stamp
}

export const openRequests = oncePerWorld((world): readonly OpenRequest[] => {
  const visits = [...world.appointments.values()].filter((appointment) => appointment.kind === 'site')
  return [...world.jobs.values()]
    .filter((job) => job.stage === 'request')
    .map((job) => {
      const visit = visits.find((appointment) => appointment.jobId === job.id)
      return { job, ...(visit && { visitAt: visit.at }) }
    })
})

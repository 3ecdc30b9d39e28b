/*
 * Gives the rack and the drop message their word keys for each lane, and the type check demands an
 * entry for every stage.
 */
import type { JobStage } from '../../data/records/jobs'
import type { jobsWords } from './jobs.i18n'

/**
 * Ties the entries to keys that exist in the English words.
 */
type Word = keyof (typeof jobsWords)['en']

/** How a lane is called, and what makes it true. */
export const laneWords = {
  request: { name: 'laneRequest', cause: 'byRequest' },
  offer: { name: 'laneOffer', cause: 'byOffer' },
  confirmed: { name: 'laneConfirmed', cause: 'byConfirmed' },
  inWork: { name: 'laneInWork', cause: 'byInWork' },
  invoiced: { name: 'laneInvoiced', cause: 'byInvoiced' },
  paid: { name: 'lanePaid', cause: 'byPaid' },
} as const satisfies Record<JobStage, { readonly name: Word; readonly cause: Word }>

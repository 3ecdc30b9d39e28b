import { useToast, useWords } from '@kavold/ui'
import { useGo } from '../../browser/links'
import { useRepository, useRun } from '../../data/react'
import type { JobStage } from '../../data/records/jobs'
import { type JobCard, jobLanes } from '../../data/views/jobs/job-board'
import { dropTarget } from './card-targets'
import { jobsWords } from './jobs.i18n'
import { laneWords } from './lane-words'

/** What a card does when it is pressed or held over another lane. It never moves by hand. */
export function useCardMoves() {
  const t = useWords(jobsWords)
  const repository = useRepository()
  const run = useRun()
  const toast = useToast()
  const go = useGo()

  async function startOffer({ job, customer }: JobCard) {
    const offer = await run(({ commands }) => commands.jobs.startOffer(job.id), {
      say: t('offerSaid', { customer: customer?.name }),
    })
    if (offer) go({ to: '/angebot', search: { id: offer.id } })
  }

  async function moveTo(lane: JobStage, jobId: string) {
    // The world may have gone on while the card was held.
    const lanes = jobLanes(await repository.snapshot())
    const card = lanes.flatMap(({ cards }) => cards).find(({ job }) => job.id === jobId)
    if (!card) return
    const target = dropTarget(card, lane)
    const { name, cause } = laneWords[lane]
    toast(t(target ? 'dropOpens' : 'dropWhy', { lane: t(name), by: t(cause) }))
    if (target === 'startOffer') void startOffer(card)
    else if (target) go({ to: target.to, ...(target.id && { search: { id: target.id } }) })
  }

  return { startOffer, moveTo }
}

import { classNames, Link, useWords } from '@kavold/ui'
import { type DragEvent, type ReactNode, useState } from 'react'
import { useFormat } from '../../blocks/format'
import type { JobStage } from '../../data/records/jobs'
import type { World } from '../../data/records/world'
import { type JobLane, jobLanes } from '../../data/views/jobs/job-board'
import { JobCardTile } from './job-card-tile'
import { jobsWords } from './jobs.i18n'
import { laneWords } from './lane-words'
import { useCardMoves } from './use-card-moves'
import './jobs-rack.css'

/** A column for each step, and the jobs as cards in it. All heads come first, so that they stand in one row. */
export function JobsRack({ world }: { readonly world: World }) {
  const t = useWords(jobsWords)
  const { startOffer, moveTo, moveBeside } = useCardMoves()
  const lanes = jobLanes(world)
  const month = useFormat().date(`${world.archive.paidInMonth.month}-01`, 'monthName')
  return (
    <div className="steckwrap">
      <div className="steck pipe" role="group" aria-label={t('stripLabel')}>
        {lanes.map((lane) => (
          <div key={lane.stage} className="sh">
            {t(laneWords[lane.stage].name)}
            <LaneFigures lane={lane} month={month} />
          </div>
        ))}
        {lanes.map((lane) => (
          <LaneSlot key={lane.stage} onDropCard={(jobId) => void moveTo(lane.stage, jobId)}>
            {lane.stage === 'request' && lane.cards.length === 0 && <p className="small muted">{t('emptyRequest')}</p>}
            {lane.shown.map((card) => (
              <JobCardTile key={card.job.id} card={card} onStartOffer={startOffer} onMove={moveBeside} />
            ))}
            <LaneRest lane={lane} month={month} />
          </LaneSlot>
        ))}
      </div>
    </div>
  )
}

interface LaneProps {
  readonly lane: JobLane
  /** The month whose paid invoices the last lane counts. */
  readonly month: string
}

function LaneFigures({ lane: { stage, count: n, cents }, month }: LaneProps) {
  const t = useWords(jobsWords)
  const format = useFormat()
  const texts: Partial<Record<JobStage, string>> = {
    request: t('headCards', { n }),
    paid: t('headPaid', { n, month }),
  }
  return <small>{texts[stage] ?? t('headSum', { n, sum: format.money(cents) })}</small>
}

/** The way to the invoices that have no card in view. */
function LaneRest({ lane: { stage, more: n }, month }: LaneProps) {
  const t = useWords(jobsWords)
  if (n === 0 || (stage !== 'invoiced' && stage !== 'paid')) return null
  return stage === 'invoiced' ? (
    <Link className="small linkbtn" to="/rechnungen">
      {t('moreInvoices', { n })}
    </Link>
  ) : (
    <Link className="small linkbtn" to="/monat">
      {t('morePaid', { n, month })}
    </Link>
  )
}

/** Takes every card that is held over it. */
function LaneSlot({
  onDropCard,
  children,
}: {
  readonly onDropCard: (jobId: string) => void
  readonly children: ReactNode
}) {
  const [isOver, setOver] = useState(false)
  const drop = (event: DragEvent) => {
    event.preventDefault()
    setOver(false)
    onDropCard(event.dataTransfer.getData('text/plain'))
  }
  const leave = (event: DragEvent<HTMLElement>) => {
    // Passing over a card inside the lane leaves the lane's own ground, not the lane.
    if (!(event.relatedTarget instanceof Node && event.currentTarget.contains(event.relatedTarget))) setOver(false)
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the cards have a key that does the same
    <div
      className={classNames('lane', isOver && 'is-over')}
      onDragOver={(event) => {
        event.preventDefault()
        setOver(true)
      }}
      onDragLeave={leave}
      onDrop={drop}
    >
      {children}
    </div>
  )
}

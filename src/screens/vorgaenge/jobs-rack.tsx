/*
 * Draws the lanes with their cards and joins the ways to carry one: mouse and keyboard through
 * useCarriedCard, touch through useFinger. All of them write the lane they are over into one
 * shared state, which highlights that lane and is announced to screen readers, and all of them end
 * in moveTo. The lanes are derived from the world on each render, so a drop by itself doesn't
 * shift a card.
 */
import { classNames, Link, useWords } from '@kavold/ui'
import { useRef } from 'react'
import { useTexts } from '../../blocks/format'
import { useSearchId } from '../../browser/selection'
import type { JobStage } from '../../data/records/jobs'
import type { World } from '../../data/records/world'
import { type JobLane, jobLanes } from '../../data/views/jobs/job-board'
import { JobCardTile } from './job-card-tile'
import { jobsWords } from './jobs.i18n'
import { laneWords } from './lane-words'
import { useCardMoves } from './use-card-moves'
import { useCarriedCard } from './use-carried-card'
import { useFinger } from './use-finger'
import './jobs-rack.css'

/** A column for each step, and the jobs as cards in it. All heads come first, so that they stand in one row. */
export function JobsRack({ world }: { readonly world: World }) {
  const { t, format } = useTexts(jobsWords)
  // startOffer answers a press on a request, moveTo a drop on a lane.
  const { startOffer, moveTo } = useCardMoves()
  const { over, setOver, cardProps, laneProps } = useCarriedCard(moveTo)
  const rack = useRef<HTMLDivElement>(null)
  // Touch finds lanes by their data-lane attribute. Heads and columns both carry it, so a finger
  // may also drop a card on a head.
  useFinger(rack, { onOver: setOver, onDrop: moveTo })
  // Compared with the id of each job below, to mark the card that the address names.
  const namedId = useSearchId('')
  const lanes = jobLanes(world)
  // The month comes from the archive and not from today's date, so that the words match the
  // invoices counted.
  const month = format.monthName(world.archive.paidInMonth.month)
  return (
    <div className="steckwrap">
      <div ref={rack} className="steck pipe" role="group" aria-label={t('stripLabel')}>
        {lanes.map((lane) => (
          <div key={lane.stage} className="sh" data-lane={lane.stage}>
            {t(laneWords[lane.stage].name)}
            <LaneFigures lane={lane} month={month} />
          </div>
        ))}
        {lanes.map((lane) => (
          <div
            key={lane.stage}
            className={classNames('lane', lane.stage === over && 'is-over')}
            role="group"
            aria-label={t(laneWords[lane.stage].name)}
            data-lane={lane.stage}
            {...laneProps(lane.stage)}
          >
            {lane.stage === 'request' && lane.cards.length === 0 && <p className="small muted">{t('emptyRequest')}</p>}
            {lane.shown.map((card) => (
              <JobCardTile
                key={card.job.id}
                card={card}
                isNamed={card.job.id === namedId}
                onStartOffer={startOffer}
                carry={cardProps}
              />
            ))}
            <LaneRest lane={lane} month={month} />
          </div>
        ))}
      </div>
      <span className="vh" aria-live="polite">
        {over && t(laneWords[over].name)}
      </span>
    </div>
  )
}

interface LaneProps {
  readonly lane: JobLane
  /** The month whose paid invoices the last lane counts. */
  readonly month: string
}

/**
 * The small print in the head of a lane.
 */
function LaneFigures({ lane: { stage, count: n, cents }, month }: LaneProps) {
  const { t, format } = useTexts(jobsWords)
  // Only these two lanes have a text of their own, the others fall back to count and sum. The paid
  // lane names its month instead of a sum.
  const texts: Partial<Record<JobStage, string>> = {
    request: t('headCards', { n }),
    paid: t('headPaid', { n, month }),
  }
  return <small>{texts[stage] ?? t('headSum', { n, sum: format.money(cents) })}</small>
}

/** The way to the invoices that have no card in view. */
function LaneRest({ lane: { stage, more: n }, month }: LaneProps) {
  const t = useWords(jobsWords)
  // With 4 more, the invoiced lane links to the invoices and the paid lane to the month. Other
  // lanes show nothing here, even if they hold cards back.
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

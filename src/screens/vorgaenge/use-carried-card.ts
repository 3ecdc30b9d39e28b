/*
 * Tracks the lane that a carried card is over and reports the drop. Cards and lanes each spread
 * their own set of handlers. The mouse passes the job's id through the drag data, while the
 * keyboard handlers know it from their card. The setter is returned as well, so that touch can
 * share the state.
 */
import { type DragEvent, type KeyboardEvent, useState } from 'react'
import { type JobStage, jobStages } from '../../data/records/jobs'
import type { JobCard } from '../../data/views/jobs/job-board'

type Drop = (lane: JobStage, jobId: string) => void

/** Carries a card over the lanes with the mouse or the keyboard: Shift holds it, the arrows move it, letting go drops it. */
export function useCarriedCard(onDrop: Drop) {
  // Undefined while no card is over a lane.
  const [over, setOver] = useState<JobStage>()
  const letGo = () => setOver(undefined)

  const cardProps = ({ job }: JobCard) => ({
    draggable: true,
    'aria-keyshortcuts': 'Shift+ArrowLeft Shift+ArrowRight',
    onDragStart: (event: DragEvent) => {
      event.dataTransfer.setData('text/plain', job.id)
      event.dataTransfer.effectAllowed = 'move'
    },
    onDragEnd: letGo,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Escape') letGo()
      if (!event.shiftKey || (event.key !== 'ArrowLeft' && event.key !== 'ArrowRight')) return
      event.preventDefault()
      const step = event.key === 'ArrowRight' ? 1 : -1
      // The first press counts from the card's own lane. Past either end the lookup gives
      // undefined and the lane stays: from index 0, a step left asks for -1.
      setOver((lane = job.stage) => jobStages[jobStages.indexOf(lane) + step] ?? lane)
    },
    onKeyUp: (event: KeyboardEvent) => {
      // Shift released without an arrow before it, or after Escape, drops nothing.
      if (event.key !== 'Shift' || !over) return
      // Clearing the state takes effect with the next render, so over still holds the lane for the
      // drop.
      letGo()
      onDrop(over, job.id)
    },
    onBlur: letGo,
  })

  const laneProps = (lane: JobStage) => ({
    onDragOver: (event: DragEvent) => {
      // Browsers allow a drop only where the default of dragover is prevented.
      event.preventDefault()
      setOver(lane)
    },
    onDragLeave: ({ currentTarget, relatedTarget }: DragEvent) => {
      // Passing over a card inside the lane doesn't leave it.
      if (!(relatedTarget instanceof Node && currentTarget.contains(relatedTarget))) letGo()
    },
    onDrop: (event: DragEvent) => {
      event.preventDefault()
      letGo()
      onDrop(lane, event.dataTransfer.getData('text/plain'))
    },
  })

  return { over, setOver, cardProps, laneProps }
}

export type CarriedCard = ReturnType<typeof useCarriedCard>

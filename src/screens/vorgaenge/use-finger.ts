import { type RefObject, useEffect, useEffectEvent } from 'react'
import { type JobStage, jobStages } from '../../data/records/jobs'

/** So long a finger rests on a card before it holds it. One that moves sooner scrolls. */
const holdMs = 350
const slack = 10
/** Near the window's edge the page scrolls on under the card. */
const edge = 96

interface Finger {
  readonly onOver: (lane: JobStage | undefined) => void
  readonly onDrop: (lane: JobStage, jobId: string) => void
}

const laneAt = (x: number, y: number): JobStage | undefined => {
  const lane = document.elementFromPoint(x, y)?.closest<HTMLElement>('[data-lane]')?.dataset.lane
  return jobStages.find((stage) => stage === lane)
}

/** Carries a card with a finger, for which browsers know no dragging of their own. */
export function useFinger(rack: RefObject<HTMLElement | null>, finger: Finger) {
  const onOver = useEffectEvent(finger.onOver)
  const onDrop = useEffectEvent(finger.onDrop)
  useEffect(() => {
    const element = rack.current
    if (!element) return
    let card: HTMLElement | undefined
    let start = { x: 0, y: 0 }
    let at = start
    let over: JobStage | undefined
    let resting: ReturnType<typeof setTimeout> | undefined
    let frame = 0

    /** A card that never left its place is only pressed. */
    const isCarried = () => card && Math.hypot(at.x - start.x, at.y + scrollY - start.y) > slack
    const follow = () => {
      if (!card) return
      const pull = at.y < edge ? at.y - edge : Math.max(0, at.y - innerHeight + edge)
      if (isCarried()) scrollBy(0, pull / 12)
      card.style.translate = `${at.x - start.x}px ${at.y + scrollY - start.y}px`
      const lane = laneAt(at.x, at.y)
      if (lane !== over) onOver(lane)
      over = lane
      frame = requestAnimationFrame(follow)
    }
    const letGo = () => {
      clearTimeout(resting)
      cancelAnimationFrame(frame)
      card?.style.removeProperty('translate')
      card?.classList.remove('is-held')
      card = undefined
      over = undefined
      onOver(undefined)
    }
    const touch = ({ target, touches }: TouchEvent) => {
      letGo()
      const [first, second] = touches
      const touched = target instanceof Element ? target.closest<HTMLElement>('[data-job]') : null
      if (!first || second || !touched) return
      at = { x: first.clientX, y: first.clientY }
      start = { x: at.x, y: at.y + scrollY }
      resting = setTimeout(() => {
        card = touched
        card.classList.add('is-held')
        follow()
      }, holdMs)
    }
    const move = (event: TouchEvent) => {
      const [first] = event.touches
      if (!first) return
      if (card) {
        event.preventDefault()
        at = { x: first.clientX, y: first.clientY }
      } else if (Math.hypot(first.clientX - at.x, first.clientY - at.y) > slack) clearTimeout(resting)
    }
    const lift = (event: TouchEvent) => {
      const jobId = card?.dataset.job
      const lane = over
      const wasCarried = isCarried()
      letGo()
      if (!wasCarried) return
      event.preventDefault()
      if (jobId && lane) onDrop(lane, jobId)
    }
    // Where a long press has a menu or a drag of its own, the card is in the hand already.
    const keep = (event: Event) => card && event.preventDefault()

    const listening = new AbortController()
    const { signal } = listening
    element.addEventListener('touchstart', touch, { signal, passive: true })
    element.addEventListener('touchmove', move, { signal, passive: false })
    element.addEventListener('touchend', lift, { signal, passive: false })
    element.addEventListener('touchcancel', letGo, { signal })
    element.addEventListener('contextmenu', keep, { signal })
    element.addEventListener('dragstart', keep, { signal })
    return () => {
      listening.abort()
      letGo()
    }
  }, [rack])
}

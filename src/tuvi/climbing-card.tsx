/*
 * Shows a question that is still being worked on, as a ladder and a list of three steps. The phase
 * decides the wording: until it is `climbed` the rules are running and the other steps come next;
 * afterwards the rules have found nothing and the models are named as not connected. The time
 * passed is counted in a component of its own.
 */
import { Ladder, SlipStep, type SlipStepState, useWords } from '@kavold/ui'
import { useEffect, useState } from 'react'
import { useTexts } from '../blocks/format'
import { askWords } from './ask.i18n'
import './answer-card.css'
import type { PendingQuestion } from './use-ask'

/** The question while it climbs the ladder: rules first, then the models that aren't connected. */
export function ClimbingCard({ pending: { question, phase, started } }: { readonly pending: PendingQuestion }) {
  const t = useWords(askWords)
  const climbed = phase === 'climbed'
  const notConnected = t('rungNotConnected')
  // These states hold only until the climb is over; after that the list below shows each step as
  // `unk`.
  const steps = [
    { title: t('rung_rules'), state: 'run', word: climbed ? t('rungNoRule') : t('ladderRunning') },
    { title: t('rung_check'), state: 'none', word: climbed ? notConnected : t('ladderNext') },
    { title: t('rung_language'), state: 'none', word: climbed ? notConnected : t('ladderNext') },
  ] as const satisfies readonly { readonly state: SlipStepState; readonly [Key: string]: string }[]
  return (
    <div className="answer climbing" role="group" aria-busy="true" aria-label={t('ladderLabel')}>
      <p className="answer-q">{question}</p>
      <Ladder rung={climbed ? 2 : 0}>
        <b>{t(climbed ? 'rung_language' : 'rung_rules')}</b>: {climbed ? notConnected : t('ladderRunning')}
      </Ladder>
      <ol className="slip-steps">
        {steps.map(({ title, state, word }) => (
          <SlipStep key={title} title={title} state={climbed ? 'unk' : state} word={word} />
        ))}
      </ol>
      <p className="answer-foot">
        <Elapsed since={started} />
        {climbed && t('ladderHonest')}
      </p>
    </div>
  )
}

/** Ticks by itself, so that nothing around it is drawn again. */
function Elapsed({ since }: { readonly since: number }) {
  const { t, format } = useTexts(askWords)
  // Starting from `since` makes the first drawing show zero, whatever the clock says.
  const [now, setNow] = useState(since)
  useEffect(() => {
    // Ten ticks a second match the tenths shown. Without the cleanup the interval would run on
    // after the card is gone.
    const clock = setInterval(() => setNow(Date.now()), 100)
    return () => clearInterval(clock)
  }, [])
  // The clock can be set back, so a negative span counts as zero. After 1,240 ms this gives 12
  // tenths, and 1,200 goes to the formatter.
  const tenths = Math.round(Math.max(0, now - since) / 100)
  return <span aria-hidden="true">{t('ladderElapsed', { s: format.hoursShort(tenths * 100) })}</span>
}

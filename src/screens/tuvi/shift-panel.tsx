/*
 * Shows a list of events under a heading and a cost line, or a short notice when the list is
 * empty. The events come out of the world through the todayShift view, and the title of each row
 * comes from a word key built from the event's kind. The body of a row goes through eventText,
 * which fills in names and numbers for runs and uses a fixed text for the other kinds.
 */
import { Link, PlateNote, Timeline, TimelineRow } from '@kavold/ui'
import { memo } from 'react'
import { type Format, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import { stampClock } from '../../data/values/dates'
import { type ShiftEvent, todayShift } from '../../data/views/tuvi/shift'
import { type PageTranslator, tuviPageWords } from '../../tuvi/page.i18n'
import { runName } from '../../tuvi/runs/run-texts'

/** What the assistant did today, and that it cost nothing. */
export const ShiftPanel = memo(function ShiftPanel() {
  // The component takes no props, so under memo a new render of its parent does not redraw it;
  // changes reach it through these hooks.
  const { t, format } = useTexts(tuviPageWords)
  const events = useWorld(todayShift)
  // Rows are keyed by their position, so when the list changes React updates the rows in place
  // instead of moving them.
  return (
    <>
      <h2>{t('shiftTitle')}</h2>
      <p className="sub">
        {t('shiftSub')} <Link to="/pruefhilfe">{t('shiftCost', { cost: format.money(0) })}</Link>
      </p>
      {events.length === 0 ? (
        <p className="small muted">{t('shiftNone')}</p>
      ) : (
        <>
          <Timeline label={t('shiftLabel')}>
            {events.map((event, place) => (
              <TimelineRow key={place} when={stampClock(event.at)} s={event.s} title={t(`shift_${event.kind}`)}>
                {eventText(event, t, format)}
              </TimelineRow>
            ))}
          </Timeline>
          <PlateNote>{t('shiftNote', { n: events.length })}</PlateNote>
        </>
      )}
    </>
  )
})

function eventText(event: ShiftEvent, t: PageTranslator, format: Format): string {
  // Leaving early here also narrows the type: run and progress can be read below because the kind
  // is then known to be 'run'.
  if (event.kind !== 'run') return t(`shift_${event.kind}Text`)
  const { waiting, done, total } = event.progress
  // While something is waiting the text is shift_runText, with nothing waiting it is
  // shift_runTextDone. Both get the same values, so either wording may use name, done and total.
  return t(waiting ? 'shift_runText' : 'shift_runTextDone', { name: runName(event.run, t, format), done, total })
}

/*
 * Offers a button that collects the coming events from the world, writes them as iCalendar text,
 * hands that to the browser as a download and reports the result in a toast.
 */
import { Button, Panel, useToast } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { downloadFile } from '../../browser/download'
import { useWorld } from '../../data/react'
import { collectCalendarEvents } from '../../data/views/day/calendar-events'
import { writeCalendarFile } from './calendar-file'
import { noticeSettingsWords } from './notice-settings.i18n'

/** The coming deadlines as a file for the person's own calendar. */
export function CalendarPanel() {
  const { t, format } = useTexts(noticeSettingsWords)
  const toast = useToast()
  const world = useWorld()
  const load = () => {
    const texts = {
      icsDue: t('icsDue'),
      icsOfferEnds: t('icsOfferEnds'),
      icsPaperEnds: t('icsPaperEnds'),
      icsAppointment: t('icsAppointment'),
      icsAppointmentPlain: t('icsAppointmentPlain'),
    }
    const events = collectCalendarEvents(world, texts, ({ title }) => format.text(title))
    // With no events the toast is all that happens; without this return the person would get a
    // calendar file with nothing in it.
    if (events.length === 0) return toast(t('calendarNone'))
    // The world's own time goes in as the writing time, so the text follows from the world and the
    // language alone.
    downloadFile(t('calendarFile'), 'text/calendar', writeCalendarFile(events, world.now))
    toast(t('calendarLoaded', { n: events.length }))
  }
  return (
    <Panel title={t('calendarTitle')}>
      <p className="small">{t('calendarText')}</p>
      <div className="actions">
        <Button sm icon="calendar" onClick={load}>
          {t('calendarLoad')}
        </Button>
      </div>
    </Panel>
  )
}

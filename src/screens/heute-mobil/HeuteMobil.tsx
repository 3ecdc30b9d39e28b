/*
 * Lays out the phone page of the day in a FieldShell, with the camera button as its primary
 * action. Everything shown is read from one world: the views choose the ringing rows, the
 * appointments and the letter, and the rows get the world passed on to look up their own records.
 * Both boards stay when their list is empty and show a sentence instead of rows.
 */
import { Board, BoardHead, BoardMore, BoardRows, Button } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { usePerson, useWorld } from '../../data/react'
import { stampDate } from '../../data/values/dates'
import { nextAppointments, phoneRingingRows } from '../../data/views/day/phone-day'
import { newestMorningLetter } from '../../data/views/tuvi/messages'
import { FieldShell } from '../../shell/field-shell'
import { MorningLetterCompact } from '../../tuvi/messages/morning-letter'
import { AppointmentRow } from './appointment-row'
import { RingRow } from './ring-row'
import { todayWords } from './today.i18n'

/** What matters between two jobs: four things that ring, the next two dates, and the camera under the thumb. */
export default function HeuteMobil() {
  const { t, format } = useTexts(todayWords)
  const world = useWorld()
  // The lookup can miss, which is why the name below is read with an optional chain.
  const person = world.people.get(usePerson())
  // Which rows ring, and in what order, is settled in the view. The number in the board's head is
  // the length of this same list, so it counts what is shown and nothing beyond it.
  const rows = phoneRingingRows(world)
  const appointments = nextAppointments(world)
  // There may be none, and then nothing takes its place, unlike the boards.
  const letter = newestMorningLetter(world)
  const day = format.date(stampDate(world.now), 'weekday')
  return (
    <FieldShell
      appbar={{
        title: t('title'),
        sub: t('sub', { day, name: person?.name }),
        tools: (
          <Button kind="quiet" sm icon="building" to="/start">
            {t('office')}
          </Button>
        ),
      }}
      primary={
        <Button kind="primary" block icon="camera" to="/beleg-mobil">
          {t('photo')}
        </Button>
      }
    >
      <Board rows>
        <BoardHead title={t('ringsTitle')} sub={t('ringsSub')} no={rows.length} />
        {rows.length === 0 ? (
          <BoardMore>{t('ringsEmpty')}</BoardMore>
        ) : (
          <BoardRows>
            {rows.map((row) => (
              <RingRow key={row.id} row={row} world={world} />
            ))}
          </BoardRows>
        )}
      </Board>
      <Board rows>
        <BoardHead title={t('datesTitle')} sub={t('datesSub')} no={appointments.length} />
        {appointments.length === 0 ? (
          <BoardMore>{t('datesEmpty')}</BoardMore>
        ) : (
          <BoardRows>
            {appointments.map((appointment) => (
              <AppointmentRow key={appointment.id} appointment={appointment} world={world} />
            ))}
          </BoardRows>
        )}
      </Board>
      {letter && <MorningLetterCompact message={letter} />}
    </FieldShell>
  )
}

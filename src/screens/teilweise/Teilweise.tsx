/*
 * Shows the account as read up to one day, with a row for each day that statementDays returns.
 * That one day, readUntil, drives the headline, the example line, the rows and the note on the
 * balance. The kind of each day then picks its row, and only days that were read have a count of
 * lines to put into words.
 */
import { Board, BoardHead, BoardRows, Button, MainHead, PlateNote, Row, type Translator, useToast } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import { SpecimenLine } from '../../blocks/specimen'
import { useSearchId } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { addDays, isCivilDate, stampDate } from '../../data/values/dates'
import { type StatementDay, statementDays } from '../../data/views/bank/statement-days'
import { Work } from '../../shell/work'
import { partialScreenWords } from './teilweise.i18n'

/** The business account when the bank has delivered only up to some day. */
export default function Teilweise() {
  const { t, format } = useTexts(partialScreenWords)
  const toast = useToast()
  const world = useWorld()
  const today = stampDate(world.now)
  const asked = useSearchId('')
  // The form is checked first, because comparing as text only works between civil dates. The day
  // must lie before today: if today is 2026-10-05, asking for that same day falls back to
  // 2026-10-02, just as no date does.
  const readUntil = isCivilDate(asked) && asked < today ? asked : addDays(today, -3)
  const until = format.date(readUntil, 'long')
  const days = statementDays(world, readUntil)
  const missingDays = days.filter((day) => day.kind === 'missing').map((day) => format.date(day.date))
  // With no missing day this is undefined, and the headline then leaves out the text built on the
  // next line. One missing day is named alone, two or more become a list.
  const [day, ...others] = missingDays
  const missing = others.length === 0 ? t('missingDay', { day }) : t('missingDays', { days: format.list(missingDays) })
  const title = format.text(world.account.name)
  return (
    <Work here={title}>
      <MainHead
        title={title}
        sub={day ? t('sub', { until, missing }) : t('subOnly', { until })}
        actions={<Button onClick={() => toast(t('againSaid'))}>{t('again')}</Button>}
      />
      <div className="stack">
        <SpecimenLine>{t('example', { until })}</SpecimenLine>
        <Board>
          <BoardHead title={format.month(today)} sub={t('boardSub')} no={days.length} />
          <BoardRows>
            {days.map((day) => (
              <DayRow key={day.date} day={day} t={t} format={format} />
            ))}
          </BoardRows>
        </Board>
        <PlateNote>
          {t('note', { balance: format.money(world.account.balanceCents), until: format.date(readUntil) })}
        </PlateNote>
      </div>
    </Work>
  )
}

type PartialTranslator = Translator<(typeof partialScreenWords)['en']>

function DayRow({
  day,
  t,
  format,
}: {
  readonly day: StatementDay
  readonly t: PartialTranslator
  readonly format: Format
}) {
  const date = format.date(day.date, 'weekday')
  // There is no default, so a new kind of day needs its own case here or it gets no row.
  switch (day.kind) {
    case 'today':
      return <Row s="unk" title={t('today', { day: date })} meta={t('todayMeta')} val={t('unknown')} />
    case 'missing':
      return <Row s="stop" title={date} meta={t('missingMeta')} val={t('missing')} />
    case 'read':
      return <Row s="ok" title={date} meta={linesText(day, t)} val={t('read')} />
  }
}

/**
 * The type admits only read days, so the switch must have settled the kind before calling this.
 */
function linesText({ lines, waiting }: StatementDay & { readonly kind: 'read' }, t: PartialTranslator): string {
  if (lines === 0) return t('linesNone')
  if (lines === 1) return t(waiting === 0 ? 'linesOneMatched' : 'linesOneWaiting')
  // Five lines with two waiting give n as 5 and k as 2: n is the total, not the matched rest.
  return waiting === 0 ? t('linesAllMatched', { n: lines }) : t('linesWaiting', { n: lines, k: waiting })
}

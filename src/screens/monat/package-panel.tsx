/*
 * Shows the package for the tax adviser in one of two forms. Once a handover is recorded, the
 * panel displays that record: what went out, when, and when it was opened. Before that it lists
 * the package's parts, as drafts until the month is closed, and from then on with a button that
 * opens the handover overlay. That button depends on there being a current adviser; without one
 * the user is led to the team page.
 */
import { Board, BoardHead, BoardRows, Button, Row, useOverlay, useToast, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { MonthHandover } from '../../data/records/months'
import { adviserOf, isWithdrawn } from '../../data/records/people'
import { findThread } from '../../data/records/threads'
import { stampDate } from '../../data/values/dates'
import { lastAdviser } from '../../data/views/months/close'
import { monthWords } from './month.i18n'
import type { MonthProps } from './month-props'

/** What the tax adviser gets of a month, and who has got it. */
export function PackagePanel({ month, state, world }: MonthProps) {
  const t = useWords(monthWords)
  const { handedOver } = month
  const isClosed = month.state === 'closed'
  // Tested before anything else, so a recorded handover is shown whatever the month's state says.
  if (handedOver) {
    // Asks for the last adviser, not the current one, because access may have been withdrawn since
    // the handover; the subtitle has its own wording for that case.
    const reader = lastAdviser(world)
    // The name comes from the handover record and only the organisation from the person. Filtering
    // drops a missing organisation, so no stray comma is left behind.
    const who = [handedOver.to, reader?.guest?.organisation].filter(Boolean).join(', ')
    return (
      <Board rows>
        <BoardHead
          title={t('packTitleReady')}
          sub={t(reader && isWithdrawn(reader) ? 'packHandedOnce' : 'packHanded', { who })}
          no={3}
        />
        <HandedRows month={month} world={world} handedOver={handedOver} />
      </Board>
    )
  }
  const adviser = adviserOf(world)
  // Used only when the month is closed; a month that isn't gets the draft wording instead.
  const closedSub = adviser ? t('packReady', { adviser: adviser.name }) : t('packReadyNoAdviser')
  return (
    <Board rows>
      <BoardHead title={t('packTitle')} sub={isClosed ? closedSub : t('packDraft')} no={3} />
      <FileRows isReady={isClosed} state={state} />
      {isClosed && <HandOver month={month} world={world} />}
    </Board>
  )
}

/** The parts of the package. A closed month's could be loaded if a server made them. */
function FileRows({ isReady, state: { sums } }: { readonly isReady: boolean } & Pick<MonthProps, 'state'>) {
  const t = useWords(monthWords)
  const toast = useToast()
  // With 8 invoices and 5 receipts the first part reports 13 entries and the second 5. The titles
  // also serve as React keys for the rows, so they must differ from each other in every language.
  const files = [
    {
      title: t('packDatev'),
      meta: t('packDatevMeta', { n: sums.invoiceCount + sums.receiptCount }),
      load: t('download'),
    },
    { title: t('packReceipts'), meta: t('packReceiptsMeta', { n: sums.receiptCount }), load: t('downloadZip') },
    { title: t('packList'), meta: t('packListMeta'), load: t('downloadPdf') },
  ]
  return (
    <BoardRows className="month-files">
      {files.map(({ title, meta, load }) => (
        <Row
          key={title}
          s={isReady ? 'ok' : 'none'}
          title={title}
          meta={meta}
          state={t(isReady ? 'stateReady' : 'stateDraft')}
          actions={
            <Button sm disabled={!isReady} onClick={() => toast(t('downloadSaid'))}>
              {load}
            </Button>
          }
        />
      ))}
    </BoardRows>
  )
}

/**
 * The handover is passed on its own because the caller has already checked that it exists, which
 * spares a second test here.
 */
interface HandedRowsProps extends Pick<MonthProps, 'month' | 'world'> {
  readonly handedOver: MonthHandover
}

function HandedRows({ month, world, handedOver }: HandedRowsProps) {
  const { t, format } = useTexts(monthWords)
  const toast = useToast()
  // Counts and pages are those stored with the handover, not the month's present sums, so the row
  // goes on describing what was handed over.
  const { to: adviser, at, opened, bookings, files, pages } = handedOver
  // The stamp holds date and time together; the date is taken out of it here, while the time is
  // formatted from the whole stamp.
  const date = format.date(stampDate(at))
  // There may be no conversation about this month, in which case the log row has no button.
  const thread = findThread(world.threads, 'month', month.id)
  const again = () => toast(t('downloadSaid'))
  return (
    <BoardRows className="month-files">
      <Row
        s="ok"
        title={[t('packDatev'), t('packReceipts'), t('packList')].join(', ')}
        meta={t('handedMeta', { bookings, files, pages })}
        state={t('handedState', { date, time: format.time(at) })}
        actions={
          <Button sm onClick={again}>
            {t('download')}
          </Button>
        }
      />
      <Row
        s="none"
        title={t('readLog')}
        meta={
          opened.length === 0
            ? t('readLogNone')
            : t('readLogMeta', { dates: format.list(opened.map(format.stamp)), adviser })
        }
        actions={
          thread && (
            <Button sm to={`/gespraeche?id=${thread.id}`}>
              {t('toTalk')}
            </Button>
          )
        }
      />
    </BoardRows>
  )
}

/**
 * Covers three cases. With a current adviser the button names them and opens the overlay. With
 * only a former one it is disabled, says that access is missing, and a second button leads to that
 * person's entry. With neither it is disabled too, and the second button leads to the team page as
 * a whole.
 */
function HandOver({ month, world }: Pick<MonthProps, 'month' | 'world'>) {
  const t = useWords(monthWords)
  const { open } = useOverlay()
  const adviser = adviserOf(world)
  // Looked up only when there is no current adviser, so a value here means that a former one
  // exists.
  const withdrawn = adviser ? undefined : lastAdviser(world)
  return (
    <div className="decide">
      <div className="acts">
        <Button
          kind="primary"
          icon="share"
          disabled={adviser === undefined}
          onClick={() => open('ov-paket', { month: month.id })}
        >
          {adviser ? t('handOver', { adviser: adviser.name }) : t(withdrawn ? 'handOverNoAccess' : 'handOverNone')}
        </Button>
        {!adviser && <Button to={withdrawn ? `/team?id=${withdrawn.id}` : '/team'}>{t('toTeam')}</Button>}
      </div>
    </div>
  )
}

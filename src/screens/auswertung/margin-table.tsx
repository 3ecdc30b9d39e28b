/*
 * Shows jobs with their planned and achieved figures, as far as the viewer's rights allow. The
 * right to see margins is checked first; without it a board with a notice stands in, and the
 * component that calls jobMargins is not rendered. With it, each JobMargin becomes one row: a cell
 * for the job, its invoices, status and deviation, then five figure cells. Amounts arrive as
 * cents, some of them null, and the row turns null into undefined, which the figure cell shows as
 * the word for unknown.
 */
import { Board, BoardHead, BoardMore, LongLedger, StatusLight, useRowIndex, useWords } from '@kavold/ui'
import { Fragment, type ReactNode } from 'react'
import { useTexts } from '../../blocks/format'
import { RecordLink } from '../../browser/links'
import { useRights } from '../../data/react'
import type { World } from '../../data/records/world'
import { type JobMargin, jobMargins } from '../../data/views/jobs/job-margins'
import { marginDeviation } from './margin-deviation'
import { resultsWords } from './results.i18n'

/** The jobs beside their plans, for those who may see margins. */
export function MarginTable({ world }: { readonly world: World }) {
  const t = useWords(resultsWords)
  const { seeMargins } = useRights()
  return seeMargins ? (
    <Margins world={world} />
  ) : (
    <Board>
      <BoardHead title={t('planTitle')} />
      <BoardMore>{t('planHidden')}</BoardMore>
    </Board>
  )
}

function Margins({ world }: { readonly world: World }) {
  const { t, format } = useTexts(resultsWords)
  // An empty list leaves the ledger out and swaps the closing note for planEmpty; the head is
  // still given its count of 0.
  const margins = jobMargins(world)
  const cost = format.money(world.workspace.hourCostCents)
  // The order sets the column heads and must match the order of the FigureCells in MarginRow,
  // since nothing else ties a figure to its head. The const assertion keeps the entries as literal
  // word keys for t.
  const figures = ['colRevenue', 'colHours', 'colMaterial', 'colPlanned', 'colAchieved'] as const
  return (
    <Board>
      <BoardHead title={t('planTitle')} sub={t('planSub', { cost })} no={margins.length} />
      {margins.length > 0 && (
        <LongLedger
          folds={false}
          className="margins"
          label={t('tableLabel')}
          columns={[t('colJob'), ...figures.map((column) => ({ end: t(column) }))]}
          items={margins.map((margin) => ({ id: margin.job.id, margin }))}
        >
          {({ margin }) => <MarginRow margin={margin} />}
        </LongLedger>
      )}
      <BoardMore>{t(margins.length > 0 ? 'planNote' : 'planEmpty')}</BoardMore>
    </Board>
  )
}

function MarginRow({ margin }: { readonly margin: JobMargin }) {
  const { t, format } = useTexts(resultsWords)
  // Tests for null and not for falsiness, so 0 cents is still formatted as an amount, while null
  // becomes the undefined that FigureCell expects.
  const money = (cents: number | null) => (cents === null ? undefined : format.money(cents))
  const { plannedPermille } = margin
  return (
    <tr aria-rowindex={useRowIndex()}>
      <JobCell margin={margin} />
      <FigureCell label={t('colRevenue')} value={money(margin.revenueNetCents)} />
      <FigureCell label={t('colHours')} value={format.hoursShort(margin.hoursMilli)}>
        {t('planned', { value: format.hoursShort(margin.plannedHoursMilli) })}
      </FigureCell>
      <FigureCell label={t('colMaterial')} value={money(margin.materialCents)}>
        {t('planned', { value: money(margin.plannedMaterialCents) })}
      </FigureCell>
      <FigureCell label={t('colPlanned')} value={money(margin.plannedMarginCents)}>
        {format.permille(plannedPermille, t('unknownNoOrder'))}
      </FigureCell>
      <FigureCell label={t('colAchieved')} value={money(margin.achievedMarginCents)}>
        {margin.achievedMarginCents === null
          ? t(whyUnknown(margin))
          : format.permille(margin.achievedPermille, t('unknown'))}
      </FigureCell>
    </tr>
  )
}

/**
 * Picks the word key for a null achieved margin. Missing revenue wins over the status: null with
 * underWay gives unknownNoOrder, 120000 with underWay gives unknownRunning, and 120000 with paid
 * gives unknownMissing.
 */
function whyUnknown({ revenueNetCents, status }: JobMargin) {
  if (revenueNetCents === null) return 'unknownNoOrder'
  return status === 'underWay' ? 'unknownRunning' : 'unknownMissing'
}

const lightWords = { ok: 'lightOk', wait: 'lightWait', unk: 'lightUnk' } as const
const statusWords = {
  paid: 'statusPaid',
  overdue: 'statusOverdue',
  open: 'statusOpen',
  underWay: 'statusUnderWay',
  cancelled: 'statusCancelled',
} as const

/**
 * Each invoice number is followed by a comma, and the status word closes the list, so no comma is
 * left hanging: two invoices read "first, second, status". Without invoices the status stands
 * alone, and without a customer the title does.
 */
function JobCell({ margin }: { readonly margin: JobMargin }) {
  const { t, format } = useTexts(resultsWords)
  const { job, customer, invoices, light, status } = margin
  const title = format.text(margin.title)
  // An empty string means there is nothing to report; the check below then drops the leading full
  // stop too.
  const deviation = marginDeviation(margin, t, format)
  return (
    <td>
      <span className="cellw">
        <StatusLight s={light} size="s" word={t(lightWords[light])} />
        <RecordLink to="/vorgaenge" id={job.id}>
          <b>{customer ? `${customer.name}, ${title}` : title}</b>
        </RecordLink>
      </span>
      <small>
        {invoices.map(({ id, number }) => (
          <Fragment key={id}>
            <RecordLink to="/rechnung" id={id} className="whole">
              {number}
            </RecordLink>
            {', '}
          </Fragment>
        ))}
        {t(statusWords[status])}
        {deviation !== '' && `. ${deviation}`}
      </small>
    </td>
  )
}

interface FigureCellProps {
  /** Names the figure where the table has folded and shows no heads. */
  readonly label: string
  /**
   * Required even when unknown, so a caller has to pass undefined knowingly.
   */
  readonly value: string | undefined
  readonly children?: ReactNode
}

/**
 * The label also goes into data-label, which must carry the same word as the column head. The
 * small line appears only when children are given.
 */
function FigureCell({ label, value, children }: FigureCellProps) {
  const t = useWords(resultsWords)
  return (
    <td className="num" data-label={label}>
      {value ?? <span className="muted">{t('unknown')}</span>}
      {children !== undefined && <small>{children}</small>}
    </td>
  )
}

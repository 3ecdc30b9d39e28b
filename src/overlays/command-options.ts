/*
 * Builds the entries of the command palette from the world: places to go, things to do and records
 * to find. Facts shared by the builders, such as the day and the language, travel in one
 * `Setting`. The best payment match is worked out once and given to both the actions and the
 * records. Entries that depend on data, such as the month or the match, are left out when there is
 * nothing behind them.
 */
import type { Format } from '../blocks/format'
import type { BankLine } from '../data/records/bank'
import { documentNumber, numberingFor } from '../data/records/history'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { ascending } from '../data/values/lists'
import { bankOverview } from '../data/views/bank/bank'
import { suggestionsInReviewOrder } from '../data/views/bank/suggestions'
import { navCounts } from '../data/views/day/nav-counts'
import type { CommandOption, Setting } from './command-option'
import { recordOptions } from './record-options'

/** The surest suggestion that waits longest. */
const bestMatch = (world: World): BankLine | undefined =>
  suggestionsInReviewOrder(world)
    .filter(({ suggestion }) => suggestion?.band === 3)
    .toSorted(ascending((line) => line.date))[0]

/** The open month by name, with what is open in it. */
function openMonth({ world, format }: Setting) {
  // Here `month` is a count of open items and `monthId` says which month it is. Without an id
  // there is no month at all, and its entries fall away. A null count becomes 0, which keeps the
  // area but not the round.
  const { month, monthId } = navCounts(world)
  return monthId === null ? undefined : { month: format.month(monthId), n: month ?? 0 }
}

/**
 * The month is spread in as a list of one or none, which keeps its place between the results and
 * the team without leaving a gap when it is missing.
 */
function areas(setting: Setting): readonly CommandOption[] {
  const { world, t } = setting
  const { suggested, unknown, noReceipt } = bankOverview(world)
  const month = openMonth(setting)
  // Holds what the entries of this group share. `as const` keeps `group` as the literal 'go';
  // without it the type would widen to string.
  const area = { group: 'go', tag: t('tagArea') } as const
  return [
    {
      ...area,
      id: 'area-payments',
      icon: 'bank',
      title: t('areaPayments'),
      sub: t('areaPaymentsSub', { n: navCounts(world).payments }),
      preview: t('areaPaymentsPreview', {
        suggested: suggested.count,
        unknown: unknown.count,
        missing: noReceipt.count,
      }),
      to: '/zahlungen',
    },
    {
      ...area,
      id: 'area-results',
      icon: 'percent',
      title: t('areaResults'),
      sub: t('areaResultsSub'),
      preview: t('areaResultsPreview'),
      to: '/auswertung',
    },
    ...(month
      ? [
          {
            ...area,
            id: 'area-month',
            icon: 'ledger',
            title: t('areaMonth'),
            sub: t('areaMonthSub', month),
            preview: t('areaMonthPreview', month),
            to: '/monat',
          } as const,
        ]
      : []),
    {
      ...area,
      id: 'area-team',
      icon: 'users',
      title: t('areaTeam'),
      sub: t('areaTeamSub'),
      preview: t('areaTeamPreview'),
      to: '/team',
    },
    {
      ...area,
      id: 'area-connections',
      icon: 'plug',
      title: t('areaConnections'),
      sub: t('areaConnectionsSub'),
      preview: t('areaConnectionsPreview'),
      to: '/verbindungen',
    },
    {
      ...area,
      id: 'area-profile',
      icon: 'globe',
      title: t('areaProfile'),
      sub: t('areaProfileSub'),
      preview: t('areaProfilePreview'),
      to: '/profil',
    },
  ]
}

/**
 * Offer, invoice and states are on hand in any world. The match needs a payment to be passed in,
 * and the round needs a month with at least one open item: with `n` at 0 the month shows among the
 * areas but not here.
 */
function actions(setting: Setting, match: BankLine | undefined): readonly CommandOption[] {
  const { world, today, t, format } = setting
  // The stored counters go through `numberingFor` with today's date before they are shown, because
  // the year may have changed since. A 2026 counter at 32 reads AN-2027-0001 in January 2027.
  const { numbering } = world.workspace
  const month = openMonth(setting)
  // The match entry below writes out its own group and tag instead of spreading this, since it
  // carries the tag of the stamp.
  const action = { group: 'do', tag: t('tagAction') } as const
  return [
    {
      ...action,
      id: 'act-offer',
      icon: 'offer',
      title: t('actOffer'),
      sub: t('actOfferSub', { number: documentNumber(numberingFor(numbering.offer, today)) }),
      preview: t('actOfferPreview'),
      overlay: 'ov-new-offer',
    },
    {
      ...action,
      id: 'act-invoice',
      icon: 'invoice',
      title: t('actInvoice'),
      sub: t('actInvoiceSub', { number: documentNumber(numberingFor(numbering.invoice, today)) }),
      preview: t('actInvoicePreview'),
      to: '/rechnung',
    },
    {
      ...action,
      id: 'act-states',
      icon: 'grid',
      title: t('actStates'),
      sub: t('actStatesSub'),
      preview: t('actStatesPreview'),
      overlay: 'ov-sample',
    },
    ...(match
      ? [
          {
            group: 'do',
            tag: t('tagStamp'),
            id: 'act-match',
            icon: 'stamp',
            title: t('actMatch'),
            sub: t('actMatchSub', { payer: match.counterparty, money: format.money(match.amountCents) }),
            preview: t('actMatchPreview', {
              money: format.money(match.amountCents),
              date: format.date(match.date),
              invoice: world.invoices.get(match.suggestion?.invoiceIds[0])?.number,
            }),
            to: '/zahlungen',
            search: { id: match.id },
          } as const,
        ]
      : []),
    ...(month && month.n > 0
      ? [
          {
            ...action,
            id: 'act-round',
            icon: 'round',
            title: t('actRound'),
            sub: t('actRoundSub', month),
            preview: t('actRoundPreview'),
            to: '/runde',
          } as const,
        ]
      : []),
  ]
}

/** Where one can go, what one can do and every record to be found, or only what shows before one types. */
export function buildCommandOptions(
  world: World,
  t: Setting['t'],
  format: Format,
  which: 'all' | 'at hand' = 'all',
): readonly CommandOption[] {
  // The day comes from the world's own `now` and not from the system clock, so all entries agree
  // on it and a test can set it.
  const setting: Setting = { world, today: stampDate(world.now), t, format }
  // Undefined if no suggestion has band 3. Otherwise it is the line with the earliest date, and on
  // equal dates the first in review order, as the sort is stable. Looking it up once here keeps
  // the action and the records on the same payment.
  const match = bestMatch(world)
  // `which` reaches only the records. Areas and actions are few and are built in full in both
  // cases.
  return [...areas(setting), ...actions(setting, match), ...recordOptions(setting, match, which)]
}

/*
 * Puts the question about a payment into one of several forms. RoundLineItem settles which line is
 * asked about, picks the form by the kind of suggestion and builds a frame of props that the forms
 * share. Each form spreads that frame first and then sets its own props, so a later sub or side
 * replaces the shared one. Invoices and amounts come from matchDecision, which the answers in
 * round-choices use as well, so that question and booking rest on the same decision.
 */
import { type RoundState, Row, useWords } from '@kavold/ui'
import type { Address, Light } from '@kavold/ui/core'
import { useDueText } from '../../bank/due-text'
import { payDayText } from '../../bank/paid-text'
import { paymentsWords } from '../../bank/payments.i18n'
import { ReasonPlates, RuleNote } from '../../bank/reasons'
import { useTexts } from '../../blocks/format'
import type { BankLine } from '../../data/records/bank'
import { type Invoice, invoiceSubject } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { customerForLine, draftForLine, payerShortName } from '../../data/views/bank/payers'
import { matchDecision, reasonTally, suggestionKind } from '../../data/views/bank/suggestions'
import { askedLine, awaitsDeposit, invoicesForLine, jobForLine } from '../../data/views/bank/unexplained'
import { amountDue } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import { roundWords } from './round.i18n'
import type { RoundChoices } from './round-choices'
import { RoundItemFrame, type RoundItemFrameProps } from './round-item-frame'

interface LineProps {
  readonly line: BankLine
  readonly world: World
}

/**
 * The forms get the frame ready made, so they add the title, the rows and the words of the
 * answers, and replace only what differs.
 */
interface LineItemProps extends LineProps {
  /** What all questions about a payment have in common. */
  readonly frame: Pick<RoundItemFrameProps, 'round' | 'choices' | 'sub' | 'number' | 'binds' | 'side'>
}

/**
 * Single and split share one component, which tells them apart by the kind that matchDecision
 * gives.
 */
const suggestionItems = { single: PaidItem, split: PaidItem, either: EitherItem, partial: PartialItem } as const

interface RoundLineItemProps extends LineProps {
  readonly round: RoundState
  readonly choices: RoundChoices
}

/** A payment that still needs its invoice. */
export function RoundLineItem({ line: waiting, world, ...answers }: RoundLineItemProps) {
  const { t, format } = useTexts(roundWords)
  // From here on the result of askedLine counts, not the line that was passed in. The answers take
  // the same step in lineAnswer; if only one of them did, the screen could ask about one
  // suggestion and book another.
  const line = askedLine(world, waiting)
  const { amountCents, counterparty, date, reference, suggestion } = line
  // The kind is asked for only when there is a suggestion. Without one, the payment goes to
  // UnknownItem, which looks for a job instead.
  const Item = suggestion ? suggestionItems[suggestionKind(world, line)] : UnknownItem
  const frame = {
    ...answers,
    sub: t('lineSub', { date: format.date(date), payer: payerShortName(counterparty), reference }),
    number: format.moneySigned(amountCents),
    binds: true,
    side: suggestion && <ReasonPlates line={line} world={world} label={t('whyLabel')} />,
  }
  return <Item line={line} world={world} frame={frame} />
}

/** The payment is for exactly these invoices. */
function PaidItem({ line, world, frame }: LineItemProps) {
  const { t, format } = useTexts(roundWords)
  const p = useWords(paymentsWords)
  // The kind decides between the words for one invoice and those for several. In a split, a rest
  // of 0 cents takes 'splitSub', and another rest, say 100, takes 'splitSubOff'.
  const { kind, invoices, dueCents, restCents } = matchDecision(world, line)
  const money = { amount: format.money(line.amountCents), date: format.date(line.date) }
  // Adds the number of invoices and their due sum to the amount and date, for the two split texts.
  // A single match names the number of its first invoice instead.
  const several = { ...money, n: invoices.length, due: format.money(dueCents) }
  const isSplit = kind === 'split'
  return (
    <RoundItemFrame
      {...frame}
      title={p('paneIncoming', { name: payerShortName(line.counterparty) })}
      sub={
        isSplit
          ? p(restCents === 0 ? 'splitSub' : 'splitSubOff', several)
          : p('suggestSub', { ...money, number: invoices[0]?.number })
      }
      rows={invoices.map((invoice) => (
        <InvoiceRow key={invoice.id} invoice={invoice} world={world} s="sug" state={t('paid')} />
      ))}
      ok={t('held', { answer: p(isSplit ? 'holdSplit' : 'holdMatch', money) })}
      stop={p('doesNotFit')}
      side={
        <>
          {frame.side}
          <RuleNote line={line} world={world} />
        </>
      }
    />
  )
}

/** The payment fits several invoices alike. */
function EitherItem({ line, world, frame }: LineItemProps) {
  const t = useWords(roundWords)
  const p = useWords(paymentsWords)
  // The order matters: the invoice at place 0 is shown as the suggestion, and its number stands in
  // the text of the ok answer. Those from place 1 on get a link to the payment's own page, because
  // the two answers here can't pick them.
  const { invoices } = matchDecision(world, line)
  return (
    <RoundItemFrame
      {...frame}
      title={t('eitherTitle')}
      rows={invoices.map((invoice, place) => (
        <InvoiceRow
          key={invoice.id}
          invoice={invoice}
          world={world}
          s={place === 0 ? 'sug' : 'none'}
          state={t(place === 0 ? 'eitherSuggested' : 'eitherSame')}
          to={place > 0 ? `/zahlungen?id=${line.id}` : undefined}
        />
      ))}
      note={t('eitherNote')}
      ok={t('eitherOk', { number: invoices[0]?.number })}
      stop={t('eitherStop')}
      side={
        <>
          {frame.side}
          {line.suggestion && (
            <p className="small muted">
              {t('eitherWhy', { band: p(`band_${line.suggestion.band}`), ...reasonTally(world, line) })}
            </p>
          )}
        </>
      }
    />
  )
}

/** The payment is less than its invoice. */
function PartialItem({ line, world, frame }: LineItemProps) {
  const { t, format } = useTexts(roundWords)
  // One flag picks the words for title, rows, note and ok answer, so they can't disagree on
  // whether the rest is written off. The title for a small rest gets the bare cents: a rest of 3
  // is passed as n = 3, while the row for the difference shows it as money.
  const { invoices, restCents, canWriteOff } = matchDecision(world, line)
  // The workspace's limit for small amounts. It only goes into the text here; whether the rest may
  // be written off was already decided by matchDecision.
  const max = format.money(world.workspace.smallAmountCents)
  return (
    <RoundItemFrame
      {...frame}
      title={canWriteOff ? t('partTitleSmall', { n: restCents }) : t('partTitle')}
      rows={
        <>
          {invoices.map((invoice) => (
            <InvoiceRow
              key={invoice.id}
              invoice={invoice}
              world={world}
              s="sug"
              state={t(canWriteOff ? 'partSuggestedSmall' : 'partSuggested')}
            />
          ))}
          <Row
            s="wait"
            title={t('partDiff')}
            meta={canWriteOff ? t('partDiffSmall', { max }) : t('partDiffOpen')}
            state={canWriteOff && t('partDiffSmallState')}
            val={format.money(restCents)}
          />
        </>
      }
      note={canWriteOff ? t('partNoteSmall', { date: payDayText(world, line, invoices, format) }) : t('partNote')}
      ok={t(canWriteOff ? 'partOkSmall' : 'partOk')}
      stop={t('partStop')}
    />
  )
}

/** Nothing explains the payment, but it may have come for a job under way. */
function UnknownItem({ line, world, frame }: LineItemProps) {
  const t = useWords(roundWords)
  // The same lookup decides the ok answer in lineAnswer, which records a prepayment for this job.
  // Without a job, that answer is absent.
  const job = jobForLine(world, line)
  // Counts the invoices that could be looked at by hand. With n = 2 and no job, the first row
  // links to the payment and there is no note. With n = 0 and a job, the link is dropped, the job
  // gets its own row, and the note depends on whether a deposit is awaited. With neither, the link
  // stays and the note says that there is no job.
  const n = invoicesForLine(world, line).length
  return (
    <RoundItemFrame
      {...frame}
      title={t('unkTitle')}
      rows={
        <>
          <Row
            s="unk"
            title={n > 0 ? t('unkOpen', { n }) : t('unkNone')}
            meta={t(n > 0 ? 'unkOpenMeta' : 'unkNoneMeta')}
            state={t('unkNoneState')}
            val={t('unkUnknown')}
            to={n > 0 || !job ? `/zahlungen?id=${line.id}` : undefined}
          />
          {job && <JobRow line={line} world={world} />}
        </>
      }
      note={job ? t(awaitsDeposit(world, line, job.id) ? 'unkNote' : 'unkNoteNext') : n === 0 && t('unkNoJob')}
      ok={t('unkOk')}
      stop={t('unkStop')}
    />
  )
}

function JobRow({ line, world }: LineProps) {
  const { t, format } = useTexts(roundWords)
  const p = useWords(paymentsWords)
  // Looked up again from the line, so the result can be undefined for the types, though
  // UnknownItem draws this row only when there is a job.
  const job = jobForLine(world, line)
  // A job may have no draft yet. The row then says so and leaves its value empty; otherwise it
  // names the kind of draft and its gross sum.
  const draft = draftForLine(world, line)
  return (
    <Row
      s="sug"
      title={t('unkJob', { job: job && format.text(job.title), customer: customerForLine(world, line)?.name })}
      meta={
        draft
          ? t('unkJobDraft', {
              kind: p(draft.kind === 'deposit' ? 'kindDeposit' : 'kindInvoice'),
              gross: format.money(invoiceSums(world, draft).grossCents),
            })
          : t('unkJobNone')
      }
      state={t('unkJobState')}
      val={draft && t('unkDraft')}
    />
  )
}

interface InvoiceRowProps {
  readonly invoice: Invoice
  readonly world: World
  readonly s: Light
  readonly state: string
  /** Where it can be chosen, if not here. */
  readonly to?: Address | undefined
}

/**
 * Shared by the forms that list invoices. The caller decides on light, state and link, while the
 * row itself works out subject, due text and the amount still due.
 */
function InvoiceRow({ invoice, world, s, state, to }: InvoiceRowProps) {
  const { t, format } = useTexts(roundWords)
  // The hook returns a function, which is called at once for this invoice. No result leaves the
  // line under the title empty. With 12 days the text is 'rowDueSince'; with 0 or no days it is
  // 'rowDue'.
  const due = useDueText(world)(invoice)
  return (
    <Row
      s={s}
      title={`${invoice.number}, ${format.text(invoiceSubject(invoice))}`}
      meta={due && t(due.days ? 'rowDueSince' : 'rowDue', due)}
      state={state}
      val={format.money(amountDue(invoice))}
      to={to}
    />
  )
}

/*
 * Draws one row for each thing being followed: an offer, an invoice, a paper or a receipt. Each
 * exported component reads the world, works out a light, a title, a sentence on where things stand
 * and a list of steps, and hands them to the shared row. That row draws the step trail and a quiet
 * button, whose click runs the command the component supplied and passes along the words to be
 * said. No row keeps state of its own: what it shows follows from the record, the world and the
 * world's clock.
 */
import { Button, type IconName, type Light, Row, StepTrail, useWords } from '@kavold/ui'
import { dayName, type Format, useTexts } from '../../blocks/format'
import { type Start, useRun, useWorld } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { Offer } from '../../data/records/offers'
import type { Paper } from '../../data/records/papers'
import type { Receipt } from '../../data/records/receipts'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { daysOverdue } from '../../data/views/invoices/invoices'
import { followedUpOn } from '../../data/views/offers/follow-up'
import { followUpDate } from '../../data/views/offers/offer-details'
import { paperLight } from '../../data/views/papers/papers'
import { bankLineOfReceipt } from '../../data/views/receipts/account'
import { findOpenRun } from '../../data/views/tuvi/assistant'
import { invoiceWords } from '../../invoices/invoice.i18n'
import { dunningPathSteps } from '../../invoices/invoice-state'
import { fillPaperText } from '../../papers/fill-paper-text'
import { folderWords } from '../../papers/folder.i18n'
import { renewalTrailSteps } from '../../papers/renewal-steps'
import { askWords } from '../ask.i18n'
import { type PageTranslator, tuviPageWords } from '../page.i18n'
import { offerFollowTrail, receiptFollowTrail, type Steps } from './follow-trails'

interface FollowRowProps {
  readonly s: Light
  readonly glyph?: IconName
  readonly title: string
  readonly meta: string
  readonly state: string
  readonly steps: Steps
  /** Lets go of it: the button's word, the command, and what is said then. */
  readonly end: { readonly word: string; readonly start: Start<unknown>; readonly say: string }
}

/** One thing with where it stands, the path it is on, and the way to let go of it. */
function FollowRow({ steps, end, ...row }: FollowRowProps) {
  // `row` holds the props that go to `Row` unchanged. `steps` and `end` are taken out first
  // because they become the trail and the button.
  const t = useWords(tuviPageWords)
  const run = useRun()
  return (
    <Row
      {...row}
      actions={
        <Button sm kind="quiet" onClick={() => run(end.start, { say: end.say })}>
          {end.word}
        </Button>
      }
    >
      <StepTrail label={t('followStepsLabel')} steps={steps} />
    </Row>
  )
}

/**
 * The light is "wait" whatever the date, so only the state and the steps tell whether the
 * follow-up has gone out.
 */
export function OfferFollow({ offer }: { readonly offer: Offer }) {
  const { t, format } = useTexts(tuviPageWords)
  const world = useWorld()
  const { id, number, customerId } = offer
  // Undefined as long as no follow-up is found. The state and the trail both read this one value,
  // so they can't disagree.
  const sentOn = followedUpOn(world, offer)
  return (
    <FollowRow
      s="wait"
      title={t('followOfferTitle', { number, customer: customerName(world, customerId) })}
      meta={t('followOfferMeta')}
      state={
        sentOn
          ? t('followOfferSent', { date: format.date(sentOn) })
          : nextFollowUp(offer, stampDate(world.now), t, format)
      }
      steps={offerFollowTrail(offer, sentOn, t, format)}
      end={{
        word: t('followOfferEnd'),
        // An offer is let go by its own follow-up setting, not by `commands.tuvi.follow` as
        // invoices and receipts are.
        start: ({ commands }) => commands.offers.setFollowUp(id, false),
        say: t('followOfferOff'),
      }}
    />
  )
}

/**
 * Names a day only if it lies after today. With today at 2026-10-05, a follow-up due on 2026-10-06
 * is named by its day, while one due on 2026-10-05, one already past or none at all gives the
 * draft sentence.
 */
function nextFollowUp(offer: Offer, today: CivilDate, t: PageTranslator, format: Format): string {
  const next = followUpDate(offer)
  return next === undefined || next <= today
    ? t('followOfferDraft')
    : t('followOfferState', { day: dayName(next, format) })
}

/**
 * The light and the state both turn on `late > 0`, so a red row never carries the words of an open
 * invoice. Three days overdue gives "stop" and the late sentence with 3 days; zero gives "wait"
 * and the due date.
 */
export function InvoiceFollow({ invoice }: { readonly invoice: Invoice }) {
  const { t, format } = useTexts(tuviPageWords)
  const tAsk = useWords(askWords)
  const tInvoice = useWords(invoiceWords)
  const world = useWorld()
  const { id, number, customerId, dueOn } = invoice
  // Also printed as the due date in the open sentence when the invoice has none.
  const today = stampDate(world.now)
  const late = daysOverdue(invoice, today)
  return (
    <FollowRow
      s={late > 0 ? 'stop' : 'wait'}
      title={t('followInvoiceTitle', { number, customer: customerName(world, customerId) })}
      meta={t('followInvoiceMeta')}
      state={
        late > 0
          ? t('followInvoiceLate', { days: tAsk('nDays', { n: late }) })
          : t('followInvoiceOpen', { date: format.date(dueOn ?? today) })
      }
      steps={dunningPathSteps(world, invoice, tInvoice, format)}
      end={{
        word: t('followInvoiceEnd'),
        start: ({ commands }) => commands.tuvi.follow('invoice', id, false),
        say: t('followInvoiceOff'),
      }}
    />
  )
}

/**
 * Shows two lights only: "stop" from `paperLight` means expired, and whatever else it returns
 * becomes "wait".
 */
export function PaperFollow({ paper }: { readonly paper: Paper }) {
  const { t, format } = useTexts(tuviPageWords)
  const tFolder = useWords(folderWords)
  const today = useWorld((world) => stampDate(world.now))
  const isExpired = paperLight(paper, today) === 'stop'
  // A paper without an end of validity gets today's date here, so the sentence has a date in
  // either case.
  const date = format.dated(paper.validUntil ?? today, today)
  return (
    <FollowRow
      s={isExpired ? 'stop' : 'wait'}
      title={fillPaperText(format.text(paper.title), paper, format)}
      meta={t('followPaperMeta')}
      state={t(isExpired ? 'followPaperExpired' : 'followPaperState', { date })}
      steps={renewalTrailSteps(paper, today, tFolder, format)}
      end={{
        word: t('followPaperEnd'),
        start: ({ commands }) => commands.papers.follow(paper.id, false),
        say: t('followPaperOff'),
      }}
    />
  )
}

/**
 * The only row with a fixed light of "none" and a clock as its glyph. The receipt's own record
 * isn't enough for it: the payment day comes from the bank line and the decision from the month's
 * run.
 */
export function ReceiptFollow({ receipt }: { readonly receipt: Receipt }) {
  const { t, format } = useTexts(tuviPageWords)
  const world = useWorld()
  const { id, supplier, month } = receipt
  // Undefined when the receipt has no bank line. The title then names the supplier instead of a
  // date, and the trail leaves out its payment step.
  const paidOn = bankLineOfReceipt(world, receipt)?.date
  // Looked up by the receipt's month, not by the receipt. Three cases follow: a run without an
  // answer gives the asking sentence, while no run and an answered run share the other one. Only
  // an answered run passes a choice to the trail.
  const run = findOpenRun(world, 'monthPrepare', month)
  return (
    <FollowRow
      s="none"
      glyph="clock"
      title={
        paidOn ? t('followReceiptTitle', { date: format.date(paidOn) }) : t('followReceiptTitleNone', { supplier })
      }
      meta={t('followReceiptMeta')}
      state={t(run && !run.answer ? 'followReceiptStateAsk' : 'followReceiptState')}
      steps={receiptFollowTrail(paidOn, run?.answer?.choice, t, format)}
      end={{
        word: t('followReceiptEnd'),
        start: ({ commands }) => commands.tuvi.follow('receipt', id, false),
        say: t('followReceiptOff'),
      }}
    />
  )
}

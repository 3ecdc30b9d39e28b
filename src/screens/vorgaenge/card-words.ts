/*
 * Turns a job card into the three texts of its tile. cardWords formats the amount, cardLines picks
 * the other two by the kind of the subject, and offers go on to offerLines, which looks at their
 * news and status. Translator and format are handed in, so the functions hold no state and need no
 * hooks.
 */
import type { Translator } from '@kavold/ui/core'
import type { Format } from '../../blocks/format'
import { wasHandedOver } from '../../data/records/lines'
import type { JobCard, JobCardSubject } from '../../data/views/jobs/job-board'
import { offerSentOn } from '../../data/views/offers/offer-details'
import type { jobsWords } from './jobs.i18n'

type JobsTranslator = Translator<(typeof jobsWords)['en']>

interface CardWords {
  /** What the card is about. */
  readonly meta: string
  /**
   * A formatted sum, or a word where the card's amount is null. Zero is still formatted as a sum.
   */
  readonly amount: string
  /** What comes next. */
  readonly next: string
}

/**
 * The amount hangs on the card and not on its subject, so the branches leave it out and cardWords
 * adds it once.
 */
type Lines = Omit<CardWords, 'amount'>

/**
 * The word for each origin of a request. The values stay literal types, so that t can take them as
 * keys.
 */
const requestMeta = { profile: 'metaRequestProfile', mail: 'metaRequestMail', phone: 'metaRequestPhone' } as const

export function cardWords(card: JobCard, t: JobsTranslator, format: Format): CardWords {
  return {
    ...cardLines(card.subject, format.text(card.job.title), t, format),
    amount: card.amountCents === null ? t('amountUnknown') : format.money(card.amountCents),
  }
}

/**
 * The switch has no default, so a new kind of subject needs a case here before the return type
 * holds again.
 */
function cardLines(subject: JobCardSubject, title: string, t: JobsTranslator, format: Format): Lines {
  switch (subject.kind) {
    case 'request': {
      const { origin, receivedOn } = subject
      // The longer text needs both origin and date, otherwise the bare title stands. The next step
      // looks at the origin alone, so a phone request without a date still gets its own words.
      return {
        meta: origin && receivedOn ? t(requestMeta[origin], { title, date: format.date(receivedOn) }) : title,
        next: t(origin === 'phone' ? 'nextRequestPhone' : 'nextRequest'),
      }
    }
    case 'offer':
      return offerLines(subject, title, t, format)
    case 'confirmed':
      return {
        meta: t('metaConfirmed', { number: subject.offer.number, title, date: format.date(subject.on) }),
        next: t(subject.invoice?.state === 'issued' ? 'nextSee' : 'nextBill'),
      }
    case 'work': {
      // The deposit is asked in this order: none, draft, paid, open. For an open one a lineId goes
      // before paidAhead, so with both set the next step is nextMatch.
      const { deposit, lineId, paidAhead } = subject
      if (!deposit) return { meta: t('metaWork', { title }), next: t('nextBill') }
      if (deposit.state === 'draft') return { meta: t('metaWorkDraft', { title }), next: t('nextDeposit') }
      const { number, paid } = deposit
      return paid
        ? { meta: t('metaWorkPaid', { title, number }), next: t('nextSee') }
        : {
            meta: t('metaWorkOpen', { title, number }),
            next: t(lineId ? 'nextMatch' : paidAhead ? 'nextSee' : 'nextWait'),
          }
    }
    case 'moneyIn':
      return { meta: t('metaMoney', { number: subject.invoice.number }), next: t('nextMatch') }
    case 'overdue':
      // Three outcomes: no step gives nextSee, the step 'second' gives nextLast, and any other
      // step gives nextReminder.
      return {
        meta: t('metaOverdue', { number: subject.invoice.number, n: subject.days }),
        next: t(subject.step === undefined ? 'nextSee' : subject.step === 'second' ? 'nextLast' : 'nextReminder'),
      }
    case 'open': {
      const { invoice, paidAhead } = subject
      const { number, dueOn } = invoice
      // A payment ahead changes only this line, the next step is the same either way. A missing
      // due date is passed on as it is, since there is nothing to format.
      const meta = paidAhead
        ? t('metaPaidAhead', { number, date: format.date(paidAhead.on) })
        : t('metaOpenInvoice', { number, date: dueOn && format.date(dueOn) })
      return { meta, next: t('nextSee') }
    }
    case 'cancelled':
      return {
        meta: t('metaCancelled', { number: subject.invoice.number }),
        next: t(subject.draft ? 'nextDraft' : 'nextBillAgain'),
      }
    case 'paid':
      return {
        meta: t('metaPaid', { number: subject.invoice.number, date: format.date(subject.on) }),
        next: t(subject.evaluates ? 'nextEvaluate' : 'nextDone'),
      }
  }
}

function offerLines(
  { offer, status, news }: Extract<JobCardSubject, { readonly kind: 'offer' }>,
  title: string,
  t: JobsTranslator,
  format: Format,
): Lines {
  const { number } = offer
  // A question goes before the status: an expired offer with asksIn set reads metaAsked, not
  // metaExpired. cardTarget puts it first too, so the words and the link agree.
  if (news.asksIn) return { meta: t('metaAsked', { number }), next: t('nextAsked') }
  switch (status) {
    case 'draft':
      return { meta: t('metaDraft', { number, title }), next: t('nextDraft') }
    case 'opened':
      return { meta: t('metaOpened', { number, n: news.timesOpened }), next: t('nextOpened') }
    case 'expired':
      return { meta: t('metaExpired', { number, date: format.date(offer.validUntil) }), next: t('nextExpired') }
    // Takes each status without a case above. The wording depends on wasHandedOver, the date comes
    // from offerSentOn both times.
    default:
      return {
        meta: t(wasHandedOver(offer) ? 'metaHandedOver' : 'metaSent', {
          number,
          date: format.date(offerSentOn(offer)),
        }),
        next: t('nextSent'),
      }
  }
}

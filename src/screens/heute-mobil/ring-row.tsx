/*
 * Turns one ringing row into the Row for its kind. RingRow formats the amount, fetches the record
 * by recordId and hands both to one of four small components, which find the words and the way on.
 * A payment opens its match on a click, while the other three link to a page. If the record isn't
 * found, undefined comes back and nothing is drawn.
 */
import { Row, useWords } from '@kavold/ui'
import { useOpenMatch } from '../../bank/open-match'
import { useFormat, useTexts } from '../../blocks/format'
import { useRights } from '../../data/react'
import type { BankLine } from '../../data/records/bank'
import { customerName, wasReminderHandedOver } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { type Stamp, stampDate } from '../../data/values/dates'
import { payerShortName } from '../../data/views/bank/payers'
import { toldPayment } from '../../data/views/bank/suggestions'
import { overdueNews, type PhoneRingingRow } from '../../data/views/day/phone-day'
import { daysOverdue } from '../../data/views/invoices/invoices'
import { clientNews } from '../../data/views/offers/client-news'
import { isFollowUpReady } from '../../data/views/tuvi/messages'
import { clientNewsText } from '../../offers/client-news'
import { clientNewsWords } from '../../offers/client-news.i18n'
import { todayWords } from './today.i18n'

interface RingRowProps {
  readonly row: PhoneRingingRow
  readonly world: World
}

/** One thing that rings, and the way to where it is settled. */
export function RingRow({ row: { kind, recordId, cents }, world }: RingRowProps) {
  // Stands before the switch because useFormat is a hook and must run on every render, whatever
  // the kind.
  const val = useFormat().money(cents)
  // The kind says which table recordId belongs to: payment and receipt both point to a bank line,
  // offer and overdue to their own records. A new kind needs a case here, since there is no
  // default.
  switch (kind) {
    case 'payment': {
      const line = world.bank.get(recordId)
      return line && <PaymentRow line={line} world={world} val={val} />
    }
    case 'offer': {
      const offer = world.offers.get(recordId)
      return offer && <OpenedOfferRow offer={offer} world={world} val={val} />
    }
    case 'overdue': {
      const invoice = world.invoices.get(recordId)
      return invoice && <OverdueRow invoice={invoice} world={world} val={val} />
    }
    case 'receipt': {
      const line = world.bank.get(recordId)
      return line && <MissingReceiptRow line={line} val={val} />
    }
  }
}

interface KindProps {
  readonly world: World
  readonly val: string
}

function PaymentRow({ line, world, val }: KindProps & { readonly line: BankLine }) {
  const { t, format } = useTexts(todayWords)
  const { match } = useRights()
  const openMatch = useOpenMatch()
  const { kind, invoices, restCents } = toldPayment(world, line)
  // An invoice without a number is named by its id, so the sentence has no gap.
  const numbers = invoices.map(({ id, number }) => number ?? id)
  // The sentence for either names the first two, those for partial and together only the first, so
  // the order from toldPayment matters. The remaining two list all numbers.
  const [a, b] = numbers
  // The rest is what is still open, so it falls below zero when too much was paid. 120.00 paid on
  // 100.00 leaves a restCents of -2000, and the minus sign in the case of over turns it into
  // 20.00.
  const fits = () => {
    if (kind === 'either') return t('paymentMetaEither', { a, b })
    if (kind === 'partial') return t('paymentMetaShort', { rest: format.money(restCents), number: a })
    if (kind === 'together') return t('paymentMetaTogether', { number: a })
    if (kind === 'over') return t('paymentMetaOver', { over: format.money(-restCents), number: format.list(numbers) })
    return t('paymentMeta', { number: format.list(numbers) })
  }
  return (
    <Row
      s="sug"
      rings
      title={t('paymentTitle', { name: payerShortName(line.counterparty) })}
      meta={fits()}
      state={t(match ? 'paymentStateYou' : 'paymentStateOther')}
      val={val}
      chev
      onClick={() => openMatch(line)}
    />
  )
}

function OpenedOfferRow({ offer, world, val }: KindProps & { readonly offer: Offer }) {
  const t = useWords(todayWords)
  const news = clientNews(world, offer)
  const opened = clientNewsText(news, useWords(clientNewsWords))
  // The first that holds wins: a question leads to its thread, a ready follow-up to /tuvi-mobil,
  // and otherwise the row opens the offer and has no state. Row gets the result spread into it, so
  // both the state and the target come from here.
  const next = () => {
    if (news.asksIn) return { state: t('offerAsked'), to: `/gespraeche?id=${news.asksIn}` } as const
    if (isFollowUpReady(world, offer.id)) return { state: t('offerState'), to: '/tuvi-mobil' } as const
    return { to: `/angebote?id=${offer.id}` } as const
  }
  return (
    <Row
      s="wait"
      title={t('offerTitle', { customer: customerName(world, offer.customerId) })}
      meta={t('offerMeta', { number: offer.number, opened })}
      val={val}
      chev
      {...next()}
    />
  )
}

function OverdueRow({ invoice, world, val }: KindProps & { readonly invoice: Invoice }) {
  const { t, format } = useTexts(todayWords)
  const today = stampDate(world.now)
  // These facts share two lines. The question of askedAt takes the meta and pushes letter() out;
  // callBackAt takes the state before a prepared step can. With a question and a prepared step but
  // no call, the meta tells the question and the state the step. Without the question the step
  // moves up into the meta, and the state stays empty.
  const { askedAt, callBackAt, prepared, lastSent } = overdueNews(world, invoice)
  const { number } = invoice
  // A stamp on the day of world.now is told by its time, any other by its date.
  const when = (at: Stamp) =>
    stampDate(at) === today
      ? t('whenToday', { time: format.time(at) })
      : t('whenDate', { date: format.date(stampDate(at)) })
  // The value of prepared completes the word key, so each step it can name needs a `step_` entry
  // in todayWords. Without one prepared, step is falsy and both lines pass over it.
  const step = prepared && t(`step_${prepared}`)
  // Runs only when there is no question to tell. A prepared step hides what was sent before it.
  // Otherwise the last sending is told with its day, worded by whether it was handed over, and
  // without one there are words for that too.
  const letter = () => {
    if (step) return t('overdueMeta', { number, step })
    if (!lastSent) return t('overdueMetaNone', { number })
    const date = format.date(stampDate(lastSent.sentAt))
    return t(wasReminderHandedOver(world, invoice, lastSent.sentAt) ? 'overdueMetaHandedOver' : 'overdueMetaSent', {
      number,
      step: t(`step_${lastSent.step}`),
      date,
    })
  }
  return (
    <Row
      s="stop"
      title={t('overdueTitle', {
        customer: customerName(world, invoice.customerId),
        days: t('nDays', { n: daysOverdue(invoice, today) }),
      })}
      // Each thing once: the second line names the draft only where the first one has a question.
      meta={askedAt ? t('overdueMetaAsked', { number, when: when(askedAt) }) : letter()}
      state={
        callBackAt ? t('overdueCall', { time: format.time(callBackAt) }) : askedAt && step && t('overdueStep', { step })
      }
      val={val}
      chev
      to={`/rechnungen?id=${invoice.id}`}
    />
  )
}

/**
 * A bank line without a receiptId leads to /beleg-mobil, and one that has it opens that receipt.
 * Either way the row looks the same, so only the target tells the two apart.
 */
function MissingReceiptRow({ line, val }: Pick<KindProps, 'val'> & { readonly line: BankLine }) {
  const { t, format } = useTexts(todayWords)
  return (
    <Row
      s="stop"
      title={t('receiptTitle')}
      meta={t('receiptMeta', { supplier: line.counterparty, date: format.date(line.date) })}
      state={t('receiptState')}
      val={val}
      chev
      to={line.receiptId === undefined ? '/beleg-mobil' : `/belege?id=${line.receiptId}`}
    />
  )
}

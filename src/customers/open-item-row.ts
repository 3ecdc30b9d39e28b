/*
 * Turns an open item of a customer into a row with a light, a title, a line of explanation, a
 * value and an address to go to. The item's kind picks the builder, and each builder gets the item
 * narrowed to that kind along with the same bundle of world, translators and format. Amounts and
 * states are derived from the world at the time of the call, and nothing is stored. The values are
 * finished text, so the caller only has to lay them out.
 */
import type { IconName, Light, Translator } from '@kavold/ui'
import type { Address } from '@kavold/ui/core'
import type { Format } from '../blocks/format'
import { wasHandedOver } from '../data/records/lines'
import type { World } from '../data/records/world'
import { previewHoursDraft } from '../data/rules/hours-drafts'
import { sum } from '../data/values/amounts'
import { type Stamp, stampDate } from '../data/values/dates'
import type { OfferWord } from '../data/views/customers/offer-words'
import type { CustomerOpenItem } from '../data/views/customers/open-items'
import { amountDue, draftGaps } from '../data/views/invoices/invoices'
import { coveredAhead } from '../data/views/invoices/paid-ahead'
import { clientNews } from '../data/views/offers/client-news'
import { unbilledCents } from '../data/views/offers/offer-list'
import { paperLight } from '../data/views/papers/papers'
import { invoiceSums, offerSums } from '../data/views/sums'
import type { invoiceWords } from '../invoices/invoice.i18n'
import { describeInvoiceState, kindWord, shortNumber } from '../invoices/invoice-state'
import type { CustomersTranslator } from './customer-texts'

/** An open item as a row: how it stands, what it is worth, and the screen where it is dealt with. */
interface OpenItemRow {
  /**
   * Serves as the React key in the customer's list, so it must be unique among the rows shown
   * together.
   */
  readonly id: string
  readonly s: Light
  readonly glyph?: IconName
  readonly title: string
  readonly meta: string
  /**
   * Text and not a number, because it can also be a date, the word for an unknown amount, or
   * empty.
   */
  readonly val: string
  readonly to: Address
}

interface Asked {
  readonly world: World
  readonly t: CustomersTranslator
  readonly invoiceT: Translator<(typeof invoiceWords)['en']>
  readonly format: Format
}

/**
 * Picks the member of the union with this kind, so that a builder can read the fields that only
 * its kind has.
 */
type ItemOf<Kind extends CustomerOpenItem['kind']> = Extract<CustomerOpenItem, { readonly kind: Kind }>

/**
 * There is no default case on purpose of the types: under strict checks, a new kind without a case
 * leaves a path that returns nothing, and the compiler reports it.
 */
export function openItemRow(item: CustomerOpenItem, asked: Asked): OpenItemRow {
  switch (item.kind) {
    case 'overdue':
      return overdueRow(item, asked)
    case 'money':
      return moneyRow(item, asked)
    case 'open':
      return openRow(item, asked)
    case 'draft':
      return draftRow(item, asked)
    case 'prepay':
      return prepaidRow(item, asked)
    case 'offer':
      return offerItemRow(item, asked)
    case 'papers':
      return papersRow(item, asked)
    case 'time':
      return timeRow(item, asked)
    case 'request':
      return requestRow(item, asked)
  }
}

function overdueRow({ invoice }: ItemOf<'overdue'>, { world, t, invoiceT, format }: Asked): OpenItemRow {
  // The description may be missing, and its parts too. The defaults turn that into empty text, and
  // without a `line` the word stands alone.
  const { word = '', line = '' } = describeInvoiceState(world, invoice, 'overdue', invoiceT, format) ?? {}
  return {
    id: invoice.id,
    s: 'stop',
    title: invoice.number ?? '',
    meta: line === '' ? word : t('recOverdue', { word, line }),
    val: format.money(amountDue(invoice)),
    to: `/rechnungen?id=${invoice.id}`,
  }
}

function moneyRow(item: ItemOf<'money'>, { t, format }: Asked): OpenItemRow {
  const { line, invoices } = item
  // The first number stays whole and the others are shortened, so three invoices read as one full
  // number and two short ones. A missing number becomes empty text.
  const [first, ...others] = invoices.map(({ number }) => number ?? '')
  // The value is the sum still due on the invoices, not the amount of the payment. The id and the
  // address belong to the payment's line.
  return {
    id: line.id,
    s: 'sug',
    title: format.list([first ?? '', ...others.map(shortNumber)]),
    meta: paymentText(item, t, format),
    val: format.money(sum(invoices.map(amountDue))),
    to: `/zahlungen?id=${line.id}`,
  }
}

function paymentText({ line, invoices, payment, restCents }: ItemOf<'money'>, t: CustomersTranslator, format: Format) {
  const date = format.date(line.date)
  const n = invoices.length
  // A rest of exactly 1 cent has a wording of its own. From 2 cents on, the amount is put into the
  // text.
  if (payment === 'partial') {
    const rest = format.money(restCents)
    return restCents === 1 ? t('recMoneyShortCent', { date }) : t('recMoneyShort', { date, rest })
  }
  // When too much was paid, `restCents` is below zero, so it is negated for display: -500 is shown
  // as 500 cents over.
  if (payment === 'over') return t('recMoneyOver', { date, over: format.money(-restCents) })
  // Both wordings speak of several invoices. With just one, `split` and `either` fall through to
  // the plain sentence at the end.
  if (payment === 'split' && n > 1) return t('recMoneySplit', { n, date })
  if (payment === 'either' && n > 1) return t('recMoneyEither', { n })
  return t('recMoneySingle', { date })
}

function openRow({ invoice }: ItemOf<'open'>, { world, t, invoiceT, format }: Asked): OpenItemRow {
  const { id, number, received, dueOn } = invoice
  const rest = format.money(amountDue(invoice))
  const ahead = coveredAhead(world, invoice)
  // Being covered ahead goes before a part payment, and the due date is named only when neither
  // applies. The value is the amount still due in all three cases.
  return {
    id,
    s: 'none',
    title: number ?? '',
    meta: ahead
      ? invoiceT('linePaidAhead', { date: format.date(ahead.on) })
      : received
        ? t('recOpenPart', { received: format.money(received.cents), rest })
        : t('recOpen', { date: dueOn && format.date(dueOn) }),
    val: rest,
    to: `/rechnungen?id=${id}`,
  }
}

function draftRow({ invoice }: ItemOf<'draft'>, { world, t, invoiceT, format }: Asked): OpenItemRow {
  // Only the first gap is named, so a draft that lacks two things shows one of them. The gap is
  // also part of the word's key, so each possible gap needs a `lacks_` word.
  const [gap] = draftGaps(world, invoice)
  return {
    id: invoice.id,
    s: gap ? 'wait' : 'none',
    title: kindWord(invoiceT, invoice.kind),
    meta: gap ? t('recDraft', { line: t(`lacks_${gap}`) }) : t('recDraftReady'),
    val: format.money(invoiceSums(world, invoice).grossCents),
    to: `/rechnung?id=${invoice.id}`,
  }
}

/**
 * A job decides both the light and the text: with one the row waits, without one it is unknown and
 * quotes the payment's reference to help place it.
 */
const prepaidRow = ({ line, job }: ItemOf<'prepay'>, { t, format }: Asked): OpenItemRow => ({
  id: line.id,
  s: job ? 'wait' : 'unk',
  title: t('recPrepayTitle', { date: format.date(line.date) }),
  meta: job ? t('recPrepayDone') : t('recPrepay', { reference: line.reference }),
  val: format.money(line.amountCents),
  to: `/zahlungen?id=${line.id}`,
})

/**
 * `satisfies` demands a light for each `OfferWord`, so a new word fails to compile until it has
 * one, while `as const` keeps the exact values.
 */
const offerLights = {
  draft: 'none',
  sent: 'wait',
  opened: 'wait',
  confirmed: 'sign',
  inWork: 'sign',
  expired: 'stop',
  declined: 'stop',
} as const satisfies Record<OfferWord, Light>

function offerItemRow(item: ItemOf<'offer'>, asked: Asked): OpenItemRow {
  const { world, format } = asked
  const { offer, word } = item
  // The value follows `offer.state` and not `word`: a confirmed offer shows what is still to be
  // billed, any other its full gross sum. A draft leads to the address that a newly written offer
  // opens at, the others to the list's address with their id. `glyph` is added for `declined`
  // alone.
  return {
    id: offer.id,
    s: offerLights[word],
    ...(word === 'declined' && { glyph: 'x' }),
    title: offer.number,
    meta: offerText(item, asked),
    val: format.money(offer.state === 'confirmed' ? unbilledCents(world, offer) : offerSums(world, offer).grossCents),
    to: word === 'draft' ? `/angebot?id=${offer.id}` : `/angebote?id=${offer.id}`,
  }
}

function offerText({ offer, word }: ItemOf<'offer'>, { world, t, format }: Asked): string {
  const { title, date, validUntil, confirmation, declination } = offer
  const news = clientNews(world, offer)
  // Falls back to the offer's own date when the stamp is missing, so the sentence still has a day
  // to name.
  const day = (stamp: Stamp | undefined) => format.date(stamp ? stampDate(stamp) : date)
  switch (word) {
    case 'draft':
      return t('recOfferDraft', { title: format.text(title) })
    case 'sent':
      return t(wasHandedOver(offer) ? 'recOfferHandedOver' : 'recOfferSent', { date: day(offer.sentAt) })
    case 'opened':
      return t(news.asksIn ? 'recOfferAsked' : 'recOfferOpened', {
        times: news.timesOpened,
        date: format.date(validUntil),
      })
    case 'confirmed':
    case 'inWork':
      // Checked before the two words part, since partial billing matters more than either. With
      // 100000 cents gross and 40000 unbilled, the text is `recOfferPartly`; with all 100000
      // unbilled, the word decides.
      if (unbilledCents(world, offer) < offerSums(world, offer).grossCents) return t('recOfferPartly')
      return word === 'confirmed' ? t('recOfferConfirmed') : t('recOfferInWork', { date: day(confirmation?.at) })
    case 'expired':
      return t('recOfferExpired', { date: format.date(validUntil) })
    case 'declined':
      return t('recOfferDeclined', {
        date: day(declination?.at),
        reason: declination && format.text(declination.reason),
      })
  }
}

function papersRow({ share, problem }: ItemOf<'papers'>, { world, t, format }: Asked): OpenItemRow {
  const n = share.papers.length
  // Without a problem there is no light, and the row gets `none`. A `stop` is passed on, and any
  // other light becomes `wait`.
  const light = problem && paperLight(problem, stampDate(world.now))
  return {
    id: share.id,
    s: light === undefined ? 'none' : light === 'stop' ? 'stop' : 'wait',
    title: t('recPapersTitle', { n }),
    meta: problem ? format.text(problem.title) : t('recPapersReady', { n }),
    val: problem?.validUntil ? t('recPapersUntil', { date: format.date(problem.validUntil) }) : '',
    to: `/mappe?id=${share.id}`,
  }
}

function timeRow({ customerId, entries, hoursMilli }: ItemOf<'time'>, { world, t, format }: Asked): OpenItemRow {
  // The set counts days and not entries: three entries on two days give a size of 2, and the text
  // says since when. With one day, it names that day.
  const days = new Set(entries.map((entry) => entry.date))
  // Sorting compares the dates as text, which puts the earliest first as long as they are written
  // from year to day.
  const [first = ''] = [...days].toSorted()
  // The value is what an invoice for these hours would come to, taken from the preview. If there
  // is no preview, the row says that the amount is unknown.
  const draft = previewHoursDraft(world, world.workspace.ownerId, customerId)
  // The id is fixed because the item has none of its own. Two rows of this kind in one list would
  // share a key.
  return {
    id: 'time',
    s: 'none',
    title: t('recTimeTitle'),
    meta: t(days.size === 1 ? 'recTimeDay' : 'recTimeSince', {
      hours: format.hoursShort(hoursMilli),
      date: format.date(first),
    }),
    val: draft ? format.money(invoiceSums(world, draft).grossCents) : t('recUnknown'),
    to: `/rechnung?tab=hours&id=${customerId}`,
  }
}

/**
 * A request has no amount to show, so its value is the same word that hours without a preview get.
 */
const requestRow = ({ job }: ItemOf<'request'>, { t, format }: Asked): OpenItemRow => ({
  id: job.id,
  s: 'unk',
  title: t('recRequestTitle'),
  meta: format.text(job.title),
  val: t('recUnknown'),
  to: `/vorgaenge?id=${job.id}`,
})

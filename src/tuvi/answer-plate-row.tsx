/*
 * Turns one fact of an answer into a title, a source line and a state word, and shows them on a
 * plate that can be pressed. The plate's `kind` picks the function that words it, and its `facts`
 * supply the figures. The wording functions are plain and use no hooks: translator and format come
 * down from the card, so all plates of an answer speak the same language. Pressing a plate hands
 * its target to `onGo`.
 */
import { Plate } from '@kavold/ui'
import type { Format } from '../blocks/format'
import type { InvoiceStatus } from '../data/views/invoices/invoices'
import type { OfferStatus } from '../data/views/offers/offers'
import type { PaperLight } from '../data/views/papers/papers'
import type { Target } from '../data/views/target'
import type { AnswerPlate, PlateOf } from '../data/views/tuvi/answer-kinds'
import type { AskTranslator } from './ask.i18n'

interface PlateText {
  readonly title: string
  readonly src: string
  readonly state: string
}

/**
 * `satisfies` makes the compiler reject a status without a word, and `as const` keeps the exact
 * keys that the translator accepts. A cancelled invoice and a cancellation share one word.
 */
const invoiceStates = {
  draft: 'stateDraft',
  open: 'stateOpen',
  overdue: 'stateOverdue',
  paid: 'statePaid',
  cancelled: 'stateCancelled',
  cancellation: 'stateCancelled',
} as const satisfies Record<InvoiceStatus, string>

/**
 * Sent and opened offers both count as waiting. Whether the customer has opened the offer is told
 * in the source line instead.
 */
const offerStates = {
  draft: 'stateDraft',
  sent: 'stateWaiting',
  opened: 'stateWaiting',
  expired: 'stateExpired',
  confirmed: 'stateConfirmed',
  declined: 'stateDeclined',
} as const satisfies Record<OfferStatus, string>

const paperStates = {
  unk: 'stateUnconfirmed',
  stop: 'stateExpired',
  wait: 'stateExpiring',
  ok: 'stateValid',
} as const satisfies Record<PaperLight, string>

function invoiceText({ facts }: PlateOf<'invoice'>, t: AskTranslator, format: Format): PlateText {
  const { number, customer, status, days, cents, onItsWay } = facts
  const title = t('plate_invoice', { number, customer })
  // This comes before the status is looked at, so an invoice on its way reads as suggested
  // whatever its status, and shows no sum.
  if (onItsWay) return { title, src: t('plate_invoice_way'), state: t('stateSuggested') }
  const sum = format.money(cents)
  // Only an overdue invoice names its days. With 12 days, the phrase for 12 days is made first and
  // then set into the line beside the sum; in any other status the line is the sum alone.
  return {
    title,
    src: status === 'overdue' ? t('plate_invoice_src', { days: t('nDays', { n: days }), sum }) : sum,
    state: t(invoiceStates[status]),
  }
}

function offerText({ facts }: PlateOf<'offer'>, t: AskTranslator, format: Format): PlateText {
  const { number, customer, status, sent, times: n, until, cents } = facts
  const title = t('plate_offer', { number, customer })
  const state = t(offerStates[status])
  if (sent === '') return { title, src: t('plate_offer_draft', { sum: format.money(cents) }), state }
  const days = { sent: format.date(sent), until: format.date(until) }
  // Zero openings have a sentence of their own. With 3, `nTimes` words the count first, and the
  // result goes into the sentence with both dates.
  const src = n === 0 ? t('plate_offer_unopened', days) : t('plate_offer_src', { ...days, times: t('nTimes', { n }) })
  return { title, src, state }
}

function paperText({ s, facts }: PlateOf<'paper'>, t: AskTranslator, format: Format): PlateText {
  const { title, issuer, until: lastDay, days } = facts
  const state = t(paperStates[s])
  // The unconfirmed case goes first, so no last day is shown for such a paper even if one is
  // recorded.
  if (s === 'unk') return { title, src: t('plate_paper_unconfirmed', { issuer }), state }
  // A paper may have no last day. It has to leave here, since the lines below format that date.
  if (lastDay === null) return { title, src: t('plate_paper_open', { issuer }), state }
  const until = format.date(lastDay, 'numeric')
  // An expired paper names only the day it ended; the others also get the number of days.
  const src = s === 'stop' ? t('plate_paper_expired', { issuer, until }) : t('plate_paper_src', { issuer, until, days })
  return { title, src, state }
}

/**
 * There is no default case: the declared return type makes the compiler object when a new kind of
 * plate is added without a text.
 */
function plateText(plate: AnswerPlate, t: AskTranslator, format: Format): PlateText {
  switch (plate.kind) {
    case 'invoice':
      return invoiceText(plate, t, format)
    case 'offer':
      return offerText(plate, t, format)
    case 'paper':
      return paperText(plate, t, format)
    case 'check': {
      const { check, open: n, cents } = plate.facts
      return {
        title: t(`plate_check_${check}`),
        src: t('plate_check_src', { n, sum: format.money(cents) }),
        state: t('stateOpen'),
      }
    }
    case 'customer': {
      const { customer, count: n, cents } = plate.facts
      return {
        title: t('plate_customer', { customer }),
        src: t('plate_customer_src', { n: t('nInvoices', { n }), sum: format.money(cents) }),
        state: t('stateOpen'),
      }
    }
  }
}

/** One fact of an answer, as a button that leads to its record. */
export function AnswerPlateRow({
  plate,
  t,
  format,
  onGo,
}: {
  readonly plate: AnswerPlate
  readonly t: AskTranslator
  readonly format: Format
  readonly onGo: (target: Target) => void
}) {
  return <Plate s={plate.s} {...plateText(plate, t, format)} onClick={() => onGo(plate.target)} />
}

/*
 * Draws one line of the morning letter: a light, a link to the page where the matter is handled,
 * and a short remark. The kind of place decides all four values, and the component only lays them
 * out.
 */
import { Link, StatusLight, useWords } from '@kavold/ui'
import type { Address, Light } from '@kavold/ui/core'
import { type Format, useFormat } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { World } from '../../data/records/world'
import type { MorningPlace } from '../../data/views/tuvi/messages'
import { type MessageTranslator, messageWords } from '../messages.i18n'

interface PlaceRow {
  readonly s: Light
  readonly to: Address
  readonly title: string
  readonly meta: string
}

/**
 * Kept apart from the component and free of hooks, so the translator and formatter come in as
 * arguments. Each kind has its own fields, which can be read only inside its case.
 */
function placeRow(place: MorningPlace, world: World, t: MessageTranslator, format: Format): PlaceRow {
  switch (place.kind) {
    // The count goes into both texts, since the remark names it beside the sum.
    case 'payments': {
      const { count: n, cents } = place
      return {
        s: 'sug',
        to: '/zahlungen',
        title: t('attPayments', { n }),
        meta: t('attPaymentsSmall', { n, sum: format.money(cents) }),
      }
    }
    case 'reminders':
      return {
        s: 'sug',
        to: '/rechnungen?tab=reminders',
        title: t('attReminders', { n: place.count }),
        meta: t('attRemindersSmall'),
      }
    // Has the "wait" light, unlike the other two, and links to the single offer instead of a whole
    // list. If the offer isn't in the world, `customerName` is called with undefined.
    case 'opened':
      return {
        s: 'wait',
        to: `/angebote?id=${place.offerId}`,
        title: t('attOpened', { n: place.times }),
        meta: t('attOpenedSmall', { customer: customerName(world, world.offers.get(place.offerId)?.customerId) }),
      }
  }
}

/** One place where money moves today. */
export function MorningPlaceRow({ place, world }: { readonly place: MorningPlace; readonly world: World }) {
  // The two hooks run while the arguments are evaluated, on every render and in the same order, as
  // React requires.
  const { s, to, title, meta } = placeRow(place, world, useWords(messageWords), useFormat())
  return (
    <li>
      <StatusLight s={s} size="s" />
      <span>
        <Link to={to}>{title}</Link>
        <span className="meta">{meta}</span>
      </span>
    </li>
  )
}

/*
 * Offers two cards, the prices as they were and those of today, and reports a pick through
 * `onChoose`. It holds no state: the parent owns `choice`, and the picked card follows from that
 * prop on the next render. The card for today also says which line changed and by how much, worded
 * by `priceChangeText`.
 */
import { Panel } from '@kavold/ui'
import { ChoiceCard, ChoiceCards } from '../../blocks/choice-cards'
import { type Format, useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { extensionPrices, offerSentOn, type PriceChange } from '../../data/views/offers/offer-details'
import { perUnit, qtyWithUnit } from '../../documents/units'
import type { OffersTranslator } from '../client-news'
import { offersWords } from '../offers.i18n'
import type { OfferViewProps } from './offer-view-props'

/** The prices at which an expired offer is offered again. */
export type ExtensionChoice = 'kept' | 'today'

/**
 * `choice` and `onChoose` belong together: a parent that ignores the callback leaves the picked
 * card as it is.
 */
interface ExtensionPricesProps {
  readonly offer: OfferViewProps['offer']
  readonly world: World
  readonly choice: ExtensionChoice
  readonly onChoose: (choice: ExtensionChoice) => void
}

/** The choice between the offered prices and those of today, if one has changed. */
export function ExtensionPrices({ offer, world, choice, onChoose }: ExtensionPricesProps) {
  const { t, format } = useTexts(offersWords)
  const prices = extensionPrices(world, offer)
  // Both are needed, the prices to compare and the extension with the date since when they
  // changed. If either is missing, there is nothing to choose and the panel is left out.
  if (!prices || !offer.extension) return null
  // The same date stands in the note above the cards and in the text about the changed line.
  const since = format.date(offer.extension.changedSince)
  return (
    <Panel>
      <p className="small">{t('extendNote', { version: offer.version + 1, since })}</p>
      <ChoiceCards>
        <ChoiceCard
          label={t('keepPrices', { date: format.date(offerSentOn(offer)) })}
          amount={format.money(prices.kept.grossCents)}
          note={t('asOffered')}
          picked={choice === 'kept'}
          action={t(choice === 'kept' ? 'picked' : 'pick')}
          onPick={() => onChoose('kept')}
        />
        <ChoiceCard
          label={t('todayPrices')}
          amount={format.money(prices.today.grossCents)}
          note={prices.change && priceChangeText(prices.change, since, t, format)}
          picked={choice === 'today'}
          action={t(choice === 'today' ? 'picked' : 'take')}
          onPick={() => onChoose('today')}
        />
      </ChoiceCards>
    </Panel>
  )
}

/**
 * The sign becomes a word and the amount loses it: -250 cents reads as 2.50 with the word for
 * less, 250 as 2.50 with the word for more.
 */
const priceChangeText = ({ line, unitCents }: PriceChange, date: string, t: OffersTranslator, format: Format) =>
  t('priceChange', {
    qty: qtyWithUnit(line.qtyMilli, line.unit, format.lang),
    text: format.inSentence(format.text(line.text)),
    date,
    diff: format.money(Math.abs(unitCents)),
    dir: t(unitCents > 0 ? 'priceMore' : 'priceLess'),
    per: perUnit(line.unit, format.lang),
  })

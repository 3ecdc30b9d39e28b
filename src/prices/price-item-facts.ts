/*
 * Gathers the label and value rows that describe one price item. Items priced by their receipt
 * take a path of their own; the others get price, cost and kind-specific rows, in that order. Each
 * helper receives the same bundle of item, world, texts and rights, and leaves out a row for which
 * there is nothing to tell, so the caller can join the results without checking them.
 */
import type { KeyValueRow, Translator } from '@kavold/ui'
import type { Format } from '../blocks/format'
import { priceOn } from '../data/records/history'
import type { PriceItem, PriceItemKind } from '../data/records/price-book'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { lastPassedOnExpense, recurringUsingItem, recurringYear } from '../data/views/prices/item-use'
import { isReceiptPriced, itemMargin, lowMarginArticles } from '../data/views/prices/price-book'
import { perUnit } from '../documents/units'
import type { priceBookWords } from './price-book.i18n'

/**
 * Passed on whole from helper to helper, so they all work from the same world and the same rights.
 */
interface Asked {
  readonly item: PriceItem
  readonly world: World
  readonly t: Translator<(typeof priceBookWords)['en']>
  readonly format: Format
  /** The person may see costs and margins. */
  readonly seesMargins: boolean
}

/** What is known of a price, by its kind. */
export function priceItemFacts(asked: Asked): readonly KeyValueRow[] {
  // Has to come first: such an item gets neither the usual price and cost rows nor those of its
  // kind.
  if (isReceiptPriced(asked.item)) return receiptFacts(asked)
  // Costs are left out here as a whole, so costFacts itself needs no test of the right.
  return [...priceFacts(asked), ...(asked.seesMargins ? costFacts(asked) : []), ...factsOfKind(asked)]
}

/**
 * Tells the rule in fixed words and adds the last expense that was passed on as an example, if
 * there is one. That example is looked up in the whole world, not by item.
 */
function receiptFacts({ world, t, format }: Asked): readonly KeyValueRow[] {
  const last = lastPassedOnExpense(world)
  return [
    { dt: t('kvPrice'), dd: t('priceReceipt') },
    { dt: t('colUnit'), dd: t('kvReceiptValue') },
    ...(last
      ? [
          {
            dt: t('kvLastExpense'),
            dd: t('kvLastExpenseValue', {
              what: last.document.label ? format.text(last.document.label) : last.receipt.supplier,
              date: format.date(last.document.date),
              net: format.money(last.document.netCents),
              customer: last.customer?.name,
            }),
          },
        ]
      : []),
    { dt: t('kvNotPassedOn'), dd: t('kvNotPassedOnValue') },
  ]
}

function priceFacts({ item, world, t, format }: Asked): readonly KeyValueRow[] {
  // The price is the one that holds today, not one planned for later. With none today the row is
  // dropped.
  const cents = priceOn(item, stampDate(world.now))
  if (cents === null) return []
  const price = t('kvPriceValue', { price: format.money(cents), per: perUnit(item.unit, format.lang) })
  return [{ dt: t('kvPrice'), dd: price }]
}

/**
 * Kinds with a wording of their own for the cost; the rest fall back to 'kvCost'.
 */
const costWords: Partial<Record<PriceItemKind, 'kvCostHour' | 'kvPurchase'>> = {
  hour: 'kvCostHour',
  article: 'kvPurchase',
}

/**
 * An unknown cost yields no rows at all, while a known cost without a margin still yields its own
 * row.
 */
function costFacts({ item, world, t, format }: Asked): readonly KeyValueRow[] {
  const { kind, costCents } = item
  if (costCents === null) return []
  const cost = format.money(costCents)
  // An hour whose cost equals the workspace's hourly cost is worded differently from one with
  // another cost. The amounts are compared, so an equal cost entered by hand reads the same.
  const isSetting = kind === 'hour' && costCents === world.workspace.hourCostCents
  const margin = itemMargin(item, stampDate(world.now))
  return [
    {
      dt: t(costWords[kind] ?? 'kvCost'),
      dd: isSetting ? t('kvCostHourValue', { cost }) : cost,
    },
    ...(margin
      ? [
          {
            dt: t('kvMargin'),
            dd: t('kvMarginValue', { amount: format.money(margin.cents), pct: format.permille(margin.permille) }),
          },
        ]
      : []),
  ]
}

/**
 * There is no default case: with strict null checks a new kind fails to compile until it is
 * handled here. A trip has nothing to add, which is why its case is empty.
 */
function factsOfKind(asked: Asked): readonly KeyValueRow[] {
  const { item, t } = asked
  switch (item.kind) {
    case 'hour':
      return [
        { dt: t('kvBilled'), dd: t('kvBilledHour') },
        { dt: t('kvQty'), dd: t('kvQtyHour') },
      ]
    case 'day':
      return [{ dt: t('kvQty'), dd: t('kvQtyDay') }]
    case 'flat':
      return [{ dt: t('kvQty'), dd: t('kvQtyFlat') }]
    case 'retainer':
      return retainerFacts(asked)
    case 'article':
      return articleFacts(asked)
    case 'trip':
      return []
  }
}

/**
 * Joins the uses into one row and adds the year's count and sum only when the count is above 0.
 * The row on price changes is always there.
 */
function retainerFacts({ item, world, t, format }: Asked): readonly KeyValueRow[] {
  const uses = recurringUsingItem(world, item.id).map(({ recurring, customer }) =>
    t('kvInUseValue', { title: format.text(recurring.title), customer: customer?.name }),
  )
  const { count: n, netCents } = recurringYear(world, item.id)
  return [
    ...(uses.length > 0 ? [{ dt: t('kvInUse'), dd: uses.join(', ') }] : []),
    ...(n > 0
      ? [
          {
            dt: t('kvYear', { year: world.now.slice(0, 4) }),
            dd: t('kvYearValue', { n, sum: format.money(netCents) }),
          },
        ]
      : []),
    { dt: t('kvPriceChange'), dd: t('kvPriceChangeValue') },
  ]
}

/** Below it a margin is told, in permille. */
const lowMargin = 300

/**
 * The row on low margins appears only on an article that is itself among them, but then it lists
 * them all, for comparison.
 */
function articleFacts({ item, world, t, format, seesMargins }: Asked): readonly KeyValueRow[] {
  const { costSource } = item
  // Without the right the list stays empty, so the test below fails and no margin is told.
  const low = seesMargins ? lowMarginArticles(world, lowMargin) : []
  // The limit is kept in permille and told in percent: 300 / 10 gives 30.
  return [
    ...(costSource
      ? [
          {
            dt: t('kvCostFrom'),
            dd: t(costSource.kind === 'list' ? 'kvCostFromList' : 'kvCostFromReceipt', {
              date: format.date(costSource.on),
            }),
          },
        ]
      : []),
    ...(low.some((article) => article.item.id === item.id)
      ? [
          {
            dt: t('kvLowMargin', { limit: lowMargin / 10 }),
            dd: low
              .map((article) => `${format.text(article.item.name)}, ${format.permille(article.permille)}`)
              .join('; '),
          },
        ]
      : []),
  ]
}

/*
 * Explains one line of the offer: the kind of its item, the day its price dates from, and the sums
 * that follow. useLineRows builds the rows for quantity, price, net and tax and fits in those of
 * useCostRows, which are none without the right or the cost. Below them come the controls, if the
 * line may be changed.
 */
import { type KeyValueRow, KeyValueRows } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRights } from '../../data/react'
import { isUntaken, lineMargin, lineTotals } from '../../data/records/figures'
import { priceListDay } from '../../data/records/history'
import type { DocumentLine } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { VatScheme } from '../../data/records/workspace'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { perUnit, qtyWithUnit } from '../../documents/units'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import './source-quote.css'
import { LineActions } from './line-actions'
import type { LineQuantityProps } from './line-quantity'

interface OfferLinePaneProps {
  readonly offer: Offer
  readonly line: DocumentLine
  /** As the sheet numbers it. */
  readonly number: string | undefined
  readonly isEditable: boolean
  readonly world: World
  readonly scheme: VatScheme
  /**
   * Set for a line that was just added: the field that gets the focus once the quantity form
   * closes. Undefined leaves the focus with the quantity's own button.
   */
  readonly next: LineQuantityProps['next']
}

/** Where a line's price comes from and what it earns; here its quantity is changed. */
export function OfferLinePane({ offer, line, number, isEditable, world, scheme, next }: OfferLinePaneProps) {
  const { t, format } = useTexts(offerEditorWords)
  const item = world.priceBook.get(line.priceItemId)
  // A line whose item isn't in the price book is named as 'flat', so the subtitle has a kind in
  // any case.
  const kind = t(`kind_${item?.kind ?? 'flat'}`)
  // Asked with the line's own unit price. Without an item or a day for it, the subtitle leaves the
  // date out.
  const pricedOn = item && priceListDay(item, line.unitPriceCents, stampDate(world.now))
  // An open suggestion gets its own subtitle and no LineActions. The quote below hangs on
  // line.suggestion alone and not on this.
  const isOpenSuggestion = isUntaken(line)
  return (
    <>
      <h2>{t('paneLine', { n: number, text: format.text(line.text) })}</h2>
      <p className="sub">
        {isOpenSuggestion
          ? t('paneLineSubSuggestion', { kind })
          : pricedOn
            ? t('paneLineSub', { kind, date: format.date(pricedOn) })
            : t('paneLineSubUndated', { kind })}
      </p>
      {line.suggestion && <blockquote className="source-quote">{format.text(line.suggestion.source)}</blockquote>}
      <KeyValueRows rows={useLineRows(line, scheme)} />
      {isEditable && !isOpenSuggestion && <LineActions offerId={offer.id} line={line} next={next} />}
      {item?.costSource && (
        <p className="small muted">
          {t(item.costSource.kind === 'list' ? 'costFromList' : 'costFromReceipt', {
            date: format.date(item.costSource.on),
          })}
        </p>
      )}
    </>
  )
}

/**
 * A hook called from within the pane's markup: it has to stay outside any condition there, or the
 * order of hooks would change between renders.
 */
function useLineRows(line: DocumentLine, scheme: VatScheme): readonly KeyValueRow[] {
  const { t, format } = useTexts(offerEditorWords)
  // The sum pane asks lineTotals too, so a line shows the same cents in both places. Under the
  // scheme 'small' the tax row is left out whole and not shown as zero.
  const { netCents, vatCents } = lineTotals(line)
  const costRows = useCostRows(line)
  return [
    { dt: t('kvQty'), dd: qtyWithUnit(line.qtyMilli, line.unit, format.lang), num: true },
    { dt: t(line.unit === 'hour' ? 'kvRate' : 'kvUnitPrice'), dd: format.money(line.unitPriceCents), num: true },
    { dt: t('kvNet'), dd: format.money(netCents), num: true },
    ...(scheme === 'small'
      ? []
      : [
          {
            dt: t('kvVat'),
            dd: t('kvVatValue', { rate: format.rate(line.vatBp), amount: format.money(vatCents) }),
            num: true,
          },
        ]),
    ...costRows,
    ...(isUntaken(line) ? [{ dt: t('kvChosenBy'), dd: t('kvChosenByValue') }] : []),
  ]
}

function useCostRows(line: DocumentLine): readonly KeyValueRow[] {
  const { t, format } = useTexts(offerEditorWords)
  const { seeMargins } = useRights()
  const margin = lineMargin(line)
  const { costCents } = lineTotals(line)
  // Every one of these must be there, or the rows would show a cost without its margin. The costs
  // are compared with null and undefined by name, since a cost of 0 is a known cost and keeps its
  // rows.
  if (!seeMargins || !margin || costCents === null || line.costUnitCents === undefined) return []
  const unit = format.money(line.costUnitCents)
  const total = format.money(costCents)
  return [
    line.unit === 'hour'
      ? { dt: t('kvHourCost'), dd: t('kvHourCostValue', { unit, total }), num: true }
      : {
          dt: t('kvPurchase'),
          dd: t('kvPurchaseValue', { unit, per: perUnit(line.unit, format.lang), total }),
          num: true,
        },
    {
      dt: t('kvMargin'),
      dd: t('kvMarginValue', {
        amount: format.money(margin.marginCents),
        pct: format.permille(margin.permille, ''),
      }),
      num: true,
    },
  ]
}

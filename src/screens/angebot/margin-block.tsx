/*
 * Shows revenue, cost and margin in a panel, or a note in their place if the right seeMargins is
 * missing. The figures arrive reckoned in margins and are only formatted here, or replaced by
 * words where a cost is unknown. The certain part has its own rows, and open adds one more for the
 * options.
 */
import { type KeyValueRow, KeyValueRows, Panel } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRights } from '../../data/react'
import type { OfferMargin, OfferMargins } from '../../data/views/offers/offer-reckoning'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

interface MarginBlockProps {
  readonly margins: OfferMargins
  /** Which lines are counted, where the client has nothing to choose. */
  readonly sub?: string
}

/** What the firm earns, for those who may know it. */
export function MarginBlock({ margins: { certain, open }, sub }: MarginBlockProps) {
  const { t, format } = useTexts(offerEditorWords)
  const { seeMargins } = useRights()
  if (!seeMargins) {
    return (
      <Panel title={t('marginTitle')}>
        <p className="small muted">{t('marginHidden')}</p>
      </Panel>
    )
  }
  // A single line without a cost is enough to withhold the figure: with n = 2 the row says so in
  // words and drops num. A cost summed from the remaining lines would be too low and the margin
  // too high. Revenue doesn't depend on cost and skips this check.
  const unlessUnknown = ({ withoutCost: n }: OfferMargin, dt: string, dd: KeyValueRow['dd']): KeyValueRow =>
    n > 0 ? { dt, dd: t('marginUnknown', { n }) } : { dt, dd, num: true }
  const earned = ({ marginCents, permille }: OfferMargin) =>
    t('kvMarginValue', { amount: format.money(marginCents), pct: format.permille(permille, '') })
  return (
    <Panel title={t('marginTitle')} sub={open ? t('marginWithout', { n: open.options }) : sub}>
      <KeyValueRows
        rows={[
          { dt: t('kvRevenue'), dd: format.money(certain.netCents), num: true },
          unlessUnknown(certain, t('kvCost'), format.money(certain.costCents)),
          unlessUnknown(certain, t('kvMargin'), <b>{earned(certain)}</b>),
          ...(open
            ? [unlessUnknown(open.margin, t('kvMarginOptional', { n: open.options }), earned(open.margin))]
            : []),
          { dt: t('kvSource'), dd: <span className="small">{t('kvSourceValue')}</span> },
        ]}
      />
    </Panel>
  )
}

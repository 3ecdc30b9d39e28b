import { KeyValueRows, Panel, type Props } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRights } from '../../data/react'
import type { Margin } from '../../data/records/figures'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

type MarginBlockProps = Props<{
  margin: Margin
  /** Which lines it counts, if there is a choice. */
  sub?: string
  extra?: { readonly dt: string; readonly dd: string }
}>

/** What the firm earns, for those who may know it. */
export function MarginBlock({ margin, sub, extra }: MarginBlockProps) {
  const { t, format } = useTexts(offerEditorWords)
  const { seeMargins } = useRights()
  if (!seeMargins) {
    return (
      <Panel title={t('marginTitle')}>
        <p className="small muted">{t('marginHidden')}</p>
      </Panel>
    )
  }
  const { revenueCents, costCents, marginCents, permille, complete } = margin
  const earned = t('kvMarginValue', { amount: format.money(marginCents), pct: format.permille(permille, '') })
  return (
    <Panel title={t('marginTitle')} sub={sub}>
      <KeyValueRows
        rows={[
          { dt: t('kvRevenue'), dd: format.money(revenueCents), num: true },
          complete
            ? { dt: t('kvCost'), dd: format.money(costCents), num: true }
            : { dt: t('kvCost'), dd: t('marginUnknown') },
          complete
            ? { dt: t('kvMargin'), dd: <b>{earned}</b>, num: true }
            : { dt: t('kvMargin'), dd: t('marginUnknown') },
          ...(extra ? [{ ...extra, num: true }] : []),
          { dt: t('kvSource'), dd: <span className="small">{t('kvSourceValue')}</span> },
        ]}
      />
    </Panel>
  )
}

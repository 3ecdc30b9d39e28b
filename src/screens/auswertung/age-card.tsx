/*
 * Shows open invoices as bars grouped by how long they have been due, with their total above and a
 * note below about money that is waiting. The buckets, the count and the totals come from separate
 * views of the same world.
 */
import { Button, Panel, PlateNote } from '@kavold/ui'
import { BarRow, Bars } from '../../blocks/bars'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { barWidth } from '../../data/views/day/bars'
import { ageBuckets, moneyWaiting } from '../../data/views/day/results'
import { openInvoices } from '../../data/views/invoices/invoices'
import { resultsWords } from './results.i18n'

/** What clients owe, by how long it has been due. */
export function AgeCard({ world }: { readonly world: World }) {
  const { t, format } = useTexts(resultsWords)
  const buckets = ageBuckets(world)
  // Decides between the bars and the ageNone text. A bucket with exactly one invoice shows its
  // number in place of a count.
  const count = openInvoices(world).length
  // Bars are scaled to the largest bucket. The leading 0 matters for an empty list, where Math.max
  // alone would give -Infinity.
  const largest = Math.max(0, ...buckets.map(({ cents }) => cents))
  const money = moneyWaiting(world)
  return (
    <Panel title={t('ageTitle')} sub={t('ageSub', { n: count, sum: format.money(money.totalCents) })}>
      {count === 0 ? (
        <p className="small">{t('ageNone')}</p>
      ) : (
        <Bars label={t('ageLabel')}>
          {buckets.map(({ bucket, count: n, cents, numbers }) => (
            <BarRow
              key={bucket}
              label={t(bucket)}
              small={n === 1 ? (numbers[0] ?? '') : t('ageCount', { n })}
              width={barWidth(cents, largest)}
              value={format.money(cents)}
            />
          ))}
        </Bars>
      )}
      {money.invoices > 0 && (
        <PlateNote>
          {t('ageNote', {
            n: money.invoices,
            waiting: format.money(money.cents),
            open: format.money(money.openCents),
          })}
        </PlateNote>
      )}
      <div className="actions">
        <Button sm to="/rechnungen">
          {t('toInvoices')}
        </Button>
      </div>
    </Panel>
  )
}

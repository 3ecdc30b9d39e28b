/*
 * Lists the top customers as bars with their net revenue and how long they take to pay, each
 * linked to the customer's record. The order and the choice of customers are those of
 * topCustomers.
 */
import { Button, Panel } from '@kavold/ui'
import { BarRow, Bars } from '../../blocks/bars'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { barWidth } from '../../data/views/day/bars'
import { topCustomers } from '../../data/views/day/results'
import { resultsWords } from './results.i18n'

/** Who brings the most revenue, and how soon they pay. */
export function TopCustomersCard({ world }: { readonly world: World }) {
  const { t, format } = useTexts(resultsWords)
  const customers = topCustomers(world)
  // The first customer sets the full width, so this counts on the list starting with the highest
  // revenue. A null revenue counts as 0 here and in the rows, and an empty list shows a text
  // instead.
  const largest = customers[0]?.revenueNetCents ?? 0
  return (
    <Panel title={t('customersTitle')} sub={t('customersSub', { year: world.now.slice(0, 4) })}>
      {customers.length === 0 ? (
        <p className="small">{t('customersNone')}</p>
      ) : (
        <Bars label={t('customersLabel')}>
          {customers.map(({ id, name, paymentDays: n, revenueNetCents }) => (
            <BarRow
              key={id}
              record={{ to: '/kunden', id }}
              label={name}
              small={n === null ? t('paysUnknown') : t('paysAfter', { n })}
              width={barWidth(revenueNetCents ?? 0, largest)}
              value={format.money(revenueNetCents ?? 0)}
            />
          ))}
        </Bars>
      )}
      <div className="actions">
        <Button sm to="/kunden">
          {t('toCustomers')}
        </Button>
      </div>
    </Panel>
  )
}

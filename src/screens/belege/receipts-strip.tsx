/*
 * Shows four totals side by side: receipts read, to be checked, missing, and those of the current
 * month. All come from one `receiptOverview` call, so they describe the same world.
 */
import { Strip, StripCell } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { currentMonth } from '../../data/views/months/months'
import { receiptOverview } from '../../data/views/receipts/receipts'
import { receiptsWords } from '../../receipts/receipts.i18n'

/** What the receipts come to in each state, and in the month that is being worked on. */
export function ReceiptsStrip({ world }: { readonly world: World }) {
  const { t, format } = useTexts(receiptsWords)
  const { money, date, monthName } = format
  // Missing receipts are summed by what was booked, the others by their gross amount. `read.since`
  // can be absent, and the first cell then has no line below its amount.
  const { read, check, missing, month } = receiptOverview(world, currentMonth(world))
  return (
    <Strip tight narrow="pairs" label={t('stripLabel')}>
      <StripCell
        s="ok"
        lab={t('read')}
        eur={money(read.grossCents)}
        meta={read.since && t('metaRead', { n: read.count, date: date(read.since) })}
      />
      <StripCell s="wait" lab={t('check')} eur={money(check.grossCents)} meta={t('metaCheck', { n: check.count })} />
      <StripCell
        s="stop"
        lab={t('missing')}
        eur={money(missing.bookedCents)}
        meta={t('metaMissing', { n: missing.count })}
      />
      <StripCell
        lab={monthName(month.id)}
        eur={money(month.grossCents)}
        meta={t('metaMonth', { n: month.count, missing: month.missing })}
      />
    </Strip>
  )
}

/*
 * Shows as plates what is still open before the account ends: unpaid invoices, a month with open
 * items and the export. It only reads the world and reports nothing back to the dialog around it,
 * so no state here can block the notice.
 */
import { PanelHead, Plate, Plates } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { closeFacts } from '../../data/views/account/closing'
import { accountWords } from './account.i18n'

/** What one would rather settle before the account ends. None of it holds the notice up. */
export function StillOpen({ world }: { readonly world: World }) {
  const { t, format } = useTexts(accountWords)
  // The invoices have a plate even at a count of 0, which then reads as done. The month has one
  // only if `closeFacts` names a month, so it can't appear as done.
  const { invoices, month } = closeFacts(world)
  // Any recorded export counts as done, however long ago it was. The plate gives its date and
  // time, so that the reader can judge whether it is recent enough.
  const { exportedAt } = world.workspace
  return (
    <div>
      <PanelHead title={t('closePlatesLabel')} />
      <Plates list label={t('closePlatesLabel')}>
        <Plate
          item
          s={invoices.count > 0 ? 'wait' : 'ok'}
          title={t('closeInvoices', { n: invoices.count, sum: format.money(invoices.grossCents) })}
          src={t('closeInvoicesSrc')}
          state={t(invoices.count > 0 ? 'closeStateOpen' : 'closeStateDone')}
        />
        {month && (
          <Plate
            item
            s="wait"
            title={t('closeMonth', { month: format.month(month.id) })}
            src={t('closeMonthSrc', { n: month.open })}
            state={t('closeStateItems', { n: month.open })}
          />
        )}
        {exportedAt ? (
          <Plate
            item
            s="ok"
            title={t('closeExportDone')}
            src={t('closeExportDoneSrc', {
              date: format.date(stampDate(exportedAt), 'numeric'),
              time: format.time(exportedAt),
            })}
            state={t('closeStateDone')}
          />
        ) : (
          <Plate
            item
            s="stop"
            title={t('closeExportNone')}
            src={t('closeExportNoneSrc')}
            state={t('closeStateMissing')}
          />
        )}
      </Plates>
    </div>
  )
}

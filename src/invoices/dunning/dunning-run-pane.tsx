/*
 * Tells when the current dunning run was prepared and with how many letters, next to general facts
 * about reminders. The row on the preparation needs both a run and its preparedAt; the other rows,
 * such as the number held back, also appear without a run.
 */
import { KeyValueRows } from '@kavold/ui'
import { dayLabel, useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { currentDunningRun, heldBackCount } from '../../data/views/invoices/dunning'
import { dunningProgress } from '../../data/views/invoices/dunning-letters'
import { invoiceWords } from '../invoice.i18n'

/** What the dunning run is and how it was made. */
export function DunningRunPane({ world }: { readonly world: World }) {
  const { t, format } = useTexts(invoiceWords)
  const run = currentDunningRun(world)
  const preparedAt = run && dunningProgress(run).preparedAt
  const words = { today: t('today'), yesterday: t('yesterday') }
  // Falsy without a run or a time, and the row is then dropped below. The day is taken from the
  // run's date, the clock time from preparedAt.
  const prepared = run &&
    preparedAt && {
      dt: t('kvPrepared'),
      dd: t('kvPreparedValue', {
        n: run.letters.length,
        when: dayLabel(run.date, stampDate(world.now), words, format),
        time: format.time(preparedAt),
      }),
    }
  return (
    <>
      <h2>{t('runPaneTitle')}</h2>
      <p className="sub">{t('runPaneSub')}</p>
      <KeyValueRows
        rows={[
          ...(prepared ? [prepared] : []),
          { dt: t('kvHeld'), dd: t('kvHeldValue', { n: heldBackCount(world) }) },
          { dt: t('kvTexts'), dd: t('kvTextsValue') },
          { dt: t('kvStepBy'), dd: t('kvStepByValue', { cost: format.money(0) }) },
        ]}
      />
      <p className="small muted">{t('runPaneHint')}</p>
    </>
  )
}

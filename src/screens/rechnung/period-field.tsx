/*
 * Lets the user set the service period by picking a listed one or typing two days. The invoice
 * holds the stored period, while `keptDays` holds typed days under the invoice's id, even when
 * they don't form a period yet. Whether typed days exist decides the mode: with them the select
 * stands on `other` and the date fields appear. Both ways of input end in `store`.
 */
import { useTexts } from '../../blocks/format'
import { createKept, useKept } from '../../blocks/kept'
import { TextField } from '../../blocks/text-field'
import { useRun } from '../../data/react'
import type { Invoice, ServicePeriod } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { periodsFor, typedPeriod } from '../../data/views/invoices/invoice-desk'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface PeriodFieldProps {
  readonly invoice: Invoice
  readonly world: World
}

/**
 * Makes periods comparable by value: from A to B becomes `A/B`. Null gives the empty key, which is
 * also the value of the select's first option, so an invoice without a period shows the prompt to
 * choose.
 */
const periodKey = (period: ServicePeriod | null): string => (period ? `${period.from}/${period.to}` : '')

/**
 * Can't collide with the key of a period, as those contain a slash.
 */
const other = 'other'

/** The two days as they were typed, while they make no usual period. */
const keptDays = createKept<ServicePeriod | undefined>(undefined)

/** When the work was or will be done: a usual period, or any other two days. */
export function PeriodField({ invoice, world }: PeriodFieldProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  const [typed, changeTyped] = useKept(keptDays, invoice.id)
  const periods = periodsFor(world, invoice)
  // Compares keys, not objects, so choosing the same period again runs no command.
  const store = (period: ServicePeriod | null) => {
    if (periodKey(period) !== periodKey(invoice.servicePeriod))
      run(({ commands }) => commands.invoices.setServicePeriod(invoice.id, period))
  }
  const choose = (key: string) => {
    // Choosing `other` stores nothing: it opens the fields with the current period, or with two
    // empty days. Any listed choice discards the typed days. The empty option matches no period,
    // so it stores null and clears the invoice's period.
    changeTyped(() => (key === other ? (invoice.servicePeriod ?? { from: '', to: '' }) : undefined))
    if (key !== other) store(periods.find((period) => periodKey(period) === key) ?? null)
  }
  // What stands in the fields is what the invoice has: days that make no period leave it without one.
  const type = (days: ServicePeriod) => {
    // The raw days are kept first, because `typedPeriod` may give no period for them. With one day
    // filled in, the fields would otherwise lose it on the next render.
    changeTyped(() => days)
    store(typedPeriod(days))
  }
  const isMissing = invoice.servicePeriod === null
  // Comparing strings works because date inputs deliver year, month and day in that order with
  // leading zeros. Within one month, from the 10th to the 03rd is reversed; the same day twice is
  // not. The result is used only to pick the message while the period is missing.
  const isReversed = typed?.from && typed.to && typed.to < typed.from
  return (
    <div className="period-field">
      <label>
        {t('period')}
        <select
          value={typed ? other : periodKey(invoice.servicePeriod)}
          aria-invalid={isMissing && !typed}
          onChange={(event) => choose(event.target.value)}
        >
          <option value="">{t('periodChoose')}</option>
          {periods.map((period) => (
            <option key={periodKey(period)} value={periodKey(period)}>
              {format.period(period.from, period.to)}
            </option>
          ))}
          <option value={other}>{t('periodOther')}</option>
        </select>
      </label>
      {typed && (
        <div className="pair">
          <TextField
            label={t('periodFrom')}
            type="date"
            aria-invalid={isMissing}
            value={typed.from}
            onChange={(from) => type({ ...typed, from })}
          />
          <TextField
            label={t('periodTo')}
            type="date"
            aria-invalid={isMissing}
            value={typed.to}
            onChange={(to) => type({ ...typed, to })}
          />
        </div>
      )}
      {isMissing && <p className="small">{t(isReversed ? 'periodReversed' : 'periodMissing')}</p>}
    </div>
  )
}

import { Panel, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { Segments } from '../../blocks/segments'
import { useRun } from '../../data/react'
import type { Invoice, ServicePeriod } from '../../data/records/invoices'
import type { CivilDate } from '../../data/values/dates'
import { paymentDaysFor, periodsFor } from '../../data/views/invoices/invoice-desk'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface DraftSettingsProps {
  readonly invoice: Invoice
  readonly today: CivilDate
}

/** What a person decides about a draft: its share of the order, when the work is done, when it is paid. */
export function DraftSettings({ invoice, today }: DraftSettingsProps) {
  return (
    <Panel className="draft-settings">
      {invoice.deposit && <DepositShare invoiceId={invoice.id} shareBp={invoice.deposit.shareBp} />}
      <PeriodField invoice={invoice} today={today} />
      <TermsField invoice={invoice} />
    </Panel>
  )
}

const usualShares = [3000, 4000, 5000]

function DepositShare({ invoiceId, shareBp }: { readonly invoiceId: string; readonly shareBp: number }) {
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  return (
    <div>
      <span className="field-name">{t('deposit')}</span>
      <Segments
        label={t('depositLabel')}
        options={usualShares.map((value) => ({ value, text: format.rate(value) }))}
        chosen={shareBp}
        onChoose={(share) => run(({ commands }) => commands.invoices.setDepositShare(invoiceId, share))}
      />
    </div>
  )
}

const periodKey = (period: ServicePeriod | null): string => (period ? `${period.from}/${period.to}` : '')

function PeriodField({ invoice, today }: DraftSettingsProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  const periods = periodsFor(invoice, today)
  const choose = (key: string) => {
    const period = periods.find((choice) => periodKey(choice) === key) ?? null
    return run(({ commands }) => commands.invoices.setServicePeriod(invoice.id, period))
  }
  const isMissing = invoice.servicePeriod === null
  return (
    <label>
      {t('period')}
      <select
        value={periodKey(invoice.servicePeriod)}
        aria-invalid={isMissing}
        onChange={(event) => choose(event.target.value)}
      >
        <option value="">{t('periodChoose')}</option>
        {periods.map((period) => (
          <option key={periodKey(period)} value={periodKey(period)}>
            {format.period(period.from, period.to)}
          </option>
        ))}
      </select>
      {isMissing && <small>{t('periodMissing')}</small>}
    </label>
  )
}

function TermsField({ invoice }: Pick<DraftSettingsProps, 'invoice'>) {
  const t = useWords(invoiceScreenWords)
  const run = useRun()
  const termsText = (days: number) =>
    days === 14 || days === 7 || days === 0 ? t(`terms${days}`) : t('termsDays', { days })
  return (
    <label>
      {t('terms')}
      <select
        value={invoice.paymentDays}
        onChange={(event) => {
          const days = Number(event.target.value)
          run(({ commands }) => commands.invoices.setPaymentDays(invoice.id, days))
        }}
      >
        {paymentDaysFor(invoice).map((days) => (
          <option key={days} value={days}>
            {termsText(days)}
          </option>
        ))}
      </select>
    </label>
  )
}

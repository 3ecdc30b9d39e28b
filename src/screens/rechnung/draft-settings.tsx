/*
 * Lets a person change the settings of a draft, each field running its own command at once, with
 * no save step. The fields hold no local copy: they show what the invoice says and change when it
 * comes back updated. The deposit share appears only on invoices that have a deposit.
 */
import { Panel, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { Segments } from '../../blocks/segments'
import { useRun } from '../../data/react'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { paymentDaysFor } from '../../data/views/invoices/invoice-desk'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { PeriodField } from './period-field'

interface DraftSettingsProps {
  readonly invoice: Invoice
  readonly world: World
}

/** What a person decides about a draft: its share of the order, when the work is done, when it is paid. */
export function DraftSettings({ invoice, world }: DraftSettingsProps) {
  return (
    <Panel className="draft-settings">
      {invoice.deposit && <DepositShare invoiceId={invoice.id} shareBp={invoice.deposit.shareBp} />}
      <PeriodField invoice={invoice} world={world} />
      <TermsField invoice={invoice} />
    </Panel>
  )
}

/**
 * In the same unit as `deposit.shareBp`, so a chosen value goes to the command as it is. Only the
 * button text passes through `format.rate`.
 */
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

function TermsField({ invoice }: Pick<DraftSettingsProps, 'invoice'>) {
  const t = useWords(invoiceScreenWords)
  const run = useRun()
  // Days 14, 7 and 0 have words of their own, such as `terms14`; 30 falls to `termsDays` with
  // `days` as 30. The comparisons also narrow the number to those three values, which lets the
  // built key pass the type check.
  const termsText = (days: number) =>
    days === 14 || days === 7 || days === 0 ? t(`terms${days}`) : t('termsDays', { days })
  return (
    <label>
      {t('terms')}
      <select
        value={invoice.paymentDays}
        onChange={(event) => {
          // A select reports its value as a string, while the command and the record work with a
          // number of days.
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

/*
 * Edits the payment term of the form as a number of days, chosen from a short list that grows by
 * one entry when the form holds another term.
 */
import { Panel, useWords } from '@kavold/ui'
import { templatesWords } from './templates.i18n'
import type { DocumentPanelProps } from './use-document-form'

/**
 * The select shows them in this order. Each number is also part of a word key, pay_14 for 14, so a
 * new term needs its word too.
 */
const paymentTermOptions = [14, 7, 30, 0] as const

/** How long clients have to pay. */
export function PaymentPanel({ documents: { form, change } }: DocumentPanelProps) {
  const t = useWords(templatesWords)
  // A term of 45 days matches no option, so an extra one is added to let the select show it. Once
  // a listed term is chosen, the extra one is gone from the list.
  const isUsual = paymentTermOptions.some((days) => days === form.paymentDays)
  return (
    <Panel title={t('payTitle')} sub={t('paySub')}>
      <label htmlFor="vo-days" className="short">
        {t('payLabel')}
        <select
          id="vo-days"
          value={form.paymentDays}
          onChange={(event) => change({ paymentDays: Number(event.target.value) })}
        >
          {paymentTermOptions.map((days) => (
            <option key={days} value={days}>
              {t(`pay_${days}`)}
            </option>
          ))}
          {!isUsual && <option value={form.paymentDays}>{t('payDays', { days: form.paymentDays })}</option>}
        </select>
      </label>
      <p className="small muted">{t('payHelp')}</p>
      <p className="small muted">{t('payNote')}</p>
    </Panel>
  )
}

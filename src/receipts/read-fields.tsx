/*
 * Lists the read fields of a document as pairs of name and value, each with its band. The order
 * and the choice of rows come from `readFieldNames`, not from this component.
 */
import { Band, KeyValue } from '@kavold/ui'
import { Fragment } from 'react'
import { useTexts } from '../blocks/format'
import type { ReceiptDocument } from '../data/records/receipts'
import { readFieldNames } from '../data/views/receipts/reading'
import './read-fields.css'
import { receiptsWords } from './receipts.i18n'

/** What was read from a receipt, each with how sure it is. */
export function ReadFields({ document }: { readonly document: ReceiptDocument }) {
  const { t, format } = useTexts(receiptsWords)
  const { fields, vatBp } = document
  // Needs an entry for each name in `readFieldNames`, as the same name looks up the word, the
  // value here and the band. The tax rate comes from the document itself, the tax amount from the
  // read field.
  const values = {
    supplier: fields.supplier.value,
    date: format.date(fields.date.value, 'numeric'),
    amount: format.money(fields.amount.cents),
    vat: t('vatValue', { rate: format.rate(vatBp), vat: format.money(fields.vat.cents) }),
  }
  return (
    <KeyValue className="fields" lines={false} label={t('fieldsLabel')}>
      {readFieldNames.map((name) => (
        <Fragment key={name}>
          <dt>{t(name)}</dt>
          <dd>
            {values[name]}
            <Band b={fields[name].band} />
          </dd>
        </Fragment>
      ))}
    </KeyValue>
  )
}

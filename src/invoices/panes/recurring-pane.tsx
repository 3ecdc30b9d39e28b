/*
 * Explains recurring invoices with fixed, translated texts and links to the prices; it takes no
 * props and reads no records, so its content changes only through the word list.
 */
import { Button, KeyValueRows, useWords } from '@kavold/ui'
import { invoiceWords } from '../invoice.i18n'

/** How recurring invoices work. */
export function RecurringPane() {
  const t = useWords(invoiceWords)
  return (
    <>
      <h2>{t('recPaneTitle')}</h2>
      <p className="sub">{t('recPaneSub')}</p>
      <KeyValueRows
        rows={[
          { dt: t('kvAtDate'), dd: t('kvAtDateValue') },
          { dt: t('kvIssuedBy'), dd: t('kvIssuedByValue') },
          { dt: t('kvPriceChange'), dd: t('kvPriceChangeValue') },
        ]}
      />
      <div className="actions">
        <Button sm to="/leistungen">
          {t('toPrices')}
        </Button>
      </div>
    </>
  )
}

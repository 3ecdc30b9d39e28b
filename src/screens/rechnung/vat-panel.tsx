/*
 * Tells which VAT scheme applies to one invoice and links to the place where it is set. The scheme
 * comes from the invoice's look, the rates from its own VAT entries. The switch only unfolds an
 * explanation: its state is local, starts off and changes nothing on the invoice.
 */
import { KeyValueRows, Link, Panel, PlateNote } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { Switch } from '../../blocks/switch'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { invoiceLook } from '../../data/views/looks'
import { invoiceSums, invoiceVat } from '../../data/views/sums'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface VatPanelProps {
  readonly invoice: Invoice
  readonly world: World
}

/** Under which VAT scheme the sheet is printed, and what the small-business scheme would change. */
export function VatPanel({ invoice, world }: VatPanelProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const [isExplained, setExplained] = useState(false)
  // Picks the wording twice: in the row on the scheme that applies, and in the last paragraph of
  // the explanation.
  const isSmall = invoiceLook(world, invoice).scheme === 'small'
  const rates = invoiceVat(world, invoice).map(({ vatBp }) => format.rate(vatBp))
  // An invoice without VAT entries has no rate to name, so it gets the wording without one.
  const regular = rates.length > 0 ? t('vatRegular', { rate: format.list(rates) }) : t('vatRegularOnly')
  return (
    <Panel title={t('vatTitle')} sub={t('vatSub')}>
      <KeyValueRows
        rows={[
          { dt: t('kvApplies'), dd: isSmall ? t('vatSmall') : regular },
          {
            dt: t('kvSetIn'),
            dd: (
              <Link className="linkbtn" to="/vorlagen">
                {t('vatLink')}
              </Link>
            ),
          },
        ]}
      />
      <Switch label={t('vatSwitch')} name={t('vatSwitchLabel')} checked={isExplained} onChange={setExplained} />
      {isExplained && (
        <>
          <PlateNote>{t('vatExplain', { net: format.money(invoiceSums(world, invoice).netCents) })}</PlateNote>
          <p className="small muted">
            {t(isSmall ? 'vatExplainSmall' : 'vatExplainSheet', { firm: world.workspace.name })}
          </p>
        </>
      )}
    </Panel>
  )
}

/*
 * Lays out what a client needs for a transfer: recipient, account, amount and purpose, and a code
 * to scan where one can be built. The account comes from the workspace and the purpose is the
 * invoice's number, while the amount is handed in by the parent. Each copy button puts one value
 * on the clipboard and tells in a toast whether that worked.
 */
import { Button, KeyValueRows, Panel, useToast, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { copyText } from '../../browser/clipboard'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { PayCode } from '../../invoices/sheet/pay-code'
import { epcPaymentPayload } from '../../invoices/sheet/payment-payload'
import './bank-box.css'
import { invoicePageWords } from './invoice-page.i18n'

interface BankBoxProps {
  readonly world: World
  readonly invoice: Invoice
  readonly dueCents: number
}

/** What a transfer needs, to copy or to scan. */
export function BankBox({ world, invoice, dueCents }: BankBoxProps) {
  const { t, format } = useTexts(invoicePageWords)
  const { name, firm } = world.workspace
  // A number can be missing by type; the empty string keeps the purpose row and its copy button
  // supplied with text.
  const number = invoice.number ?? ''
  // The same cents are formatted twice: as a plain decimal for the clipboard and its toast, and as
  // money for the row on the page.
  const amount = format.decimal(dueCents)
  // Null means that there is no code for this invoice. The figure is then left out, and the rows
  // still hold the details to copy.
  const code = epcPaymentPayload(world, invoice)

  return (
    <Panel title={t('bankHead')} className="bank-box">
      <div className="bank-box-parts">
        <KeyValueRows
          lines
          rows={[
            { dt: t('recipient'), dd: name },
            {
              dt: t('iban'),
              dd: (
                <>
                  <span className="mono">{firm.iban}</span>
                  <CopyButton text={firm.iban} label={t('copyIban')} said={t('copiedIban')} />
                </>
              ),
            },
            {
              dt: t('bic'),
              dd: (
                <span>
                  <span className="mono">{firm.bic}</span>, {firm.bank}
                </span>
              ),
            },
            {
              dt: t('amountLabel'),
              dd: (
                <>
                  <b>{format.money(dueCents)}</b>
                  <CopyButton text={amount} label={t('copyAmount')} said={t('copiedAmount', { amount })} />
                </>
              ),
            },
            {
              dt: t('purpose'),
              dd: (
                <>
                  <span className="mono">{number}</span>
                  <CopyButton text={number} label={t('copyPurpose')} said={t('copiedPurpose', { number })} />
                </>
              ),
            },
          ]}
        />
        {code !== null && (
          <figure>
            <div className="sheet paycode">
              <PayCode text={code} label={t('codeLabel')} />
            </div>
            <figcaption className="small muted">{t('codeCaption')}</figcaption>
          </figure>
        )}
      </div>
      <p className="small muted">{t('nothingPaid')}</p>
    </Panel>
  )
}

interface CopyButtonProps {
  readonly text: string
  readonly label: string
  /**
   * Shown only once the copy has succeeded; the text for a failure is the same for all copy
   * buttons and is read by the button itself.
   */
  readonly said: string
}

function CopyButton({ text, label, said }: CopyButtonProps) {
  const t = useWords(invoicePageWords)
  const toast = useToast()
  // The handler awaits `copyText` before it calls the toast, because the result picks the message.
  // A toast without the wait would report success before it is known.
  return (
    <Button sm onClick={async () => toast((await copyText(text)) ? said : t('copyFailed'))}>
      {label}
    </Button>
  )
}

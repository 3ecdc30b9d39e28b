/*
 * Shows a draft for a last look, takes the stamp and then confirms it, in one dialog that stays
 * open. The overlay finds the invoice; the dialog runs the issue command through `useStamp`. After
 * the stamp, `isStamped` swaps the stamp button for the closing note, and the updated invoice
 * record brings in the sign and imprint with the final number. The plates are rendered before and
 * after the stamp alike.
 */
import { Dialog, DialogHead, EffectList, Overlay, PanelHead, Plate, Plates, Sign, Signs } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useStamp } from '../../data/react'
import { addresseeName, customerName } from '../../data/records/customers'
import { ownerOf } from '../../data/records/people'
import { lastInvoiceNumber, nextInvoiceNumber } from '../../data/views/invoices/invoice-numbers'
import { invoiceSums, invoiceVat } from '../../data/views/sums'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { IssueSign, IssueStamp } from './invoice-stamps'
import { AfterStamp, Stamper } from './stamper'
import { type InvoiceDialogProps, useInvoiceOverlay } from './use-invoice-overlay'

/** Issues a draft: opened as `ov-issue` with the `invoiceId`. */
export function IssueOverlay() {
  // `rest` carries the world, among whatever else the hook returns. While no invoice is found the
  // overlay stays empty, so the dialog can rely on having one.
  const { invoice, ...rest } = useInvoiceOverlay('ov-issue')
  return <Overlay id="ov-issue">{invoice && <IssueDialog invoice={invoice} {...rest} />}</Overlay>
}

function IssueDialog({ invoice, world }: InvoiceDialogProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const isDraft = invoice.state === 'draft'
  // `isStamped` tells what happened in this dialog, `isDraft` what the record says. The imprint
  // needs both: after the stamp, a record that still reads as a draft would have no issue data to
  // print.
  const { isStamped, landing, stamp } = useStamp()
  // Returns what `stamp` returns, because `Stamper` expects `onStamp` to give a promise. The
  // number in the spoken message comes from the command's result, not from `invoice`, which in
  // this closure is still the draft.
  const issue = () =>
    stamp(({ commands }) => commands.invoices.issue(invoice.id), {
      say: ({ number }) => t('issuedSaid', { number }),
    })
  // The same formatted amount stands on the sign and in the label of the stamp button, so what is
  // read is what gets stamped.
  const gross = format.money(invoiceSums(world, invoice).grossCents)
  const customer = customerName(world, invoice.customerId)
  return (
    <Dialog wide>
      <DialogHead title={t('issueTitle')} sub={t('issueSub')} />
      <Signs>
        {isDraft ? (
          <Sign sm s="wait" word={t('signDraft')} by={t('issueSignWaiting')} />
        ) : (
          <IssueSign invoice={invoice} world={world} />
        )}
        <Sign
          sm
          amount
          s="none"
          word={gross}
          by={
            invoice.deposit
              ? t('issueAmountBy', { share: format.rate(invoice.deposit.shareBp), customer })
              : t('issueAmountByPlain', { customer })
          }
        />
      </Signs>
      <IssuePlates invoice={invoice} world={world} />
      <PanelHead title={t('effectTitle')} sub={t('effectSub')} />
      <EffectList
        items={[
          { icon: 'lock', text: t('effectLock') },
          { icon: 'retry', text: t('effectCorrect') },
          { icon: 'file', text: t('effectFormats') },
        ]}
      />
      {!isStamped && <Stamper world={world} label={t('issue', { gross })} onStamp={issue} back={t('backToDraft')} />}
      {isStamped && !isDraft && (
        <IssueStamp invoice={invoice} world={world} name={ownerOf(world)?.name} landing={landing} />
      )}
      {isStamped && <AfterStamp label={t('toSheet')}>{t('afterIssue')}</AfterStamp>}
    </Dialog>
  )
}

/** The four items that a draft has when it gets here. */
function IssuePlates({ invoice, world }: InvoiceDialogProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  // The series moves on with the stamp; the number before this one stays the same.
  const [last] = useState(() => lastInvoiceNumber(world))
  const customer = world.customers.get(invoice.customerId)
  // Dropping empty parts before joining keeps stray commas out: without a street the line is name
  // and city, with one comma.
  const address = [addresseeName(world.customers, invoice), customer?.street, customer?.city].filter(Boolean)
  const { servicePeriod } = invoice
  const { netCents, vatCents } = invoiceSums(world, invoice)
  const net = format.money(netCents)
  // One formatted rate for each entry of `invoiceVat`. An empty list counts as free of VAT, which
  // changes both title and source of the sums plate: just the net amount, with no VAT and no
  // rates.
  const rates = invoiceVat(world, invoice).map(({ vatBp }) => format.rate(vatBp))
  const isVatFree = rates.length === 0
  return (
    <div>
      <PanelHead title={t('issuePlatesTitle')} sub={t('issuePlatesAll')} />
      <Plates label={t('issuePlatesTitle')}>
        <Plate s="ok" title={t('plateCustomer')} src={address.join(', ')} state={t('plateCustomerState')} />
        <Plate
          s="ok"
          title={t('platePeriod')}
          src={servicePeriod ? format.period(servicePeriod.from, servicePeriod.to) : t('platePeriodNone')}
          state={t('platePeriodSet')}
        />
        <Plate
          s="ok"
          title={isVatFree ? t('plateSumsSmall', { net }) : t('plateSumsNet', { net, vat: format.money(vatCents) })}
          src={isVatFree ? t('plateSumsSrc') : t('plateSumsSrcRate', { rate: format.list(rates) })}
          state={t('plateSumsState')}
        />
        <Plate
          s="none"
          title={t('plateNumber', { number: invoice.number ?? nextInvoiceNumber(world) })}
          src={t('plateNumberAfter', { last })}
          state={t(invoice.state === 'draft' ? 'plateNumberAtStamp' : 'plateNumberGiven')}
        />
      </Plates>
    </div>
  )
}

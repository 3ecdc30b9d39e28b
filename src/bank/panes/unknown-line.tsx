import { Button, Plate, Plates } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import { customerForLine, draftForLine, jobForLine, payerShortName } from '../../data/views/bank/payers'
import { fitsOpenInvoice, invoicesForLine } from '../../data/views/bank/suggestions'
import { amountDue } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import type { BankLineProps } from '../bank-line-props'
import { HoldDecision } from '../hold-decision'
import { paymentsWords } from '../payments.i18n'
import { InvoiceMatch } from './invoice-match'

/** Money that nothing explains. A person knows its invoice, or notes it for the job that the payer has under way. */
export function UnknownLinePane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { amountCents, counterparty, date, reference } = line
  const fits = fitsOpenInvoice(world, line)
  const draft = draftForLine(world, line)
  const facts = { amount: format.money(Math.abs(amountCents)), date: format.date(date), reference }
  return (
    <>
      <h2>{t(amountCents > 0 ? 'paneIncoming' : 'paneOutgoing', { name: payerShortName(counterparty) })}</h2>
      <p className="sub">{t(fits ? 'unknownSubFits' : 'unknownSub', facts)}</p>
      <Plates label={t('unknownLabel')}>
        <PayerPlate line={line} world={world} />
        {!fits && <NoInvoicePlate line={line} world={world} />}
      </Plates>
      {draft && (
        <div className="actions">
          <Button sm to={`/rechnung?id=${draft.id}`}>
            {t(draft.kind === 'deposit' ? 'openDeposit' : 'openInvoice')}
          </Button>
        </div>
      )}
      {amountCents > 0 && <UnknownDecision line={line} world={world} />}
    </>
  )
}

function PayerPlate({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const customer = customerForLine(world, line)
  const job = jobForLine(world, line)
  if (!customer) return null
  const src = job ? t('unknownCustomerSrc', { customer: customer.name, job: format.text(job.title) }) : customer.name
  return <Plate s="ok" title={t('unknownCustomer')} src={src} state={t('unknownCustomerState')} />
}

function NoInvoicePlate({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const draft = draftForLine(world, line)
  const src = draft
    ? t('unknownNoInvoiceSrc', {
        kind: t(draft.kind === 'deposit' ? 'kindDeposit' : 'kindInvoice'),
        gross: format.money(invoiceSums(world, draft).grossCents),
      })
    : t('unknownNoInvoiceNone')
  const amount = format.money(Math.abs(line.amountCents))
  return <Plate s="unk" title={t('unknownNoInvoice', { amount })} src={src} state={t('unknownNoInvoiceState')} />
}

/** The stamp matches the invoice that was picked. Without one it notes the money for the job. */
function UnknownDecision({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const invoices = invoicesForLine(world, line)
  const [pickedId, pick] = useState('')
  const picked = invoices.find((invoice) => invoice.id === pickedId)
  return (
    <>
      {invoices.length > 0 && (
        <label>
          {t('unknownPick')}
          <select value={pickedId} onChange={(event) => pick(event.target.value)}>
            <option value="">{t('unknownPickNone')}</option>
            {invoices.map((invoice) => (
              <option key={invoice.id} value={invoice.id}>
                {[invoice.number, format.money(amountDue(invoice)), format.text(invoice.title)].join(', ')}
              </option>
            ))}
          </select>
        </label>
      )}
      {picked ? (
        <InvoiceMatch key={pickedId} line={line} world={world} invoice={picked} />
      ) : (
        <PrepaymentDecision line={line} world={world} />
      )}
    </>
  )
}

function PrepaymentDecision({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const run = useRun()
  const job = jobForLine(world, line)
  if (!job) return null
  const amount = format.money(line.amountCents)
  const note = () =>
    run(({ commands }) => commands.bank.recordPrepayment(line.id, job.id), {
      say: t('prepaySaid', { amount, job: format.text(job.title) }),
      undoable: false,
    })
  return <HoldDecision label={t('holdPrepay', { amount })} onStamp={note} />
}

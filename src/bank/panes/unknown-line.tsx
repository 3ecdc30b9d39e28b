/*
 * Shows a payment line without a suggestion, incoming or outgoing, and what is known about it. The
 * plates tell who the payer is and, when no invoice comes into question, that there is none. A
 * draft for the line gets a link to its own page. For incoming money UnknownDecision follows,
 * where a person settles it; an outgoing line ends with the plates and the link.
 */
import { Button, Plate, Plates } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerForLine, draftForLine, payerShortName } from '../../data/views/bank/payers'
import { invoicesForLine, jobForLine } from '../../data/views/bank/unexplained'
import { invoiceSums } from '../../data/views/sums'
import type { BankLineProps } from '../bank-line-props'
import { paymentsWords } from '../payments.i18n'
import { UnknownDecision } from './unknown-decision'

/** Money that nothing explains. A person knows its invoice, or notes it for the job that the payer has under way. */
export function UnknownLinePane({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const { amountCents, counterparty, date, reference } = line
  // Steers two things at once: above 0 the sentence counts the invoices, at 0 the NoInvoicePlate
  // appears.
  const n = invoicesForLine(world, line).length
  const draft = draftForLine(world, line)
  // The heading already tells the direction, so the amount loses its sign: a line of -4500 cents
  // reads as outgoing and shows 4500 cents.
  const facts = { amount: format.money(Math.abs(amountCents)), date: format.date(date), reference }
  return (
    <>
      <h2>{t(amountCents > 0 ? 'paneIncoming' : 'paneOutgoing', { name: payerShortName(counterparty) })}</h2>
      <p className="sub">{n > 0 ? t('unknownSubOpen', { ...facts, n }) : t('unknownSub', facts)}</p>
      <Plates label={t('unknownLabel')}>
        <PayerPlate line={line} world={world} />
        {n === 0 && <NoInvoicePlate line={line} world={world} />}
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

/**
 * Renders nothing for an unknown payer, even if a job was found, since the job is named only
 * together with its customer.
 */
function PayerPlate({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const customer = customerForLine(world, line)
  const job = jobForLine(world, line)
  if (!customer) return null
  const src = job ? t('unknownCustomerSrc', { customer: customer.name, job: format.text(job.title) }) : customer.name
  return <Plate s="ok" title={t('unknownCustomer')} src={src} state={t('unknownCustomerState')} />
}

/**
 * Stands in the list only when no invoice is in question. A draft explains why: the plate then
 * names its kind and its gross sum, so a person can hold that against the amount received.
 */
function NoInvoicePlate({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  const draft = draftForLine(world, line)
  const src = draft
    ? t('unknownNoInvoiceSrc', {
        kind: t(draft.kind === 'deposit' ? 'kindDeposit' : 'kindInvoice'),
        gross: format.money(invoiceSums(world, draft).grossCents),
      })
    : t('unknownNoInvoiceNone')
  // Without its sign, as in the pane's sentence, so that both show the same figure for outgoing
  // money.
  const amount = format.money(Math.abs(line.amountCents))
  return <Plate s="unk" title={t('unknownNoInvoice', { amount })} src={src} state={t('unknownNoInvoiceState')} />
}

import { Button, Plate, Plates, useWords } from '@kavold/ui'
import { useFormat } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { Job } from '../../data/records/jobs'
import { customerForLine, draftForLine, jobForLine, payerShortName } from '../../data/views/bank/payers'
import { invoiceSums } from '../../data/views/sums'
import { HoldDecision } from '../hold-decision'
import { paymentsWords } from '../payments.i18n'
import type { LinePaneProps } from './bank-line-pane'

/** Money that no invoice asks for. It can be noted for the job that the payer has under way. */
export function UnknownLinePane({ line, world }: LinePaneProps) {
  const t = useWords(paymentsWords)
  const format = useFormat()
  const customer = customerForLine(world, line)
  const job = jobForLine(world, line)
  const draft = draftForLine(world, line)
  const isIncoming = line.amountCents > 0
  const amount = format.money(Math.abs(line.amountCents))
  const isDeposit = draft?.kind === 'deposit'
  return (
    <>
      <h2>{t(isIncoming ? 'paneIncoming' : 'paneOutgoing', { name: payerShortName(line.counterparty) })}</h2>
      <p className="sub">{t('unknownSub', { amount, date: format.date(line.date), reference: line.reference })}</p>
      <Plates label={t('unknownLabel')}>
        {customer && (
          <Plate
            s="ok"
            title={t('unknownCustomer')}
            src={
              job ? t('unknownCustomerSrc', { customer: customer.name, job: format.text(job.title) }) : customer.name
            }
            state={t('unknownCustomerState')}
          />
        )}
        <Plate
          s="unk"
          title={t('unknownNoInvoice', { amount })}
          src={
            draft
              ? t('unknownNoInvoiceSrc', {
                  kind: t(isDeposit ? 'kindDeposit' : 'kindInvoice'),
                  gross: format.money(invoiceSums(world, draft).grossCents),
                })
              : t('unknownNoInvoiceNone')
          }
          state={t('unknownNoInvoiceState')}
        />
      </Plates>
      {draft && (
        <div className="actions">
          <Button sm to={`/rechnung?id=${draft.id}`}>
            {t(isDeposit ? 'openDeposit' : 'openInvoice')}
          </Button>
        </div>
      )}
      {job && isIncoming && <PrepaymentDecision lineId={line.id} amount={amount} job={job} />}
    </>
  )
}

interface PrepaymentDecisionProps {
  readonly lineId: string
  readonly amount: string
  readonly job: Job
}

function PrepaymentDecision({ lineId, amount, job }: PrepaymentDecisionProps) {
  const t = useWords(paymentsWords)
  const format = useFormat()
  const run = useRun()
  const note = () =>
    run(({ commands }) => commands.bank.recordPrepayment(lineId, job.id), {
      say: t('prepaySaid', { amount, job: format.text(job.title) }),
      undoable: false,
    })
  return <HoldDecision label={t('holdPrepay', { amount })} onStamp={note} />
}

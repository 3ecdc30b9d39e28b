/*
 * Notes a payment for a job when no invoice asks for the money. jobForLine proposes a job, the
 * select lets a person change it, and the stamp records the prepayment under the picked id.
 */
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { Job } from '../../data/records/jobs'
import { awaitsDeposit, jobForLine, jobsToNoteFor } from '../../data/views/bank/unexplained'
import type { BankLineProps } from '../bank-line-props'
import { HoldDecision } from '../hold-decision'
import { paymentsWords } from '../payments.i18n'

/** Money that no invoice asks for is noted for a job: the one under way, or whichever a person picks. */
export function NotePrepayment({ line, world, label }: BankLineProps & { readonly label: string }) {
  const { t, format } = useTexts(paymentsWords)
  const run = useRun()
  // Passed as a function so that the proposal is looked up on the first render only; later changes
  // to the world do not overwrite what a person picked. An empty id stands for no job.
  const [jobId, pick] = useState(() => jobForLine(world, line)?.id ?? '')
  const { ofPayer, others } = jobsToNoteFor(world, line)
  // Undefined while nothing is picked, and also if the job has left the world. Either way the
  // empty option appears and the stamp is disabled.
  const job = world.jobs.get(jobId)
  const amount = format.money(line.amountCents)
  // The text is chosen before the command runs, while the world still shows whether the job is
  // waiting for its deposit.
  const note = () =>
    run(({ commands }) => commands.bank.recordPrepayment(line.id, jobId), {
      say: t(awaitsDeposit(world, line, jobId) ? 'prepaySaid' : 'prepayNextSaid', {
        amount,
        job: job && format.text(job.title),
      }),
      undoable: false,
    })
  // Both groups use the same entry. The customer stands beside the title, which tells jobs with
  // equal titles apart.
  const option = (each: Job) => (
    <option key={each.id} value={each.id}>
      {format.text(each.title)}, {customerName(world, each.customerId)}
    </option>
  )
  return (
    <>
      <label>
        {label}
        <select value={jobId} onChange={(event) => pick(event.target.value)}>
          {!job && <option value="">{t('prepayJobNone')}</option>}
          {ofPayer.length > 0 && <optgroup label={t('prepayJobsOfPayer')}>{ofPayer.map(option)}</optgroup>}
          {others.length > 0 && <optgroup label={t('prepayJobsOther')}>{others.map(option)}</optgroup>}
        </select>
      </label>
      <HoldDecision label={t('holdPrepay', { amount })} disabled={!job} onStamp={note} />
    </>
  )
}

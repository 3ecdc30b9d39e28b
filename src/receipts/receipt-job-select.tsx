/*
 * Offers the unpaid jobs in a select and runs a command on each change, with no button to confirm.
 * The selected value is read from the receipt, so the select shows a new job once the receipt has
 * changed.
 */
import { useTexts } from '../blocks/format'
import { useRun } from '../data/react'
import type { Receipt } from '../data/records/receipts'
import type { World } from '../data/records/world'
import { hasLostJob, unpaidJobs } from '../data/views/receipts/jobs'
import { jobName } from './receipt-texts'
import { receiptsWords } from './receipts.i18n'

interface ReceiptJobSelectProps {
  readonly receipt: Receipt
  readonly world: World
}

/** Ties the receipt to a job as soon as one is chosen. */
export function ReceiptJobSelect({ receipt, world }: ReceiptJobSelectProps) {
  // A receipt can point to a job that is gone. It then gets an option of its own, because React
  // would otherwise find no match for the value and show the first option, as if no job were set.
  const { t, format } = useTexts(receiptsWords)
  const run = useRun()
  const id = `be-job-${receipt.id}`
  // The empty option arrives as an empty string and is turned into null, which unties the receipt.
  const tie = (jobId: string) => run(({ commands }) => commands.receipts.setJob(receipt.id, jobId || null))
  return (
    <label htmlFor={id}>
      {t('jobLabel')}
      <select id={id} value={receipt.jobId ?? ''} onChange={(event) => tie(event.target.value)}>
        <option value="">{t('jobNone')}</option>
        {hasLostJob(world, receipt) && <option value={receipt.jobId}>{t('jobGone')}</option>}
        {unpaidJobs(world).map((job) => (
          <option key={job.id} value={job.id}>
            {jobName(world, format, job)}
          </option>
        ))}
      </select>
    </label>
  )
}

import type { JobStage } from '../records/jobs'
import type { TransactionContext } from '../store/transaction'

/** Documents may name no job, or one that is gone: then there is nothing to move. */
export function setJobStage(ctx: TransactionContext, jobId: string | undefined, stage: JobStage): void {
  const job = jobId === undefined ? undefined : ctx.world.jobs.get(jobId)
  if (job && job.stage !== stage) ctx.set('jobs', { ...job, stage })
}

export function linkInvoiceToJob(ctx: TransactionContext, jobId: string | undefined, invoiceId: string): void {
  const job = jobId === undefined ? undefined : ctx.world.jobs.get(jobId)
  if (job && !job.invoiceIds.includes(invoiceId)) {
    ctx.set('jobs', { ...job, invoiceIds: [...job.invoiceIds, invoiceId] })
  }
}

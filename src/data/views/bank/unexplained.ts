import type { BankLine } from '../../records/bank'
import type { Invoice } from '../../records/invoices'
import type { Job } from '../../records/jobs'
import type { World } from '../../records/world'
import { ascending } from '../../values/lists'
import { amountDue, openInvoices } from '../invoices/invoices'
import { unpaidInvoices } from '../invoices/owed'
import { askedOfClient } from '../invoices/paid-ahead'
import { invoiceSums } from '../sums'
import { isWaitingLine, unsettledLines } from './bank'
import { customerForLine } from './payers'
import { matchDecision } from './suggestions'

/** The open invoices that a payment may be for though nobody suggested them: its payer's, then any of its amount. */
export function invoicesForLine(world: World, line: BankLine): readonly Invoice[] {
  if (line.amountCents <= 0) return []
  const payerId = customerForLine(world, line)?.id
  const others = openInvoices(world).filter(
    (invoice) => invoice.customerId !== payerId && amountDue(invoice) === line.amountCents,
  )
  const byDueDay = ascending<Invoice>((invoice) => invoice.dueOn ?? '')
  return [...(payerId === undefined ? [] : unpaidInvoices(world, payerId)).toSorted(byDueDay), ...others]
}

/** The line is settled, or its suggestion can still be stamped. */
export const isExplained = (world: World, line: BankLine): boolean =>
  !isWaitingLine(line) || (line.suggestion !== undefined && matchDecision(world, line).fits)

/** The payments that nothing explains and that may be for the invoice, while its client is asked for money. */
export const linesForInvoice = (world: World, invoice: Invoice): readonly BankLine[] =>
  askedOfClient(world, invoice) === 0
    ? []
    : unsettledLines(world).filter(
        (line) => !isExplained(world, line) && invoicesForLine(world, line).includes(invoice),
      )

/** The payer's invoice that comes closest to the payment from above: it is paid by it, or in part. */
export function likelyInvoice(world: World, line: BankLine): Invoice | undefined {
  const payerId = customerForLine(world, line)?.id
  const beyond = (invoice: Invoice) => amountDue(invoice) - line.amountCents
  return invoicesForLine(world, line)
    .filter((invoice) => invoice.customerId === payerId && beyond(invoice) >= 0)
    .toSorted(ascending(beyond))[0]
}

/**
 * The line as a person is asked about it. A suggestion that can't be stamped any more isn't worth a question: what the
 * payer owes takes its place.
 */
export function askedLine(world: World, line: BankLine): BankLine {
  if (isExplained(world, line)) return line
  const { suggestion, ...plain } = line
  const invoice = likelyInvoice(world, line)
  if (!invoice) return plain
  const alternativeIds = unpaidInvoices(world, invoice.customerId)
    .filter((other) => other !== invoice && amountDue(other) === line.amountCents)
    .map(({ id }) => id)
  const reasons = [{ kind: 'amount', state: 'ok', facts: { cents: line.amountCents } }] as const
  return { ...plain, suggestion: { invoiceIds: [invoice.id], alternativeIds, band: 1, by: 'rules', reasons } }
}

/**
 * The job under way for whoever paid: money that came before its invoice can be noted for it. As long as the payer owes
 * anything, a person says what the money is for: it may be that, rounded up.
 */
export function jobForLine(world: World, line: BankLine): Job | undefined {
  const customer = customerForLine(world, line)
  if (!customer || unpaidInvoices(world, customer.id).length > 0) return undefined
  for (const job of world.jobs.values()) {
    const isUnderWay = ['confirmed', 'inWork', 'invoiced'].includes(job.stage)
    if (job.customerId === customer.id && isUnderWay) return job
  }
  return undefined
}

/** The job's deposit invoice is being written, and asks for no less than the payment. */
export const awaitsDeposit = (world: World, { amountCents }: BankLine, jobId: string): boolean =>
  (world.jobs.get(jobId)?.invoiceIds ?? []).some((id) => {
    const invoice = world.invoices.get(id)
    const isWritten = invoice?.state === 'draft' && invoice.kind === 'deposit'
    return isWritten && invoiceSums(world, invoice).grossCents >= amountCents
  })

interface JobsToNoteFor {
  readonly ofPayer: readonly Job[]
  readonly others: readonly Job[]
}

/** A person may note a payment for any job: the payer's stand first. */
export function jobsToNoteFor(world: World, line: BankLine): JobsToNoteFor {
  const payerId = customerForLine(world, line)?.id
  const jobs = [...world.jobs.values()]
  return {
    ofPayer: jobs.filter((job) => job.customerId === payerId),
    others: jobs.filter((job) => job.customerId !== payerId),
  }
}

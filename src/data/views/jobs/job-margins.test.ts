import { expect, it } from 'vitest'
import type { Job } from '../../records/jobs'
import { smallWorld } from '../../store/testing'
import { issuedInvoice, job, line, offer } from '../../store/testing-records'
import { receipt, timeEntry } from '../testing-records'
import { jobMargins } from './job-margins'

/** One planned hour and 10.00 of material at 40.00 an hour. */
const plannedJob = (more: Partial<Job> = {}): Job =>
  job({ stage: 'invoiced', plan: { hoursMilli: 1000, materialCents: 1_000 }, ...more })
const hourAroundMidnight = timeEntry({ jobId: 'j-a', from: '23:30', to: '00:30' })

it('compares a finished job with its plan', () => {
  const world = smallWorld({
    jobs: [plannedJob({ invoiceIds: ['inv-0001', 'taken-back', 'taking-back'], archivedMaterialCents: 500 })],
    invoices: [
      issuedInvoice(),
      issuedInvoice({ id: 'taken-back', state: 'cancelled' }),
      issuedInvoice({ id: 'taking-back', kind: 'cancellation' }),
    ],
    timeEntries: [hourAroundMidnight],
    receipts: [receipt({ jobId: 'j-a' })],
  })
  expect(jobMargins(world)[0]).toMatchObject({
    revenueNetCents: 10_000,
    hoursMilli: 1000,
    materialCents: 1_500,
    plannedMarginCents: 5_000,
    plannedPermille: 500,
    achievedMarginCents: 4_500,
    achievedPermille: 450,
    status: 'overdue',
    light: 'wait',
  })
})

it('values a job whose invoice was cancelled at what was billed', () => {
  const world = smallWorld({
    jobs: [plannedJob({ invoiceIds: ['inv-0001'] })],
    invoices: [issuedInvoice({ state: 'cancelled' })],
    timeEntries: [hourAroundMidnight],
  })
  expect(jobMargins(world)[0]).toMatchObject({ revenueNetCents: 10_000, status: 'cancelled', light: 'ok' })
})

it('tells no achieved margin while a receipt is missing', () => {
  const world = smallWorld({
    jobs: [plannedJob({ invoiceIds: ['inv-0001'] })],
    invoices: [issuedInvoice()],
    timeEntries: [hourAroundMidnight],
    receipts: [receipt({ jobId: 'j-a', document: null })],
  })
  expect(jobMargins(world)[0]).toMatchObject({
    plannedMarginCents: 5_000,
    achievedMarginCents: null,
    missingReceipts: 1,
    light: 'unk',
  })
})

it('takes the confirmed offer for the revenue until more than deposits is invoiced', () => {
  const confirmed = offer({ state: 'confirmed', lines: [line({ unitPriceCents: 50_000 })] })
  const revenue = (invoiceIds: string[]) =>
    jobMargins(
      smallWorld({
        offers: [confirmed],
        jobs: [plannedJob({ offerId: confirmed.id, invoiceIds })],
        invoices: [issuedInvoice({ id: 'deposit', kind: 'deposit' }), issuedInvoice({ id: 'final' })],
        timeEntries: [hourAroundMidnight],
      }),
    )[0]?.revenueNetCents
  expect([revenue([]), revenue(['deposit']), revenue(['deposit', 'final'])]).toEqual([50_000, 50_000, 20_000])
})

it('lists jobs with a plan and recorded time, the furthest along first', () => {
  const world = smallWorld({
    jobs: [
      plannedJob({ id: 'j-a', stage: 'inWork' }),
      plannedJob({ id: 'j-b' }),
      plannedJob({ id: 'j-c' }),
      plannedJob({ id: 'j-idle' }),
      job({ id: 'j-unplanned' }),
    ],
    timeEntries: ['j-a', 'j-b', 'j-c', 'j-unplanned'].map((jobId) => timeEntry({ id: `te-${jobId}`, jobId })),
  })
  expect(jobMargins(world).map((margin) => margin.job.id)).toEqual(['j-c', 'j-b', 'j-a'])
})

it('keeps the name of the work when its deposit is invoiced', () => {
  const confirmed = offer({ state: 'confirmed', title: { de: 'Wallbox', en: 'Wallbox', tr: 'Wallbox' } })
  const world = smallWorld({
    offers: [confirmed],
    jobs: [plannedJob({ offerId: confirmed.id, invoiceIds: ['deposit'] })],
    invoices: [issuedInvoice({ id: 'deposit', kind: 'deposit' })],
    timeEntries: [hourAroundMidnight],
  })
  expect(jobMargins(world)[0]?.title).toBe(confirmed.title)
})

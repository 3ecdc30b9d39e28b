/*
 * Shows an invoice's recorded events through the shared document trail. The component adds what
 * the events alone don't hold: the people, the current person, the invoice's thread and a way to
 * ask about reminders.
 */
import { useTexts } from '../blocks/format'
import { usePerson } from '../data/react'
import { wasReminderHandedOver } from '../data/records/customers'
import type { Invoice } from '../data/records/invoices'
import { findThread } from '../data/records/threads'
import type { World } from '../data/records/world'
import type { Stamp } from '../data/values/dates'
import { DocumentTrail } from '../documents/trail/document-trail'
import { invoiceWords } from './invoice.i18n'

/** What happened to an invoice, newest first. */
export function InvoiceTrail({ invoice, world }: { readonly invoice: Invoice; readonly world: World }) {
  const { t, format } = useTexts(invoiceWords)
  const ctx = {
    people: world.people,
    me: usePerson(),
    format,
    thread: findThread(world.threads, 'invoice', invoice.id),
    // Binds world and invoice, so the trail needs only a reminder's time to ask.
    remindedByHand: (at: Stamp) => wasReminderHandedOver(world, invoice, at),
  }
  return <DocumentTrail events={invoice.trail} label={t('historyLabel')} ctx={ctx} />
}

/*
 * Holds the choice and the create action behind two ways to start an invoice: from recorded hours,
 * or from a bare customer. Both run a command, stop quietly if it yields no draft, and otherwise
 * show a toast and go to the new draft. The hours pack keeps its choice in the address, the free
 * pack in component state.
 */
import { useToast, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useGo } from '../../browser/links'
import { useSetSearchParam } from '../../browser/selection'
import { useRun } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { World } from '../../data/records/world'
import { customersWithUnbilledTime } from '../../data/views/jobs/time'
import { invoiceSums } from '../../data/views/sums'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { useHoursPreview } from './use-hours-preview'

const useOpenInvoice = () => {
  const go = useGo()
  return (id: string) => go({ to: '/rechnung', search: { id } })
}

/** Builds an invoice from a customer's recorded time: of the one whom the address names, else of the first. */
export function useHoursPack(world: World, named: string) {
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  const toast = useToast()
  const openInvoice = useOpenInvoice()
  const setSearch = useSetSearchParam()
  const customers = customersWithUnbilledTime(world)
  // An empty name falls through `||` to the first customer with unbilled time. A name that is
  // given wins as it stands, without a check against that list.
  const customerId = named || (customers[0] ?? '')
  const preview = useHoursPreview(world, customerId)

  const create = async () => {
    // The command gets the ids of the very entries that the preview listed, not the result of a
    // fresh query.
    const ids = preview.entries.map(({ id }) => id)
    const draft = await run(({ commands }) => commands.invoices.createHoursDraft(customerId, ids))
    if (!draft) return
    const customer = customerName(world, customerId)
    toast(t('hoursMade', { customer, gross: format.money(invoiceSums(world, draft).grossCents) }))
    openInvoice(draft.id)
  }
  return { customers, customerId, choose: (id: string) => setSearch('id', id), preview, create }
}

export type HoursPack = ReturnType<typeof useHoursPack>

/** Begins an invoice with nothing but its customer. */
export function useFreePack(world: World) {
  const t = useWords(invoiceScreenWords)
  const run = useRun()
  const toast = useToast()
  const openInvoice = useOpenInvoice()
  const [chosen, choose] = useState('')
  // Until someone is chosen, or if the chosen id is unknown, the first customer that `values()`
  // yields stands in. It is undefined only when there are no customers.
  const customer = world.customers.get(chosen) ?? world.customers.values().next().value

  const create = async () => {
    if (!customer) return
    const draft = await run(({ commands }) => commands.invoices.createFreeDraft(customer.id))
    if (!draft) return
    toast(t('freeMade', { customer: customer.name }))
    openInvoice(draft.id)
  }
  return { customer, choose, create }
}

export type FreePack = ReturnType<typeof useFreePack>

/*
 * Builds the label and value rows that sum up a customer. How they pay and what they bring are
 * always told, while the other rows are spread in only when there is something to say. Everything
 * is derived from the customer and the world passed in, and worded through `t` and `format`, so
 * the same input gives the same rows.
 */
import type { KeyValueRow } from '@kavold/ui'
import type { Format } from '../blocks/format'
import type { Customer } from '../data/records/customers'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { agreedDays } from '../data/views/customers/paid-since'
import { topCustomers } from '../data/views/day/results'
import { shortNumber } from '../invoices/invoice-state'
import type { CustomersTranslator } from './customer-texts'

/** What is known of a customer: how they pay, what they bring, and what repeats. */
export function customerKeyFacts(
  customer: Customer,
  world: World,
  t: CustomersTranslator,
  format: Format,
): readonly KeyValueRow[] {
  const { id, name, kind, paymentDays, payer } = customer
  const target = agreedDays(world, id)
  const recurring = [...world.recurring.values()].filter(({ customerId }) => customerId === id)
  // An invoice counts as cancelled once `cancelledBy` is set, and each of them gets a row of its
  // own below.
  const cancelled = [...world.invoices.values()].filter(
    ({ customerId, cancelledBy }) => customerId === id && cancelledBy !== undefined,
  )
  // Only `null` reads as unknown, so 0 payment days still shows as a figure. Recurring invoices
  // share one row, and a rhythm other than `monthly` is worded as quarterly.
  return [
    {
      dt: t('kvPays'),
      dd: paymentDays === null ? t('kvPaysUnknown') : t('kvPaysValue', { n: paymentDays, target }),
    },
    ...(payer && payer.name !== name ? [{ dt: t('kvPayer'), dd: t('kvPayerValue', { name: payer.name }) }] : []),
    { dt: t('kvRevenue', { year: world.now.slice(0, 4) }), dd: revenueText(customer, world, t, format) },
    ...(recurring.length > 0
      ? [
          {
            dt: t('kvRecurring'),
            dd: recurring
              .map(({ title, rhythm }) =>
                t(rhythm === 'monthly' ? 'kvMonthly' : 'kvQuarterly', { title: format.text(title) }),
              )
              .join(', '),
          },
        ]
      : []),
    ...cancelled.map((invoice) => ({ dt: t('kvCancelled'), dd: cancelledText(invoice, world, t, format) })),
    ...(kind === 'private' ? [{ dt: t('kvBilledTo'), dd: t('kvBilledToValue') }] : []),
  ]
}

function revenueText({ id, revenueNetCents }: Customer, world: World, t: CustomersTranslator, format: Format): string {
  if (revenueNetCents === null) return t('revenueNone')
  // Revenue must be above zero first, so a customer with 0 isn't praised as the top one even when
  // they lead the list.
  const isTop = revenueNetCents > 0 && topCustomers(world)[0]?.id === id
  return t(isTop ? 'kvRevenueTop' : 'kvRevenueValue', { sum: format.money(revenueNetCents) })
}

function cancelledText(invoice: Invoice, world: World, t: CustomersTranslator, format: Format): string {
  const { number, issuedOn, cancelledBy = '', replacedBy = '' } = invoice
  // The month comes from the cancelling invoice if it is found and issued, then from the cancelled
  // invoice itself, and last from today.
  const on = world.invoices.get(cancelledBy)?.issuedOn ?? issuedOn ?? stampDate(world.now)
  const facts = { number, month: format.monthName(on) }
  const replacement = world.invoices.get(replacedBy)
  return replacement
    ? t('kvCancelledValue', { ...facts, new: shortNumber(replacement.number) })
    : t('kvCancelledOnly', facts)
}

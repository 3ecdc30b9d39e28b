/*
 * Shows the overdue invoices that are held back from reminders, in groups of one customer and one
 * bank line. Each row words its group's payment with the help of `toldPayment` and links to that
 * line among the payments. Without groups the whole board is left out.
 */
import { Board, BoardHead, BoardRows, Row, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { toldPayment } from '../../data/views/bank/suggestions'
import { type HeldBackGroup, heldBackCents, heldBackCount, remindersHeldBack } from '../../data/views/invoices/dunning'
import { daysOverdue } from '../../data/views/invoices/invoices'
import { invoiceWords } from '../../invoices/invoice.i18n'

/** Overdue invoices that nobody is reminded of, because their money may be here. */
export function HeldBackList({ world }: { readonly world: World }) {
  const t = useWords(invoiceWords)
  // A row's key joins customer and bank line, so the same line can stand under two customers
  // without a clash.
  const groups = remindersHeldBack(world)
  if (groups.length === 0) return null
  return (
    <Board rows>
      <BoardHead title={t('heldTitle')} sub={t('heldSub')} no={heldBackCount(world)} />
      <BoardRows>
        {groups.map((group) => (
          <HeldBackRow key={`${group.customerId} ${group.line.id}`} group={group} world={world} />
        ))}
      </BoardRows>
    </Board>
  )
}

function HeldBackRow({ group, world }: { readonly group: HeldBackGroup; readonly world: World }) {
  const { t, format } = useTexts(invoiceWords)
  const { customerId, line, invoices } = group
  const [first, ...others] = invoices
  // Covers a group without invoices, and narrows `first` to an invoice for the code below.
  if (!first) return null
  const amount = format.money(line.amountCents)
  const { kind, canWriteOff, restCents } = toldPayment(world, line)
  // Amount and date come first; a rest that can be written off and an overpayment each add a part,
  // so the sentence has one to three parts.
  const payment = [
    t('heldState', { amount, date: format.date(line.date) }),
    ...(canWriteOff ? [t('moneyCents', { n: restCents })] : []),
    ...(kind === 'over' ? [t('moneyOver')] : []),
  ].join(', ')
  const one = {
    name: first.number,
    meta: t('heldMeta', { days: t('daysWord', { n: daysOverdue(first, stampDate(world.now)) }) }),
    state: payment,
  }
  // For 'split' and 'either' the state has a text of its own with the amount alone. The other
  // kinds read as they do for a single invoice.
  const several = {
    name: t('nInvoices', { n: invoices.length }),
    meta: `${format.list(invoices.map(({ number }) => number ?? ''))}.`,
    state: kind === 'split' || kind === 'either' ? t('heldTwoState', { amount }) : payment,
  }
  // Two invoices leave one in `others`, which is enough for `several`.
  const { name, meta, state } = others.length === 0 ? one : several
  return (
    <Row
      chev
      to={`/zahlungen?id=${line.id}`}
      s="wait"
      title={`${customerName(world, customerId)}, ${name}`}
      meta={meta}
      state={state}
      val={format.money(heldBackCents(group))}
    />
  )
}

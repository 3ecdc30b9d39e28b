/*
 * Draws the invoices as one long ledger in which group headings and invoice rows share a flat
 * list. `sortInvoiceBoard` gives the groups and their order; a heading adds the total and a note,
 * a row the state and gross sum of its invoice. The selection belongs to the parent: it comes in
 * as an id and goes out through `onSelect`.
 */
import { Board, BoardHead, LedgerCell, LedgerGroup, LedgerRow, LongLedger, StateCell, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import { type Invoice, invoiceSubject } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import {
  type InvoiceGroup,
  listedInvoiceIds,
  listedPaidCount,
  sortInvoiceBoard,
} from '../../data/views/invoices/invoice-board'
import { invoiceOverview } from '../../data/views/invoices/invoice-overview'
import type { InvoiceBucket } from '../../data/views/invoices/invoices'
import { paidAhead } from '../../data/views/invoices/paid-ahead'
import { invoiceSums } from '../../data/views/sums'
import { invoiceWords } from '../../invoices/invoice.i18n'
import { describeInvoiceState, kindWord } from '../../invoices/invoice-state'

interface InvoicesBoardProps {
  readonly world: World
  readonly selectedId: string
  readonly onSelect: (id: string) => void
}

/**
 * A heading item carries `invoices`, a row item carries `invoice`, and the render function tells
 * them apart by that key. A group of three invoices thus gives four items. Headings use the
 * group's name as their id, so no invoice id may equal one.
 */
export function InvoicesBoard({ world, selectedId, onSelect }: InvoicesBoardProps) {
  const t = useWords(invoiceWords)
  // Counts invoices only, whereas the ledger's items include the headings too.
  const count = listedInvoiceIds(world).size
  return (
    <Board>
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={count} />
      <LongLedger
        label={t('tableLabel')}
        columns={[t('colInvoice'), t('colCustomer'), t('colDue'), t('colState'), { end: t('colGross') }]}
        empty={count === 0 && t('empty')}
        items={sortInvoiceBoard(world).flatMap(({ group, invoices }) => [
          { id: group, group, invoices },
          ...invoices.map((invoice) => ({ id: invoice.id, group, invoice })),
        ])}
        chosen={selectedId}
      >
        {(row) =>
          'invoice' in row ? (
            <InvoiceRow world={world} {...row} selected={row.id === selectedId} onSelect={onSelect} />
          ) : (
            <GroupRow world={world} {...row} />
          )
        }
      </LongLedger>
    </Board>
  )
}

/**
 * `satisfies` turns a missing bucket into a type error and still keeps the literal values, from
 * which `useGroupNote` builds its text keys.
 */
const groupWords = {
  draft: 'groupDraft',
  overdue: 'groupOverdue',
  open: 'groupOpen',
  paid: 'groupPaid',
  cancelled: 'groupCancelled',
} as const satisfies Record<InvoiceBucket, string>

function GroupRow({ world, group, invoices }: { readonly world: World } & InvoiceGroup) {
  const { t, format } = useTexts(invoiceWords)
  // The heading's sum is the overview's figure for the group; it isn't added up from the invoices
  // listed below it.
  const overview = invoiceOverview(world)
  return (
    <LedgerGroup title={t(groupWords[group])} note={useGroupNote(world, group, invoices)} span={4}>
      <LedgerCell as="amount">{format.money(overview[group].grossCents)}</LedgerCell>
    </LedgerGroup>
  )
}

function useGroupNote(world: World, group: InvoiceBucket, invoices: readonly Invoice[]): string {
  const { t, format } = useTexts(invoiceWords)
  const { open, paid } = invoiceOverview(world)
  // Open invoices share this branch with overdue ones while `withMoney` is 0. With 2 of 5, the
  // group passes on to the next check, which names both numbers.
  if (group === 'overdue' || (group === 'open' && open.withMoney === 0)) {
    // Money counts whether it is recorded on the invoice or was paid ahead, and one such invoice
    // is enough.
    const hasMoney = invoices.some((invoice) => invoice.received || paidAhead(world, invoice).length > 0)
    return t(hasMoney ? 'groupPartNote' : 'groupOverdueNote')
  }
  if (group === 'open') return t('groupOpenNote', { n: open.withMoney, m: open.count })
  if (group === 'paid') {
    const month = format.monthName(world.archive.paidInMonth.month)
    // The list may show fewer paid invoices than the overview counts. With 12 of 12 the note gives
    // one number, with 12 of 40 it gives both.
    const n = listedPaidCount(world)
    return n === paid.count ? t('metaPaid', { n, month }) : t('groupPaidNote', { n, m: paid.count, month })
  }
  // Only drafts and cancelled invoices get here, so the keys are 'groupDraftNote' and
  // 'groupCancelledNote'.
  return t(`${groupWords[group]}Note`)
}

interface InvoiceRowProps extends Pick<InvoicesBoardProps, 'world' | 'onSelect'> {
  readonly invoice: Invoice
  readonly group: InvoiceBucket
  readonly selected: boolean
}

/**
 * `memo` spares a row whose props are unchanged. This works only while `world`, `invoice` and
 * `onSelect` keep their identity between renders.
 */
const InvoiceRow = memo(function InvoiceRow({ world, invoice, group, selected, onSelect }: InvoiceRowProps) {
  const { t, format } = useTexts(invoiceWords)
  const { id, kind, number, customerId, dueOn } = invoice
  const isDraft = group === 'draft'
  const state = describeInvoiceState(world, invoice, group, t, format)
  return (
    <LedgerRow
      name={isDraft ? kindWord(t, kind) : number}
      about={isDraft ? <DraftLine world={world} invoice={invoice} /> : format.text(invoiceSubject(invoice))}
      selected={selected}
      onSelect={() => onSelect(id)}
    >
      <LedgerCell as="party">{customerName(world, customerId)}</LedgerCell>
      <LedgerCell as="side">{isDraft ? t('afterIssue') : dueOn && format.date(dueOn)}</LedgerCell>
      {state && <StateCell {...state} />}
      <LedgerCell as="amount">{format.money(invoiceSums(world, invoice).grossCents)}</LedgerCell>
    </LedgerRow>
  )
})

/** What a draft is for, as it has no number yet. */
function DraftLine({ world, invoice }: Pick<InvoiceRowProps, 'world' | 'invoice'>) {
  const { t, format } = useTexts(invoiceWords)
  const { offerId, kind, deposit, subtitle, title } = invoice
  // Only a deposit draft that carries its deposit data goes on; any other is told by its subtitle,
  // or else its title.
  if (kind !== 'deposit' || !deposit) return format.text(subtitle ?? title)
  // The offer's title comes first. If the offer isn't found or has no title, the draft's own
  // subtitle steps in, then its title.
  return t('draftLine', {
    share: format.qty(deposit.shareBp * 10),
    title: format.text(world.offers.get(offerId)?.title ?? subtitle ?? title),
  })
}

/*
 * Shows a cell for each of five invoice states, with its gross sum and a line on what is behind
 * it. All figures come from one overview, so the cells describe the same world. The overdue cell
 * differs: its line tells how many have a reminder, not how many there are.
 */
import { Strip, StripCell } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { invoiceOverview } from '../../data/views/invoices/invoice-overview'
import { invoiceWords } from '../../invoices/invoice.i18n'

/** What the invoices come to in each state. */
export function InvoicesStrip({ world }: { readonly world: World }) {
  const { t, format } = useTexts(invoiceWords)
  const { draft, open, overdue, paid, cancelled } = invoiceOverview(world)
  // The month comes from the archive's paid figures, not from today's date, and is used for the
  // paid cell alone.
  const month = format.monthName(world.archive.paidInMonth.month)
  const cell = (group: 'draft' | 'open' | 'overdue' | 'paid' | 'cancelled', cents: number) => ({
    lab: t(group),
    eur: format.money(cents),
  })
  return (
    <Strip tight narrow="pairs" label={t('stripLabel')}>
      <StripCell s="none" {...cell('draft', draft.grossCents)} meta={t('metaDraft', { n: draft.count })} />
      <StripCell
        s="wait"
        {...cell('open', open.grossCents)}
        meta={t('metaOpen', { n: open.count, m: open.withMoney })}
      />
      <StripCell
        s="stop"
        {...cell('overdue', overdue.grossCents)}
        meta={t('metaOverdue', { n: overdue.withReminder })}
      />
      <StripCell s="ok" {...cell('paid', paid.grossCents)} meta={t('metaPaid', { n: paid.count, month })} />
      <StripCell
        s="none"
        glyph="x"
        {...cell('cancelled', cancelled.grossCents)}
        meta={t('metaCancelled', { n: cancelled.count })}
      />
    </Strip>
  )
}

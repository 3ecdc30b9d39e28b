/*
 * Shows a plate for each payment made ahead, with a link to it, and below them one sentence on
 * what is still asked of the client. Without such payments it renders nothing.
 */
import { Plate } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { askedOfClient, exceedsDue, paidAhead } from '../data/views/invoices/paid-ahead'
import { invoiceWords } from './invoice.i18n'

interface PaidAheadProps {
  readonly invoice: Invoice
  readonly world: World
}

/** What the client has paid ahead, and what the invoice's page, mail and letters still ask for. */
export function PaidAhead({ invoice, world }: PaidAheadProps) {
  const { t, format } = useTexts(invoiceWords)
  const lines = paidAhead(world, invoice)
  if (lines.length === 0) return null
  // One figure for the invoice, not one per payment. At zero or below, the sentence says that
  // nothing is asked.
  const rest = askedOfClient(world, invoice)
  return (
    <div>
      {lines.map((line) => (
        <Plate
          key={line.id}
          s="wait"
          title={t('plateIncoming', { amount: format.money(line.amountCents), date: format.date(line.date) })}
          src={t(exceedsDue(line, invoice) ? 'plateBeyondSrc' : 'plateNotedSrc')}
          state={t('plateNoted')}
          to={`/zahlungen?id=${line.id}`}
        />
      ))}
      <p className="small muted">{rest > 0 ? t('askedRest', { rest: format.money(rest) }) : t('askedNothing')}</p>
    </div>
  )
}

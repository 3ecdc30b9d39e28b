import { Plate } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import type { Invoice } from '../data/records/invoices'
import type { World } from '../data/records/world'
import { amountDue } from '../data/views/invoices/invoices'
import { askedOfClient, paidAhead } from '../data/views/invoices/paid-ahead'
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
  const rest = askedOfClient(world, invoice)
  return (
    <div>
      {lines.map(({ id, amountCents, date }) => (
        <Plate
          key={id}
          s="wait"
          title={t('plateIncoming', { amount: format.money(amountCents), date: format.date(date) })}
          src={t(amountCents > amountDue(invoice) ? 'plateBeyondSrc' : 'plateNotedSrc')}
          state={t('plateNoted')}
          to={`/zahlungen?id=${id}`}
        />
      ))}
      <p className="small muted">{rest > 0 ? t('askedRest', { rest: format.money(rest) }) : t('askedNothing')}</p>
    </div>
  )
}

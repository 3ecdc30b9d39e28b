/*
 * Draws an invoice page in its loading state: number, customer and title can be read already, and
 * a bar stands where the rest would follow. Nothing is awaited here; the invoice is read from the
 * world at once, and the bar stays for as long as the page is shown.
 */
import { Board, BoardHead, MainHead, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useSearchId } from '../../browser/selection'
import { titleWords } from '../../browser/titles.i18n'
import { useWorld } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { Work } from '../../shell/work'
import { loadingScreenWords } from './laden.i18n'

/** An invoice whose records are still on their way. */
export default function Laden() {
  const { t, format } = useTexts(loadingScreenWords)
  const titles = useWords(titleWords)
  const world = useWorld()
  const invoice = shownInvoice(world, useSearchId('inv-0147'))
  // A draft has no number, and there may be no invoice at all; both cases take the general title
  // for invoices.
  const title = invoice?.number ?? titles('rechnung')
  const name = invoice ? format.text(invoice.title) : ''
  return (
    <Work here={title}>
      <MainHead title={title} sub={t('sub')} />
      <Board>
        <BoardHead
          title={customerName(world, invoice?.customerId)}
          sub={
            invoice &&
            (invoice.issuedOn === undefined
              ? t('lineDraft', { title: name })
              : t('line', { title: name, date: format.date(invoice.issuedOn) }))
          }
        />
        <div className="rilbo-pad stack">
          <div className="run" role="status">
            <span className="vh">{t('progress')}</span>
            <div className="slot-bar" aria-hidden="true" />
          </div>
          <p className="small muted">{t('note')}</p>
        </div>
      </Board>
    </Work>
  )
}

function shownInvoice({ invoices }: World, id: string): Invoice | undefined {
  const all = [...invoices.values()]
  // An id that isn't found falls back to the first invoice with a number, then to the first one of
  // any kind. First means first inserted, as a Map keeps that order. With no invoices the result
  // is undefined, which the page allows for.
  return invoices.get(id) ?? all.find((invoice) => invoice.number !== null) ?? all[0]
}

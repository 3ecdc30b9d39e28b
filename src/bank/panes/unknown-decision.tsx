/*
 * Lets a person tick the invoices that an unexplained payment is for. The ticks live in a store
 * outside the component, kept under the line's id, so they outlast this pane. They decide what
 * stands below the list: with at least one tick it is InvoiceMatch for the ticked invoices, with
 * none it is NotePrepayment. InvoiceBox holds no state and reports each click through onTick.
 */
import { useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { createKept, useKept } from '../../blocks/kept'
import { customerName } from '../../data/records/customers'
import { type Invoice, invoiceSubject } from '../../data/records/invoices'
import { customerForLine } from '../../data/views/bank/payers'
import { invoicesForLine, likelyInvoice } from '../../data/views/bank/unexplained'
import { amountDue } from '../../data/views/invoices/invoices'
import type { BankLineProps } from '../bank-line-props'
import { useDueText } from '../due-text'
import { paymentsWords } from '../payments.i18n'
import { InvoiceMatch } from './invoice-match'
import { NotePrepayment } from './note-prepayment'

/** The ticks for each line, also while the person looks at the invoices. */
const keptTicks = createKept<readonly string[] | undefined>(undefined)

/** The stamp matches the invoices that were ticked. Without any it notes the money for a job. */
export function UnknownDecision({ line, world }: BankLineProps) {
  const t = useWords(paymentsWords)
  const invoices = invoicesForLine(world, line)
  // Stays undefined for a payer who isn't a known customer. No customer's invoice equals it then,
  // so each box names its customer.
  const payerId = customerForLine(world, line)?.id
  const likely = likelyInvoice(world, line)
  // The likely invoice is ticked in advance only while nothing is kept for this line. Once a
  // person has unticked everything, the kept value is an empty list and not undefined, so the
  // default doesn't come back.
  const [tickedIds = likely ? [likely.id] : [], tick] = useKept(keptTicks, line.id)
  // Going through invoices keeps their order, whatever the order of the ticks, and passes over a
  // kept id that is no longer in the list.
  const ticked = invoices.filter(({ id }) => tickedIds.includes(id))
  // Starts from tickedIds, which includes the default. With 'a' ticked in advance, a click on 'b'
  // keeps ['a', 'b'], and a click on 'a' after that keeps ['b'].
  const toggle = (id: string) =>
    tick(() => (tickedIds.includes(id) ? tickedIds.filter((other) => other !== id) : [...tickedIds, id]))
  return (
    <>
      {invoices.length > 0 && (
        <div className="choice">
          <span className="lab">{t('unknownPick')}</span>
          <div className="optrow col" role="group" aria-label={t('unknownPick')}>
            {invoices.map((invoice) => (
              <InvoiceBox
                key={invoice.id}
                invoice={invoice}
                world={world}
                ofPayer={invoice.customerId === payerId}
                ticked={ticked.includes(invoice)}
                onTick={() => toggle(invoice.id)}
              />
            ))}
          </div>
        </div>
      )}
      {ticked.length > 0 ? (
        <InvoiceMatch line={line} world={world} invoices={ticked} />
      ) : (
        <NotePrepayment line={line} world={world} label={t(invoices.length > 0 ? 'prepayJobInstead' : 'prepayJob')} />
      )}
    </>
  )
}

interface InvoiceBoxProps extends Pick<BankLineProps, 'world'> {
  readonly invoice: Invoice
  /**
   * When false, the box adds the customer's name, so that another customer's invoice isn't taken
   * for the payer's own.
   */
  readonly ofPayer: boolean
  readonly ticked: boolean
  readonly onTick: () => void
}

function InvoiceBox({ invoice, world, ofPayer, ticked, onTick }: InvoiceBoxProps) {
  const { t, format } = useTexts(paymentsWords)
  // There may be no due text, and the box then leaves that part out. A days value of 0 or none
  // picks 'dueOn' instead of 'eitherDue'.
  const due = useDueText(world)(invoice)
  return (
    <label className="opt boxed">
      <input type="checkbox" checked={ticked} onChange={onTick} />
      <span>
        {invoice.number}, {format.text(invoiceSubject(invoice))}
        {!ofPayer && <span className="meta">{customerName(world, invoice.customerId)}</span>}
        {due && <span className="meta">{t(due.days ? 'eitherDue' : 'dueOn', due)}</span>}
      </span>
      <b>{format.money(amountDue(invoice))}</b>
    </label>
  )
}

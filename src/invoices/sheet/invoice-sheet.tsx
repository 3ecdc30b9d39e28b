/*
 * Lays out the complete invoice document from one record. It fetches the document handle, look and
 * sums once and passes them to the text helpers and sheet parts, so wording and format stay the
 * same across the page. Data then runs down the paper: head, address and facts, heading,
 * positions, sums, terms and lock line. Parts without content are left out instead of leaving
 * empty blocks.
 */
import type { Props } from '@kavold/ui'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { invoiceLook } from '../../data/views/looks'
import { invoiceSums } from '../../data/views/sums'
import { type LineMarks, PositionsTable } from '../../documents/sheet/positions-table'
import {
  DocAddress,
  DocFoot,
  DocHead,
  DocMeta,
  DocSums,
  LockLine,
  Paper,
  Term,
} from '../../documents/sheet/sheet-parts'
import { useDoc } from '../../documents/sheet/use-doc'
import { DepositPositions } from './deposit-positions'
import { headingKeys, introText, invoiceLockLine, invoiceTerms, metaRows } from './invoice-facts'

type InvoiceSheetProps = Props<{
  invoice: Invoice
  world: World
  /** Names the table of lines, in the language of the interface. */
  positionsLabel: string
  /**
   * Spread into the ordinary table of positions only; a deposit invoice ignores them.
   */
  marks?: LineMarks
}>

/** An invoice as the client gets it. */
export function InvoiceSheet({ invoice, world, positionsLabel, marks }: InvoiceSheetProps) {
  const doc = useDoc(world)
  const { t, format } = doc
  const look = invoiceLook(world, invoice)
  // Passed on to the sums; invoiceTerms checks the same scheme for its note.
  const small = look.scheme === 'small'
  const sums = invoiceSums(world, invoice)
  // A cancellation without a subtitle shows its title in that place. For other kinds the title is
  // not printed here.
  const subtitle = invoice.subtitle ?? (invoice.kind === 'cancellation' ? invoice.title : undefined)
  const intro = introText(invoice, world, doc)
  const terms = invoiceTerms(invoice, world, doc)
  // Undefined for a draft, which carries the watermark instead of a lock line.
  const lock = invoiceLockLine(invoice, world, doc)

  return (
    <Paper doc={doc} look={look} water={invoice.state === 'draft' ? t('draft') : undefined}>
      <DocHead world={world} doc={doc} head={look.head} />
      <div className="doc-top">
        <DocAddress world={world} doc={doc} document={invoice} sentAt={invoice.issuedAt ?? invoice.issuedOn} />
        <DocMeta rows={metaRows(invoice, world, doc)} />
      </div>
      <h2>{t(headingKeys[invoice.kind])}</h2>
      {subtitle && <p className="doc-sub">{format.text(subtitle)}</p>}
      {intro !== '' && <p>{intro}</p>}
      {invoice.deposit ? (
        <DepositPositions invoice={invoice} netCents={sums.netCents} doc={doc} label={positionsLabel} />
      ) : (
        <PositionsTable lines={invoice.lines} doc={doc} label={positionsLabel} {...marks} />
      )}
      {invoice.lines.length > 0 && <DocSums sums={sums} doc={doc} small={small} total={t('invoiceAmount')} />}
      {terms.length > 0 && (
        <div className="doc-terms">
          {terms.map(({ title, text }) => (
            <Term key={text} title={title}>
              {text}
            </Term>
          ))}
        </div>
      )}
      {lock && <LockLine>{lock}</LockLine>}
      <DocFoot world={world} doc={doc} />
    </Paper>
  )
}

/*
 * Turns the issue data of an invoice into a short sign or a full stamp imprint. For a cancelled
 * invoice the number and time come from the cancellation invoice, which is looked up through
 * `cancelledBy`. The sign and both stamps share `moment` for date and time, and fall back to
 * `world.now` where `issuedAt` is undefined.
 */
import { Sign, StampImprint } from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { type Format, useTexts } from '../../blocks/format'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { type Stamp, stampDate } from '../../data/values/dates'
import { invoiceScreenWords } from './invoice-screen.i18n'

const moment = (at: Stamp, format: Format) => ({ date: format.date(stampDate(at), 'numeric'), time: format.time(at) })

interface InvoiceStampProps {
  readonly invoice: Invoice
  readonly world: World
}

/** Says in a word where an invoice with a number stands, and since when. */
export function IssueSign({ invoice, world }: InvoiceStampProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  // The empty default covers a cancellation that isn't found: the number is then undefined and the
  // time is `world.now`, so the sign still renders.
  const told = ({ number, issuedAt = world.now }: Partial<Invoice> = {}) => ({ number, ...moment(issuedAt, format) })
  if (invoice.state === 'cancelled') {
    const cancellation = world.invoices.get(invoice.cancelledBy)
    return <Sign sm s="stop" word={t('signCancelled')} by={t('byCancelled', told(cancellation))} />
  }
  // `number` has to come after the spread. For a cancellation invoice 12 that takes back invoice
  // 9, `told` yields 12 with its time, and the later key replaces 12 by 9.
  const by =
    invoice.kind === 'cancellation'
      ? t('byCancellation', { ...told(invoice), number: world.invoices.get(invoice.cancels)?.number })
      : t('byIssued', told(invoice))
  return <Sign sm s="sign" word={t('signIssued')} by={by} />
}

interface StampProps extends InvoiceStampProps {
  /** Who stamped. */
  readonly name: string | undefined
  /**
   * Handed on to the imprint. The issue dialog sets it; the checks pane leaves it out.
   */
  readonly landing?: boolean
}

/** The stamp that gave the invoice its number. */
export function IssueStamp({ invoice, world, name, landing }: StampProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  // The checksum isn't put into the text directly: `codeMark(0)` keeps its place in the translated
  // sentence, and `renderCodes` receives the checksum as the first entry of its list.
  const { number, checksum = '', issuedAt = world.now } = invoice
  return (
    <StampImprint
      seal={t('signIssued')}
      name={t('stampWho', { name, firm: world.workspace.name })}
      detail={t('stampDetail', moment(issuedAt, format))}
      code={renderCodes(t('stampCode', { number, checksum: codeMark(0) }), [checksum])}
      landing={landing}
    />
  )
}

/** The stamp that took the invoice back: the one under its cancellation invoice. */
export function CancellationStamp({ invoice, world, name, landing }: StampProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const cancellation = world.invoices.get(invoice.cancelledBy)
  // Without the cancellation record there is neither number nor time to print, so nothing is
  // shown.
  if (!cancellation) return null
  const { number, issuedAt = world.now } = cancellation
  return (
    <StampImprint
      s="stop"
      seal={t('signCancelled')}
      name={t('stampWho', { name, firm: world.workspace.name })}
      detail={t('stampDetail', moment(issuedAt, format))}
      code={t('stampCancelCode', { number, original: invoice.number })}
      landing={landing}
    />
  )
}

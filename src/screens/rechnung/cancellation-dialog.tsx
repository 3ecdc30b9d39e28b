/*
 * Shows what cancelling an invoice will do, takes a reason, and cancels once the stamper calls
 * back. The overlay finds the invoice, and the dialog stays open across the change: the same
 * component first renders the preview and then, when the invoice comes back as cancelled, the
 * stamp. What must outlast that change is captured when the dialog mounts; the rest is worked out
 * anew on each render.
 */
import { Dialog, DialogHead, EffectList, GridWrap, Overlay, Sign, Signs, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useStamp } from '../../data/react'
import { customerName } from '../../data/records/customers'
import { ownerOf } from '../../data/records/people'
import { stampDate } from '../../data/values/dates'
import { type CancellationView, cancellationOf, releasedByCancelling } from '../../data/views/invoices/cancellations'
import { invoiceVat } from '../../data/views/sums'
import { type CancellationReason, cancellationReasons, storedReason } from './cancellation-reasons'
import { invoiceScreenWords } from './invoice-screen.i18n'
import { CancellationStamp, IssueSign } from './invoice-stamps'
import { AfterStamp, Stamper } from './stamper'
import { type InvoiceDialogProps, useInvoiceOverlay } from './use-invoice-overlay'

/** Cancels an issued invoice by a second one: opened as `ov-storno` with the `invoiceId`. */
export function CancellationOverlay() {
  const { invoice, ...rest } = useInvoiceOverlay('ov-storno')
  // The dialog mounts only when an invoice is found, so everything inside can rely on having one.
  return <Overlay id="ov-storno">{invoice && <CancellationDialog invoice={invoice} {...rest} />}</Overlay>
}

function CancellationDialog({ invoice, world }: InvoiceDialogProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  // Starts with a valid reason, so the stamper can be used without touching the field.
  const [reason, setReason] = useState<CancellationReason>('amount')
  const { isStamped, landing, stamp } = useStamp()
  // The reason is turned into text in three languages at this moment, so the record does not
  // depend on the language of the screen.
  const cancel = () =>
    stamp(({ commands }) => commands.invoices.cancel(invoice.id, storedReason(reason)), {
      // The command's result carries both invoices, and the message needs both numbers: the
      // cancelled one and the one that cancels it.
      say: ({ cancelled, cancellation }) =>
        t('stornoSaid', { number: cancelled.number, cancellation: cancellation.number }),
    })
  // Once cancelled the invoice knows of no payment any more.
  const [released] = useState(() => releasedByCancelling(world, invoice))
  // Read from the record, whereas `isStamped` belongs to this dialog. They differ when an already
  // cancelled invoice is opened: it shows the stamp, but neither the stamper nor the closing text
  // that follows stamping.
  const isCancelled = invoice.state === 'cancelled'
  const view = cancellationOf(world, invoice)
  const customer = customerName(world, invoice.customerId)
  // Makes an effect line only for amounts above zero. With `waiting` at 0 and `noted` at 5000, the
  // list gets just the `stornoReleased_noted` entry. The `as const` on the kinds keeps the word
  // keys checkable by type.
  const releasedEffects = (['waiting', 'noted'] as const).flatMap((kind) =>
    released[kind] > 0
      ? [{ icon: 'bank', text: t(`stornoReleased_${kind}`, { amount: format.money(released[kind]) }) } as const]
      : [],
  )
  // The stamper goes as soon as either flag is set, so the same invoice cannot be stamped twice
  // from here. The effects stay in view afterwards, with the released amounts as they were at
  // opening.
  return (
    <Dialog wide>
      <DialogHead title={t('stornoTitle')} sub={t('stornoSub')} />
      <Signs>
        {isCancelled ? (
          <IssueSign invoice={invoice} world={world} />
        ) : (
          <Sign sm s="wait" word={t('stornoSign')} by={t('stornoSignBy', { number: invoice.number, customer })} />
        )}
        <Sign
          sm
          amount
          s="none"
          word={format.money(view.grossCents)}
          by={t('stornoAmountBy', { number: view.number })}
        />
      </Signs>
      <CancellationSheet invoice={invoice} world={world} view={view} />
      <EffectList
        items={[
          { icon: 'invoice', text: t('stornoEffect1', { number: invoice.number }) },
          ...releasedEffects,
          { icon: 'plus', text: t('stornoEffect2', { next: view.nextNumber }) },
        ]}
      />
      {!isStamped && !isCancelled && (
        <Stamper world={world} label={t('stornoHold')} onStamp={cancel} back={t('stornoBack')}>
          <ReasonField reason={reason} onChoose={setReason} />
        </Stamper>
      )}
      {isCancelled && (
        <CancellationStamp invoice={invoice} world={world} name={ownerOf(world)?.name} landing={landing} />
      )}
      {isStamped && <AfterStamp label={t('close')}>{t('stornoAfter')}</AfterStamp>}
    </Dialog>
  )
}

interface CancellationSheetProps extends InvoiceDialogProps {
  readonly view: CancellationView
}

/** The invoice once more, with a minus sign. */
function CancellationSheet({ invoice, world, view: { number, lines } }: CancellationSheetProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  // An invoice without an issue date is shown with the current day of the world's clock.
  const date = format.date(invoice.issuedOn ?? stampDate(world.now), 'numeric')
  // The head names the rate only if it is that of every line.
  const [vat, ...furtherRates] = invoiceVat(world, invoice)
  // With a single entry of, say, `vatBp` 1900, `furtherRates` is empty and the rate is formatted
  // for the column head. With two entries, or none, `rate` is falsy and the head goes without a
  // rate.
  const rate = vat && furtherRates.length === 0 && format.rate(vat.vatBp)
  // Each row takes its totals from the view, already worked out per line, so no sums are made
  // here. The `negated` class marks the sheet as the reversed one for styling.
  return (
    <div className="sheet negated">
      <p className="from">
        <span>{t('stornoAmountBy', { number })}</span>
        <span>{t('stornoSheetTo', { number: invoice.number, date })}</span>
      </p>
      <GridWrap>
        <table className="ledger" aria-label={t('stornoTable')}>
          <thead>
            <tr>
              <th>{t('colPosition')}</th>
              <th className="num">{t('colNet')}</th>
              <th className="num">{t('colVat', { rate: rate || '' })}</th>
              <th className="num">{t('colGross')}</th>
            </tr>
          </thead>
          <tbody>
            {lines.map(({ line, totals }) => (
              <tr key={line.id}>
                <td>{t('stornoLine', { text: format.text(line.text) })}</td>
                <td className="num">{format.money(totals.netCents)}</td>
                <td className="num">{format.money(totals.vatCents)}</td>
                <td className="num">{format.money(totals.grossCents)}</td>
              </tr>
            ))}
          </tbody>
        </table>
      </GridWrap>
      <p className="foot">{t('stornoFoot')}</p>
    </div>
  )
}

interface ReasonFieldProps {
  readonly reason: CancellationReason
  readonly onChoose: (reason: CancellationReason) => void
}

function ReasonField({ reason, onChoose }: ReasonFieldProps) {
  const t = useWords(invoiceScreenWords)
  // The label's `htmlFor` and the id of the select have to stay the same, as they tie the two
  // together.
  return (
    <label className="reason" htmlFor="st-grund">
      {t('reasonLabel')}
      <select
        id="st-grund"
        value={reason}
        onChange={(event) => {
          // The event gives a plain string. Finding it in the known list yields a
          // `CancellationReason` without a cast, and a value not in the list is ignored.
          const chosen = cancellationReasons.find((known) => known === event.target.value)
          if (chosen) onChoose(chosen)
        }}
      >
        {cancellationReasons.map((known) => (
          <option key={known} value={known}>
            {t(`reason_${known}`)}
          </option>
        ))}
      </select>
    </label>
  )
}

/*
 * Shows a confirmed receipt as a title, a few sentences, a table of facts and links to its booking
 * and invoice. `bookingText` supplies the sentence on payment and `useFacts` the table. Both leave
 * out what doesn't apply by yielding an empty value, which is filtered away before display. The
 * views on the account, the rules and passing on are asked anew on each render, so nothing is
 * stored here.
 */
import { Button, type KeyValueRow, KeyValueRows } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import type { Receipt, ReceiptDocument } from '../../data/records/receipts'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { accountEntry, bankLineOfReceipt, ruleOfReceipt } from '../../data/views/receipts/account'
import { asksForJob } from '../../data/views/receipts/jobs'
import { boughtItem, passedOnTo } from '../../data/views/receipts/passed-on'
import { ReceiptJobSelect } from '../receipt-job-select'
import {
  capturerName,
  categoryName,
  documentName,
  jobName,
  type ReceiptsTranslator,
  sourceText,
} from '../receipt-texts'
import { receiptsWords } from '../receipts.i18n'
import type { DocumentPaneProps } from './receipt-pane-props'

/** A receipt that is read and confirmed: what it says and where it belongs. */
export function ReadReceiptPane({ receipt, world, document }: DocumentPaneProps) {
  const { t, format } = useTexts(receiptsWords)
  // Found only for some receipts. It decides whether the link to the booking appears, and its id
  // is the target.
  const line = bankLineOfReceipt(world, receipt)
  const passedOn = passedOnTo(world, receipt)
  // The document's own label wins; the general name of the document is used only without one.
  const what = document.label ? format.text(document.label) : documentName(t, document)
  // The order here is the order of reading. Entries that are false, undefined or an empty string
  // are dropped before joining, so no double spaces appear.
  const sentences = [
    // Who photographed it mostly confirmed it too, and is named there.
    sourceText(t, format, document, what, document.source === 'manual' ? capturerName(world, document) : undefined),
    bookingText(t, format, world, receipt, document),
    passedOn && t('subPassOn', { job: passedOn.work ? format.text(passedOn.work) : passedOn.customer.name }),
  ]
  return (
    <>
      <h2>{t('paneTitle', { supplier: receipt.supplier, gross: format.money(document.grossCents) })}</h2>
      <p className="sub">{sentences.filter(Boolean).join(' ')}</p>
      <KeyValueRows rows={useFacts({ receipt, world, document })} />
      {asksForJob(world, receipt) && <ReceiptJobSelect receipt={receipt} world={world} />}
      {(line || passedOn) && (
        <div className="actions">
          {line && (
            <Button sm to={`/zahlungen?id=${line.id}`}>
              {t('toBooking')}
            </Button>
          )}
          {passedOn && (
            <Button
              sm
              to={
                passedOn.invoice
                  ? `/rechnung?id=${passedOn.invoice.id}`
                  : `/rechnung?tab=hours&id=${passedOn.customer.id}`
              }
            >
              {t('toInvoice')}
            </Button>
          )}
        </div>
      )}
    </>
  )
}

/**
 * Says how the receipt was or will be paid, or false when there is nothing to say. The switch has
 * no default: under strict null checks a new kind of booking fails to compile until it gets a
 * sentence.
 */
function bookingText(
  t: ReceiptsTranslator,
  format: Format,
  world: World,
  receipt: Receipt,
  document: ReceiptDocument,
): string | false {
  const { booking } = receipt
  // This comes before the switch, so a receipt under a rule gets the rule's sentence whatever its
  // kind of booking.
  if (ruleOfReceipt(world, receipt)) return t('bookingRule')
  switch (booking.kind) {
    case 'line':
      // If the bank line can't be found, the date of the document is named instead.
      return t('bookingLine', { date: format.date((bankLineOfReceipt(world, receipt) ?? document).date) })
    case 'cash':
      return t('bookingCash')
    case 'open':
      return t('bookingOpen', { date: format.date(booking.dueOn) })
    case 'statement':
      return t('bookingStatement', { date: format.date(booking.date) })
    case 'none':
      return false
  }
}

/**
 * Builds the rows in the order in which they are shown. It calls `useTexts` and is therefore a
 * hook itself: the pane has to call it on every render, never behind a condition.
 */
function useFacts({ receipt, world, document }: DocumentPaneProps): KeyValueRow[] {
  const { t, format } = useTexts(receiptsWords)
  const { money } = format
  const { booking, category, confirmed } = receipt
  const job = world.jobs.get(receipt.jobId)
  const item = boughtItem(world, document)
  const entry = accountEntry(world, receipt)
  const rule = ruleOfReceipt(world, receipt)
  // An id that isn't among the people gives undefined, not an error.
  const nameOf = (person: string) => world.people.get(person)?.name

  // A row that doesn't apply becomes false or undefined. The job has a row only while the pane
  // doesn't ask for one, so it never stands beside the select. `!= null` covers both a missing
  // item and an item without a price, but lets a price of 0 through. The booking row is there in
  // any case: the entry if there is one, else cash, else none. The phone is mentioned only if the
  // person who confirmed also took the photo.
  const rows: (KeyValueRow | false | undefined)[] = [
    {
      dt: t('kvNetVat'),
      dd: t('kvNetVatValue', { net: money(document.netCents), vat: money(document.vatCents) }),
    },
    { dt: t('category'), dd: categoryName(world, format, category) },
    passedOnTo(world, receipt) && { dt: t('kvPassOn'), dd: t('kvPassOnValue') },
    job && !asksForJob(world, receipt) && { dt: t('kvJob'), dd: jobName(world, format, job) },
    item?.priceCents != null && {
      dt: t('kvPriceBook'),
      dd: t('kvPriceBookValue', { cost: money(document.netCents), price: money(item.priceCents) }),
    },
    entry
      ? {
          dt: t('colBooking'),
          dd: `${format.moneySigned(entry.amountCents)} ${t('bookOn', { date: format.date(entry.date) })}`,
        }
      : { dt: t('colBooking'), dd: booking.kind === 'cash' ? t('bookCash') : t('kvBookingNone') },
    rule && { dt: t('kvRule'), dd: t('kvRuleValue', { rule: format.text(rule.name), name: nameOf(rule.createdBy) }) },
    confirmed && {
      dt: t('kvConfirmed'),
      dd: t('kvConfirmedValue', {
        name: nameOf(confirmed.by),
        date: format.date(stampDate(confirmed.at)),
        time: format.time(confirmed.at),
        where: document.source === 'photo' && document.capturedBy === confirmed.by ? t('kvConfirmedPhone') : '',
      }),
    },
  ]
  // The comparisons are written out so that TypeScript can narrow the type to plain rows, which
  // `filter(Boolean)` would not do.
  return rows.filter((row) => row !== false && row !== undefined)
}

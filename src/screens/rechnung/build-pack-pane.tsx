/*
 * Fills the side pane while no invoice exists, with content that depends on the chosen pack. Free
 * invoices get fixed explanations; recorded hours get plates on the entries, the rate and the
 * first expense, worked out from the preview and the world. In the remaining cases a general text
 * stands in. Nothing here changes data.
 */
import { KeyValueRows, Plate, Plates, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { priceSince } from '../../data/records/history'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import type { InvoicePack } from '../../data/views/invoices/invoice-desk'
import { customersWithUnbilledTime, unbilledPassedOnReceipts } from '../../data/views/jobs/time'
import { invoiceScreenWords } from './invoice-screen.i18n'
import type { UnbilledHours } from './use-hours-preview'
import type { HoursPack } from './use-packs'

interface BuildPackPaneProps {
  readonly pack: InvoicePack
  readonly hours: HoursPack
  readonly world: World
}

/** What an invoice is made of while there is none yet. */
export function BuildPackPane({ pack, hours: { customerId, preview }, world }: BuildPackPaneProps) {
  const t = useWords(invoiceScreenWords)
  if (pack === 'free') return <FreePane />
  // The hours pane needs a preview invoice, as its rate plate reads the first line of it. With no
  // hours to bill the pack falls through to the same general text as `offer`.
  if (pack === 'hours' && preview.invoice) return <HoursPane world={world} customerId={customerId} preview={preview} />
  return (
    <>
      <h2>{t('beforeTitle')}</h2>
      <p className="sub">{t('beforeSub')}</p>
    </>
  )
}

/**
 * Static words only: the rows explain positions, sums and number without reading any data.
 */
function FreePane() {
  const t = useWords(invoiceScreenWords)
  return (
    <>
      <h2>{t('freePaneTitle')}</h2>
      <p className="sub">{t('freePaneSub')}</p>
      <KeyValueRows
        rows={[
          { dt: t('kvPositions'), dd: t('kvPositionsValue') },
          { dt: t('kvSums'), dd: t('kvSumsValue') },
          { dt: t('kvNumber'), dd: t('kvNumberValue') },
        ]}
      />
    </>
  )
}

/**
 * The plates below take this type with `Omit`, so each one declares just the props it reads.
 */
interface HoursPaneProps {
  readonly world: World
  readonly customerId: string
  readonly preview: UnbilledHours
}

function HoursPane({ world, customerId, preview }: HoursPaneProps) {
  const t = useWords(invoiceScreenWords)
  // Counts all customers with unbilled time, not just the one in view. A count of 1 uses the
  // singular word, while 3 uses `kvUnbilledMany` with `n` as 3.
  const customers = customersWithUnbilledTime(world).length
  return (
    <>
      <h2>{t('hoursPaneTitle')}</h2>
      <p className="sub">{t('hoursPaneSub')}</p>
      <Plates label={t('hoursPlatesLabel')}>
        <EntriesPlate world={world} preview={preview} />
        <RatePlate world={world} preview={preview} />
        <ExpensePlate world={world} customerId={customerId} />
      </Plates>
      <KeyValueRows
        rows={[
          { dt: t('kvRounding'), dd: t('kvRoundingValue') },
          { dt: t('kvAlso'), dd: t('kvAlsoValue') },
          {
            dt: t('kvUnbilled'),
            dd: customers === 1 ? t('kvUnbilledOne') : t('kvUnbilledMany', { n: customers }),
          },
        ]}
      />
      <p className="small muted">{t('hoursFoot')}</p>
    </>
  )
}

function EntriesPlate({ world, preview: { entries, hoursMilli } }: Omit<HoursPaneProps, 'customerId'>) {
  const { t, format } = useTexts(invoiceScreenWords)
  // The title sums up all entries, but the source line names the date and person of the first one
  // only. With no entries `first` is undefined, and both values are then left undefined instead of
  // failing.
  const [first] = entries
  return (
    <Plate
      s="ok"
      title={t('hoursEntries', { n: entries.length, hours: format.hours(hoursMilli) })}
      src={t('hoursEntriesSrc', {
        date: first && format.date(first.date),
        name: world.people.get(first?.by)?.name,
      })}
      state={t('hoursEntriesState')}
    />
  )
}

/** The price item that bills the hours. */
function RatePlate({ world, preview: { invoice } }: Omit<HoursPaneProps, 'customerId'>) {
  const { t, format } = useTexts(invoiceScreenWords)
  // Only the first line is looked at, and its price item is found by id in the price book. The
  // price shown comes from the line and the name from the item, so the plate shows what the
  // preview bills even where the price book says otherwise.
  const line = invoice?.lines[0]
  const item = world.priceBook.get(line?.priceItemId)
  // Without a line, or with a line whose item is not in the price book, the plate is left out and
  // the others stay.
  if (!line || !item) return null
  // Looked up as of the current day of the world's clock. There may be no such date, so it is
  // checked before it is formatted.
  const since = priceSince(item, stampDate(world.now))
  return (
    <Plate
      s="ok"
      title={t('hoursRate', { item: format.text(item.name), price: format.money(line.unitPriceCents) })}
      src={t('hoursRateSrc', { date: since && format.date(since, 'numeric') })}
      state={t('hoursRateState')}
    />
  )
}

/** The first of the expenses that go on the invoice. */
function ExpensePlate({ world, customerId }: Omit<HoursPaneProps, 'preview'>) {
  const { t, format } = useTexts(invoiceScreenWords)
  // Takes the first receipt of this customer's list, in the order the view returns it.
  const [receipt] = unbilledPassedOnReceipts(world, customerId)
  // The amounts and the date come from the receipt's document, so there is no plate without one.
  // This also covers an empty list.
  if (!receipt?.document) return null
  const { date, netCents, grossCents } = receipt.document
  return (
    <Plate
      s="ok"
      title={t('hoursExpense', { gross: format.money(grossCents) })}
      src={t('hoursExpenseSrc', {
        supplier: receipt.supplier,
        date: format.date(date),
        net: format.money(netCents),
      })}
      state={t('hoursExpenseState')}
    />
  )
}

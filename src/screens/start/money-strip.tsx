/*
 * Draws the strip of five linked cells, all fed by a single businessOverview of the world. Each
 * cell sets a sum in cents, formatted as money, above a text that counts what is behind it.
 * Nothing is added up here; a wrong figure has its cause in the overview or the world.
 */
import { Strip, StripCell } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { businessOverview, isPartlyBilled } from '../../data/views/day/business'
import { startWords } from './start.i18n'

/** Where the money stands, from the offer to the account. */
export function MoneyStrip({ world }: { readonly world: World }) {
  const { t, format } = useTexts(startWords)
  // The confirmed sum has two wordings. isPartlyBilled picks between them, and both take the same
  // count.
  const { offersOpen, confirmed, receivables, incoming, paid } = businessOverview(world)
  // Renames the counts to the placeholders of mOffers, so withClient goes in as out.
  const offers = { n: offersOpen.count, drafts: offersOpen.drafts, out: offersOpen.withClient }
  // The month belongs to the paid sum. Taken from world.now instead, the name could differ from
  // the month that was summed.
  const month = format.monthName(paid.month)
  return (
    <>
      <div className="strip-head">
        <h2 className="engrave">{t('stripHead')}</h2>
        <span className="muted">{t('stripStand', { time: format.time(world.now) })}</span>
      </div>
      <Strip steps tight narrow="pairs" label={t('stripHead')}>
        <StripCell
          to="/angebote"
          lab={t('cOffers')}
          eur={format.money(offersOpen.grossCents)}
          meta={t('mOffers', offers)}
        />
        <StripCell
          to="/vorgaenge"
          lab={t('cConfirmed')}
          eur={format.money(confirmed.grossCents)}
          meta={t(isPartlyBilled(world) ? 'mConfirmedPartly' : 'mConfirmed', { n: confirmed.count })}
        />
        <StripCell
          to="/rechnungen"
          lab={t('cInvoices')}
          eur={format.money(receivables.grossCents)}
          meta={t('mInvoices', { n: receivables.count, overdue: receivables.overdue })}
        />
        <StripCell
          to="/zahlungen"
          lab={t('cIncoming')}
          eur={format.money(incoming.cents)}
          meta={t('mIncoming', { n: incoming.count })}
        />
        <StripCell
          to="/monat"
          lab={t('cPaid')}
          eur={format.money(paid.grossCents)}
          meta={t('mPaid', { month, n: paid.count })}
        />
      </Strip>
    </>
  )
}

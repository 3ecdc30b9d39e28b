/*
 * Sums up the bank lines of a world in one strip: four cells for the states that `bankOverview`
 * tells apart, and a fifth for the account balance. Nothing is stored here, so the figures are
 * derived again from the given world on render.
 */
import { Strip, StripCell } from '@kavold/ui'
import { paymentsWords } from '../../bank/payments.i18n'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { bankOverview, linesNewestFirst } from '../../data/views/bank/bank'

/** What the lines come to in each state, and what is on the account. */
export function LinesStrip({ world }: { readonly world: World }) {
  const { t, format } = useTexts(paymentsWords)
  const { suggested, unknown, noReceipt, matched } = bankOverview(world)
  const { balanceCents, fetchedAt } = world.account
  // The list runs from newest to oldest, so its last entry is the oldest line. Without any lines
  // `at(-1)` gives undefined, and the matched cell then gets no date text.
  const oldest = linesNewestFirst(world).at(-1)
  // One stamp fills both placeholders of the balance text; the date goes through `stampDate`
  // first, the time is formatted from the stamp itself.
  const fetched = { date: format.date(stampDate(fetchedAt)), time: format.time(fetchedAt) }
  return (
    <Strip tight narrow="brief" label={t('stripLabel')}>
      <StripCell
        s="sug"
        lab={t('suggestion')}
        eur={format.money(suggested.cents)}
        meta={t('metaSuggestion', { n: suggested.count })}
      />
      <StripCell
        s="unk"
        lab={t('unknown')}
        eur={format.money(unknown.cents)}
        meta={t('metaUnknown', { n: unknown.count })}
      />
      <StripCell
        s="stop"
        lab={t('noReceipt')}
        eur={format.money(noReceipt.cents)}
        meta={t('metaNoReceipt', { n: noReceipt.count })}
      />
      <StripCell
        s="ok"
        lab={t('matched')}
        eur={t('matchedLines', { n: matched.count })}
        meta={oldest && t('metaMatched', { date: format.date(oldest.date) })}
      />
      <StripCell lab={t('balance')} eur={format.money(balanceCents)} meta={t('metaBalance', fetched)} />
    </Strip>
  )
}

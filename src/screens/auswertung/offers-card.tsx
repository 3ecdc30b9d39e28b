/*
 * Sums up how the offers in offersOutcome ended, with a headline, a split bar and a link to the
 * offers. The headline depends on decided offers and the bar on sent ones, so the two parts appear
 * independently. OutcomeShares takes the same outcome object and draws confirmed, lost and open in
 * one fixed order for both the bar and its legend.
 */
import { Button, Panel, useWords } from '@kavold/ui'
import { SplitBar, SplitLegend } from '../../blocks/bars'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { splitWidths } from '../../data/views/day/bars'
import { type OffersOutcome, offersOutcome } from '../../data/views/day/results'
import { resultsWords } from './results.i18n'

/** How the offers of the year ended. */
export function OffersOutcomeCard({ world }: { readonly world: World }) {
  const t = useWords(resultsWords)
  const outcome = offersOutcome(world)
  // With decided at 0 and sent at 3, the card says there is no result yet and still draws the bar;
  // with sent at 0 the bar is left out.
  const { confirmed, decided, confirmedPercent, open } = outcome
  // The year is the first four characters of world.now, so that string has to begin with it:
  // "2026-10-05" gives "2026".
  return (
    <Panel title={t('offersTitle')} sub={t('offersYear', { year: world.now.slice(0, 4) })}>
      {decided === 0 ? (
        <p className="small">{t('offersNone')}</p>
      ) : (
        <>
          <p className="figure">{t('offersBig', { confirmed, decided })}</p>
          <p className="small">
            {t('offersLead', { pct: confirmedPercent })} {open > 0 ? t('offersOpen', { n: open }) : t('offersOpenNone')}
          </p>
        </>
      )}
      {outcome.sent > 0 && <OutcomeShares outcome={outcome} />}
      <div className="actions">
        <Button sm to="/angebote">
          {t('toOffers')}
        </Button>
      </div>
    </Panel>
  )
}

function OutcomeShares({ outcome }: { readonly outcome: OffersOutcome }) {
  const { t, format } = useTexts(resultsWords)
  const { sent, confirmed, lost, declined, declinedByPrice: price, expired, open, openNumbers } = outcome
  // The widths come back by position, so this order must match the names on the left and the parts
  // below. The defaults of 0 cover an entry the array might lack.
  const [confirmedWidth = 0, lostWidth = 0, openWidth = 0] = splitWidths([confirmed, lost, open])
  return (
    <>
      <SplitBar
        label={t('offersBarLabel', { sent, confirmed, lost, open })}
        parts={[
          { kind: 'a', width: confirmedWidth },
          { kind: 'n', width: lostWidth },
          { kind: 'u', width: openWidth },
        ]}
      />
      <SplitLegend
        items={[
          { kind: 'a', title: t('confirmedTitle'), meta: t('confirmedMeta'), value: String(confirmed) },
          { kind: 'n', title: t('lostTitle'), meta: t('lostMeta', { declined, price, expired }), value: String(lost) },
          {
            kind: 'u',
            title: t('openTitle'),
            meta: openNumbers.length > 0 ? format.list(openNumbers) : t('openNone'),
            value: String(open),
          },
        ]}
      />
    </>
  )
}

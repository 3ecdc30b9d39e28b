/*
 * Lays out an offer's sums as a table, with a row for each counted line, the totals in the foot,
 * and the rules beneath. Lines and totals come from one call of reckoning, while the cents of a
 * row come from lineTotals. The tax scheme decides whether tax appears at all.
 */
import { GridWrap, KeyValueRows } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { lineTotals } from '../../data/records/figures'
import type { DocumentLine } from '../../data/records/lines'
import type { VatScheme } from '../../data/records/workspace'
import { reckoning } from '../../data/views/offers/offer-reckoning'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

interface SumPaneProps {
  readonly lines: readonly DocumentLine[]
  readonly scheme: VatScheme
}

/** How the sums come about, line by line. Open suggestions are reckoned as if they were taken. */
export function OfferSumPane({ lines, scheme }: SumPaneProps) {
  const { t, format } = useTexts(offerEditorWords)
  // The rows, their numbers and the count in the foot go by what reckoning gives back and not by
  // the lines handed in, so that they fit the sums.
  const { lines: counted, sums, vatBp: bp } = reckoning(lines)
  // Head, body and foot must drop the tax cell together, or the columns would no longer line up.
  const showsVat = scheme !== 'small'
  // One rate heads the whole column, and the rule beneath tells the same figure both formatted and
  // raw.
  const rate = format.rate(bp)
  return (
    <>
      <h2>{t('paneSumTitle')}</h2>
      <p className="sub">{t(showsVat ? 'paneSumSub' : 'paneSumSubSmall')}</p>
      <GridWrap>
        <table className="ledger" aria-label={t('sumLabel')}>
          <thead>
            <tr>
              <th>{t('sumColLine')}</th>
              <th className="num">{t('sumColNet')}</th>
              {showsVat && <th className="num">{t('sumColVat', { rate })}</th>}
            </tr>
          </thead>
          <tbody>
            {counted.map((line, place) => {
              // The foot isn't added up from these cells but taken from sums, so lineTotals and
              // reckoning have to stay in step.
              const { netCents, vatCents } = lineTotals(line)
              return (
                <tr key={line.id}>
                  <td>
                    {place + 1} {format.text(line.text)}
                  </td>
                  <td className="num">{format.money(netCents)}</td>
                  {showsVat && <td className="num">{format.money(vatCents)}</td>}
                </tr>
              )
            })}
          </tbody>
          <tfoot>
            <tr>
              <th scope="row">{t('sumAll', { n: counted.length })}</th>
              <td className="num">{format.money(sums.netCents)}</td>
              {showsVat && <td className="num">{format.money(sums.vatCents)}</td>}
            </tr>
          </tfoot>
        </table>
      </GridWrap>
      <KeyValueRows
        rows={[
          ...(showsVat ? [{ dt: t('kvVatRule'), dd: t('kvVatRuleValue', { rate, bp }) }] : []),
          { dt: t('kvRounding'), dd: t('kvRoundingValue') },
          { dt: t('kvWho'), dd: t('kvWhoValue') },
        ]}
      />
    </>
  )
}

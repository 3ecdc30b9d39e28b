/*
 * Tells which lines were suggested from the offer's description, with the quoted text, the
 * quantities and set notes on how they came about. It only reads the offer and its lines.
 */
import { Chip, KeyValueRows } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { DocumentLine } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import { qtyWithUnit } from '../../documents/units'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import './source-quote.css'

interface TuviPaneProps {
  readonly offer: Offer
  readonly lines: readonly DocumentLine[]
}

/** What the assistant made of the description, and by which means. */
export function OfferTuviPane({ offer: { description, date }, lines }: TuviPaneProps) {
  // The date is the offer's own, so the row on prices doesn't move with the day it is looked at.
  const { t, format } = useTexts(offerEditorWords)
  // Whether a suggestion has been taken isn't asked, only whether the line carries one. Text and
  // quantity are the line's present ones. The same list gives the count, the names and the
  // quantities; the latter are parted by semicolons, as in "A: 2; B: 5", since a quantity may hold
  // a decimal comma.
  const chosen = lines
    .filter((line) => line.suggestion)
    .map(({ text, qtyMilli, unit }) => ({ text: format.text(text), qty: qtyWithUnit(qtyMilli, unit, format.lang) }))
  return (
    <>
      <h2>{t('paneTuviTitle')}</h2>
      <p className="sub">{t('paneTuviSub', { n: chosen.length })}</p>
      <div className="actions">
        <Chip s="sug">{t('chipSuggestion')}</Chip>
        <Chip>{t('chipRules')}</Chip>
      </div>
      {description && <blockquote className="source-quote">{format.text(description.text)}</blockquote>}
      <KeyValueRows
        rows={[
          { dt: t('kvChosen'), dd: chosen.map(({ text }) => text).join(', ') },
          {
            dt: t('kvQuantities'),
            dd: t('kvQuantitiesValue', { list: chosen.map(({ text, qty }) => `${text}: ${qty}`).join('; ') }),
          },
          { dt: t('kvPrices'), dd: t('kvPricesValue', { date: format.date(date) }) },
          { dt: t('kvSums'), dd: t('kvSumsValue') },
          { dt: t('kvLevel'), dd: t('kvLevelValue') },
          { dt: t('kvDataOut'), dd: t('kvDataOutValue') },
          { dt: t('kvCostLevel'), dd: format.money(0) },
        ]}
      />
      <p className="small muted">{t('tuviNote')}</p>
    </>
  )
}

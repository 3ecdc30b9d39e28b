import { useOverlay } from '@kavold/ui'
import { useEffect } from 'react'
import { useFormat } from '../../blocks/format'
import type { DocumentLine } from '../../data/records/lines'
import { qtyWithUnit } from '../../documents/units'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { PriceSearch, type PriceSearchProps } from '../../prices/price-search'
import './add-line.css'
import { LineQuantity, type LineQuantityProps } from './line-quantity'

interface AddLineProps extends Pick<PriceSearchProps, 'field' | 'isStart'> {
  readonly offerId: string
  /** The line that was added last, until another one is chosen. */
  readonly added: DocumentLine | undefined
}

/** What is found here is looked at before it becomes a line. */
export function AddLine({ offerId, added, ...search }: AddLineProps) {
  const { open } = useOverlay()
  const addedId = added?.id
  useEffect(() => {
    if (addedId !== undefined) document.querySelector('.doc-pos .is-on')?.scrollIntoView({ block: 'nearest' })
  }, [addedId])
  return (
    <PriceSearch
      {...search}
      words={offerEditorWords}
      onChoose={(item) => open('ov-position', { offerId, priceItemId: item.id })}
    >
      {added && <AddedLine key={added.id} offerId={offerId} line={added} next={search.field} />}
    </PriceSearch>
  )
}

/** Where the inspector lies under the work, the quantity of a new line is changed here. */
function AddedLine(props: LineQuantityProps) {
  const format = useFormat()
  const { text, qtyMilli, unit } = props.line
  return (
    <div className="added-line">
      <span>
        <b>{format.text(text)}</b>
        <span className="meta">{qtyWithUnit(qtyMilli, unit, format.lang)}</span>
      </span>
      <LineQuantity {...props} />
    </div>
  )
}

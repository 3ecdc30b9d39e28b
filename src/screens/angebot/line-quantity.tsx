import { Button, useWords } from '@kavold/ui'
import { type FormEvent, type RefObject, useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { DocumentLine } from '../../data/records/lines'
import { QuantityField, useTypedQuantity } from '../../documents/quantity-field'
import { qtyWithUnit } from '../../documents/units'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import './line-quantity.css'

export interface LineQuantityProps {
  readonly offerId: string
  readonly line: DocumentLine
  /** Where a person goes on once the quantity stands, if not here. */
  readonly next?: RefObject<HTMLInputElement | null> | undefined
}

/** The button returns in the place of the form, and the focus with it. */
const takeFocus = (button: HTMLButtonElement | null) => button?.focus()

export function LineQuantity({ offerId, line, next }: LineQuantityProps) {
  const t = useWords(offerEditorWords)
  const [quantity, setQuantity] = useState<'stands' | 'changes' | 'changed'>('stands')
  const leave = () => {
    setQuantity(next ? 'stands' : 'changed')
    next?.current?.focus()
  }
  if (quantity === 'changes') return <QuantityForm offerId={offerId} line={line} onDone={leave} />
  return (
    <Button sm ref={quantity === 'changed' ? takeFocus : null} onClick={() => setQuantity('changes')}>
      {t(line.unit === 'hour' ? 'changeHours' : 'changeQty')}
    </Button>
  )
}

const startTyping = (field: HTMLInputElement | null) => {
  field?.focus()
  field?.select()
}

function QuantityForm({ offerId, line, onDone }: Omit<LineQuantityProps, 'next'> & { readonly onDone: () => void }) {
  const { t, format } = useTexts(offerEditorWords)
  const run = useRun()
  const quantity = useTypedQuantity(line.qtyMilli)

  const save = async (event: FormEvent) => {
    event.preventDefault()
    const qtyMilli = quantity.read()
    if (qtyMilli === null) return
    const values = { text: format.text(line.text), qty: qtyWithUnit(qtyMilli, line.unit, format.lang) }
    await run(({ commands }) => commands.offers.setLineQuantity(offerId, line.id, qtyMilli), {
      say: t('qtyChanged', values),
    })
    onDone()
  }
  return (
    <form
      className="quantity-form"
      onSubmit={save}
      onKeyDown={(event) => {
        if (event.key === 'Escape') onDone()
      }}
    >
      <QuantityField ref={startTyping} quantity={quantity} label={t('qtyLabel')} />
      <Button sm kind="primary" type="submit">
        {t('qtySave')}
      </Button>
    </form>
  )
}

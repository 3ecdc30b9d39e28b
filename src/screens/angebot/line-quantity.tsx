import { Button, useWords } from '@kavold/ui'
import { type FocusEvent, type FormEvent, type RefObject, useRef, useState } from 'react'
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
  const [quantity, setQuantity] = useState<'stands' | 'changes' | 'left' | 'changed'>('stands')
  const close = () => {
    setQuantity(next ? 'stands' : 'changed')
    next?.current?.focus()
  }
  if (quantity === 'changes' || quantity === 'left')
    return (
      <QuantityForm
        // The field shows a quantity afresh that was changed elsewhere, as by an undo.
        key={line.qtyMilli}
        offerId={offerId}
        line={line}
        isStart={quantity === 'changes'}
        onLeave={() => setQuantity('left')}
        onClose={close}
      />
    )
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

interface QuantityFormProps extends Omit<LineQuantityProps, 'next'> {
  /** The person has just asked for the field. */
  readonly isStart: boolean
  /** They go on elsewhere. What they press there must not move away under them, so the form stays. */
  readonly onLeave: () => void
  readonly onClose: () => void
}

function QuantityForm({ offerId, line, isStart, onLeave, onClose }: QuantityFormProps) {
  const { t, format } = useTexts(offerEditorWords)
  const run = useRun()
  const quantity = useTypedQuantity(line.qtyMilli)
  const isClosed = useRef(false)
  const close = () => {
    isClosed.current = true
    onClose()
  }

  /** False for what is no quantity, or is refused. */
  const save = async () => {
    const qtyMilli = quantity.read()
    if (qtyMilli === null) return false
    const values = { text: format.text(line.text), qty: qtyWithUnit(qtyMilli, line.unit, format.lang) }
    if (qtyMilli === line.qtyMilli) return true
    const changed = await run(({ commands }) => commands.offers.setLineQuantity(offerId, line.id, qtyMilli), {
      say: t('qtyChanged', values),
    })
    return changed !== null
  }
  const submit = async (event: FormEvent) => {
    event.preventDefault()
    if (await save()) close()
  }
  /** Whoever goes on without the button means what they typed all the same. */
  const leave = ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (isClosed.current || currentTarget.contains(relatedTarget)) return
    onLeave()
    void save()
  }
  return (
    <form
      className="quantity-form"
      onSubmit={submit}
      onBlur={leave}
      onKeyDown={(event) => {
        if (event.key === 'Escape') close()
      }}
    >
      <QuantityField ref={isStart ? startTyping : null} quantity={quantity} label={t('qtyLabel')} />
      <Button sm kind="primary" type="submit">
        {t('qtySave')}
      </Button>
    </form>
  )
}

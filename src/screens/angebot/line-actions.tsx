import { Button, useWords } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { useFormat } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { DocumentLine } from '../../data/records/lines'
import { qtyWithUnit } from '../../documents/units'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import './line-actions.css'
import { parseQuantity, quantityText } from './typed-quantity'

interface LineActionsProps {
  readonly offerId: string
  readonly line: DocumentLine
}

/** The button returns in the place of the form, and the focus with it. */
const takeFocus = (button: HTMLButtonElement | null) => button?.focus()

/** What can be changed on a line that is part of the offer. */
export function LineActions({ offerId, line }: LineActionsProps) {
  const t = useWords(offerEditorWords)
  const text = useFormat().text(line.text)
  const run = useRun()
  const [quantity, setQuantity] = useState<'stands' | 'changes' | 'changed'>('stands')
  const optional = line.optional === true
  return (
    <div className="actions">
      {quantity === 'changes' ? (
        <QuantityForm offerId={offerId} line={line} onDone={() => setQuantity('changed')} />
      ) : (
        <Button sm ref={quantity === 'changed' ? takeFocus : null} onClick={() => setQuantity('changes')}>
          {t(line.unit === 'hour' ? 'changeHours' : 'changeQty')}
        </Button>
      )}
      <Button
        sm
        aria-pressed={optional}
        onClick={() =>
          run(({ commands }) => commands.offers.setLineOptional(offerId, line.id, !optional), {
            say: t(optional ? 'optionalOff' : 'optionalOn', { text }),
          })
        }
      >
        {t('makeOptional')}
      </Button>
      <Button
        sm
        kind="quiet"
        onClick={() =>
          run(({ commands }) => commands.offers.removeLine(offerId, line.id), { say: t('lineRemoved', { text }) })
        }
      >
        {t('removeLine')}
      </Button>
    </div>
  )
}

const startTyping = (field: HTMLInputElement | null) => {
  field?.focus()
  field?.select()
}

function QuantityForm({ offerId, line, onDone }: LineActionsProps & { readonly onDone: () => void }) {
  const t = useWords(offerEditorWords)
  const format = useFormat()
  const run = useRun()
  const [typed, setTyped] = useState(() => quantityText(line.qtyMilli))

  const save = async (event: FormEvent) => {
    event.preventDefault()
    const qtyMilli = parseQuantity(typed)
    if (qtyMilli === null) return
    const values = { text: format.text(line.text), qty: qtyWithUnit(qtyMilli, line.unit, format.lang) }
    await run(({ commands }) => commands.offers.setLineQuantity(offerId, line.id, qtyMilli), {
      say: t('qtyChanged', values),
    })
    onDone()
  }
  return (
    <form className="quantity-form" onSubmit={save}>
      <label className="vh" htmlFor="line-quantity">
        {t('qtyLabel')}
      </label>
      <input
        ref={startTyping}
        id="line-quantity"
        type="text"
        inputMode="decimal"
        autoComplete="off"
        value={typed}
        onChange={(event) => setTyped(event.target.value)}
        onKeyDown={(event) => {
          if (event.key === 'Escape') onDone()
        }}
      />
      <Button sm kind="primary" type="submit">
        {t('qtySave')}
      </Button>
    </form>
  )
}

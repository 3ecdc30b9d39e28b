import { type InputHTMLAttributes, type Ref, useId, useState } from 'react'
import { useFormat, useTexts } from '../blocks/format'
import { parseQuantity, stepQuantity } from '../data/values/typed-quantity'
import { quantityWords } from './quantity-field.i18n'

interface TypedQuantity {
  readonly typed: string
  readonly type: (text: string) => void
  readonly isRefused: boolean
  /** The thousandths, or null for what can't be read: the field then says so. */
  readonly read: () => number | null
}

/** A quantity as a person types it, beginning with the one that stands. */
export function useTypedQuantity(qtyMilli: number): TypedQuantity {
  const { lang, qty } = useFormat()
  const [typed, setTyped] = useState(() => qty(qtyMilli))
  const [writtenIn, setWrittenIn] = useState(lang)
  const [isRefused, setRefused] = useState(false)
  // "1.500" is a thousand times more in German than in English.
  if (writtenIn !== lang) {
    const milli = parseQuantity(typed, writtenIn)
    setWrittenIn(lang)
    if (milli !== null) setTyped(qty(milli))
  }
  return {
    typed,
    type: (text) => {
      setTyped(text)
      setRefused(false)
    },
    isRefused,
    read: () => {
      const milli = parseQuantity(typed, lang)
      setRefused(milli === null)
      if (milli !== null) setTyped(qty(milli))
      return milli
    },
  }
}

interface QuantityFieldProps extends Pick<InputHTMLAttributes<HTMLInputElement>, 'onBlur'> {
  readonly quantity: TypedQuantity
  readonly label: string
  readonly ref?: Ref<HTMLInputElement>
}

/** A number field would read by the language of the browser. This one reads by that of the screen. */
export function QuantityField({ quantity: { typed, type, isRefused }, label, ...rest }: QuantityFieldProps) {
  const { t, format } = useTexts(quantityWords)
  const { lang, qty } = format
  const faultId = useId()
  return (
    <span className="quantity-field">
      <input
        {...rest}
        inputMode="decimal"
        autoComplete="off"
        aria-label={label}
        aria-invalid={isRefused}
        aria-describedby={isRefused ? faultId : undefined}
        value={typed}
        onChange={(event) => type(event.target.value)}
        onKeyDown={(event) => {
          const milli = parseQuantity(typed, lang)
          if ((event.key !== 'ArrowUp' && event.key !== 'ArrowDown') || milli === null) return
          event.preventDefault()
          type(qty(stepQuantity(milli, event.key === 'ArrowUp' ? 1 : -1)))
        }}
      />
      <small id={faultId} role="status">
        {isRefused && t('noQuantity', { example: qty(2500) })}
      </small>
    </span>
  )
}

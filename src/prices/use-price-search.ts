import { useRootClass, useWords } from '@kavold/ui'
import { type FormEvent, type KeyboardEvent, type RefObject, useEffect, useState } from 'react'
import { useFormat } from '../blocks/format'
import { useGo } from '../browser/links'
import { useWorld } from '../data/react'
import type { PriceItem } from '../data/records/price-book'
import { offerEditorWords } from '../offers/offer-editor.i18n'
import { priceMatches } from './price-matches'

export interface PriceSearching {
  readonly field: RefObject<HTMLInputElement | null>
  /** The work begins here: the field has the focus at once. */
  readonly isStart: boolean
  /** Items without a price are shown, but can't be chosen. */
  readonly pricedOnly?: boolean
  readonly onChoose: (item: PriceItem) => void
}

/** The arrow keys move between the field and its matches. */
function moveFocus(event: KeyboardEvent<HTMLFormElement>) {
  const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
  if (step === undefined) return
  event.preventDefault()
  const stops = [...event.currentTarget.querySelectorAll<HTMLElement>('input, button:enabled')]
  const at = stops.findIndex((stop) => stop.matches(':focus'))
  stops.at((at + step) % stops.length)?.focus()
}

/** What the price book has for the typed letters. Enter chooses the first match, Escape begins anew. */
export function usePriceSearch({ field, isStart, pricedOnly = false, onChoose }: PriceSearching) {
  const format = useFormat()
  const t = useWords(offerEditorWords)
  const priceBook = useWorld((world) => world.priceBook)
  const go = useGo()
  const [typed, type] = useState('')
  const matches = priceMatches(priceBook, typed, ({ name, kind }) => `${format.text(name)} ${t(`kind_${kind}`)}`)
  useEffect(() => {
    if (isStart) field.current?.focus({ preventScroll: true })
  }, [isStart, field])
  useRootClass('has-price-search')

  // The matches disappear; whatever opens now gives the focus back to the field, for the next line.
  const clear = () => {
    field.current?.focus()
    type('')
  }
  /** A draft leads to where its price is set. */
  const canChoose = ({ draft, priceCents }: PriceItem) => draft || !pricedOnly || priceCents !== null
  const choose = (item: PriceItem) => {
    if (item.draft) return go({ to: '/leistungen', search: { id: item.id } })
    clear()
    onChoose(item)
  }
  return {
    typed,
    type,
    matches,
    canChoose,
    choose,
    form: {
      onSubmit: (event: FormEvent) => {
        event.preventDefault()
        const first = matches.find(canChoose)
        if (first) choose(first)
      },
      onKeyDown: (event: KeyboardEvent<HTMLFormElement>) => (event.key === 'Escape' ? clear() : moveFocus(event)),
    },
  }
}

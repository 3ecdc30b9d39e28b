import { type Dictionary, Icon, useWords } from '@kavold/ui'
import { type FormEvent, useRef, useState } from 'react'
import { useFormat } from '../blocks/format'
import { useWorld } from '../data/react'
import { priceOn } from '../data/records/history'
import type { PriceItem } from '../data/records/price-book'
import { stampDate } from '../data/values/dates'
import { perUnit } from '../documents/units'
import { offerEditorWords } from '../offers/offer-editor.i18n'
import { priceMatches } from './price-matches'
import './price-search.css'

/** What the search says about itself and about what it finds: part of the words of the screen that it stands on. */
type PriceSearchWords = Dictionary<{
  readonly addLine: string
  readonly addLinePlaceholder: string
  readonly pickLabel: string
  readonly pickNone: string
  readonly pickMeta: '{kind}, {per}'
  readonly pickNoPrice: `{kind}, ${string}`
}>

interface PriceSearchProps {
  readonly words: PriceSearchWords
  /** Items without a price are shown, but can't be chosen. */
  readonly pricedOnly?: boolean
  readonly onChoose: (item: PriceItem) => void
}

/** The search stands at the end of a page: its matches may open below the window. */
const showWhole = (list: HTMLElement | null) => list?.parentElement?.scrollIntoView({ block: 'nearest' })

/** Finds a line for a document in the price book by a few letters; Enter chooses the first match. */
export function PriceSearch({ words, pricedOnly = false, onChoose }: PriceSearchProps) {
  const t = useWords(words)
  const kinds = useWords(offerEditorWords)
  const format = useFormat()
  const priceBook = useWorld((world) => world.priceBook)
  const today = useWorld((world) => stampDate(world.now))
  const field = useRef<HTMLInputElement>(null)
  const [typed, setTyped] = useState('')
  const matches = priceMatches(priceBook, typed, ({ name, kind }) => `${format.text(name)} ${kinds(`kind_${kind}`)}`)
  const canChoose = (item: PriceItem) => !pricedOnly || item.priceCents !== null

  const choose = (item: PriceItem) => {
    // The match disappears; whatever opens now gives the focus back to the field, for the next line.
    field.current?.focus()
    setTyped('')
    onChoose(item)
  }
  const chooseFirst = (event: FormEvent) => {
    event.preventDefault()
    const first = matches.find(canChoose)
    if (first) choose(first)
  }
  return (
    <form className="addline price-search" onSubmit={chooseFirst}>
      <Icon name="plus" />
      <input
        ref={field}
        type="text"
        aria-label={t('addLine')}
        placeholder={t('addLinePlaceholder')}
        autoComplete="off"
        value={typed}
        onChange={(event) => setTyped(event.target.value)}
      />
      {typed.trim() !== '' && (
        <ul ref={showWhole} className="price-matches" aria-label={t('pickLabel')}>
          {matches.map((item) => {
            const price = priceOn(item, today)
            const kind = kinds(`kind_${item.kind}`)
            return (
              <li key={item.id}>
                <button type="button" disabled={!canChoose(item)} onClick={() => choose(item)}>
                  <span>
                    <b>{format.text(item.name)}</b>
                    <span className="meta">
                      {price === null
                        ? t('pickNoPrice', { kind })
                        : t('pickMeta', { kind, per: perUnit(item.unit, format.lang) })}
                    </span>
                  </span>
                  {price !== null && <span className="eur">{format.money(price)}</span>}
                </button>
              </li>
            )
          })}
          {matches.length === 0 && (
            <li>
              <p>{t('pickNone')}</p>
            </li>
          )}
        </ul>
      )}
    </form>
  )
}

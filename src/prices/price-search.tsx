import { type Dictionary, Icon, useRootClass, useWords } from '@kavold/ui'
import { type FormEvent, type KeyboardEvent, type ReactNode, type RefObject, useEffect, useState } from 'react'
import { useTexts } from '../blocks/format'
import { useGo } from '../browser/links'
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

export interface PriceSearchProps {
  readonly field: RefObject<HTMLInputElement | null>
  /** The work begins here: the field has the focus at once. */
  readonly isStart: boolean
  readonly words: PriceSearchWords
  /** Items without a price are shown, but can't be chosen. */
  readonly pricedOnly?: boolean
  readonly onChoose: (item: PriceItem) => void
  /** What is to be done about the line that was found last. */
  readonly children?: ReactNode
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

/**
 * Finds a line for a document in the price book by a few letters; Enter chooses the first match. It stays in sight at
 * the end of the window while the document is written.
 */
export function PriceSearch({ words, field, isStart, pricedOnly = false, onChoose, children }: PriceSearchProps) {
  const { t, format } = useTexts(words)
  const kinds = useWords(offerEditorWords)
  const priceBook = useWorld((world) => world.priceBook)
  const today = useWorld((world) => stampDate(world.now))
  const go = useGo()
  const [typed, setTyped] = useState('')
  const { items, drafts } = priceMatches(
    priceBook,
    typed,
    ({ name, kind }) => `${format.text(name)} ${kinds(`kind_${kind}`)}`,
  )
  const hits = items.length + drafts.length
  const isSearching = typed.trim() !== ''
  useEffect(() => {
    if (isStart) field.current?.focus({ preventScroll: true })
  }, [isStart, field])
  useRootClass('has-price-search')
  const setPrice = ({ id }: PriceItem) => go({ to: '/leistungen', search: { id } })
  const canChoose = (item: PriceItem) => !pricedOnly || item.priceCents !== null

  const choose = (item: PriceItem) => {
    // The match disappears; whatever opens now gives the focus back to the field, for the next line.
    field.current?.focus()
    setTyped('')
    onChoose(item)
  }
  const onKey = (event: KeyboardEvent<HTMLFormElement>) => {
    if (event.key !== 'Escape') return moveFocus(event)
    setTyped('')
    field.current?.focus()
  }
  const chooseFirst = (event: FormEvent) => {
    event.preventDefault()
    const first = items.find(canChoose)
    if (first) choose(first)
    else if (items.length === 0 && drafts[0]) setPrice(drafts[0])
  }
  return (
    <div className="price-search">
      {children}
      <form onSubmit={chooseFirst} onKeyDown={onKey}>
        <div className="addline">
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
        </div>
        {/* The matches lie beside the way of the focus. */}
        <p className="vh" role="status">
          {isSearching && hits > 0 && kinds('pickFound', { n: hits })}
          {isSearching && hits === 0 && t('pickNone')}
        </p>
        {isSearching && (
          <ul className="price-matches" aria-label={t('pickLabel')}>
            {items.map((item) => {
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
            {drafts.map((item) => (
              <li key={item.id}>
                <button type="button" onClick={() => setPrice(item)}>
                  <span>
                    <b>{format.text(item.name)}</b>
                    <span className="meta">{kinds('pickDraft', { kind: kinds(`kind_${item.kind}`) })}</span>
                  </span>
                </button>
              </li>
            ))}
            {hits === 0 && (
              <li>
                <p>{t('pickNone')}</p>
              </li>
            )}
          </ul>
        )}
      </form>
    </div>
  )
}

import { type Dictionary, Icon, useWords } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../blocks/format'
import { useWorld } from '../data/react'
import { priceOn } from '../data/records/history'
import type { PriceItem } from '../data/records/price-book'
import { stampDate } from '../data/values/dates'
import { perUnit } from '../documents/units'
import { offerEditorWords } from '../offers/offer-editor.i18n'
import { type PriceSearching, usePriceSearch } from './use-price-search'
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

export interface PriceSearchProps extends PriceSearching {
  readonly words: PriceSearchWords
  /** What is to be done about the line that was found last. */
  readonly children?: ReactNode
}

/**
 * Finds a line for a document in the price book by a few letters. It stays in sight at the end of the window while the
 * document is written.
 */
export function PriceSearch({ words, children, ...searching }: PriceSearchProps) {
  const t = useWords(words)
  const tOffer = useWords(offerEditorWords)
  const { typed, type, matches, canChoose, choose, form } = usePriceSearch(searching)
  const isSearching = typed.trim() !== ''
  return (
    <div className="price-search">
      {children}
      <form {...form}>
        <div className="addline">
          <Icon name="plus" />
          <input
            ref={searching.field}
            type="text"
            aria-label={t('addLine')}
            placeholder={t('addLinePlaceholder')}
            autoComplete="off"
            value={typed}
            onChange={(event) => type(event.target.value)}
          />
        </div>
        {/* The matches lie beside the way of the focus. */}
        <p className="vh" role="status">
          {isSearching && (matches.length > 0 ? tOffer('pickFound', { n: matches.length }) : t('pickNone'))}
        </p>
        {isSearching && (
          <ul className="price-matches" aria-label={t('pickLabel')}>
            {matches.map((item) => (
              <li key={item.id}>
                <button type="button" disabled={!canChoose(item)} onClick={() => choose(item)}>
                  <Match item={item} words={words} />
                </button>
              </li>
            ))}
            {matches.length === 0 && (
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

function Match({ item, words }: Pick<PriceSearchProps, 'words'> & { readonly item: PriceItem }) {
  const { t, format } = useTexts(words)
  const tOffer = useWords(offerEditorWords)
  const today = useWorld((world) => stampDate(world.now))
  const price = priceOn(item, today)
  const kind = tOffer(`kind_${item.kind}`)
  const priceless = item.draft ? tOffer('pickDraft', { kind }) : t('pickNoPrice', { kind })
  return (
    <>
      <span>
        <b>{format.text(item.name)}</b>
        <span className="meta">
          {price === null ? priceless : t('pickMeta', { kind, per: perUnit(item.unit, format.lang) })}
        </span>
      </span>
      {price !== null && <span className="eur">{format.money(price)}</span>}
    </>
  )
}

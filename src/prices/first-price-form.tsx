/*
 * Shows a one-field form that plans a price for an article with today as its first day. The text
 * is kept under the article's id, read as cents on each render, and sent as a command when the
 * form is submitted.
 */
import { Button } from '@kavold/ui'
import type { FormEvent } from 'react'
import { useTexts } from '../blocks/format'
import { createKept, useKept } from '../blocks/kept'
import { TextField } from '../blocks/text-field'
import { useRun } from '../data/react'
import type { PriceItem } from '../data/records/price-book'
import { typedMoney } from '../data/values/amounts'
import type { CivilDate } from '../data/values/dates'
import { priceBookWords } from './price-book.i18n'
import './price-book.css'

interface FirstPriceFormProps {
  readonly item: PriceItem
  readonly today: CivilDate
}

/** What was typed for each article, until it has its price. */
const keptPrice = createKept('')

/** Gives an article from a supplier's list its selling price. */
export function FirstPriceForm({ item, today }: FirstPriceFormProps) {
  const { t, format } = useTexts(priceBookWords)
  const run = useRun()
  const [price, setPrice] = useKept(keptPrice, item.id)
  // Text that yields no amount counts as 0, so the one test cents <= 0 covers it together with
  // zero and negative amounts.
  const cents = typedMoney(price, format.lang) ?? 0

  const submit = (event: FormEvent) => {
    event.preventDefault()
    // The same condition as on the button, so the handler itself doesn't plan a price of zero.
    if (cents <= 0) return
    const say = t('firstPrice', { name: format.text(item.name), price: format.money(cents) })
    // Nothing in this handler depends on the outcome, so the promise is deliberately left
    // unawaited.
    void run(({ commands }) => commands.priceBook.planPrice(item.id, cents, today), { say })
  }
  return (
    <form className="price-form" onSubmit={submit}>
      <TextField
        label={t('newPrice')}
        id="le-erst"
        inputMode="decimal"
        autoComplete="off"
        value={price}
        onChange={(text) => setPrice(() => text)}
      />
      <div className="actions">
        <Button sm kind="primary" type="submit" disabled={cents <= 0}>
          {t('setPrice')}
        </Button>
      </div>
    </form>
  )
}

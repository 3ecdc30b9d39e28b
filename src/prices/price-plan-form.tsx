/*
 * Shows an item's price history and plans a price from a chosen day. The fields start from the
 * next planned price, or else from today's, and what is typed over them is kept per item until it
 * is planned. Price and day are tested on each render, and those results steer the messages, the
 * button and the handler alike. The closing note tells which sent offers keep their price.
 */
import { Button, Panel, StepTrail, wholeCodes } from '@kavold/ui'
import type { FormEvent } from 'react'
import { useTexts } from '../blocks/format'
import { createKept } from '../blocks/kept'
import { TextField } from '../blocks/text-field'
import { useEdits } from '../blocks/use-edits'
import { useRun } from '../data/react'
import { priceOn, priceSince } from '../data/records/history'
import type { PriceItem } from '../data/records/price-book'
import { typedMoney } from '../data/values/amounts'
import type { CivilDate } from '../data/values/dates'
import { defaultValidFrom, nextPlannedPrice } from '../data/views/prices/price-book'
import { priceBookWords } from './price-book.i18n'
import './price-book.css'

interface PricePlanFormProps {
  readonly item: PriceItem
  readonly today: CivilDate
  /** The offers that were sent with the item, and the price that they keep, unless each has its own. */
  readonly sentNumbers: readonly string[]
  /**
   * Undefined when there is no single price to name; the texts then say that each offer has its
   * own.
   */
  readonly heldCents: number | undefined
}

/** What was typed for each item, until it is planned. */
const keptPlan = createKept<{ readonly price: string; readonly from: string } | undefined>(undefined)

/** The item's prices with their days, and the next one. */
export function PricePlanForm({ item, today, sentNumbers, heldCents }: PricePlanFormProps) {
  const { t, format } = useTexts(priceBookWords)
  const run = useRun()
  const planned = nextPlannedPrice(item, today)
  // A price already planned is filled in with its day, so it can be adjusted. Without one, the
  // fields show the price that holds today, or 0 if there is none, and the default first day.
  const stored = {
    price: format.decimal(planned?.cents ?? priceOn(item, today) ?? 0),
    from: planned?.from ?? defaultValidFrom(today),
  }
  // The item's id keeps the typed text of different items apart.
  const { edited, field, drop, restore } = useEdits(stored, keptPlan, item.id)
  const { price, from } = edited
  const cents = typedMoney(price, format.lang) ?? 0
  // Both are year-first dates as text, so comparing them as text follows the calendar. An emptied
  // date field gives '', which sorts before any date and is refused as past. Today itself is
  // allowed.
  const isPast = from < today
  const isHeld = sentNumbers.length > 0
  const held = heldCents === undefined ? t('ownPrice') : format.money(heldCents)

  // Past days are turned away first, so a day other than today must lie ahead and is worded as
  // planned. Sent offers choose between the two wordings in either case, as only then is there an
  // old price to mention.
  const note = async (event: FormEvent) => {
    event.preventDefault()
    if (cents <= 0 || isPast) return
    const said = { name: format.text(item.name), price: format.money(cents), old: held }
    const say =
      from === today
        ? t(isHeld ? 'pricedNow' : 'pricedNowOnly', said)
        : t(isHeld ? 'planned' : 'plannedOnly', { ...said, date: format.date(from, 'numeric') })
    // The message and the way to restore the typed text travel with the command, in case it is
    // taken back.
    const priced = await run(({ commands }) => commands.priceBook.planPrice(item.id, cents, from), {
      say,
      takenBack: restore,
    })
    // The typed text goes only after success; otherwise it stays in the fields for another try.
    if (priced) drop()
  }
  // The year in the note is that of the planned price if there is one, else of the typed day. An
  // emptied day is '' rather than null, hence the fallback to today with || there.
  return (
    <Panel title={t('historyTitle')} sub={t('historySub')}>
      <PriceHistory item={item} today={today} />
      <form className="price-form" onSubmit={note}>
        <div>
          <div className="price-and-day">
            <TextField
              label={t('newPrice')}
              id="le-neu"
              inputMode="decimal"
              autoComplete="off"
              aria-invalid={cents <= 0}
              {...field('price')}
            />
            <TextField
              label={t('validFrom')}
              id="le-ab"
              type="date"
              min={today}
              aria-invalid={isPast}
              {...field('from')}
            />
          </div>
          <p role="status" className="small">
            {cents <= 0 ? t('errPrice') : isPast && t('errPast')}
          </p>
        </div>
        <div className="actions">
          <Button sm type="submit" disabled={cents <= 0 || isPast}>
            {t('plan')}
          </Button>
        </div>
      </form>
      <p className="small muted">
        {!isHeld
          ? t('keepsNone')
          : wholeCodes(
              t('keepsNote', {
                numbers: format.list(sentNumbers),
                n: sentNumbers.length,
                price: held,
                year: (planned?.from ?? (from || today)).slice(0, 4),
              }),
            )}
      </p>
    </Panel>
  )
}

function PriceHistory({ item, today }: Pick<PricePlanFormProps, 'item' | 'today'>) {
  const { t, format } = useTexts(priceBookWords)
  // The first day of the price that holds today, used to find its step in the history.
  const current = priceSince(item, today)
  return (
    <StepTrail
      down
      label={t('historyLabel')}
      steps={item.history.map(({ cents, from }) => {
        const facts = { price: format.money(cents), date: format.date(from, 'numeric') }
        // Tested first, because a current price that began before today would otherwise be marked
        // as a past step.
        if (from === current) return { label: t('stepSince', facts), current: true }
        // What remains is either over, marked 'ok', or still ahead, left without a mark.
        return { label: t('stepFrom', facts), s: from < today ? 'ok' : undefined }
      })}
    />
  )
}

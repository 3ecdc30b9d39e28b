/*
 * Collects a new item for the price book in a dialog and creates it with one command. The fields
 * share a single typed record, in which amounts stay as text until they are read as cents on
 * render. From that record come the missing fields, the first faulty amount and a clash with an
 * existing name, and these go to the form. After a successful create the typed text is dropped,
 * the dialog closes and the caller gets the new id.
 */
import { type Language, Overlay, useOverlay, useWords } from '@kavold/ui'
import { DialogForm } from '../blocks/dialog-form'
import { useTexts } from '../blocks/format'
import { createKept } from '../blocks/kept'
import { emptyFields } from '../blocks/missing'
import { TextField } from '../blocks/text-field'
import { fieldsOf, useEdits } from '../blocks/use-edits'
import { useRights, useRun, useWorld } from '../data/react'
import { vatRates } from '../data/records/figures'
import { type PriceItemKind, priceItemKinds, unitOfKind } from '../data/records/price-book'
import { typedMoney } from '../data/values/amounts'
import { normalizeName } from '../data/values/names'
import { tidy } from '../data/values/tidy'
import { longUnit, perUnit, type Unit } from '../documents/units'
import { priceBookWords } from './price-book.i18n'

declare module '@kavold/ui/core' {
  // Makes the overlay's id known to the type checker by merging it into the library's interface.
  interface AppOverlays {
    'ov-leistung': undefined
  }
}

/**
 * The form's state as the user typed it. Price and cost are text, so that half-typed or unreadable
 * input survives a render.
 */
interface TypedItem {
  readonly kind: PriceItemKind
  readonly name: string
  readonly unit: Unit
  readonly price: string
  readonly vatBp: number
  readonly cost: string
  readonly note: string
}

/**
 * The starting values. Kind and unit must fit each other here, since the unit is otherwise set
 * only when one of the two is changed.
 */
const untyped: TypedItem = { kind: 'hour', name: '', unit: 'hour', price: '', vatBp: 1900, cost: '', note: '' }

/**
 * Undefined stands for nothing kept, in which case the starting values apply.
 */
const keptTyped = createKept<TypedItem | undefined>(undefined)

/** The amounts in the fields, and the first that isn't one. */
function readPrices({ price, cost }: TypedItem, language: Language) {
  const priceCents = typedMoney(price, language) ?? 0
  const costCents = typedMoney(cost, language)
  // An empty price isn't a fault here, as it is reported among the missing fields. A price that
  // was typed but reads as 0 is one.
  const isNoPrice = tidy(price) !== '' && priceCents <= 0
  // Unlike the price, a cost may be 0: only text that gives no amount at all is refused.
  const isNoCost = tidy(cost) !== '' && costCents === null
  // One fault at a time, the price first: if both amounts are unreadable, the result is
  // 'errPrice', and 'errCost' appears once the price is put right.
  return { priceCents, costCents, fault: isNoPrice ? 'errPrice' : isNoCost ? 'errCost' : undefined } as const
}

interface NewPriceItemProps {
  readonly onCreated: (id: string) => void
}

/** Adds a service or an article to the price book. */
export const NewPriceItemOverlay = (props: NewPriceItemProps) => (
  <Overlay id="ov-leistung">
    <NewPriceItem {...props} />
  </Overlay>
)

function NewPriceItem({ onCreated }: NewPriceItemProps) {
  const { t, format } = useTexts(priceBookWords)
  const { close } = useOverlay()
  const run = useRun()
  const priceBook = useWorld((world) => world.priceBook)
  const { edited: typed, change, field, drop, restore } = useEdits(untyped, keptTyped)

  const name = normalizeName(typed.name)
  // Both sides go through the same normalizing, so spellings that it makes equal count as one
  // name. Stored names are compared as the current language shows them, and the first match is the
  // one named in the hint.
  const existing = [...priceBook.values()].find((item) => normalizeName(format.text(item.name)) === name)
  const { priceCents, costCents, fault } = readPrices(typed, format.lang)
  // The labels serve as keys, so the form can name what is missing in the user's language. Cost
  // and note are left out because they may stay empty.
  const missing = emptyFields({ [t('fieldName')]: typed.name, [t('fieldPrice')]: typed.price })
  const isRefused = existing !== undefined || fault !== undefined

  // Tests neither the missing fields nor the refusal itself; both are handed to the form that
  // calls it.
  const create = async () => {
    // Takes the two texts out of what is sent, since the command gets the amounts in cents
    // instead.
    const { price, cost, ...item } = typed
    const said = { name: tidy(typed.name), price: format.money(priceCents), per: perUnit(typed.unit, format.lang) }
    const created = await run(({ commands }) => commands.priceBook.create({ ...item, priceCents, costCents }), {
      say: t('created', said),
      takenBack: restore,
    })
    // Without a created item everything stays as it is: the dialog is open and the typed text is
    // still there.
    if (!created) return
    // Dropping waits for success, so a failed attempt costs no typing. The caller hears of the new
    // id last, when the dialog has been told to close.
    drop()
    close()
    onCreated(created.id)
  }
  return (
    <DialogForm
      title={t('createTitle')}
      sub={t('createSub')}
      submit={t('create')}
      cancel={t('cancel')}
      missing={missing}
      disabled={isRefused}
      onSubmit={create}
    >
      <KindField typed={typed} change={change} />
      <div>
        <TextField label={t('fieldName')} id="ls-name" required {...field('name')} />
        <p role="status" className="small">
          {existing && t('existsHint', { name: format.text(existing.name) })}
        </p>
      </div>
      <PriceFields typed={typed} change={change} />
      <TextField label={t('fieldNote')} id="ls-note" {...field('note')} />
    </DialogForm>
  )
}

interface FieldsProps {
  readonly typed: TypedItem
  readonly change: (changes: Partial<TypedItem>) => void
}

function KindField({ typed, change }: FieldsProps) {
  const t = useWords(priceBookWords)
  return (
    <label>
      {t('fieldKind')}
      <select
        id="ls-kind"
        data-autofocus=""
        value={typed.kind}
        onChange={({ target }) => {
          // Looking the text up in the known kinds gives it its narrow type without a cast; an
          // unknown value falls back to 'hour'.
          const kind = priceItemKinds.find((known) => known === target.value) ?? 'hour'
          // A new kind replaces the unit as well, even one picked by hand before. A unit chosen
          // afterwards stays until the kind changes again.
          change({ kind, unit: unitOfKind[kind] })
        }}
      >
        {priceItemKinds.map((kind) => (
          <option key={kind} value={kind}>
            {t(`kind_${kind}`)}
          </option>
        ))}
      </select>
    </label>
  )
}

/** What is passed on by its receipt comes with the workspace: nobody adds a second one. */
const selectableUnits = ['piece', 'hour', 'day', 'flat', 'month', 'trip', 'km', 'm'] as const satisfies readonly Unit[]

/**
 * Reads the amounts again from the same record as the dialog does, so the marked field and the
 * dialog's refusal agree. Without the right to see margins the cost field isn't rendered at all.
 * The tax rate has to be turned back into a number, because a select hands over text.
 */
function PriceFields({ typed, change }: FieldsProps) {
  const { t, format } = useTexts(priceBookWords)
  const { seeMargins } = useRights()
  const { fault } = readPrices(typed, format.lang)
  const field = fieldsOf(typed, change)
  return (
    <div>
      <div className="pair">
        <label>
          {t('fieldUnit')}
          <select
            id="ls-unit"
            value={typed.unit}
            onChange={({ target }) =>
              change({ unit: selectableUnits.find((known) => known === target.value) ?? 'piece' })
            }
          >
            {selectableUnits.map((unit) => (
              <option key={unit} value={unit}>
                {longUnit(unit, format.lang)}
              </option>
            ))}
          </select>
        </label>
        <TextField
          label={t('fieldPrice')}
          id="ls-price"
          required
          inputMode="decimal"
          aria-invalid={fault === 'errPrice'}
          {...field('price')}
        />
        <label>
          {t('fieldVat')}
          <select id="ls-vat" value={typed.vatBp} onChange={({ target }) => change({ vatBp: Number(target.value) })}>
            {vatRates.map((vatBp) => (
              <option key={vatBp} value={vatBp}>
                {format.rate(vatBp)}
              </option>
            ))}
          </select>
        </label>
        {seeMargins && (
          <TextField
            label={t('fieldCost')}
            id="ls-cost"
            inputMode="decimal"
            aria-invalid={fault === 'errCost'}
            {...field('cost')}
          />
        )}
      </div>
      <p role="status" className="small">
        {fault && t(fault)}
      </p>
    </div>
  )
}

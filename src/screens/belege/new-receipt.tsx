/*
 * Draws the dialog in which a receipt is typed by hand and sends it to the store as a
 * `receipts.add` command. The draft is kept outside the component, by the missing receipt that it
 * was opened for. On each render the typed amount is read into cents, the cents give the missing
 * receipts that the entry may be, and those with the person's choice give the answer. Submitting
 * hands draft and answer to `useEnterReceipt`, which closes the dialog and empties the draft once
 * the command succeeds.
 */
import { Overlay, useOverlay, usePayload } from '@kavold/ui'
import { DialogForm } from '../../blocks/dialog-form'
import { useTexts } from '../../blocks/format'
import { createKept } from '../../blocks/kept'
import { emptyFields } from '../../blocks/missing'
import { TextField } from '../../blocks/text-field'
import { fieldsOf, useEdits } from '../../blocks/use-edits'
import { useRun, useWorld } from '../../data/react'
import { vatRates } from '../../data/records/figures'
import type { Receipt } from '../../data/records/receipts'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { accountEntry } from '../../data/views/receipts/account'
import { CategorySelect } from '../../receipts/category-select'
import { receiptsWords } from '../../receipts/receipts.i18n'
import './new-receipt.css'
import {
  differsFrom,
  possibleMissing,
  receiptAnswer,
  startedReceipt,
  type TypedReceipt,
  typedCents,
  typedFaults,
} from './typed-receipt'

/**
 * Adds this overlay's id and payload to the library's own type, so that `open` and `usePayload`
 * check them. `undefined` is part of the payload because a plain new receipt is opened without
 * one.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    /** With the missing receipt that is entered, if it is one. */
    'ov-beleg-neu': { readonly missingId: string } | undefined
  }
}

/** What was typed of each missing receipt, and of one that isn't missing, outlives the dialog. */
const keptTyped = createKept<TypedReceipt | undefined>(undefined)

/** Enters a receipt by hand. */
export const NewReceiptOverlay = () => (
  <Overlay id="ov-beleg-neu">
    <NewReceipt />
  </Overlay>
)

function NewReceipt() {
  const { t, format } = useTexts(receiptsWords)
  const world = useWorld()
  const payload = usePayload('ov-beleg-neu')
  // No payload, or an id that finds no receipt, leaves this undefined, and the entry starts as one
  // that isn't tied to a payment.
  const missing = world.receipts.get(payload?.missingId)
  const started = startedReceipt(world, missing, format.decimal)
  // The missing receipt's id picks the draft, so two missing receipts don't share one, and an
  // entry without a missing receipt has its own.
  const { edited: typed, change, field, setEdits } = useEdits(started, keptTyped, missing?.id)
  // The function ignores the earlier edits and puts the whole of `next` in their place. It serves
  // both to empty the draft after an entry and to restore it when the entry is taken back.
  const enter = useEnterReceipt(world, (next) => setEdits(() => next))
  // This is 0 for an amount that is empty, unreadable or not countable, so code further down tests
  // for `cents > 0` and needs no undefined.
  const cents = typedCents(typed, format.lang)
  const possible = possibleMissing(world, cents, missing)
  // Derived on each render, not stored, so it follows the amount. Begun for a payment of 5000
  // cents, a typed 5000 selects that receipt by itself; a typed 4760 gives an empty answer until
  // somebody chooses. Without any possible receipt it is `none`, and no question is drawn.
  const answer = receiptAnswer(possible, cents, typed)
  const { supplier, date, gross, category } = typed
  // Keyed by the label that the person sees. The open question counts as a field too, so an
  // undecided answer is listed with the empty ones. The VAT rate isn't here, since a new draft has
  // one and the select offers no blank.
  const empty = emptyFields({
    [t('supplier')]: supplier,
    [t('newDate')]: date,
    [t('newGross')]: gross,
    [t('category')]: category,
    [t('newOwnOpen')]: answer,
  })
  // Empty fields give no fault here; they are reported through `empty`. Faults disable the submit
  // button, while empty fields are passed to the form as `missing`.
  const faults = typedFaults(typed, stampDate(world.now), format.lang)
  const isWrong = faults.date !== undefined || faults.gross !== undefined
  // Takes what follows the `@` of the firm's address. The default keeps this a string when there
  // is no second part.
  const [, mailDomain = ''] = world.workspace.firm.email.split('@')
  return (
    <DialogForm
      title={t('add')}
      sub={t('newSub', { address: `belege@${mailDomain}` })}
      submit={t('newCreate')}
      cancel={t('cancel')}
      missing={empty}
      disabled={isWrong}
      noValidate
      onSubmit={() => void enter(typed, world.receipts.get(answer))}
    >
      <TextField
        label={t('supplier')}
        id="bn-supplier"
        required
        data-autofocus=""
        autoComplete="off"
        {...field('supplier')}
      />
      <Figures typed={typed} change={change} today={stampDate(world.now)} />
      {possible.length > 0 && (
        <MissingChoice
          world={world}
          possible={possible}
          cents={cents}
          answer={answer}
          onAnswer={(said) => change({ answer: said })}
        />
      )}
      <CategorySelect
        id="bn-category"
        world={world}
        value={category}
        onChange={(chosen) => change({ category: chosen })}
      />
    </DialogForm>
  )
}

/** Enters what was typed, closes the dialog and begins the next entry. A refusal leaves it open. */
function useEnterReceipt(world: World, begin: (next: TypedReceipt) => void) {
  const { t, format } = useTexts(receiptsWords)
  const { close } = useOverlay()
  const run = useRun()
  // `missing` is the receipt that the answer names, and undefined when the person said that it is
  // none of them.
  return async (typed: TypedReceipt, missing: Receipt | undefined) => {
    const { supplier, date, category } = typed
    // Read again from the text with the same function and language as on the screen, so the amount
    // sent is the one that the dialog judged.
    const grossCents = typedCents(typed, format.lang)
    // Read before the command runs, from the world in which the receipt is still missing. Its date
    // goes into the message, and without an entry the plainer message is used.
    const entry = missing && accountEntry(world, missing)
    // The select holds its value as text, so '1900' becomes the number 1900 here.
    const input = { supplier, date, grossCents, vatBp: Number(typed.vatBp), category }
    const entered = await run(
      ({ commands }) => commands.receipts.add({ ...input, ...(missing && { missingId: missing.id }) }),
      {
        // The supplier and the month come from the stored receipt, the amount from what was typed.
        say: (receipt) => {
          const said = { supplier: receipt.supplier, gross: format.money(grossCents) }
          return entry
            ? t('newMatched', { ...said, date: format.date(entry.date), month: format.monthName(receipt.month) })
            : t('newSaid', said)
        },
        // By then the draft has been emptied for the next entry, so the text from the time of
        // submitting is put back whole, answer included.
        takenBack: () => begin(typed),
      },
    )
    // After a refusal the draft is untouched, and the person can correct it and submit again.
    if (!entered) return
    close()
    // The date and the VAT rate carry over to the next entry. The answer must be emptied with the
    // amount, since it was given for that amount.
    begin({ supplier: '', date, gross: '', vatBp: typed.vatBp, category: '', answer: '' })
  }
}

interface FiguresProps {
  readonly typed: TypedReceipt
  /**
   * Takes just the fields that change, so that one call can set the amount and clear the answer
   * together.
   */
  readonly change: (changes: Partial<TypedReceipt>) => void
  readonly today: string
}

function Figures({ typed, change, today }: FiguresProps) {
  const { t, format } = useTexts(receiptsWords)
  // Serves the date. The amount has its own handler, because a new amount must also drop the
  // answer: a `none` said of 47.60 says nothing about 4.76.
  const field = fieldsOf(typed, change)
  const faults = typedFaults(typed, today, format.lang)
  // One line serves both fields, with the date's fault first. Its paragraph is drawn even when
  // empty, since screen readers announce a change inside a status region that is already there.
  const fault = faults.date ?? faults.gross
  return (
    <div>
      <div className="receipt-facts">
        <TextField
          label={t('newDate')}
          id="bn-date"
          required
          type="date"
          max={today}
          aria-invalid={faults.date !== undefined}
          {...field('date')}
        />
        <TextField
          label={t('newGross')}
          id="bn-gross"
          required
          inputMode="decimal"
          autoComplete="off"
          aria-invalid={faults.gross !== undefined}
          value={typed.gross}
          onChange={(gross) => change({ gross, answer: '' })}
        />
        <label htmlFor="bn-vat">
          {t('vat')}
          <select id="bn-vat" value={typed.vatBp} onChange={({ target }) => change({ vatBp: target.value })}>
            {vatRates.map((rate) => (
              <option key={rate} value={rate}>
                {format.rate(rate)}
              </option>
            ))}
          </select>
        </label>
      </div>
      <p role="status" className="small">
        {fault && t(fault)}
      </p>
    </div>
  )
}

interface MissingChoiceProps {
  readonly world: World
  /**
   * The receipt that the entry was begun for comes first, if there is one, followed by those of
   * the typed amount.
   */
  readonly possible: readonly Receipt[]
  readonly cents: number
  /**
   * A receipt's id, `none`, or empty, in which case no radio is checked.
   */
  readonly answer: string
  readonly onAnswer: (answer: string) => void
}

/** The expense is on the account already: entered beside it, it would count twice. */
function MissingChoice({ world, possible, cents, answer, onAnswer }: MissingChoiceProps) {
  const { t, format } = useTexts(receiptsWords)
  // In practice this finds the receipt that the entry was begun for, as the others were looked up
  // by the typed amount. Booked 5000 and typed 4760 shows the note; an unreadable amount counts as
  // 0 and shows none.
  const other = possible.find((missing) => differsFrom(missing, cents))
  return (
    <div className="choice">
      <span className="lab">{t('newOwn')}</span>
      {other && (
        <p className="small">
          {t('newOwnDiffers', { gross: format.money(cents), booked: format.money(other.bookedCents ?? 0) })}
        </p>
      )}
      <div className="optrow col" role="radiogroup" aria-label={t('newOwn')}>
        {possible.map((missing) => {
          const { id, supplier, bookedCents = 0 } = missing
          // There may be no account entry, and then the text gets no date.
          const entry = accountEntry(world, missing)
          return (
            <label key={id} className="opt boxed">
              <input type="radio" name="bn-missing" checked={answer === id} onChange={() => onAnswer(id)} />
              <span>
                {t('newOwnYes', { supplier, date: entry && format.date(entry.date), gross: format.money(bookedCents) })}
              </span>
            </label>
          )
        })}
        <label className="opt boxed">
          <input type="radio" name="bn-missing" checked={answer === 'none'} onChange={() => onAnswer('none')} />
          <span>{t('newOwnNo')}</span>
        </label>
      </div>
    </div>
  )
}

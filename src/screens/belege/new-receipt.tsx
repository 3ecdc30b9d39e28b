import { Overlay, useOverlay, useToast } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { DialogForm } from '../../blocks/dialog-form'
import { useTexts } from '../../blocks/format'
import { useRun, useWorld } from '../../data/react'
import { vatRates } from '../../data/records/figures'
import { parseMoney } from '../../data/values/amounts'
import { stampDate } from '../../data/values/dates'
import { CategorySelect } from '../../receipts/category-select'
import { receiptsWords } from '../../receipts/receipts.i18n'
import './new-receipt.css'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-beleg-neu': undefined
  }
}

/** Enters a receipt by hand. */
export function NewReceiptOverlay() {
  const { t, format } = useTexts(receiptsWords)
  const { close } = useOverlay()
  const world = useWorld()
  const run = useRun()
  const toast = useToast()
  // Kept here, outside the overlay, so that what was typed outlives its closing.
  const [typed, setTyped] = useState(() => ({
    supplier: '',
    date: stampDate(world.now),
    gross: '',
    vatBp: '1900',
    category: '',
  }))
  const { supplier, date, gross, vatBp, category } = typed
  const type = (change: Partial<typeof typed>) => setTyped({ ...typed, ...change })
  const grossCents = parseMoney(gross) ?? 0
  const isAmount = grossCents > 0
  const isComplete = supplier.trim() !== '' && date !== '' && isAmount && category !== ''
  const [, mailDomain = ''] = world.workspace.firm.email.split('@')

  const enter = async (event: FormEvent) => {
    event.preventDefault()
    const receipt = await run(({ commands }) =>
      commands.receipts.add({ supplier, date, grossCents, vatBp: Number(vatBp), category }),
    )
    if (!receipt) return
    toast(t('newSaid', { supplier: receipt.supplier, gross: format.money(grossCents) }))
    close()
    type({ supplier: '', gross: '', category: '' })
  }
  return (
    <Overlay id="ov-beleg-neu" labelledBy="h-beleg-neu">
      <DialogForm
        id="h-beleg-neu"
        title={t('add')}
        sub={t('newSub', { address: `belege@${mailDomain}` })}
        submit={t('newCreate')}
        cancel={t('cancel')}
        disabled={!isComplete}
        onSubmit={enter}
      >
        <label htmlFor="bn-supplier">
          {t('supplier')}
          <input
            id="bn-supplier"
            data-autofocus=""
            autoComplete="off"
            value={supplier}
            onChange={({ target }) => type({ supplier: target.value })}
          />
        </label>
        <div className="receipt-facts">
          <label htmlFor="bn-date">
            {t('newDate')}
            <input id="bn-date" type="date" value={date} onChange={({ target }) => type({ date: target.value })} />
          </label>
          <label htmlFor="bn-gross">
            {t('newGross')}
            <input
              id="bn-gross"
              inputMode="decimal"
              autoComplete="off"
              aria-invalid={gross !== '' && !isAmount}
              value={gross}
              onChange={({ target }) => type({ gross: target.value })}
            />
          </label>
          <label htmlFor="bn-vat">
            {t('vat')}
            <select id="bn-vat" value={vatBp} onChange={({ target }) => type({ vatBp: target.value })}>
              {vatRates.map((rate) => (
                <option key={rate} value={rate}>
                  {format.rate(rate)}
                </option>
              ))}
            </select>
          </label>
        </div>
        <CategorySelect
          id="bn-category"
          world={world}
          value={category}
          onChange={(chosen) => type({ category: chosen })}
        />
      </DialogForm>
    </Overlay>
  )
}

/*
 * Previews an item of the price book in a dialog and adds it to an offer as a line. The payload
 * given on opening names the offer and the item; AddPositionOverlay looks the item up and renders
 * the dialog only if it exists. The dialog shows prices for one unit, and AddForm runs the
 * command, closes the overlay and passes the new line to onAdded.
 */
import { Button, Dialog, DialogHead, KeyValueRows, Overlay, useOverlay, usePayload, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useTexts } from '../../blocks/format'
import { Switch } from '../../blocks/switch'
import { useRights, useRun, useWorld } from '../../data/react'
import { lineMargin, lineTotals } from '../../data/records/figures'
import { vatSchemeOn } from '../../data/records/history'
import type { DocumentLine } from '../../data/records/lines'
import type { PriceItem } from '../../data/records/price-book'
import type { World } from '../../data/records/world'
import { priceLine } from '../../data/rules/price-lines'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { qtyWithUnit } from '../../documents/units'
import { offerEditorWords } from '../../offers/offer-editor.i18n'

declare module '@kavold/ui/core' {
  // Declaration merging ties this overlay's id to its payload type, so the names here must match
  // what callers of open pass along.
  interface AppOverlays {
    'ov-position': { readonly offerId: string; readonly priceItemId: string }
  }
}

/** Shows an item of the price book as the line that it would become; opened with `offerId` and `priceItemId`. */
export function AddPositionOverlay({ onAdded }: Pick<AddPositionProps, 'onAdded'>) {
  const adding = usePayload('ov-position')
  const world = useWorld()
  // Looked up on each render, so the dialog follows changes to the item in the price book.
  const item = world.priceBook.get(adding?.priceItemId)
  return (
    <Overlay id="ov-position">
      {adding && item && <AddPositionDialog world={world} offerId={adding.offerId} item={item} onAdded={onAdded} />}
    </Overlay>
  )
}

interface AddPositionProps {
  readonly world: World
  readonly offerId: string
  readonly item: PriceItem
  readonly onAdded: (line: DocumentLine) => void
}

function AddPositionDialog({ world, offerId, item, onAdded }: AddPositionProps) {
  const t = useWords(offerEditorWords)
  const { close } = useOverlay()
  const today = stampDate(world.now)
  // Goes by the scheme that applies on the day of world.now. Under the small one, the subtitle
  // changes and the VAT row is left out.
  const withoutVat = vatSchemeOn(world.workspace, today) === 'small'
  // An item whose price is null can't be added here: the dialog then offers only a button that
  // closes it. The test is for null, so a price of 0 still gets the rows and the form.
  return (
    <Dialog>
      <DialogHead title={t('positionTitle')} sub={t(withoutVat ? 'positionSubSmall' : 'positionSub')} />
      <ItemSummary item={item} />
      {item.priceCents === null ? (
        <>
          <p>{t('positionByReceipt')}</p>
          <div className="actions">
            <Button data-autofocus="" onClick={close}>
              {t('sendBack')}
            </Button>
          </div>
        </>
      ) : (
        <>
          <PriceRows today={today} item={item} withoutVat={withoutVat} />
          <AddForm offerId={offerId} item={item} onAdded={onAdded} />
        </>
      )}
    </Dialog>
  )
}

function ItemSummary({ item }: Pick<AddPositionProps, 'item'>) {
  const { t, format } = useTexts(offerEditorWords)
  return (
    <p>
      <span className="small muted">{t(`kind_${item.kind}`)}</span>
      <br />
      <b>{format.text(item.name)}</b>
      <br />
      <small>{format.text(item.note)}</small>
    </p>
  )
}

interface PriceRowsProps extends Pick<AddPositionProps, 'item'> {
  readonly today: CivilDate
  readonly withoutVat: boolean
}

function PriceRows({ today, item, withoutVat }: PriceRowsProps) {
  const { t, format } = useTexts(offerEditorWords)
  // The cost row needs both this right and a known cost. A cost of 0 counts as known, since only
  // null is left out.
  const { seeMargins } = useRights()
  // A line for display only, which is why its id is empty. The quantity is in thousandths, so 1000
  // is one unit and the cost below is the cost of one unit.
  const line = priceLine(item, today, { id: '', qtyMilli: 1000 })
  const { costCents } = lineTotals(line)
  // A line may have no margin; null is then passed on with an empty text as the second argument.
  const pct = format.permille(lineMargin(line)?.permille ?? null, '')
  return (
    <KeyValueRows
      rows={[
        { dt: t('kvQty'), dd: qtyWithUnit(line.qtyMilli, line.unit, format.lang) },
        { dt: t('kvUnitPrice'), dd: t('positionPriceNote', { price: format.money(line.unitPriceCents) }) },
        ...(withoutVat ? [] : [{ dt: t('kvVat'), dd: t('positionVat', { rate: format.rate(line.vatBp) }) }]),
        ...(seeMargins && costCents !== null
          ? [{ dt: t('positionOnlyYou'), dd: t('positionCost', { cost: format.money(costCents), pct }) }]
          : []),
      ]}
    />
  )
}

function AddForm({ offerId, item, onAdded }: Omit<AddPositionProps, 'world'>) {
  const { t, format } = useTexts(offerEditorWords)
  const { close } = useOverlay()
  const run = useRun()
  const [optional, setOptional] = useState(false)
  const add = async () => {
    // The command gets the item's id and the switch, not the line previewed above, and makes its
    // own line from them.
    const line = await run(({ commands }) => commands.offers.addLineFromPrice(offerId, item.id, { optional }), {
      say: t('positionAdded', { text: format.text(item.name) }),
    })
    // Without a line the dialog stays open and the switch keeps its setting, so the user can try
    // again or cancel.
    if (!line) return
    close()
    // Takes the line that the command returned, because its id is what the editor needs to open
    // the new line in the inspector.
    onAdded(line)
  }
  return (
    <>
      <div>
        <Switch label={t('positionOptional')} checked={optional} onChange={setOptional} />
        <p className="small muted">{t('positionOptionalNote')}</p>
      </div>
      <div className="actions">
        <Button kind="primary" data-autofocus="" onClick={add}>
          {t('positionAdd')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {t('cancel')}
        </Button>
      </div>
    </>
  )
}

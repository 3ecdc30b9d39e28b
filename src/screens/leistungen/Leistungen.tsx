/*
 * Shows the price book as a list beside the details of one chosen item. The page holds the
 * selection: the board reports clicks through onSelect, and the id that comes back marks the row
 * and picks the item for the inspector. An item made in the overlay takes the same path through
 * show.
 */
import { Link, PlateNote, useWords } from '@kavold/ui'
import { useSelection } from '../../browser/selection'
import { goToDetails } from '../../browser/show-details'
import { useWorld } from '../../data/react'
import { PriceListImportOverlay } from '../../prices/import-list'
import { NewPriceItemOverlay } from '../../prices/new-price-item'
import { priceBookWords } from '../../prices/price-book.i18n'
import { PriceItemPane } from '../../prices/price-item-pane'
import { Work } from '../../shell/work'
import { PriceBookBoard } from './price-book-board'
import { PriceBookHead } from './price-book-head'

/** What the firm offers, what it costs, and what it will cost. */
export default function Leistungen() {
  const t = useWords(priceBookWords)
  const world = useWorld()
  // Without the preferred item the first entry of the map is taken. An empty price book leaves
  // selected undefined, and with it the inspector.
  const preferred = world.priceBook.get('pi-geselle') ?? [...world.priceBook.values()][0]
  const [selectedId, select] = useSelection(world.priceBook, preferred?.id ?? '')
  const selected = world.priceBook.get(selectedId)
  // A newly created item also moves on to its details; a click on a row only selects.
  const show = (id: string) => {
    select(id)
    goToDetails()
  }
  const details = selected && {
    label: t('inspector'),
    // The next item's form starts with its own price.
    children: <PriceItemPane key={selected.id} item={selected} world={world} />,
  }
  return (
    <Work inspector={details}>
      <PriceBookHead world={world} />
      <div className="stack">
        <PriceBookBoard world={world} selectedId={selectedId} onSelect={select} />
      </div>
      <PlateNote>
        {t('plateNote')}{' '}
        <Link className="linkbtn" to="/einrichten">
          {t('seeTemplate')}
        </Link>
      </PlateNote>
      <NewPriceItemOverlay onCreated={show} />
      <PriceListImportOverlay />
    </Work>
  )
}

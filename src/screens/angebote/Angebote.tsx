/*
 * Chooses between an empty state and the list of offers. The list holds the two pieces of state
 * its parts share: the customer filter, which narrows the strip and the board, and the selected
 * offer, which marks a row and fills the inspector.
 */
import { Legend, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { offeredCustomers, offersNewestFirst, offersOfCustomer } from '../../data/views/offers/offer-list'
import { offersWords } from '../../offers/offers.i18n'
import { OfferPane } from '../../offers/panes/offer-pane'
import { Work } from '../../shell/work'
import { EmptyOffers } from '../../states/empty-offers'
import { OffersBoard } from './offers-board'
import { OffersHead } from './offers-head'
import { StageStrip } from './stage-strip'

/** Every offer, where it stands, and the pane of the chosen one. */
export default function Angebote() {
  // Selects just a boolean, and the split keeps the hooks of OffersList out of a world without
  // offers.
  const hasOffers = useWorld((world) => world.offers.size > 0)
  return hasOffers ? <OffersList /> : <NoOffers />
}

function NoOffers() {
  return (
    <Work>
      <EmptyOffers />
    </Work>
  )
}

function OffersList() {
  const t = useWords(offersWords)
  const world = useWorld()
  const customers = offeredCustomers(world)
  // The empty string stands for all customers, as in the first option of the filter.
  const [customer, setCustomer] = useState('')

  // The newest offer is the fallback when the world has no an-0031.
  const preferred = world.offers.get('an-0031') ?? offersNewestFirst(world)[0]
  const [selectedId, select] = useSelection(world.offers, preferred?.id ?? '')
  // Looked up among all offers, not the filtered ones, so the pane stays open when the filter
  // hides its row. An unknown id leaves the inspector undefined.
  const selected = world.offers.get(selectedId)
  const inspector = selected && {
    label: t('inspector'),
    children: <OfferPane offer={selected} world={world} />,
  }
  return (
    <Work inspector={inspector}>
      <OffersHead world={world} />
      <StageStrip world={world} customer={customer} />
      <div className="stack">
        <OffersBoard
          world={world}
          offers={offersOfCustomer(world, customer)}
          customers={customers}
          customer={customer}
          onCustomer={setCustomer}
          selectedId={selectedId}
          onSelect={select}
        />
        <Legend
          label={t('legendLabel')}
          items={[
            { s: 'none', word: t('legendDraft') },
            { s: 'wait', word: t('legendWait') },
            { s: 'sign', word: t('legendSign') },
            { s: 'stop', word: t('legendStop') },
          ]}
        />
      </div>
    </Work>
  )
}

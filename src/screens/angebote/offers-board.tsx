/*
 * Draws the board of offers: a customer filter above a ledger with one row per offer. The offers
 * arrive already filtered, and the board keeps neither the filter nor the selection; a change in
 * either goes up through onCustomer or onSelect and comes back as props. Each row works out its
 * stage, its sums and its words from the world.
 */
import { Board, BoardHead, LedgerCell, LedgerRow, LongLedger, StateCell, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { offerValidUntil } from '../../data/views/looks'
import { offerStage } from '../../data/views/offers/client-news'
import { offerSums } from '../../data/views/sums'
import { clientNewsWords } from '../../offers/client-news.i18n'
import { offersWords } from '../../offers/offers.i18n'
import { offerRowLine, offerState } from './offer-stages'

interface LedgerProps {
  readonly world: World
  /**
   * Already narrowed to the chosen customer; its length is also the number in the head of the
   * board.
   */
  readonly offers: readonly Offer[]
  readonly selectedId: string
  /**
   * Handed on to the memoised rows as it is, so a new function on each render would make all of
   * them render again.
   */
  readonly onSelect: (id: string) => void
}

interface OffersBoardProps extends LedgerProps, FilterProps {}

/**
 * The filter's props are taken out and the rest goes to the ledger whole. The world is needed by
 * both, so the filter reads it from the rest.
 */
export function OffersBoard({ customers, customer, onCustomer, ...ledger }: OffersBoardProps) {
  const t = useWords(offersWords)
  return (
    <Board>
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={ledger.offers.length} />
      <CustomerFilter world={ledger.world} customers={customers} customer={customer} onCustomer={onCustomer} />
      <OffersLedger {...ledger} />
    </Board>
  )
}

interface FilterProps {
  readonly world: World
  /** The ids of the customers who have an offer. */
  readonly customers: readonly string[]
  /** Empty for all of them. */
  readonly customer: string
  /**
   * Called with an empty string when the option for all customers is chosen.
   */
  readonly onCustomer: (id: string) => void
}

/**
 * A customer id the world doesn't know is listed by the id itself. The number of older offers
 * beside the filter comes from the archive and doesn't follow the chosen customer.
 */
function CustomerFilter({ world, customers, customer, onCustomer }: FilterProps) {
  const t = useWords(offersWords)
  return (
    <div className="rilbo-tools">
      <label htmlFor="an-filter">
        {t('filter')}
        <select id="an-filter" value={customer} onChange={(event) => onCustomer(event.target.value)}>
          <option value="">{t('allCustomers')}</option>
          {customers.map((id) => (
            <option key={id} value={id}>
              {world.customers.get(id)?.name ?? id}
            </option>
          ))}
        </select>
      </label>
      <span className="muted">{t('archive', { n: world.archive.olderOffers })}</span>
    </div>
  )
}

/**
 * The empty prop is false while there are offers and becomes the text once there are none. The
 * selected id may belong to an offer that isn't in the list; then no row is marked.
 */
function OffersLedger({ world, offers, selectedId, onSelect }: LedgerProps) {
  const t = useWords(offersWords)
  return (
    <LongLedger
      label={t('tableLabel')}
      columns={[t('colOffer'), t('colCustomer'), t('colState'), t('colUntil'), { end: t('colGross') }]}
      empty={offers.length === 0 && t('empty')}
      items={offers}
      chosen={selectedId}
    >
      {(offer) => <OfferRow world={world} offer={offer} selected={offer.id === selectedId} onSelect={onSelect} />}
    </LongLedger>
  )
}

/**
 * Memoised and given selected as a boolean, not the selected id: choosing another offer changes
 * the props of just the row left and the row chosen, as long as the other props stay the same.
 */
const OfferRow = memo(function OfferRow({
  world,
  offer,
  selected,
  onSelect,
}: Pick<LedgerProps, 'world' | 'onSelect'> & { readonly offer: Offer; readonly selected: boolean }) {
  const { t, format } = useTexts(offersWords)
  const tNews = useWords(clientNewsWords)
  // Worked out once and used for both the state and the line below it, so the two can't speak of
  // different stages.
  const stage = offerStage(world, offer)
  return (
    <LedgerRow
      name={offer.number}
      about={format.text(offer.title)}
      selected={selected}
      onSelect={() => onSelect(offer.id)}
    >
      <LedgerCell as="party">{customerName(world, offer.customerId)}</LedgerCell>
      <StateCell {...offerState(world, offer, stage, t)} line={offerRowLine(offer, stage, world, t, tNews, format)} />
      <LedgerCell as="side">{format.date(offerValidUntil(world, offer))}</LedgerCell>
      <LedgerCell as="amount">{format.money(offerSums(world, offer).grossCents)}</LedgerCell>
    </LedgerRow>
  )
})

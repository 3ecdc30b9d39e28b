import { Board, BoardHead, GridWrap, StatusLight, useWords } from '@kavold/ui'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { offerSums, offerValidUntil } from '../../data/views/looks'
import { offerStatus } from '../../data/views/offers'
import { offersWords } from '../../panes/offers.i18n'
import { useFormat } from '../../view/format'
import { offerRowLine, offerState } from './offer-stages'

interface LedgerProps {
  readonly world: World
  readonly offers: readonly Offer[]
  readonly selectedId: string
  readonly onSelect: (id: string) => void
}

interface OffersBoardProps extends LedgerProps, FilterProps {}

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
  readonly onCustomer: (id: string) => void
}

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

function OffersLedger({ world, offers, selectedId, onSelect }: LedgerProps) {
  const t = useWords(offersWords)
  return (
    <GridWrap>
      <table className="ledger" aria-label={t('tableLabel')}>
        <thead>
          <tr>
            <th>{t('colOffer')}</th>
            <th>{t('colCustomer')}</th>
            <th>{t('colState')}</th>
            <th>{t('colUntil')}</th>
            <th className="num">{t('colGross')}</th>
          </tr>
        </thead>
        <tbody>
          {offers.map((offer) => (
            <OfferRow
              key={offer.id}
              world={world}
              offer={offer}
              selected={offer.id === selectedId}
              onSelect={onSelect}
            />
          ))}
          {offers.length === 0 && (
            <tr>
              <td colSpan={5}>{t('empty')}</td>
            </tr>
          )}
        </tbody>
      </table>
    </GridWrap>
  )
}

function OfferRow({
  world,
  offer,
  selected,
  onSelect,
}: Pick<LedgerProps, 'world' | 'onSelect'> & { readonly offer: Offer; readonly selected: boolean }) {
  const t = useWords(offersWords)
  const format = useFormat()
  const stage = offerStatus(offer, stampDate(world.now))
  const { s, glyph, word } = offerState(world, offer, stage, t)
  return (
    <tr className={selected ? 'is-on' : undefined}>
      <td>
        <button type="button" className="rowbtn" aria-current={selected} onClick={() => onSelect(offer.id)}>
          {offer.number}
        </button>
        <small>{format.text(offer.title)}</small>
      </td>
      <td>{world.customers.get(offer.customerId)?.name}</td>
      <td>
        <span className="cellw">
          <StatusLight s={s} size="s" glyph={glyph} />
          {word}
        </span>
        <small>{offerRowLine(offer, stage, world, t, format)}</small>
      </td>
      <td>{format.date(offerValidUntil(world, offer))}</td>
      <td className="num">{format.money(offerSums(world, offer).grossCents)}</td>
    </tr>
  )
}

/*
 * Lists the standing orders, each with a light, a description and a switch. A switch doesn't
 * change anything on the page itself: it runs a command, and the row shows the new state once the
 * world holds it.
 */
import { Board, BoardHead, PlateNote, StatusLight, useWords } from '@kavold/ui'
import { memo } from 'react'
import { SwitchInput } from '../../blocks/switch'
import { useRun, useWorld } from '../../data/react'
import type { StandingOrder } from '../../data/records/assistant'
import { followUpDays } from '../../data/views/offers/offer-details'
import { tuviPageWords } from '../page.i18n'
import './follows.css'

/** What the assistant does by itself, each with its switch. */
export const OrdersList = memo(function OrdersList() {
  const t = useWords(tuviPageWords)
  // A map, hence `size` for the count and the spread of its values for the list, which keeps the
  // map's insertion order.
  const orders = useWorld((world) => world.orders)
  return (
    <>
      <Board rows>
        <BoardHead title={t('ordersTitle')} sub={t('ordersSub')} no={orders.size} />
        <ul className="list rilbo-pad orders">
          {[...orders.values()].map((order) => (
            <OrderItem key={order.id} order={order} />
          ))}
        </ul>
      </Board>
      <PlateNote>{t('ordersNote')}</PlateNote>
    </>
  )
})

function OrderItem({ order: { id, kind, on, at } }: { readonly order: StandingOrder }) {
  const t = useWords(tuviPageWords)
  const run = useRun()
  // The kind picks the words here and for the description below, so a new kind of order needs both
  // an `order_` entry and one ending in `Text`.
  const name = t(`order_${kind}`)
  // Gets the state that is wanted, not a request to flip. The command and the spoken words both
  // use `next`, so they agree even though `on` still holds the old value at that moment.
  const turn = (next: boolean) =>
    run(({ commands }) => commands.tuvi.switchOrder(id, next), {
      say: t(next ? 'orderOnSaid' : 'orderOffSaid', { name }),
    })
  // The light and the switch both read `on` from the record, so they move together. The
  // description is handed the time and the follow-up days for each kind alike.
  return (
    <li>
      <StatusLight s={on ? 'ok' : 'none'} size="s" />
      <span>
        <b>{name}</b>
        <span className="meta">{t(`order_${kind}Text`, { time: at, days: followUpDays })}</span>
      </span>
      <label className="switch">
        <SwitchInput name={t('orderSwitch', { name })} checked={on} onChange={turn} />
      </label>
    </li>
  )
}

/*
 * Lists the offers that `offersToInvoice` returns and lets each be turned into a draft with one
 * click. The board shows their count, or a closing line when there are none. A row runs the create
 * command, waits for the new draft and then moves the screen to it by putting its id into the
 * address.
 */
import { Board, BoardHead, BoardMore, BoardRows, Button, Row, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useGo } from '../../browser/links'
import { useRun } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { offersToInvoice } from '../../data/views/offers/offers'
import { offerSums } from '../../data/views/sums'
import { invoiceScreenWords } from './invoice-screen.i18n'

/** The confirmed offers that a deposit invoice can be built from. */
export function OffersToInvoice({ world }: { readonly world: World }) {
  const t = useWords(invoiceScreenWords)
  const offers = offersToInvoice(world)
  return (
    <Board>
      <BoardHead title={t('waitingTitle')} sub={t('waitingSub')} no={offers.length} />
      {offers.length > 0 ? (
        <BoardRows>
          {offers.map((offer) => (
            <OfferToInvoice key={offer.id} offer={offer} world={world} />
          ))}
        </BoardRows>
      ) : (
        <BoardMore>{t('waitingNone')}</BoardMore>
      )}
    </Board>
  )
}

function OfferToInvoice({ offer, world }: { readonly offer: Offer; readonly world: World }) {
  const { t, format } = useTexts(invoiceScreenWords)
  const run = useRun()
  const go = useGo()
  const customer = customerName(world, offer.customerId)
  // Navigation has to wait for the command, as the id exists only in its result. If `run` yields
  // nothing, the list stays where it is.
  const build = async () => {
    const draft = await run(({ commands }) => commands.invoices.createFromOffer(offer.id))
    if (draft) go({ to: '/rechnung', search: { id: draft.id } })
  }
  // The date in the row is that of the confirmation; an offer without one falls back to its own
  // date. The amount is the gross sum of the whole offer.
  return (
    <Row
      s="sign"
      title={`${offer.number}, ${format.text(offer.title)}`}
      meta={t('waitingMeta', { customer, date: format.date(stampDate(offer.confirmation?.at ?? offer.date)) })}
      val={format.money(offerSums(world, offer).grossCents)}
      actions={
        <Button sm onClick={build}>
          {t('waitingBuild')}
        </Button>
      }
    />
  )
}

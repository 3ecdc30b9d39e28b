/*
 * Shows one of three views on the phone, depending on what the shown id belongs to: an offer, an
 * open request, or neither, which leads to the list to pick from. The button at the foot exists
 * only for drafts and depends on whether the draft has lines. Sending isn't done here: the button
 * opens an overlay, mounted beside the shell, and hands it the offer's id.
 */
import { Button, useOverlay, useWords } from '@kavold/ui'
import { errorWords } from '../../data/errors.i18n'
import { useRights, useWorld } from '../../data/react'
import { untakenSuggestions } from '../../data/records/figures'
import type { Offer } from '../../data/records/offers'
import { openRequests } from '../../data/views/offers/field-offers'
import { SendOfferOverlay } from '../../offers/send-offer'
import { FieldShell } from '../../shell/field-shell'
import { offerPhoneWords } from './offer-phone.i18n'
import { PhoneOfferView } from './phone-offer'
import { OfferPickList } from './pick-list'
import { RequestView } from './request-view'
import { useShownId } from './use-shown-id'

/** Offers for somebody on site: begin one, look it through, send it or have the client confirm it here. */
export default function AngebotMobil() {
  const t = useWords(offerPhoneWords)
  const world = useWorld()
  const id = useShownId(world)
  // The id may name an offer or a job. Offers are looked up first, and requests are searched only
  // if no offer was found. A job that is no longer among the open requests therefore leads to the
  // list.
  const offer = world.offers.get(id)
  const request = offer ? undefined : openRequests(world).find(({ job }) => job.id === id)?.job
  // Looked up through the offer alone, so a request keeps the general line under the title.
  const customer = world.customers.get(offer?.customerId)

  return (
    <>
      <FieldShell
        appbar={{
          title: t('title'),
          sub: offer && customer ? t('subOffer', { number: offer.number, customer: customer.name }) : t('subPick'),
          back: { to: '/heute-mobil', label: t('back') },
        }}
        primary={
          offer?.state === 'draft' &&
          (offer.lines.length > 0 ? <SendOffer offer={offer} /> : <AddLines offer={offer} />)
        }
      >
        {offer ? (
          <PhoneOfferView key={offer.id} world={world} offer={offer} />
        ) : request ? (
          <RequestView world={world} request={request} />
        ) : (
          <OfferPickList world={world} />
        )}
      </FieldShell>
      <SendOfferOverlay />
    </>
  )
}

/** An empty draft has nothing to confirm yet: its lines are written in the editor. */
function AddLines({ offer }: { readonly offer: Offer }) {
  const t = useWords(offerPhoneWords)
  return (
    <Button kind="primary" block icon="plus" to={`/angebot?id=${offer.id}`}>
      {t('addLines')}
    </Button>
  )
}

function SendOffer({ offer }: { readonly offer: Offer }) {
  const t = useWords(offerPhoneWords)
  const { open } = useOverlay()
  const refusals = useWords(errorWords)
  const { send } = useRights()
  // Proposals that nobody has taken over yet; a single one is enough to hold up sending.
  const n = untakenSuggestions(offer.lines).length
  // Holds `false` when nothing stands in the way, otherwise the text that says why. With the right
  // to send, n = 0 gives `false` and n = 2 the sentence about two waiting proposals. A missing
  // right comes first, since taking over proposals wouldn't help then. The button compares with
  // `false` itself, so anything else keeps it disabled.
  const obstacle = send ? n > 0 && t('pendingBlocks', { n }) : refusals('code_forbidden')
  return (
    <>
      {obstacle && <p className="small muted">{obstacle}</p>}
      <Button
        kind="primary"
        block
        icon="send"
        disabled={obstacle !== false}
        onClick={() => open('ov-send', { offerId: offer.id })}
      >
        {t('sendPreview')}
      </Button>
    </>
  )
}

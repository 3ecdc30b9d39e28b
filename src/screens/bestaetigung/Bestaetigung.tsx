/*
 * Finds the offer named in the page's address and its customer, and chooses between three pages:
 * not found, still a draft, or the offer itself.
 */
import { useWords } from '@kavold/ui'
import { useSearchId } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { ClientShell } from '../../shell/client-shell'
import { OfferPageBody } from './offer-page'
import { offerPageWords } from './offer-page.i18n'

const sampleOffer = 'an-0031'

/** The page on which a client reads, confirms or declines an offer. */
export default function Bestaetigung() {
  const t = useWords(offerPageWords)
  const world = useWorld()
  const offer = world.offers.get(useSearchId(sampleOffer))
  const customer = world.customers.get(offer?.customerId)
  // An offer whose customer can't be found is treated like an unknown offer.
  if (!offer || !customer)
    return (
      <ClientShell title={t('missingHead')}>
        <p>{t('missingText')}</p>
      </ClientShell>
    )
  if (offer.state === 'draft')
    return (
      <ClientShell title={t('draftHead')}>
        <p>{t('draftText', { firm: world.workspace.name })}</p>
      </ClientShell>
    )
  // The key gives each offer a fresh body, so a choice or a typed name doesn't carry over to
  // another offer.
  return <OfferPageBody key={offer.id} world={world} offer={offer} customer={customer} />
}

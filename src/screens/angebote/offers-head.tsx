/*
 * Draws the page head with the number of offers, the date they go back to, a button that opens the
 * overlay for a new offer and a link to an unfinished draft.
 */
import { Button, MainHead, useOverlay } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { draftOffers } from '../../data/views/offers/field-offers'
import { offersSince } from '../../data/views/offers/offer-list'
import { offersWords } from '../../offers/offers.i18n'

/** How many offers there are, and the two ways to go on writing. */
export function OffersHead({ world }: { readonly world: World }) {
  const { t, format } = useTexts(offersWords)
  const { open } = useOverlay()
  // Without drafts the second button is left out. Otherwise it counts all of them but opens the
  // first in the order draftOffers gives.
  const drafts = draftOffers(world)
  const actions = (
    <>
      <Button icon="plus" onClick={() => open('ov-new-offer')}>
        {t('newOffer')}
      </Button>
      {drafts[0] && (
        <Button kind="primary" icon="offer" count={drafts.length} to={`/angebot?id=${drafts[0].id}`}>
          {t('finishDraft')}
        </Button>
      )}
    </>
  )
  return (
    <MainHead
      look="explains"
      title={t('title')}
      sub={t('sub', { n: world.offers.size, since: format.date(offersSince(world)) })}
      actions={actions}
    />
  )
}

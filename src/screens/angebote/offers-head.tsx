import { Button, MainHead, useOverlay, useWords } from '@kavold/ui'
import type { World } from '../../data/records/world'
import { offersNewestFirst, offersSince } from '../../data/views/offer-list'
import { offersWords } from '../../panes/offers.i18n'
import { useFormat } from '../../view/format'

/** How many offers there are, and the two ways to go on writing. */
export function OffersHead({ world }: { readonly world: World }) {
  const t = useWords(offersWords)
  const format = useFormat()
  const { open } = useOverlay()
  const offers = offersNewestFirst(world)
  const drafts = offers.filter((offer) => offer.state === 'draft')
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
      title={t('title')}
      sub={t('sub', { n: offers.length, since: format.date(offersSince(world)) })}
      actions={actions}
    />
  )
}

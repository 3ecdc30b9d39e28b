/*
 * Links to the conversation whose id `clientNews` gives as `asksIn`, and renders nothing when
 * there is none. Panes can therefore place it among their actions without checking first.
 */
import { Button, useWords } from '@kavold/ui'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { clientNews } from '../../data/views/offers/client-news'
import { offersWords } from '../offers.i18n'

/** The way to what the client asked, while nobody has answered. */
export function AnswerQuestion({ offer, world }: { readonly offer: Offer; readonly world: World }) {
  const t = useWords(offersWords)
  const { asksIn } = clientNews(world, offer)
  return (
    asksIn && (
      <Button sm kind="primary" to={`/gespraeche?id=${asksIn}`}>
        {t('answer')}
      </Button>
    )
  )
}

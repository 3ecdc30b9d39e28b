import { Strip, StripCell } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { figuresByStage } from '../../data/views/offers/offer-list'
import { offersWords } from '../../offers/offers.i18n'
import { offerStageStrip } from './offer-stages'

/** What the offers come to at each stage. */
export function StageStrip({ world, offers }: { readonly world: World; readonly offers: readonly Offer[] }) {
  const { t, format } = useTexts(offersWords)
  const figures = figuresByStage(world, offers)
  return (
    <Strip tight narrow="pairs" label={t('stripLabel')}>
      {offerStageStrip.map(({ stage, count, ...light }) => (
        <StripCell
          key={stage}
          {...light}
          lab={t(stage)}
          eur={format.money(figures[stage].grossCents)}
          meta={t(count, { n: figures[stage].count })}
        />
      ))}
    </Strip>
  )
}

import { Strip, StripCell } from '@kavold/ui'
import { memo } from 'react'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { figuresByStage } from '../../data/views/offers/offer-list'
import { offersWords } from '../../offers/offers.i18n'
import { offerStageStrip } from './offer-stages'

interface StageStripProps {
  readonly world: World
  /** Empty for all of them. */
  readonly customer: string
}

/** What the offers come to at each stage. Choosing one of them changes nothing here. */
export const StageStrip = memo(function StageStrip({ world, customer }: StageStripProps) {
  const { t, format } = useTexts(offersWords)
  const figures = figuresByStage(world, customer)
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
})

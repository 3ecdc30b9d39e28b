import { useWorld } from '../../data/react'
import { Work } from '../../shell/work'
import { EmptyOffers } from '../../states/empty-offers'

/** Shows how the offers look in a new office, also in one that has offers. */
export default function Leer() {
  const hasOffers = useWorld((world) => world.offers.size > 0)
  return (
    <Work here="">
      <EmptyOffers example={hasOffers} />
    </Work>
  )
}

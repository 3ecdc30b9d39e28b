import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'

/** What every view of the pane shows of its offer. */
export interface OfferViewProps {
  readonly offer: Offer
  readonly world: World
  readonly title: string
  readonly gross: string
  /** The name of the person whom the offer is for. */
  readonly contact: string
}

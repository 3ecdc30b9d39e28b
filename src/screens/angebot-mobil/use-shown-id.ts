import { useState } from 'react'
import { useSearchId } from '../../browser/selection'
import type { World } from '../../data/records/world'
import { draftOffers } from '../../data/views/offers/field-offers'

/** An address that names no record shows all there are to choose from. */
export const pickListAddress = '/angebot-mobil?id=liste'

/**
 * The id in the address, else that of the newest draft. That draft stays in view when it is sent or confirmed, although
 * another one, or none, is the newest then.
 */
export function useShownId(world: World): string {
  const addressed = useSearchId('')
  const newest = draftOffers(world)[0]?.id ?? ''
  const [entered, setEntered] = useState({ addressed, newest })
  if (entered.addressed !== addressed) setEntered({ addressed, newest })
  return addressed || entered.newest
}

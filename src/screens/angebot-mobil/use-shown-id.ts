import { useState } from 'react'
import { useGo } from '../../browser/links'
import { useSearchId } from '../../browser/selection'
import type { World } from '../../data/records/world'
import { draftOffers } from '../../data/views/offers/field-offers'

/**
 * The id in the address, else that of the newest draft. That draft stays in view when it is sent or confirmed, although
 * another one, or none, is the newest then.
 */
export function useShownId(world: World) {
  const go = useGo()
  const addressed = useSearchId('')
  const newest = draftOffers(world)[0]?.id ?? ''
  const [entered, setEntered] = useState({ addressed, newest })
  if (entered.addressed !== addressed) setEntered({ addressed, newest })
  return {
    id: addressed || entered.newest,
    showNewest() {
      setEntered({ addressed, newest })
      go({ to: '/angebot-mobil' })
    },
  }
}

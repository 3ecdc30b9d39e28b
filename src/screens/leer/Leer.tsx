import { useWords } from '@kavold/ui'
import { titleWords } from '../../browser/titles.i18n'
import { useWorld } from '../../data/react'
import { OfficeShell } from '../../shell/office-shell'
import { EmptyOffers } from '../../states/empty-offers'

/** Shows how the offers look in a new office, also in one that has offers. */
export default function Leer() {
  const titles = useWords(titleWords)
  const hasOffers = useWorld((world) => world.offers.size > 0)
  return (
    <OfficeShell nav="angebote" crumbs={[{ label: titles('angebote') }]}>
      <EmptyOffers example={hasOffers} />
    </OfficeShell>
  )
}

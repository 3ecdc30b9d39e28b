import { fillWithNodes, Link, wholeCodes } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { declinedOffersNewestFirst } from '../../data/views/jobs/job-board'
import { jobsWords } from './jobs.i18n'

/** More of them would only be counted by whoever reads the sentence. */
const mostNamed = 5

/** Where the jobs went that left the rack without a confirmation. */
export function DeclinedNote({ world }: { readonly world: World }) {
  const { t, format } = useTexts(jobsWords)
  const offers = declinedOffersNewestFirst(world)
  const [newest] = offers
  if (!newest) return null
  const others = offers.length - mostNamed
  const list = format.list([
    ...offers
      .slice(0, mostNamed)
      .map(({ customerId, number }) => t('declinedBy', { customer: customerName(world, customerId), number })),
    ...(others > 0 ? [t('declinedOthers', { n: others })] : []),
  ])
  const month = format.monthName(stampDate(newest.declination?.at ?? world.now))
  // Filled as nodes, so that the sentence keeps the word order of its language around the links.
  const later = { list: '{list}', offers: '{offers}', evaluation: '{evaluation}' }
  const sentence =
    offers.length === 1 ? t('endedOne', { ...later, month }) : t('endedMany', { ...later, n: offers.length })
  return (
    <p className="small muted">
      {fillWithNodes(sentence, {
        list: wholeCodes(list),
        offers: <Link to="/angebote">{t('offersLink')}</Link>,
        evaluation: <Link to="/auswertung">{t('evaluationLink')}</Link>,
      })}
    </p>
  )
}

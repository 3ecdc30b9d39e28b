import type { Format } from '../../blocks/format'
import type { PaperShare } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import type { FolderTranslator } from '../state-text'

/** The customer behind a share; without one, the person. */
export const shareCustomerName = ({ to }: PaperShare, world: World): string =>
  world.customers.get(to.customerId)?.name ?? to.name

/** What the sentences about a share name: how many papers, for whom and for which tender. */
export const shareFacts = ({ to, papers, about }: PaperShare, t: FolderTranslator, format: Format) => ({
  contact: to.name,
  papers: t('papersCount', { n: papers.length }),
  about: about && format.text(about),
})

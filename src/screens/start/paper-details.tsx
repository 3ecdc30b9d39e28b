import { useGo } from '../../browser/links'
import type { Paper } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { PaperOverlay } from '../../papers/paper-dialog'
import { PaperPane } from '../../papers/paper-pane'

interface PaperDetailsProps {
  readonly paper: Paper
  readonly world: World
}

/** A paper that runs out. What belongs to it further opens in the folder. */
export function PaperDetails({ paper, world }: PaperDetailsProps) {
  const go = useGo()
  const openInFolder = (id: string) => go({ to: '/mappe', search: { id } })
  return (
    <>
      <PaperPane paper={paper} world={world} onSelect={openInFolder} />
      <PaperOverlay onAdded={openInFolder} />
    </>
  )
}

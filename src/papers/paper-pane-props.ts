import type { Paper } from '../data/records/papers'
import type { World } from '../data/records/world'

export interface PaperPaneProps {
  readonly paper: Paper
  readonly world: World
  /** Gets the id of the paper, or that of its renewal's application. */
  readonly onSelect: (id: string) => void
}

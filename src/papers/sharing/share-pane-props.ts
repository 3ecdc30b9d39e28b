/*
 * Gives the panes of a share their common props.
 */
import type { PaperShare } from '../../data/records/papers'
import type { World } from '../../data/records/world'

export interface SharePaneProps {
  readonly share: PaperShare
  readonly world: World
}

/*
 * Props shared by parts of the month screen; month and state must belong together.
 */
import type { Month } from '../../data/records/months'
import type { World } from '../../data/records/world'
import type { MonthState } from '../../data/views/months/months'

export interface MonthProps {
  readonly month: Month
  readonly state: MonthState
  readonly world: World
}

/*
 * Picks the component for one item of the round. Its id is looked up among the bank lines first
 * and then among the receipts; the kind matters only once a receipt is found. Whichever is drawn
 * gets the same world, round and choices.
 */
import type { RoundState } from '@kavold/ui'
import type { World } from '../../data/records/world'
import type { RoundItem } from '../../data/views/months/round'
import { RoundLineItem } from './line-items'
import { RoundCategoryItem, RoundMissingItem } from './receipt-items'
import { roundChoices } from './round-choices'

interface RoundItemViewProps {
  readonly item: RoundItem
  readonly world: World
  readonly round: RoundState
}

export function RoundItemView({ item, world, round }: RoundItemViewProps) {
  const part = { world, round, choices: roundChoices(world, item) }
  const line = world.bank.get(item.id)
  if (line) return <RoundLineItem {...part} line={line} />
  const receipt = world.receipts.get(item.id)
  // An id that is in neither map draws nothing.
  if (!receipt) return null
  return item.kind === 'category' ? (
    <RoundCategoryItem {...part} receipt={receipt} />
  ) : (
    <RoundMissingItem {...part} receipt={receipt} />
  )
}

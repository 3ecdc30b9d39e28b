/*
 * Props that the bank panes share: one bank line, and the world in which its ids are looked up.
 */
import type { BankLine } from '../data/records/bank'
import type { World } from '../data/records/world'

export interface BankLineProps {
  readonly line: BankLine
  readonly world: World
}

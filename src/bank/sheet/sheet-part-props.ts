/*
 * Gives the parts of the sheet one shared set of props.
 */
import type { BankLineProps } from '../bank-line-props'

/**
 * With 'ov-' in front, each value is an overlay id: 'split' gives 'ov-split'.
 */
export type MatchSheetKind = 'match' | 'split'

export interface SheetPartProps extends BankLineProps {
  readonly kind: MatchSheetKind
}

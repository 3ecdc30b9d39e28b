import type { BankLine } from '../../records/bank'

/** What a suggested line asks of a person. */
export type SuggestionKind = 'single' | 'split' | 'either' | 'partial'

export function suggestionKind({ suggestion }: BankLine): SuggestionKind {
  if (!suggestion) return 'single'
  if (suggestion.invoiceIds.length > 1) return 'split'
  if (suggestion.alternativeIds?.length) return 'either'
  return (suggestion.differenceCents ?? 0) > 0 ? 'partial' : 'single'
}

/** The other kinds need a choice first, in the pane of the line. */
export const opensSheetDirectly = (kind: SuggestionKind): kind is 'single' | 'split' =>
  kind === 'single' || kind === 'split'

/** The sheet on which the line can be matched as it stands, if there is one. */
export function matchSheetOf(line: BankLine): 'ov-match' | 'ov-split' | undefined {
  const kind = suggestionKind(line)
  if (line.state !== 'suggested' || !line.suggestion || !opensSheetDirectly(kind)) return undefined
  return kind === 'split' ? 'ov-split' : 'ov-match'
}

import { sumLines, type Totals, untakenSuggestions } from '../../records/figures'
import type { DocumentLine } from '../../records/lines'
import { applyLook, type OfferSheetVersion } from '../looks'

/** What the sheet of an offer's version lists, and what that comes to. */
export interface SheetFigures {
  readonly lines: readonly DocumentLine[]
  readonly sums: Totals
  /** No VAT is shown: the version stands under the small-business scheme. */
  readonly withoutVat: boolean
  /** With every optional line, as long as the client can choose. */
  readonly ifAllChosen?: Totals & { readonly options: number }
}

/** `chosen` are the optional lines that count; without it the choice is still open. */
export function sheetFigures(
  { lines: written, look }: Pick<OfferSheetVersion, 'lines' | 'look'>,
  chosen?: ReadonlySet<string>,
): SheetFigures {
  const lines = applyLook(written, look)
  const options = lines.filter((line) => line.optional).length
  // What a suggestion will add isn't known yet.
  const isOpenChoice = !chosen && options > 0 && untakenSuggestions(lines).length === 0
  return {
    lines,
    sums: sumLines(lines, chosen && { chosen }),
    withoutVat: look.scheme === 'small',
    ...(isOpenChoice && { ifAllChosen: { ...sumLines(lines, { withOptional: true }), options } }),
  }
}

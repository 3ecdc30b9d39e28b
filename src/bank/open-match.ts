import { useOverlay } from '@kavold/ui'
import { useGo } from '../browser/links'
import type { BankLine } from '../data/records/bank'
import { matchSheetOf } from '../data/views/bank/suggestions'

/** Opens the sheet that matches the line, or the line itself where a person has to choose first. */
export function useOpenMatch() {
  const { open } = useOverlay()
  const go = useGo()
  return (line: BankLine) => {
    const sheet = matchSheetOf(line)
    if (sheet) open(sheet, { lineId: line.id })
    else go({ to: '/zahlungen', search: { id: line.id } })
  }
}

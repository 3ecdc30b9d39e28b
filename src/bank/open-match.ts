import { useOverlay } from '@kavold/ui'
import { useGo } from '../browser/links'
import { useWorld } from '../data/react'
import type { BankLine } from '../data/records/bank'
import { matchSheetOf } from '../data/views/bank/suggestions'

/** Opens the sheet that matches the line, or the line itself where a person has to choose first. */
export function useOpenMatch() {
  const { open } = useOverlay()
  const go = useGo()
  const world = useWorld()
  return (line: BankLine, invoiceId?: string) => {
    const sheet = matchSheetOf(world, line, invoiceId)
    if (sheet) open(sheet, { lineId: line.id })
    else go({ to: '/zahlungen', search: { id: line.id } })
  }
}

import type { Format } from '../blocks/format'
import type { Paper } from '../data/records/papers'
import type { CivilDate } from '../data/values/dates'
import { fillText } from '../data/values/text3'

/** Fills what a paper's own texts may name: its issuer and its days. */
export function fillPaperText(text: string, paper: Paper, format: Format): string {
  const day = (date: CivilDate | null | undefined) => date && format.date(date, 'numeric')
  return fillText(text, {
    issuer: paper.issuer,
    issuedOn: day(paper.issuedOn),
    validFrom: day(paper.validFrom),
    validUntil: day(paper.validUntil),
    draftedOn: day(paper.renewal?.draftedOn),
  })
}

import { lineTotals } from '../../data/records/figures'
import type { DocumentLine } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import { mulMilli, sum } from '../../data/values/amounts'

export interface ExampleVersion {
  readonly lines: readonly DocumentLine[]
  readonly netCents: number
}

const versionOf = (lines: readonly DocumentLine[]): ExampleVersion => ({
  lines,
  netCents: sum(lines.map((line) => lineTotals(line).netCents)),
})

/** The offer as the office has it, and as a phone might have changed it: its first line costs an eighth more. */
export function twoVersions(offer: Offer | undefined): {
  readonly office: ExampleVersion
  readonly phone: ExampleVersion
  /** The line in which they differ. */
  readonly changedId: string | undefined
} {
  const office = offer?.lines.filter((line) => !line.suggestion) ?? []
  const changedId = office[0]?.id
  const phone = office.map((line) =>
    line.id === changedId ? { ...line, unitPriceCents: mulMilli(1125, line.unitPriceCents) } : line,
  )
  return { office: versionOf(office), phone: versionOf(phone), changedId }
}

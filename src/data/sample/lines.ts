import type { DocumentLine } from '../records/lines'
import { unitsToMilli } from '../values/amounts'
import type { Text3 } from '../values/text3'
import { sampleWords } from './words'

interface SampleLineOptions {
  readonly note?: Text3
  readonly vatBp?: number
  /** The price item that the line was made from. */
  readonly item?: string
  /** Purchase cost of one unit in cents. */
  readonly cost?: number
  readonly optional?: boolean
  readonly suggestion?: NonNullable<DocumentLine['suggestion']>
  readonly origin?: NonNullable<DocumentLine['origin']>
}

/** A document line with its quantity in units, as people write it. */
export const sampleLine = (
  id: string,
  text: Text3,
  quantity: number,
  unit: string,
  unitPriceCents: number,
  { note, vatBp = 1900, item, cost, optional, suggestion, origin }: SampleLineOptions = {},
): DocumentLine => ({
  id,
  text,
  qtyMilli: unitsToMilli(quantity),
  unit,
  unitPriceCents,
  vatBp,
  ...(note && { note }),
  ...(item !== undefined && { priceItemId: item }),
  ...(cost !== undefined && { costUnitCents: cost }),
  ...(optional && { optional }),
  ...(suggestion && { suggestion }),
  ...(origin && { origin }),
})

/** What a line adds to its price item, at the item's price and cost. */
type Additions = Pick<SampleLineOptions, 'note' | 'suggestion'>

export const masterLine = (id: string, text: Text3, hours: number, note: Text3 = sampleWords.masterHour) =>
  sampleLine(id, text, hours, 'hour', 6800, { note, item: 'pi-meister', cost: 4400 })

export const journeymanLine = (id: string, text: Text3, hours: number, note: Text3 = sampleWords.journeymanHour) =>
  sampleLine(id, text, hours, 'hour', 5600, { note, item: 'pi-geselle', cost: 3400 })

export const inspectionLine = (id: string, additions: Additions = {}) =>
  sampleLine(id, sampleWords.inspection, 1, 'flat', 12000, { ...additions, item: 'pi-pruefung', cost: 6600 })

export const smallMaterialsLine = (id: string, additions: Additions = {}) =>
  sampleLine(id, sampleWords.smallMaterials, 1, 'flat', 4500, { ...additions, item: 'pi-klein', cost: 2800 })

export const tripLine = (id: string, trips = 1, additions: Additions = {}) =>
  sampleLine(id, sampleWords.trip, trips, 'trip', 2900, { ...additions, item: 'pi-anfahrt', cost: 1150 })

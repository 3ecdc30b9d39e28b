import { unitsToMilli } from '../../data/values/amounts'

/** As it stands in the field: 2500 is "2,5". */
export const quantityText = (qtyMilli: number): string => String(qtyMilli / 1000).replace('.', ',')

/** The thousandths of a typed quantity, with a comma or a point; null when it is no amount of anything. */
export function parseQuantity(text: string): number | null {
  const units = Number(text.replace(',', '.'))
  return Number.isFinite(units) && units > 0 ? unitsToMilli(units) : null
}

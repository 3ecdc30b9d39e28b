import { sum } from '../../values/amounts'

/** Bars grow in steps of 5 %, so that every width is a class of the style sheet. */
const steps = 20
const percent = 100 / steps

/** A value's width in percent of a total. A positive value always shows. */
export const barWidth = (value: number, total: number): number =>
  value > 0 && total > 0 ? Math.min(100, Math.max(percent, Math.round((value * steps) / total) * percent)) : 0

/** Widths in percent that add up to 100. Every positive value gets at least one step, as far as there are enough. */
export function splitWidths(values: readonly number[]): readonly number[] {
  const shares = values.map((value) => Math.max(0, value))
  const total = sum(shares)
  if (total === 0) return values.map(() => 0)

  const parts = shares.map((share) => {
    const whole = Math.floor((share * steps) / total)
    return { rest: (share * steps) % total, steps: share > 0 ? Math.max(1, whole) : 0 }
  })
  const byRest = parts.filter((part) => part.steps > 0).toSorted((a, b) => b.rest - a.rest)
  let left = steps - sum(parts.map((part) => part.steps))
  while (left > 0) {
    for (const part of byRest.slice(0, left)) {
      part.steps += 1
      left -= 1
    }
  }
  for (; left < 0; left += 1) {
    const widest = parts.reduce((most, part) => (part.steps > most.steps ? part : most))
    widest.steps -= 1
  }
  return parts.map((part) => part.steps * percent)
}

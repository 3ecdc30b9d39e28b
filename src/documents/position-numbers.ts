import type { DocumentLine } from '../data/records/lines'

/** What stands before each line of a sheet. Optional lines are no part of the count. */
export function positionNumbers(lines: readonly DocumentLine[]): readonly string[] {
  let count = 0
  return lines.map((line) => {
    if (line.optional) return 'W'
    count += 1
    return String(count)
  })
}

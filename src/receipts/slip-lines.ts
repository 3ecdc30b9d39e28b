/** A piece of a line, and whether it is a value that was read. */
interface SlipPiece {
  readonly text: string
  readonly isMarked: boolean
}

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** Cuts a line at the values that were read, however the slip writes their letters. */
export function slipMarks(line: string, marks: readonly string[]): readonly SlipPiece[] {
  const known = marks.filter((mark) => mark !== '').map(literally)
  if (known.length === 0) return [{ text: line, isMarked: false }]
  return line
    .split(new RegExp(`(${known.join('|')})`, 'iu'))
    .map((text, place) => ({ text, isMarked: place % 2 === 1 }))
    .filter(({ text }) => text !== '')
}

/** What a line says at the left and at the right: at least two blanks lie between them. */
export function slipColumns(line: string): readonly [string, string] | undefined {
  const [, left, right] = /^(.*?\S)\s{2,}(\S.*)$/.exec(line) ?? []
  return left !== undefined && right !== undefined ? [left, right] : undefined
}

/** The head ends after the second line, the foot begins before the last two. */
export const isRuled = (place: number, count: number): boolean => place === 1 || place === count - 3

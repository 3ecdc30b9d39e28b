/** One answer for each item of a round: approved, declined, postponed, handed over. */
export type RoundAnswer = 'ok' | 'stop' | 'later' | 'hand'

export interface Round {
  /** The position of the current item. */
  readonly index: number
  readonly answers: readonly (RoundAnswer | null)[]
}

/** The next open item from the current one, around the ends. Without another one the position stays. */
export function move(round: Round, step: 1 | -1): Round {
  const total = round.answers.length
  for (let away = 1; away < total; away++) {
    const index = (round.index + step * away + total * away) % total
    if (round.answers[index] === null) return { ...round, index }
  }
  return round
}

/** A round opens at its first open item. */
export function openRound(total: number, given: readonly (RoundAnswer | null | undefined)[] = []): Round {
  const answers = Array.from({ length: total }, (_, place) => given[place] ?? null)
  return { index: Math.max(0, answers.indexOf(null)), answers }
}

const withAnswer = ({ answers }: Round, index: number, answer: RoundAnswer | null) => answers.with(index, answer)

/** Answers the current item and goes on. */
export const answered = (round: Round, answer: RoundAnswer): Round =>
  move({ ...round, answers: withAnswer(round, round.index, answer) }, 1)

/** Takes an answer back and returns to its item. */
export const reopened = (round: Round, index: number): Round => ({ index, answers: withAnswer(round, index, null) })

/** An answer that failed loses its mark. Whoever is busy with another open item stays there. */
export const failed = (round: Round, index: number): Round =>
  round.answers[round.index] === null ? { ...round, answers: withAnswer(round, index, null) } : reopened(round, index)

const answerKeys: Readonly<Record<string, RoundAnswer>> = { 2: 'stop', 3: 'later', 4: 'hand' }

/** What a key does in a round: it holds the ok button, gives an answer, or takes a step. Only steps repeat. */
export function roundKey(key: string, repeat: boolean): 'hold' | RoundAnswer | 1 | -1 | undefined {
  const pressed = key.toLowerCase()
  if (pressed === 'j') return 1
  if (pressed === 'k') return -1
  if (repeat) return undefined
  if (pressed === '1') return 'hold'
  return answerKeys[pressed]
}

import { useRun } from '../../data/react'
import type { TuviChoice, TuviMessage } from '../../data/records/assistant'
import type { AnswerOptions } from '../../data/rules/assistant'

/** An answer can be taken back for longer than other changes: it is given in passing. */
const answerUndoMs = 60_000

/** Answers a message of the assistant, and says what comes of it. */
export function useAnswer({ id }: TuviMessage) {
  const run = useRun()
  return (choice: TuviChoice, say: string, options?: AnswerOptions) =>
    void run(({ commands }) => commands.tuvi.answer(id, choice, options), { say, undoMs: answerUndoMs })
}

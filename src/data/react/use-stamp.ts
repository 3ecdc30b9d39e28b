import { useDecision } from '@kavold/ui'
import { type RunOptions, type Start, useRun } from './use-run'

/**
 * A stamp that binds: it is set at once, and can be held again when its command is refused. What it did is said without
 * a way back.
 */
export function useStamp() {
  const run = useRun()
  const { outcome, landing, decide, reset } = useDecision()
  return {
    isStamped: outcome !== undefined,
    /** It has just been set. */
    landing,
    async stamp<T>(start: Start<T>, options?: RunOptions<T>): Promise<T | null> {
      decide('ok')
      const value = await run(start, { undoable: false, ...options })
      if (value === null) reset()
      return value
    },
  }
}

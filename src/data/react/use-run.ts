import { keepFocusAfter, useLanguage, useToast, useWords } from '@kavold/ui'
import { useCallback } from 'react'
import { errorMessage } from '../errors'
import { errorWords } from '../errors.i18n'
import type { CommandResult } from '../repository/commands'
import type { Repository } from '../repository/repository'
import { DomainError } from '../store/errors'
import { useRepository } from './context'

export type Start<T> = (repository: Repository) => Promise<CommandResult<T>>

export interface RunOptions<T> {
  /** The sentence to show once it is done. */
  readonly say?: string | ((value: T) => string)
  /** False for what can't be taken back: the sentence then has no button. */
  readonly undoable?: boolean
  readonly undoMs?: number
  /** Once it was taken back: puts on the screen again what was cleared with it. */
  readonly takenBack?: () => void
}

/** The press that each control is still at work on. */
const atWork = new WeakMap<EventTarget, Event>()

/** The control that is being pressed at this moment, if the run comes from one. */
function pressedControl({ target }: Event): EventTarget | null {
  return target instanceof Element ? (target.closest('button, a, form, [role="button"]') ?? target) : null
}

/**
 * Runs a command, says what happened with the way back, and turns a refusal into its sentence. It delivers the
 * command's value, or null when it was refused or when the same control is still at work.
 */
export function useRun() {
  const repository = useRepository()
  const toast = useToast()
  const language = useLanguage()
  const t = useWords(errorWords)

  return useCallback(
    async <T>(start: Start<T>, { say, undoable = true, undoMs, takenBack }: RunOptions<T> = {}): Promise<T | null> => {
      const press = window.event
      const control = press && pressedControl(press)
      if (control) {
        // One press may start several runs, a second press none.
        if ((atWork.get(control) ?? press) !== press) return null
        atWork.set(control, press)
      }
      const goOn = keepFocusAfter(press)
      try {
        const { value, undo } = await start(repository)
        const takeBack = async () => {
          if (await undo()) takenBack?.()
          else toast(t('cannotUndo'))
        }
        if (say !== undefined) {
          const said = typeof say === 'string' ? say : say(value)
          toast(said, undoable ? { undo: takeBack, ...(undoMs !== undefined && { ms: undoMs }) } : {})
        }
        return value
      } catch (error) {
        if (!(error instanceof DomainError)) throw error
        toast(errorMessage(error, language))
        return null
      } finally {
        if (control) atWork.delete(control)
        goOn()
      }
    },
    [repository, toast, language, t],
  )
}

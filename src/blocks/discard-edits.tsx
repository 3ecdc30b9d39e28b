import { Button, keepingFocus, useToast, useWords } from '@kavold/ui'
import { discardWords } from './discard-edits.i18n'

interface DiscardEditsProps {
  readonly discard: () => void
  /** Brings the edits back after all. */
  readonly restore: () => void
}

/** Goes back to what is stored. It stands beside the button that saves, while there is something to save. */
export function DiscardEdits({ discard, restore }: DiscardEditsProps) {
  const t = useWords(discardWords)
  const toast = useToast()
  const press = () => {
    discard()
    toast(t('discarded'), { undo: restore })
  }
  return (
    <Button kind="quiet" onClick={keepingFocus(press)}>
      {t('discard')}
    </Button>
  )
}

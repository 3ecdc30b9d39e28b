import { ActionsAtHand, Button, Dialog, DialogHead, type IconName, useOverlay } from '@kavold/ui'
import type { ReactNode } from 'react'
import { Missing } from './missing'

interface DialogFormProps {
  readonly title: string
  readonly sub: string
  readonly submit: string
  readonly icon?: IconName
  readonly cancel: string
  /** Stands in place of the way out while there is something to discard. */
  readonly discard?: ReactNode
  /** What is still to be filled in, each by the name of its field. */
  readonly missing?: readonly string[]
  /** Something else is in the way, and stands where it is. */
  readonly disabled?: boolean
  /** Two fields beside each other hold long texts. */
  readonly wide?: boolean
  /** Leaves it to the command to say what is wrong. */
  readonly noValidate?: boolean
  readonly onSubmit: () => void
  readonly children: ReactNode
}

/** A dialog that adds or changes something: its fields, the button that sends them, and the way out. */
export function DialogForm({
  title,
  sub,
  submit,
  icon,
  cancel,
  discard,
  missing = [],
  disabled = false,
  wide,
  noValidate,
  onSubmit,
  children,
}: DialogFormProps) {
  const { close } = useOverlay()
  const isReady = !disabled && missing.length === 0
  return (
    <Dialog wide={wide}>
      <DialogHead title={title} sub={sub} />
      <form
        className="stack"
        autoComplete="off"
        noValidate={noValidate}
        onSubmit={(event) => {
          event.preventDefault()
          if (isReady) onSubmit()
        }}
      >
        {children}
        <ActionsAtHand>
          <Button kind="primary" type="submit" {...(icon && { icon })} disabled={!isReady}>
            {submit}
          </Button>
          {discard || (
            <Button kind="quiet" onClick={close}>
              {cancel}
            </Button>
          )}
          <Missing what={missing} />
        </ActionsAtHand>
      </form>
    </Dialog>
  )
}

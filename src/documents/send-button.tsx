import { Button, useWords } from '@kavold/ui'
import type { ComponentProps } from 'react'
import { mailToWords } from './mail-to.i18n'

interface SendButtonProps extends Pick<ComponentProps<typeof Button>, 'disabled' | 'onClick'> {
  readonly label: string
  /** No mail can reach the recipient: the person passes the document on, and notes that here. */
  readonly byHand: boolean
}

/** The main button under the preview of a mail. */
export function SendButton({ label, byHand, ...rest }: SendButtonProps) {
  const t = useWords(mailToWords)
  return (
    <Button kind="primary" icon={byHand ? 'check' : 'send'} {...rest}>
      {byHand ? t('markHandedOver') : label}
    </Button>
  )
}

import { Button, useWords } from '@kavold/ui'
import { useRun } from '../data/react'
import type { BankLine } from '../data/records/bank'
import { paymentsWords } from './payments.i18n'

/** Puts a suggestion aside that is wrong: the payment can then be matched to others, or noted for a job. */
export function DismissButton({ line: { id } }: { readonly line: BankLine }) {
  const t = useWords(paymentsWords)
  const run = useRun()
  return (
    <Button
      kind="stop"
      onClick={() => run(({ commands }) => commands.bank.dismiss(id), { say: t('dismissedSaid'), undoable: false })}
    >
      {t('doesNotFit')}
    </Button>
  )
}

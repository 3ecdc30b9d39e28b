import { Button, Notice, useWords } from '@kavold/ui'
import { useHostBack } from '../browser/fetch-code'
import { loadFailedWords } from './load-failed.i18n'

/** In place of a part of a screen whose code is out of reach. The rest of the screen stays. */
export function PartFailed({ reset }: { readonly reset: () => void }) {
  const t = useWords(loadFailedWords)
  useHostBack(reset)
  return (
    <Notice
      quiet
      title={t('title')}
      actions={
        <Button sm onClick={reset}>
          {t('again')}
        </Button>
      }
    />
  )
}

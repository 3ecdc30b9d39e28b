import { Button, MainHead, useWords } from '@kavold/ui'
import { useRouter } from '@tanstack/react-router'
import { useCanReload } from '../browser/can-reload'
import { useHostBack } from '../browser/fetch-code'
import { useShellName } from '../browser/place'
import { FieldShell } from '../shell/field-shell'
import { loadFailedWords } from '../states/load-failed.i18n'

/** In place of a screen whose files are out of reach, or gone after a release. Only loading the page again costs work. */
export function LoadFailed() {
  const t = useWords(loadFailedWords)
  const isOnPhone = useShellName() === 'field'
  const router = useRouter()
  const canReload = useCanReload()
  const tryAgain = () => void router.invalidate()
  useHostBack(tryAgain)
  const actions = (
    <>
      {canReload && <Button onClick={() => location.reload()}>{t('reload')}</Button>}
      <Button kind="primary" onClick={tryAgain}>
        {t('again')}
      </Button>
    </>
  )
  if (isOnPhone) {
    return (
      <FieldShell appbar={{ title: t('title') }}>
        <p>{t('sub')}</p>
        <div className="actions">{actions}</div>
      </FieldShell>
    )
  }
  return (
    // As a part of the desk, or alone where there is none.
    <div className="work">
      <main className="screen" id="main">
        <MainHead title={t('title')} sub={t('sub')} actions={actions} />
      </main>
    </div>
  )
}

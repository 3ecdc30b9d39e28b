import { Button, MainHead, useWords } from '@kavold/ui'
import { useRouter } from '@tanstack/react-router'
import { useCanReload } from '../browser/can-reload'
import { loadFailedWords } from '../states/load-failed.i18n'

/** In place of a screen whose files are out of reach, or gone after a release. Only loading the page again costs work. */
export function LoadFailed() {
  const t = useWords(loadFailedWords)
  const router = useRouter()
  const canReload = useCanReload()
  return (
    // As a part of the desk, or alone where there is none.
    <div className="work">
      <main className="screen" id="main">
        <MainHead
          title={t('title')}
          sub={t('sub')}
          actions={
            <>
              {canReload && <Button onClick={() => location.reload()}>{t('reload')}</Button>}
              <Button kind="primary" onClick={() => void router.invalidate()}>
                {t('again')}
              </Button>
            </>
          }
        />
      </main>
    </div>
  )
}

import { Button, MainHead, useWords } from '@kavold/ui'
import { loadFailedWords } from '../states/load-failed.i18n'

/** After a release an open tab asks for files that are gone: it says so and offers the way out. */
export function LoadFailed() {
  const t = useWords(loadFailedWords)
  return (
    // As a part of the desk, or alone where there is none.
    <div className="work">
      <main className="screen" id="main">
        <MainHead
          title={t('title')}
          sub={t('sub')}
          actions={
            <Button kind="primary" onClick={() => location.reload()}>
              {t('reload')}
            </Button>
          }
        />
      </main>
    </div>
  )
}

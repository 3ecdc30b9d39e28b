import { Button, Dialog, DialogHead, OverlayFrame, useWords } from '@kavold/ui'
import { loadFailedWords } from '../states/load-failed.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-load-failed': undefined
  }
}

export const loadFailedId = 'ov-load-failed'

/** In place of an overlay or a language that is gone or out of reach. */
export function OverlayLoadFailed() {
  const t = useWords(loadFailedWords)
  return (
    <OverlayFrame>
      <Dialog>
        <DialogHead title={t('title')} sub={t('sub')} />
        <div className="actions">
          <Button kind="primary" data-autofocus="" onClick={() => location.reload()}>
            {t('reload')}
          </Button>
        </div>
      </Dialog>
    </OverlayFrame>
  )
}

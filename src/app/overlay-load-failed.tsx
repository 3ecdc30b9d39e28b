import { Button, Dialog, DialogHead, OverlayFrame, useOverlay, useWords } from '@kavold/ui'
import { loadFailedWords } from './load-failed'

/** In place of an overlay whose module is gone or out of reach. */
export function OverlayLoadFailed() {
  const t = useWords(loadFailedWords)
  const { close } = useOverlay()
  return (
    <OverlayFrame id="ov-load-failed" labelledBy="h-load-failed" onClose={close}>
      <Dialog>
        <DialogHead id="h-load-failed" title={t('title')} sub={t('sub')} onClose={close} />
        <div className="actions">
          <Button kind="primary" data-autofocus="" onClick={() => location.reload()}>
            {t('reload')}
          </Button>
        </div>
      </Dialog>
    </OverlayFrame>
  )
}

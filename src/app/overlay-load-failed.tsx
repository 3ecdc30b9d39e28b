import { Button, Dialog, DialogHead, OverlayFrame, useKitWords, useOverlay, useWords } from '@kavold/ui'
import { useCanReload } from '../browser/can-reload'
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
  const kit = useKitWords()
  const { close } = useOverlay()
  const canReload = useCanReload()
  return (
    <OverlayFrame>
      <Dialog>
        <DialogHead title={t('title')} sub={t('sub')} />
        <div className="actions">
          <Button kind="primary" data-autofocus="" onClick={canReload ? () => location.reload() : close}>
            {canReload ? t('reload') : kit('close')}
          </Button>
        </div>
      </Dialog>
    </OverlayFrame>
  )
}

import { Button, Dialog, DialogHead, OverlayFrame, useKitWords, useOverlay, useWords } from '@kavold/ui'
import { useCanReload } from '../browser/can-reload'
import { useBackOnline } from '../browser/fetch-code'
import { loadFailedWords } from '../states/load-failed.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-load-failed': undefined
  }
}

export const loadFailedId = 'ov-load-failed'

interface OverlayLoadFailedProps {
  /** Asks for the overlay again. A language has none: it is chosen anew. */
  readonly reset?: () => void
}

/** In place of an overlay or a language that is gone or out of reach. */
export function OverlayLoadFailed({ reset }: OverlayLoadFailedProps) {
  const t = useWords(loadFailedWords)
  const kit = useKitWords()
  const { close } = useOverlay()
  const canReload = useCanReload()
  useBackOnline(reset ?? close)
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

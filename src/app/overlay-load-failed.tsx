import {
  Button,
  Dialog,
  DialogHead,
  type Language,
  OverlayFrame,
  setLanguage,
  useKitWords,
  useOverlay,
  usePayload,
  useWords,
} from '@kavold/ui'
import { useCanReload } from '../browser/can-reload'
import { useHostBack } from '../browser/fetch-code'
import { loadFailedWords } from '../states/load-failed.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    /** With the language whose words didn't come. */
    'ov-load-failed': { readonly language: Language }
  }
}

export const loadFailedId = 'ov-load-failed'

interface OverlayLoadFailedProps {
  /** Asks for the overlay again. */
  readonly reset?: () => void
}

/** In place of an overlay or a language that is gone or out of reach. */
export function OverlayLoadFailed({ reset }: OverlayLoadFailedProps) {
  const t = useWords(loadFailedWords)
  const kit = useKitWords()
  const { close } = useOverlay()
  const canReload = useCanReload()
  const payload = usePayload('ov-load-failed')
  useHostBack(() => {
    if (reset) return reset()
    close()
    if (payload) setLanguage(payload.language)
  })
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

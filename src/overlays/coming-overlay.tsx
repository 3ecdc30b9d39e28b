/*
 * Renders a placeholder overlay, as a centred dialog or a drawer on the right, with a screen's
 * title and one general sentence.
 */
import { Dialog, DialogHead, Drawer, Overlay, useOverlay, useWords } from '@kavold/ui'
import type { OverlayId } from '@kavold/ui/core'
import { comingWords } from '../blocks/coming.i18n'
import type { ScreenId } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'

interface ComingOverlayProps {
  readonly id: OverlayId
  /** The screen whose title it has until then. */
  readonly screen: ScreenId
  readonly drawer?: boolean
}

/** Stands in for an overlay that isn't built yet. */
export function ComingOverlay({ id, screen, drawer = false }: ComingOverlayProps) {
  const t = useWords(comingWords)
  const title = useWords(titleWords)(screen)
  const { close } = useOverlay()
  // Built from the overlay id, so `ov-antwort` gives `h-ov-antwort`. The overlay's `labelledBy`
  // and the heading must use the same value, or the overlay loses its accessible name.
  const headingId = `h-${id}`
  return (
    <Overlay id={id} kind={drawer ? 'right' : 'center'} labelledBy={headingId}>
      {drawer ? (
        <Drawer titleId={headingId} title={title} onClose={close}>
          <p>{t('sub')}</p>
        </Drawer>
      ) : (
        <Dialog>
          <DialogHead id={headingId} title={title} sub={t('sub')} onClose={close} autoFocusClose />
        </Dialog>
      )}
    </Overlay>
  )
}

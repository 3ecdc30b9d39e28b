/*
 * Places TuviDrawer in an overlay of the kind right, under the id ov-tuvi.
 */
import { Overlay } from '@kavold/ui'
import { TuviDrawer } from '../tuvi/drawer/tuvi-drawer'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-tuvi': undefined
  }
}

export const TuviOverlay = () => (
  <Overlay id="ov-tuvi" kind="right">
    <TuviDrawer />
  </Overlay>
)

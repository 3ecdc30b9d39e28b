import { ComingOverlay } from './coming-overlay'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-tuvi': undefined
  }
}

export const TuviOverlay = () => <ComingOverlay id="ov-tuvi" screen="tuvi" drawer />

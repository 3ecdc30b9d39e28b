import { ComingOverlay } from './coming-overlay'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-antwort': undefined
  }
}

export const AnswerOverlay = () => <ComingOverlay id="ov-antwort" screen="gespraeche" />

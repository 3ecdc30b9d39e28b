/*
 * Registers the payload type of `ov-antwort` and fills that overlay with the shared placeholder.
 */
import type { AnswerRequest } from '../threads/answer-request'
import { ComingOverlay } from './coming-overlay'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-antwort': AnswerRequest
  }
}

export const AnswerOverlay = () => <ComingOverlay id="ov-antwort" screen="gespraeche" />

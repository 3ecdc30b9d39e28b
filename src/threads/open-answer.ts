import { useOverlay } from '@kavold/ui'
import type { AnswerRequest } from './answer-request'

/** Opens the preview of a reply. Nothing is sent before the person says so there. */
export function useOpenAnswer() {
  const { open } = useOverlay()
  return (request: AnswerRequest) => open('ov-antwort', request)
}

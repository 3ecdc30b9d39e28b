import { ComingOverlay } from './coming-overlay'

export const AnswerOverlay = () => <ComingOverlay id="ov-antwort" screen="gespraeche" />

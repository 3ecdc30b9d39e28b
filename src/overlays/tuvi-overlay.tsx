import { ComingOverlay } from './coming-overlay'

export const TuviOverlay = () => <ComingOverlay id="ov-tuvi" screen="tuvi" drawer />

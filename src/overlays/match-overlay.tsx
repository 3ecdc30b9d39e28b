import { ComingOverlay } from './coming-overlay'

export const MatchOverlay = () => <ComingOverlay id="ov-match" screen="zahlungen" />

export const SplitOverlay = () => <ComingOverlay id="ov-split" screen="zahlungen" />

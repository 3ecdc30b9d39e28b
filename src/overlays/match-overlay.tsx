export const MatchOverlay = () => null

export const SplitOverlay = () => null

export const TuviOverlay = () => null

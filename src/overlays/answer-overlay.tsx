export const AnswerOverlay = () => null

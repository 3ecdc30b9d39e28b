/** Whether a trimmed text has the form of an e-mail address: an @, and a full stop after it. */
export const isEmailAddress = (text: string): boolean => /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(text)

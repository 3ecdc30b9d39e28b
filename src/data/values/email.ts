/** One at sign, and a full stop somewhere after it: all that a form can know of an address. */
export const isEmailAddress = (text: string): boolean => /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(text)

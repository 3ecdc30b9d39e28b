/** Follows a paper's id where the application for its renewal is meant, in the address and in selections. */
export const APPLICATION = ':antrag'

/**
 * Drops falsy parts, so that callers can write their conditions inline.
 */
export const classNames = (...parts: readonly (string | false | null | undefined)[]): string =>
  parts.filter(Boolean).join(' ')

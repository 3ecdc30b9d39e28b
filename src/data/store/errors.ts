const domainErrorCodes = [
  'notFound',
  'forbidden',
  'locked',
  'missing',
  'mismatch',
  'state',
  'limit',
  'exists',
  'past',
  'invalid',
] as const
export type DomainErrorCode = (typeof domainErrorCodes)[number]
export type ErrorFacts = Readonly<Record<string, string | number>>

/** A rule's refusal. Its code and facts become a sentence in the person's language. */
export class DomainError extends Error {
  override readonly name = 'DomainError'

  constructor(
    readonly code: DomainErrorCode,
    readonly facts: ErrorFacts = {},
  ) {
    super(Object.keys(facts).length === 0 ? code : `${code} ${JSON.stringify(facts)}`)
  }
}

/** The device couldn't keep or give back a photo. */
export class DeviceStoreError extends Error {
  override readonly name = 'DeviceStoreError'

  constructor(
    readonly reason: 'empty' | 'full' | 'failed' | 'unavailable',
    message: string,
  ) {
    super(message)
  }
}

/** The JSON text of a value, the same for equal data in whatever order its members were built. */
export function canonicalJson(value: unknown): string {
  if (Array.isArray(value)) return `[${Array.from(value, canonicalJson).join(',')}]`
  if (typeof value !== 'object' || value === null) return JSON.stringify(value) ?? 'null'
  const members = Object.entries(value)
    .filter(([, member]) => member !== undefined)
    .sort(([a], [b]) => (a < b ? -1 : 1))
  return `{${members.map(([name, member]) => `${JSON.stringify(name)}:${canonicalJson(member)}`).join(',')}}`
}

const fnvOffsetBasis = 2_166_136_261
const fnvPrime = 16_777_619
/** Part of the format: with another seed, the same data would give other codes. */
const secondSeed = 0x6b61_766f

/** FNV-1a over the text's UTF-16 code units. */
export function fnv1a32(text: string, seed: number): number {
  let hash = seed
  for (let index = 0; index < text.length; index++) hash = Math.imul(hash ^ text.charCodeAt(index), fnvPrime)
  return hash >>> 0
}

const hex8 = (value: number) => value.toString(16).padStart(8, '0')

export const hash64Hex = (text: string): string => hex8(fnv1a32(text, fnvOffsetBasis)) + hex8(fnv1a32(text, secondSeed))

/** The fingerprint of a document, such as `1c7d…44e0`. */
export function documentChecksum(value: unknown): string {
  const hash = hash64Hex(canonicalJson(value))
  return `${hash.slice(0, 4)}\u2026${hash.slice(-4)}`
}

/** Crockford's base 32, without the letters that are easily misread. */
const codeDigits = '0123456789ABCDEFGHJKMNPQRSTVWXYZ'

/** The short code of a decision, such as `TS-7QF2-K9`. */
export function proofCode(value: unknown, prefix = 'TS'): string {
  let rest = BigInt(`0x${hash64Hex(canonicalJson(value))}`)
  let digits = ''
  for (let place = 0; place < 6; place++) {
    digits += codeDigits[Number(rest % 32n)]
    rest /= 32n
  }
  return `${prefix}-${digits.slice(0, 4)}-${digits.slice(4)}`
}

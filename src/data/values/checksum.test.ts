/*
 * Pins the canonical text, the hash over it and the printed forms made from that hash, so that
 * equal data keeps giving equal codes.
 */
import { expect, test } from 'vitest'
import { canonicalJson, documentChecksum, fnv1a32, proofCode } from './checksum'

// Names sort by code unit, so Z comes before a, and ä last. An undefined member is dropped, but in
// an array it becomes null to hold its place.
test('equal data has one canonical text', () => {
  expect(canonicalJson({ b: 1, a: 'x', c: undefined, d: [2, undefined] })).toBe('{"a":"x","b":1,"d":[2,null]}')
  expect(canonicalJson({ Z: null, ä: 'ü"', a: { y: true, x: 1.5 } })).toBe(
    '{"Z":null,"a":{"x":1.5,"y":true},"ä":"ü\\""}',
  )
})

test('a null member, another order and another value change the checksum; an absent member does not', () => {
  const checksum = documentChecksum({ lines: [1, 2] })
  expect(documentChecksum({ note: undefined, lines: [1, 2] })).toBe(checksum)
  expect(documentChecksum({ note: null, lines: [1, 2] })).not.toBe(checksum)
  expect(documentChecksum({ lines: [2, 1] })).not.toBe(checksum)
})

// With seed 0 the single unit 0xfc is just multiplied by the prime; UTF-8 would feed in two bytes.
test('hashes 16-bit units, as the published vectors and an umlaut show', () => {
  expect(fnv1a32('foobar', 2_166_136_261)).toBe(0xbf9cf968)
  expect(fnv1a32('ü', 0)).toBe(Math.imul(0xfc, 16_777_619) >>> 0)
})

// Printed on documents and stored with them: a new build must give the same.
test('checksums and codes stay what they are', () => {
  expect(documentChecksum({ number: 'R-2026-0001' })).toBe('b330…90a1')
  // The prefix isn't hashed, so the digits stay the same.
  expect([proofCode({ at: 1 }), proofCode({ at: 1 }, 'AB')]).toEqual(['TS-XCTC-AG', 'AB-XCTC-AG'])
})

/*
 * Runs the guards against one shared world and checks both sides: what they refuse, with which
 * code and facts, and what they let through. Each record in that world is built to fail a guard
 * for one particular reason, or to pass it. The refusals sit in one table, where each guard runs
 * in its own call of `run` and has to throw the error beside it. The later tests check the records
 * handed back, the pair that reads and writes an offer's lines, and the text of the error itself,
 * on which the table's comparison rests.
 */
import { expect, test } from 'vitest'
import type { NextVersion } from '../records/offers'
import { DomainError } from '../store/errors'
import { owner, personWith, run, smallWorld, trainee } from '../store/testing'
import { bankLine, invoice, issuedInvoice, line, offer } from '../store/testing-records'
import type { TransactionContext } from '../store/transaction'
import { text3Same } from '../values/text3'
import {
  editableOfferLines,
  requireDraftInvoice,
  requireFreeDraft,
  requireMatchableLine,
  requireOwner,
  requireReceiptDocument,
  requireRight,
  writeOfferLines,
} from './guards'

/**
 * Its only line is `l-next`, while the offer's own line is `l-1`, so a test can tell which of the
 * two versions was read or written.
 */
const next: NextVersion = {
  version: 2,
  createdAt: '2026-10-05T08:00',
  lines: [line({ id: 'l-next' })],
  blocks: [],
  intro: text3Same(''),
  validUntil: '2026-11-05',
  priceAsOf: '2026-10-05',
}
/**
 * Both guests are given `readPackage`, so only the `revoked` time can make the difference between
 * them. The key is left out altogether when no time is passed.
 */
const guest = (id: string, revoked?: string) =>
  personWith(id, ['readPackage'], {
    guest: { organisation: 'Kanzlei', since: '2026-01-01', ...(revoked && { revoked }) },
  })

/**
 * Some records carry two traits to pin down a choice. `confirmed` has a next version like `next`
 * has, yet stays locked; `odd` is no draft but has no number, so the refusal must name its id;
 * `done` is matched and negative, which shows that the state is checked before the amount.
 */
const world = smallWorld({
  people: [owner, trainee, guest('p-in'), guest('p-out', '2026-10-01T09:00')],
  offers: [
    offer({ id: 'sent', number: 'AN-1', state: 'sent' }),
    offer({ id: 'next', number: 'AN-2', state: 'sent', next }),
    offer({ id: 'confirmed', number: 'AN-3', state: 'confirmed', next }),
  ],
  invoices: [
    invoice({ id: 'free' }),
    invoice({ id: 'from-offer', offerId: 'sent' }),
    invoice({ id: 'hours', kind: 'hours' }),
    issuedInvoice({ id: 'issued', number: 'R-1' }),
    invoice({ id: 'odd', state: 'cancelled' }),
  ],
  bank: [
    bankLine(),
    bankLine({ id: 'out', amountCents: -1 }),
    bankLine({ id: 'done', state: 'matched', amountCents: -1 }),
  ],
  receipts: [
    {
      id: 'rc-a',
      supplier: 'Kabel AG',
      document: null,
      category: null,
      booking: { kind: 'none' },
      state: 'missing',
      month: '2026-10',
    },
  ],
})

// Each row holds a name, the guard to run and the error it must throw. The facts need the same
// order as in the guard, because they become part of the message as JSON.
test.each<[string, (ctx: TransactionContext) => unknown, DomainError]>([
  [
    'a right not held',
    (ctx) => requireRight(ctx.world, trainee.id, 'send'),
    new DomainError('forbidden', { by: trainee.id, right: 'send' }),
  ],
  [
    'nobody we know',
    (ctx) => requireRight(ctx.world, 'p-?', 'capture'),
    new DomainError('forbidden', { by: 'p-?', right: 'capture' }),
  ],
  [
    'a guest whose access was withdrawn',
    (ctx) => requireRight(ctx.world, 'p-out', 'readPackage'),
    new DomainError('forbidden', { by: 'p-out', right: 'readPackage' }),
  ],
  [
    'not the owner',
    (ctx) => requireOwner(ctx, trainee.id, 'settings'),
    new DomainError('forbidden', { by: trainee.id, right: 'owner', what: 'settings' }),
  ],
  ['a sent offer', (ctx) => editableOfferLines(ctx, 'sent'), new DomainError('locked', { what: 'AN-1' })],
  [
    'a confirmed offer with a next version',
    (ctx) => editableOfferLines(ctx, 'confirmed'),
    new DomainError('locked', { what: 'AN-3' }),
  ],
  ['no offer', (ctx) => editableOfferLines(ctx, 'x'), new DomainError('notFound', { what: 'offer', id: 'x' })],
  ['an issued invoice', (ctx) => requireFreeDraft(ctx, 'issued'), new DomainError('locked', { what: 'R-1' })],
  ['a numberless invoice', (ctx) => requireDraftInvoice(ctx, 'odd'), new DomainError('locked', { what: 'odd' })],
  [
    'a draft from an offer',
    (ctx) => requireFreeDraft(ctx, 'from-offer'),
    new DomainError('state', { what: 'from-offer', state: 'standard' }),
  ],
  [
    'a draft of hours',
    (ctx) => requireFreeDraft(ctx, 'hours'),
    new DomainError('state', { what: 'hours', state: 'hours' }),
  ],
  [
    'money that went out',
    (ctx) => requireMatchableLine(ctx, 'out'),
    new DomainError('state', { what: 'out', state: 'outgoing' }),
  ],
  [
    'a matched line',
    (ctx) => requireMatchableLine(ctx, 'done'),
    new DomainError('state', { what: 'done', state: 'matched' }),
  ],
  [
    'a missing receipt',
    (ctx) => requireReceiptDocument(ctx, 'rc-a'),
    new DomainError('missing', { what: 'document', id: 'rc-a' }),
  ],
])('refuses %s', (_, guard, refusal) => {
  // The message holds the code and the facts.
  expect(() => run(world, guard)).toThrow(refusal)
})

// `requireRight` and `requireOwner` return nothing, so for them it is enough that the run doesn't
// throw. The other two must hand back the record that was asked for.
test('lets through what may be done', () => {
  run(world, (ctx) => {
    requireRight(ctx.world, 'p-in', 'readPackage')
    requireOwner(ctx, owner.id)
    expect(requireFreeDraft(ctx, 'free').id).toBe('free')
    expect(requireMatchableLine(ctx, 'bk-a').id).toBe('bk-a')
  })
})

test('edits of a sent offer go into its next version', () => {
  const changed = run(world, (ctx) => {
    const { offer, lines } = editableOfferLines(ctx, 'next')
    // A change replaces the whole list, so the lines that were read are spread in before the new
    // one.
    writeOfferLines(ctx, offer, { lines: [...lines, line({ id: 'l-new' })] })
  }).world.offers.get('next')
  // The new line joins the next version, while the sent version below still holds `l-1` alone.
  expect(changed?.next?.lines.map(({ id }) => id)).toEqual(['l-next', 'l-new'])
  expect(changed?.lines.map(({ id }) => id)).toEqual(['l-1'])
})

test('a refusal names its code and its facts in order', () => {
  // Without facts the message is the bare code, with no empty braces after it.
  expect(new DomainError('locked').message).toBe('locked')
  expect(new DomainError('notFound', { what: 'offer', id: 'x' }).message).toBe('notFound {"what":"offer","id":"x"}')
})

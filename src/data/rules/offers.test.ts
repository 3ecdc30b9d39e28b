/*
 * Follows an offer from draft through sending, new versions and extension to the client's answer.
 * A test hands a small world to `run` with a callback, then checks the returned value and the
 * world that comes back. `run` leaves the world it was given as it was, so one world can serve
 * several independent attempts, while steps that build on each other have to pass the returned
 * world on. Unless a test sets `now`, the day is 2026-10-05, and the expected dates count from
 * there.
 */
import { expect, test } from 'vitest'
import { owner, run, smallWorld, trainee } from '../store/testing'
import { customer, job, line, offer, priceItem } from '../store/testing-records'
import { text3Same } from '../values/text3'
import { confirmOffer, confirmOfferOnSite, declineOffer } from './offer-client'
import {
  addOfferLineFromPrice,
  setOfferLineQuantity,
  takeAllOfferSuggestions,
  takeOfferSuggestion,
  toggleOfferBlock,
} from './offer-lines'
import { createNextOfferVersion, extendOffer, sendNextOfferVersion, sendOffer } from './offer-versions'
import { copyOfferAsNew, createOfferDraft } from './offers'

const block = (id: string, on: boolean) => ({ id, title: text3Same(id), text: text3Same(id), on })
/**
 * From 2026-10-01 on the lamp costs 9500 cents, before that 9000, so the price a line gets tells
 * which day was used.
 */
const lamp = priceItem({
  history: [
    { from: '2026-01-01', cents: 9_000 },
    { from: '2026-10-01', cents: 9_500 },
  ],
})
const sentOffer = offer({ state: 'sent', sentAt: '2026-10-01T10:00', jobId: 'j-a' })
const offerJob = job({ stage: 'offer', offerId: 'an-0001' })

test('a new year starts the numbers over and keeps the ids of the last apart', () => {
  const world = smallWorld({
    now: '2027-01-02T09:00',
    customers: [customer({ contacts: [] })],
    offers: [offer()],
    settings: { textBlocks: [{ ...block('zahlung', true), text: text3Same('{paymentTerms}'), onByDefault: true }] },
  })
  const { value, world: after } = run(world, (ctx) => [createOfferDraft(ctx, 'c-a'), createOfferDraft(ctx, 'c-a')])
  // Running number 1 would give an-0001, which the offer already in this world holds, so the year
  // goes into the id. Number 2 finds an-0002 free and stays short. The number itself carries the
  // year in both cases.
  expect(value.map(({ id, number }) => [id, number])).toEqual([
    ['an-2027-0001', 'AN-2027-0001'],
    ['an-0002', 'AN-2027-0002'],
  ])
  // 30 days from 2027-01-02 end on 2027-02-01.
  expect(value[0]).toMatchObject({ validUntil: '2027-02-01', blocks: [{ on: true }] })
  expect(value[0]?.blocks[0]?.text.en).toBe('14 days after the invoice, without deduction.')
  // A customer without contacts leaves the key out altogether.
  expect(value[0]).not.toHaveProperty('contactId')
  expect(after.jobs.get('j-an-2027-0001')).toMatchObject({ stage: 'offer', offerId: 'an-2027-0001' })
})

test('a copy leaves suggestions behind and starts its own life', () => {
  // Even a suggestion that was taken stays out of a copy, hence `taken: true`.
  const suggestion = { source: text3Same('wie besprochen'), taken: true }
  const source = offer({
    ...sentOffer,
    lines: [line({ id: 'a' }), line({ id: 'b', suggestion }), line({ id: 'c' })],
    object: 'Ringstraße 5',
  })
  const { value } = run(smallWorld({ customers: [customer()], offers: [source] }), (ctx) =>
    copyOfferAsNew(ctx, 'an-0001'),
  )
  expect(value).toMatchObject({ state: 'draft', number: 'AN-2026-0001', date: '2026-10-05', object: 'Ringstraße 5' })
  // Lines a and c remain and are numbered by their new place, so b leaves no gap.
  expect(value.lines.map(({ id }) => id)).toEqual([`${value.id}-1`, `${value.id}-2`])
  expect(value.versions).toEqual([])
})

test('lines take the price of their day and the next free number', () => {
  const draftItem = priceItem({ id: 'pi-new', priceCents: null, history: [] })
  const world = smallWorld({
    offers: [offer({ lines: [line({ id: 'an-0001-4' }), line({ id: 'an-0001-n2' })] })],
    priceBook: [lamp, draftItem],
  })
  const { value, world: after } = run(world, (ctx) => addOfferLineFromPrice(ctx, 'an-0001', 'pi-lamp'))
  // The new id goes one above the highest number in use, with or without the n: 4 and n2 give n5.
  expect(value).toMatchObject({ id: 'an-0001-n5', unitPriceCents: 9500, costUnitCents: 5000, qtyMilli: 1000 })
  expect(after.offers.get('an-0001')?.lines[2]).toEqual(value)
  expect(() => run(world, (ctx) => addOfferLineFromPrice(ctx, 'an-0001', 'pi-new'))).toThrow(
    'missing {"what":"price","item":"pi-new"}',
  )
  // The quantity is checked before the offer is looked up: there is no offer with this id, yet the
  // error speaks of the quantity.
  expect(() => run(world, (ctx) => setOfferLineQuantity(ctx, 'gone', 'x', 0))).toThrow('missing {"what":"quantity"}')
})

test('sending drops what nobody took and fixes lines, look and checksum', () => {
  const source = text3Same('')
  // Three cases side by side: a was never a suggestion, b gets taken before sending, c is left
  // untaken.
  const lines = [
    line({ id: 'a' }),
    line({ id: 'b', suggestion: { source, taken: false } }),
    line({ id: 'c', suggestion: { source, taken: false } }),
  ]
  const world = smallWorld({
    customers: [customer()],
    offers: [offer({ lines, blocks: [block('x', true), block('y', false)], jobId: 'j-a' })],
    jobs: [job()],
    workspace: { vat: { history: [{ from: '2026-01-01', scheme: 'small' }] } },
  })
  // Each call starts again from the same unsent world, so two sendings differ only by what
  // `prepare` does and their checksums can be compared.
  const send = (prepare: (ctx: Parameters<typeof sendOffer>[0]) => void) =>
    run(world, (ctx) => {
      takeOfferSuggestion(ctx, 'an-0001', 'b')
      prepare(ctx)
      return sendOffer(ctx, owner.id, 'an-0001')
    })
  const { value: sent, world: after } = send(() => {})
  const checksum = sent.versions[0]?.checksum
  // Under the small scheme the lines go out with a rate of 0, while `regularBp` keeps 1900.
  expect(sent.lines.map(({ id, vatBp, regularBp }) => [id, vatBp, regularBp])).toEqual([
    ['a', 0, 1900],
    ['b', 0, 1900],
  ])
  // A block that is switched off stays in the sent offer, marked as off.
  expect(sent).toMatchObject({ state: 'sent', look: { scheme: 'small' }, blocks: [{ on: true }, { on: false }] })
  expect(sent.trail.at(-1)).toMatchObject({ kind: 'sent', by: owner.id, facts: { checksum, to: 'Ada Adler' } })
  expect(after.jobs.get('j-a')?.stage).toBe('offer')
  // Only what the client reads is part of the checksum.
  expect(send((ctx) => toggleOfferBlock(ctx, 'an-0001', 'x')).value.versions[0]?.checksum).not.toBe(checksum)

  expect(() => run(world, (ctx) => sendOffer(ctx, trainee.id, 'an-0001'))).toThrow('forbidden')
  // `after` holds the offer as sent, so a second sending is locked; `world` still has the draft.
  expect(() => run(after, (ctx) => sendOffer(ctx, owner.id, 'an-0001'))).toThrow('locked')
  const empty = smallWorld({ customers: [customer()], offers: [offer({ lines: [] })] })
  expect(() => run(empty, (ctx) => sendOffer(ctx, owner.id, 'an-0001'))).toThrow('missing')
  // In the untouched world b and c are both open suggestions, so the count is 2.
  expect(run(world, (ctx) => takeAllOfferSuggestions(ctx, 'an-0001')).value).toBe(2)
})

test('a sent offer changes only by sending its next version', () => {
  const world = smallWorld({ customers: [customer()], offers: [sentOffer], priceBook: [lamp] })
  expect(() => run(world, (ctx) => addOfferLineFromPrice(ctx, 'an-0001', 'pi-lamp'))).toThrow('locked')

  // The second createNextOfferVersion returns the version already begun; starting over would lose
  // the lamp line. Edits collect in `next`, so the offer's own lines stay at one.
  const edited = run(world, (ctx) => {
    createNextOfferVersion(ctx, 'an-0001')
    addOfferLineFromPrice(ctx, 'an-0001', 'pi-lamp')
    return createNextOfferVersion(ctx, 'an-0001')
  })
  expect(edited.value.lines).toHaveLength(1)
  expect(edited.value.next?.lines).toHaveLength(2)

  // Sending moves `next` into the offer itself, with a fresh date and an empty list of opens.
  const { value } = run(edited.world, (ctx) => sendNextOfferVersion(ctx, owner.id, 'an-0001'))
  expect(value).toMatchObject({ state: 'sent', version: 2, opens: [], lines: [{}, { priceItemId: 'pi-lamp' }] })
  expect([sentOffer.date, value.date]).toEqual(['2026-10-01', '2026-10-05'])
  expect(value).not.toHaveProperty('next')

  // The client confirms the version already sent while the next one is still being written. After
  // that the draft can neither be sent nor get more lines.
  const confirmed = run(edited.world, (ctx) => confirmOffer(ctx, 'an-0001', 'Ada Adler', [])).world
  expect(() => run(confirmed, (ctx) => sendNextOfferVersion(ctx, owner.id, 'an-0001'))).toThrow(
    'state {"what":"AN-2026-0001","state":"confirmed"}',
  )
  expect(() => run(confirmed, (ctx) => addOfferLineFromPrice(ctx, 'an-0001', 'pi-lamp'))).toThrow('locked')
})

test('an expired offer can be offered anew, at its own prices or at those of today', () => {
  const dear = [line({ unitPriceCents: 12_000 })]
  // Expired by one day. The extension carries the lines at changed prices, and the sent version
  // tells which day the old prices are from.
  const expired = offer({
    ...sentOffer,
    validUntil: '2026-10-04',
    extension: { changedSince: '2026-09-20', lines: dear },
    versions: [
      { version: 1, sentAt: '2026-09-04T10:00', checksum: '', lines: sentOffer.lines, priceAsOf: '2026-09-04' },
    ],
  })
  const world = smallWorld({ customers: [customer()], offers: [expired] })
  const validUntil = '2026-11-04'
  // With `today` the next version takes the extension's lines and dates the prices today; with
  // `kept` it takes the offer's own lines and the `priceAsOf` of the version sent. Either way 30
  // days from 2026-10-05 end on 2026-11-04.
  expect(run(world, (ctx) => extendOffer(ctx, 'an-0001', 'today')).value.next).toMatchObject({
    lines: dear,
    priceAsOf: '2026-10-05',
    validUntil,
  })
  expect(run(world, (ctx) => extendOffer(ctx, 'an-0001', 'kept')).value.next).toMatchObject({
    lines: sentOffer.lines,
    priceAsOf: '2026-09-04',
    validUntil,
  })
  expect(run(world, (ctx) => createNextOfferVersion(ctx, 'an-0001')).value.next).toMatchObject({ validUntil })
  const again = run(world, (ctx) => {
    extendOffer(ctx, 'an-0001', 'today')
    return extendOffer(ctx, 'an-0001', 'kept')
  })
  // The first call has begun a next version, and the second returns it without switching prices,
  // so the lines are still the very array of the extension.
  expect(again.value.next?.lines).toBe(dear)
  // `sentOffer` has neither the past last day nor the extension that `expired` adds.
  expect(() => run(smallWorld({ offers: [sentOffer] }), (ctx) => extendOffer(ctx, 'an-0001', 'kept'))).toThrow('state')
})

test('no version goes out expired', () => {
  const world = smallWorld({ customers: [customer()], offers: [offer({ validUntil: '2026-10-04' })] })
  const { value } = run(world, (ctx) => confirmOfferOnSite(ctx, owner.id, 'an-0001', 'Ada Adler', ['l-1']))
  // The last day had passed the day before, so confirming on the spot moves it to 2026-11-04. The
  // confirmation carries the same checksum as the version that was fixed with it.
  expect(value).toMatchObject({
    state: 'confirmed',
    validUntil: '2026-11-04',
    confirmation: { evidenceClass: 'C', means: 'on-site', checksum: value.versions[0]?.checksum },
  })
})

test('the client can confirm up to the last day and decline after it', () => {
  const on = (validUntil: string) =>
    smallWorld({ customers: [customer()], offers: [{ ...sentOffer, validUntil }], jobs: [offerJob] })
  // The last day itself still counts: valid until 2026-10-05 and confirmed on 2026-10-05.
  const confirmed = run(on('2026-10-05'), (ctx) => confirmOffer(ctx, 'an-0001', 'Ada Adler', []))
  expect(confirmed.value.confirmation).toMatchObject({ by: 'Ada Adler', evidenceClass: 'B', means: 'link-code' })
  expect(confirmed.world.jobs.get('j-a')?.stage).toBe('confirmed')

  // One day too late for confirming, but declining the same offer still works.
  const late = on('2026-10-04')
  expect(() => run(late, (ctx) => confirmOffer(ctx, 'an-0001', 'Ada Adler', []))).toThrow(
    'limit {"what":"AN-2026-0001","validUntil":"2026-10-04"}',
  )
  const reason = text3Same('zu teuer')
  const declined = run(late, (ctx) => declineOffer(ctx, 'an-0001', 'Ada Adler', reason))
  expect(declined.value.trail.at(-1)).toMatchObject({ kind: 'declined', by: 'Ada Adler', facts: { reason } })
  // Declining also removes the job, which had got no further than the offer stage.
  expect(declined.world.jobs.size).toBe(0)
})

test('a client who has chosen nothing has nothing to confirm', () => {
  const optional = offer({ state: 'sent', validUntil: '2026-12-31', lines: [line({ id: 'l-1', optional: true })] })
  // Returns a function instead of a result, because `toThrow` has to make the call itself.
  const confirm = (chosen: readonly string[]) => () =>
    run(smallWorld({ offers: [optional] }), (ctx) => confirmOffer(ctx, optional.id, 'Ada Adler', chosen))
  expect(confirm([])).toThrow('missing {"what":"lines"}')
  expect(confirm(['l-1'])).not.toThrow()
})

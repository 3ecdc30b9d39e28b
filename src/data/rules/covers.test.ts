/*
 * Runs a hand-over of tasks through its refusals, then follows one cover from being given to being
 * accepted. Each refused case changes a single valid input in one or two fields or swaps the
 * person who gives, so the error can be traced to that change.
 */
import { expect, test } from 'vitest'
import { DomainError } from '../store/errors'
import { owner, personWith, run, smallWorld, trainee } from '../store/testing'
import { acceptCover, type CoverInput, handOverTasks } from './covers'

/**
 * The three people differ in their rights: the office may match, the colleague may not, and the
 * guest is refused before rights are looked at.
 */
const office = personWith('p-rv', ['send', 'match', 'closeMonth'])
const colleague = personWith('p-jb', ['send'])
const guest = personWith('p-kl', ['readPackage'], { guest: { organisation: 'Kanzlei', since: '2020-01-01' } })
const people = [owner, office, colleague, guest]

/**
 * Valid as it stands when the owner gives it: the period begins after the world's today,
 * 2026-10-05.
 */
const cover: CoverInput = { to: office.id, items: ['match'], start: '2026-10-07', end: '2026-10-16' }

// The period that is over ends on 2026-10-04, one day before today. With reminders and closeMonth
// the error names closeMonth, so the first item passed for both people and the loop stopped at the
// second.
test.each<[string, Partial<CoverInput>, string, DomainError]>([
  ['to a guest', { to: guest.id }, owner.id, new DomainError('state', { what: 'guest', state: 'guest' })],
  ['by a guest', {}, guest.id, new DomainError('state', { what: guest.id, state: 'guest' })],
  ['to oneself', { to: owner.id }, owner.id, new DomainError('state', { what: 'self', state: 'self' })],
  ['of nothing', { items: [] }, owner.id, new DomainError('invalid', { what: 'items' })],
  [
    'that is over',
    { start: '2026-10-01', end: '2026-10-04' },
    owner.id,
    new DomainError('invalid', { what: 'period' }),
  ],
  ['without a start', { start: '' }, owner.id, new DomainError('invalid', { what: 'period' })],
  [
    'by somebody without the right',
    { items: ['reminders', 'closeMonth'] },
    colleague.id,
    new DomainError('forbidden', { by: colleague.id, right: 'closeMonth' }),
  ],
  [
    'to somebody without the right',
    { to: colleague.id },
    owner.id,
    new DomainError('forbidden', { by: colleague.id, right: 'match' }),
  ],
])('no hand-over %s', (_, changes, by, error) => {
  expect(() => run(smallWorld({ people }), (ctx) => handOverTasks(ctx, by, { ...cover, ...changes }))).toThrow(error)
})

test('a cover is accepted once, by the one who receives it', () => {
  const given = run(smallWorld({ people }), (ctx) => handOverTasks(ctx, owner.id, cover))
  // The id joins the giver's id, without its leading p-, and the start date.
  expect(given.value).toStrictEqual({ ...cover, id: 'cv-ow-2026-10-07', from: owner.id, prepared: '2026-10-05T09:01' })
  const accept = (world: typeof given.world, by: string) => run(world, (ctx) => acceptCover(ctx, by, given.value.id))
  // A person other than the receiver is refused, whatever rights they hold.
  expect(() => accept(given.world, trainee.id)).toThrow(
    new DomainError('forbidden', { by: trainee.id, right: 'accept' }),
  )
  const accepted = accept(given.world, office.id)
  expect(accepted.value.accepted?.by).toBe(office.id)
  expect(() => accept(accepted.world, office.id)).toThrow(
    new DomainError('state', { what: given.value.id, state: 'accepted' }),
  )
  // The same giver and start date lead to the same id, and that is what refuses the second
  // hand-over.
  expect(() => run(given.world, (ctx) => handOverTasks(ctx, owner.id, cover))).toThrow(
    new DomainError('exists', { what: 'cover', name: 'cv-ow-2026-10-07' }),
  )
})

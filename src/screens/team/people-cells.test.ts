/*
 * Pins the wording and the rules of the stamps, cover and today cells, using the real English
 * words, so a changed text fails here as well as a changed condition. The cases build small worlds
 * from the testing helpers and share one translator, one format and one office person. Weekdays
 * such as "since Monday" hold only against the clock of that small world.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import type { Cover, Right } from '../../data/records/people'
import { owner, personWith, smallWorld } from '../../data/store/testing'
import { month } from '../../data/views/testing-records'
import { teamWords } from '../../team/team.i18n'
import { coverCell, stampsCell, todayCell } from './people-cells'

const t = makeTranslator(teamWords, 'en')
const format = makeFormat('en')
const office = personWith('p-of', [], { workdays: [2, 4] })

it.each<[readonly Right[], readonly string[]]>([
  [
    ['send', 'issue', 'closeMonth'],
    ['issue', 'month'],
  ],
  [['send', 'match'], ['match']],
  [['send'], ['offer on site']],
  [['capture'], []],
])('who has the rights %j stamps %j', (rights, stamps) => {
  // Send shows only when it stands alone: beside match it adds nothing, and capture gives no stamp
  // at all.
  expect(stampsCell(personWith('p-a', rights), t)).toEqual(stamps)
})

it.each<[Partial<Cover>, string | undefined]>([
  [{}, 'p-ow, once accepted'],
  [{ accepted: { by: 'p-ow', at: '2026-10-05T08:00' } }, 'p-ow, since Monday'],
  [{ accepted: { by: 'p-ow', at: '2026-10-05T08:00' }, start: '2026-10-06' }, 'p-ow, from Tuesday'],
  [{ start: '2026-10-01', end: '2026-10-04' }, undefined],
])('says who stands in (%#)', (more, text) => {
  // The case is spread last, so it can replace the start and end as well as add the acceptance.
  const cover: Cover = {
    id: 'cv-a',
    from: office.id,
    to: owner.id,
    start: '2026-10-05',
    end: '2026-10-09',
    items: ['match'],
    prepared: '2026-10-01T10:00',
    ...more,
  }
  const world = smallWorld({ people: [owner, office], covers: [cover] })
  expect(coverCell(office, world, t, format)).toBe(text)
  // The end can be written out because each case with a text keeps 9 October. The last case ends
  // on 4 October, so only the weekdays remain.
  const away = text ? `. ${format.date(cover.start)} to 9 Oct` : ''
  expect(todayCell(office, world, undefined, t, format).text).toBe(`Tuesday and Thursday${away}`)
})

it('names the last package that the guest has opened, not the last one they got', () => {
  const handed = (id: string, opened: readonly string[]) =>
    month({ id, handedOver: { to: 'p-gu', at: '2026-09-01T08:00', files: 1, bookings: 1, pages: 1, opened } })
  const guest = { organisation: 'Kanzlei', since: '2026-01-01' }
  // July was opened once and August never, so the later package must be passed over.
  const world = smallWorld({ months: [handed('2026-07', ['2026-08-02T10:00']), handed('2026-08', [])] })
  const today = (revoked?: string) =>
    todayCell(personWith('p-gu', [], { guest: { ...guest, ...(revoked && { revoked }) } }), world, undefined, t, format)
  expect(today().text).toBe('Month package July last read on 2 Aug')
  expect(today('2026-10-05T08:00')).toEqual({ s: 'stop', text: 'Access withdrawn on 5 Oct' })
})

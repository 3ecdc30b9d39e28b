/*
 * Checks that the button for putting off a payment message promises the same time that the answer
 * then stores, and that the words said before and after match.
 */
import { makeTranslator } from '@kavold/ui'
import { expect, it } from 'vitest'
import type { TuviMessage } from '../../data/records/assistant'
import { answerMessage } from '../../data/rules/assistant'
import { owner, run, smallWorld } from '../../data/store/testing'
import { messageWords } from '../messages.i18n'
import { laterNow, laterSaid, paymentLaterHours } from './later'

const message: TuviMessage = { id: 'm', kind: 'payment', order: 'so', at: '2026-10-05T08:00', refs: {} }
const t = makeTranslator(messageWords, 'en')

// Two hours after 09:12 is 11:12, named as 11:00; 15:30 likewise gives 17:00. At 15:59 the
// reminder moves to the next morning.
it.each([
  ['09:12', 'Remind me at 11:00'],
  ['15:30', 'Remind me at 17:00'],
  ['15:59', 'Remind me tomorrow at 08:00'],
])('at %s the button names the time that the answer keeps: %s', (clock, label) => {
  const world = smallWorld({ now: `2026-10-05T${clock}`, messages: [message] })
  const later = laterNow(world, t, paymentLaterHours)
  const { value } = run(world, (ctx) => answerMessage(ctx, owner.id, message.id, 'later', { hours: paymentLaterHours }))
  expect(later.label).toBe(label)
  expect(laterSaid(value, t)).toBe(later.said)
})

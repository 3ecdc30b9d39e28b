/*
 * Checks the sentence that tells what became of a request, against the English words. Each case
 * alters one offer and is run for two requests, one that names the offer and one that names only
 * the job, and both must give the same sentence.
 */
import { makeTranslator } from '@kavold/ui'
import { expect, it } from 'vitest'
import { makeFormat } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import { smallWorld } from '../../data/store/testing'
import { offer } from '../../data/store/testing-records'
import { text3Same } from '../../data/values/text3'
import { inquiryOutcome } from './inquiry-outcome'
import { profileEditorWords } from './profile-editor.i18n'

const t = makeTranslator(profileEditorWords, 'en')
const declination = { by: 'Anne', at: '2026-09-19T10:00', reason: text3Same('') }

// The first case changes the offer's id and its job, so neither request can find it. The others
// change only the state, plus the declination where the sentence needs its date.
it.each<[Partial<Offer>, string]>([
  [{ id: 'an-gone', jobId: 'j-other' }, 'Card on the board of the jobs'],
  [{ state: 'draft' }, 'It became AN-2026-0001, still as a draft'],
  [{ state: 'sent' }, 'It became AN-2026-0001, sent'],
  [{ state: 'declined', declination }, 'It became AN-2026-0001, declined on 19 Sep'],
])('tells what became of a request: %j', (changes, outcome) => {
  const record = offer({ id: 'an-1', jobId: 'j-1', number: 'AN-2026-0001', ...changes })
  const inquiries = [{ offerId: 'an-1' }, { jobId: 'j-1' }].map((from) => ({
    id: 'pq-1',
    on: '2026-09-14',
    customerId: 'c-a',
    text: text3Same(''),
    ...from,
  }))
  // The job of a declined offer is gone.
  const world = smallWorld({ offers: [record] })
  for (const inquiry of inquiries) expect(inquiryOutcome(world, inquiry, t, makeFormat('en').date)).toBe(outcome)
})

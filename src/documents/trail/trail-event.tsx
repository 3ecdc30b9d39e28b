/*
 * Turns one recorded event into a light, a title and an optional body. describeTrailEvent gathers
 * translator, formats, facts and the resolved actor into one Told and hands it to the function
 * that the events table holds for the entry's kind. Those functions, some with helpers such as
 * sentBody, choose the wording by which facts are present. Nothing is kept between calls, so the
 * same entry, translator and context lead to the same choice of words.
 */
import { type Light, Link, type Translator } from '@kavold/ui'
import type { ReactNode } from 'react'
import type { Format } from '../../blocks/format'
import type { Collection } from '../../data/records/collection'
import type { TrailEntry, TrailFacts, TrailKind } from '../../data/records/lines'
import type { Person } from '../../data/records/people'
import type { Thread } from '../../data/records/threads'
import type { Stamp } from '../../data/values/dates'
import type { Text3 } from '../../data/values/text3'
import type { trailWords } from './trail.i18n'

export interface TrailContext {
  readonly people: Collection<Person>
  /** The acting person's id. */
  readonly me: string
  readonly format: Format
  /** The conversation about the document, if there is one. */
  readonly thread?: Thread | undefined
  /** Of an invoice: whether a reminder of that time went out without a mail. */
  readonly remindedByHand?: (at: Stamp) => boolean
}

export interface TrailEventText {
  readonly s: Light
  readonly title: string
  /** As it goes on after a comma. */
  readonly body?: ReactNode
}

type TrailTranslator = Translator<(typeof trailWords)['en']>

/** What an entry's sentences are made of. */
interface Told {
  readonly t: TrailTranslator
  readonly format: Format
  readonly facts: TrailFacts
  /** As the entry has it: a client's own name, or a person's id. */
  readonly by: string
  /** The actor's name. */
  readonly name: string
  readonly isMe: boolean
  readonly text: (fact: Text3 | undefined) => string
  readonly thread: Thread | undefined
  readonly remindedByHand: boolean
}

const stepKeys = { first: 'stepFirst', second: 'stepSecond' } as const

/**
 * Without a step the word is empty, and a step other than first or second gets the plain reminder
 * word. With step first, the English title comes out as "1st reminder sent".
 */
const stepWord = ({ t, facts: { step } }: Told): string =>
  step === undefined ? '' : t(step === 'first' || step === 'second' ? stepKeys[step] : 'stepReminder')

/**
 * Any device but a phone, even a missing one, reads as a computer, and missing minutes count as 0.
 */
const openingFacts = ({ t, facts: { device, minutes = 0 } }: Told) => ({
  device: t(device === 'phone' ? 'devicePhone' : 'deviceDesktop'),
  minutes: t('nMinutes', { n: minutes }),
})

/**
 * The order of the checks matters. An invoice can have an empty address too, so that case comes
 * first; otherwise the sentence would say it was delivered to nothing. An undefined address means
 * that the entry records none, and the text then names the sender and version instead.
 */
function sentBody({ t, name: by, facts }: Told): string {
  const { version, checksum, address } = facts
  if (address === '') return t('sentWithoutAddress', { by, checksum })
  if (facts.invoice === 1) return t('sentInvoice', { by, address, checksum })
  return address === undefined ? t('sentBy', { by, version, checksum }) : t('sentTo', { address, version, checksum })
}

/**
 * If both numbers are present, the replaced invoice is named and the cancelled one is left out.
 */
function issuedBody({ t, facts: { checksum, replaces, cancels } }: Told): string {
  if (replaces !== undefined) return t('issuedReplaces', { checksum, number: replaces })
  if (cancels !== undefined) return t('issuedCancels', { checksum, number: cancels })
  return t('issuedBody', { checksum })
}

/** A part payment, or a match of any kind that a person took back. */
function matchedText({ t, format, name: by, facts: { part, undone } }: Told): TrailEventText {
  // Asked before part, so a part payment that was taken back is told as undone. The field holds
  // the reason itself, which is why its presence alone marks the entry.
  if (undone !== undefined)
    return { s: 'wait', title: t('unmatched'), body: t('unmatchedBody', { by, reason: undone }) }
  // A match without part needs no body. Otherwise part is an amount in cents: 500 reads as €5.00.
  if (part === undefined) return { s: 'ok', title: t('matched') }
  return { s: 'ok', title: t('matched'), body: t('matchedPart', { amount: format.money(part), by }) }
}

/**
 * The satisfies clause makes a TrailKind without an entry here a compile error, so
 * describeTrailEvent can index the table without a fallback.
 */
const events = {
  // Spreading false adds nothing, so a draft without an actor has no body at all instead of a "by"
  // with no name after it.
  drafted: ({ t, name, facts: { offer } }) => ({
    s: 'none',
    title: offer === undefined ? t('drafted') : t('draftedFrom', { offer }),
    ...(name !== '' && { body: t('draftedBy', { by: name }) }),
  }),
  sent: (told) => ({
    s: 'wait',
    title: told.t(told.facts.address === '' ? 'handedOver' : 'sent'),
    body: sentBody(told),
  }),
  // A missing n counts as the first opening. From 2 on the title gives the count, so n: 3 reads
  // "Opened for the third time".
  opened: (told) => {
    const { n = 1, looked } = told.facts
    return {
      s: 'none',
      title: n > 1 ? told.t('openedTimes', { n }) : told.t('opened'),
      body: told.t(looked === 'option' ? 'openedLooked' : 'openedBody', openingFacts(told)),
    }
  },
  question: (told) => ({ s: 'none', title: told.t('question'), body: told.t('openedBody', openingFacts(told)) }),
  // The one kind whose body is a node, because a link to the conversation may follow the sentence.
  // DocumentTrail therefore shows it without raising its first letter.
  answered: ({ t, name, isMe, facts, text, thread }) => ({
    s: 'ok',
    title: t('answered'),
    body: (
      <>
        {t('answeredBody', { question: text(facts.question), by: isMe ? t('you') : name, answer: text(facts.answer) })}{' '}
        {thread && <Link to={`/gespraeche?id=${thread.id}`}>{t('inConversation')}</Link>}
      </>
    ),
  }),
  // The offer fact decides between two events of this kind. Without it the text gives evidence
  // class and version, and by stands as recorded; with it the text gives the offer's number, and
  // an id in by is resolved to a name.
  confirmed: ({ t, by, name, facts: { offer, version, evidenceClass } }) =>
    offer === undefined
      ? { s: 'sign', title: t('confirmed'), body: t('confirmedBody', { by, class: evidenceClass, version }) }
      : { s: 'ok', title: t('confirmedOffer'), body: t('confirmedOfferBody', { by: name, offer, version }) },
  declined: ({ t, by, facts, text }) => ({
    s: 'stop',
    title: t('declined'),
    body: t('declinedBody', { by, reason: text(facts.reason) }),
  }),
  // Without a validUntil there is no date to format, so the body is left out.
  expired: ({ t, format, facts: { validUntil } }) => ({
    s: 'stop',
    title: t('expired'),
    ...(validUntil !== undefined && { body: t('expiredBody', { date: format.date(validUntil) }) }),
  }),
  versionCreated: ({ t, facts: { version } }) => ({
    s: 'none',
    title: t('versionCreated', { version }),
    body: t('versionCreatedBody'),
  }),
  issued: (told) => ({ s: 'ok', title: told.t('issued'), body: issuedBody(told) }),
  viewed: ({ t, facts: { pdf } }) => ({
    s: 'none',
    title: t('viewed'),
    body: t(pdf === 1 ? 'viewedPdf' : 'viewedPage'),
  }),
  due: ({ t, facts: { days = 0 } }) => ({
    s: 'wait',
    title: t('due'),
    body: t('dueBody', { days: t('nDays', { n: days }) }),
  }),
  reminderPrepared: (told) => ({
    s: 'sug',
    title: told.t('reminderPrepared', { step: stepWord(told) }),
    body: told.t('reminderPreparedBody'),
  }),
  // A reminder that went out by hand changes only the title; light and body stay the same.
  reminderSent: (told) => ({
    s: 'ok',
    title: told.t(told.remindedByHand ? 'reminderHandedOver' : 'reminderSent', { step: stepWord(told) }),
    body: told.t('reminderSentBody', { by: told.name }),
  }),
  // Compared with undefined, so that 0 days still counts as a known distance to the due date. The
  // payer and code are named only when that distance is missing.
  paid: ({ t, name, facts: { daysBeforeDue, code } }) => ({
    s: 'ok',
    title: t('paid'),
    body:
      daysBeforeDue === undefined
        ? t('paidBy', { by: name, code })
        : t('paidEarly', { days: t('nDays', { n: daysBeforeDue }) }),
  }),
  cancellation: ({ t, facts, text }) => ({
    s: 'stop',
    title: t('cancellation'),
    body: t('cancellationBody', { number: facts.number, reason: text(facts.reason) }),
  }),
  cancelled: ({ t }) => ({ s: 'stop', title: t('cancellation') }),
  replaced: ({ t }) => ({ s: 'none', title: t('replaced') }),
  matched: matchedText,
} as const satisfies Record<TrailKind, (told: Told) => TrailEventText>

/** What happened, in the language of the interface. */
export function describeTrailEvent(
  { at, kind, by = '', facts = {} }: TrailEntry,
  t: TrailTranslator,
  { people, me, format, thread, remindedByHand = () => false }: TrailContext,
): TrailEventText {
  // An actor found among the people is shown by name; anyone else, such as a client who confirmed,
  // is shown as recorded. An entry without by ends with an empty name, which drafted checks for.
  return events[kind]({
    t,
    format,
    facts,
    by,
    name: people.get(by)?.name ?? by,
    isMe: by === me,
    // Lets the table pass on a fact that may be missing: it becomes an empty string in the
    // sentence.
    text: (fact) => (fact ? format.text(fact) : ''),
    thread,
    remindedByHand: remindedByHand(at),
  })
}

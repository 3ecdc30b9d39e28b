/*
 * Turns one connection into the texts, the light and the optional button that its table row shows.
 * The state of the connection gives the light, and its kind picks the function in kindFacts that
 * gathers the rest from the world. What that function returns is laid over the light, so a kind
 * can replace it. The actions come in from the caller and are passed on unchanged; nothing is
 * written here.
 */
import type { IconName, Light, Translator } from '@kavold/ui/core'
import type { Format } from '../../blocks/format'
import type { Connection, ConnectionKind } from '../../data/records/connections'
import type { World } from '../../data/records/world'
import { type Stamp, stampDate } from '../../data/values/dates'
import { adviserOrganisation, extraFacts, isConsentExpiring, mailFacts } from '../../data/views/connections/connections'
import { handedOverMonths } from '../../data/views/months/close'
import type { connectionWords } from './connections.i18n'

/**
 * The Record check demands a light for each state, so a new state does not compile until it has
 * one here. Only the invitation waits for a person; off gets 'none', so it shows as neither fine
 * nor waiting.
 */
const connectionLights = {
  connected: 'ok',
  accepted: 'ok',
  running: 'ok',
  subscribed: 'ok',
  invitation: 'wait',
  off: 'none',
} as const satisfies Record<Connection['state'], Light>

/** The sibling products have marks of their own. */
export const connectionIcons = {
  bank: 'bank',
  adviser: 'ledger',
  mail: 'mail',
  calendar: 'calendar',
  contacts: 'person',
} as const satisfies Partial<Record<ConnectionKind, IconName>>

/**
 * A button in the state column. The visible label is short, such as “Renew”, and would not tell a
 * listener which connection it belongs to.
 */
interface RowAction {
  readonly label: string
  /** What it does to which connection, for those who only hear the button. */
  readonly name: string
  /**
   * Typed without a result, so whatever the passed function returns is not looked at by the row.
   */
  readonly run: () => void
}

/**
 * All that a row needs, already translated and formatted, so the component that draws it can place
 * the strings as they are.
 */
interface ConnectionRowFacts {
  readonly title: string
  readonly sub: string
  readonly incoming: string
  readonly outgoing: string
  readonly never: string
  /** The direction in which nothing flows. */
  readonly idle?: 'incoming' | 'outgoing'
  readonly light: Light
  /**
   * An empty string means there is nothing to add, and the board then leaves the line out.
   */
  readonly small: string
  /**
   * Left out when the person has nothing to do; the row then has no button.
   */
  readonly action?: RowAction
}

/**
 * The input shared by every kind. Each function takes from it what it needs, so one call signature
 * serves the whole table.
 */
interface RowSource {
  readonly world: World
  readonly connection: Connection
  /**
   * Bound to the English words, which makes a misspelt key a type error.
   */
  readonly t: Translator<(typeof connectionWords)['en']>
  readonly format: Format
  /**
   * Handed in for each row, but used only by a kolv connection whose state is invitation.
   */
  readonly accept: () => void
  /**
   * Used only by the bank row.
   */
  readonly renew: () => void
}

/**
 * The light is optional here because the state already gives one; a kind sets it only to override
 * that.
 */
type KindFacts = Omit<ConnectionRowFacts, 'light'> & { readonly light?: Light }

/**
 * Without a stamp the placeholder is filled with an empty string, so the formatter never receives
 * undefined.
 */
const timeOf = (format: Format, stamp: Stamp | undefined) => (stamp ? format.time(stamp) : '')

/**
 * Used by the adviser row and by a kolv row that is no longer an invitation. Without a since date
 * it gives an empty string, which drops the small line.
 */
const sinceText = ({ t, format, connection: { since } }: RowSource) =>
  since ? t('smallAdviser', { date: format.date(since, 'numeric') }) : ''

/** What a row says of each kind of connection. */
const kindFacts = {
  /** Tells of the account itself: the consent to read it is what can run out. */
  bank({ world, t, format, renew }) {
    const { name, bank, fetchedAt, consentUntil } = world.account
    // One flag steers both the light and the wording, so the two cannot disagree. When it is true
    // the light becomes 'wait' and the text warns of the end; when it is false the spread adds no
    // property and the light of the state remains. The button to renew is there in both cases.
    const isExpiring = isConsentExpiring(world)
    return {
      title: format.text(name),
      sub: t('bank_sub', { bank }),
      incoming: t('bank_in', { time: format.time(fetchedAt) }),
      outgoing: t('nothing'),
      never: t('bank_never'),
      idle: 'outgoing',
      ...(isExpiring && { light: 'wait' }),
      small: t(isExpiring ? 'smallBankSoon' : 'smallBank', { date: format.dated(consentUntil, world.now) }),
      action: { label: t('renew'), name: t('renewLabel'), run: renew },
    }
  },
  adviser(source) {
    const { world, t, format } = source
    // The first month in the list is shown as the last one handed over, so this relies on the
    // order handedOverMonths returns. An empty list leaves it undefined, and the row then says
    // that none has been handed over yet.
    const [last] = handedOverMonths(world)
    return {
      title: t('adviser_name'),
      sub: t('adviser_sub', { organisation: adviserOrganisation(world) }),
      incoming: t('adviser_in'),
      outgoing: last
        ? t('adviser_out', {
            month: format.monthName(last.id),
            date: format.date(stampDate(last.handedOver.at)),
          })
        : t('adviser_outNone'),
      never: t('adviser_never'),
      small: sinceText(source),
    }
  },
  // The addresses and the count of today come from the world; the connection itself adds only the
  // time of the last run. A count of 0 gets its own sentence instead of a number.
  mail({ world, connection, t, format }) {
    const { office, receipts, today } = mailFacts(world)
    return {
      title: t('mail_name'),
      sub: t('mail_sub', { office, receipts }),
      incoming: t('mail_in', { time: timeOf(format, connection.lastAt) }),
      outgoing: t('mail_out'),
      never: t('mail_never'),
      small: today > 0 ? t('smallMail', { n: today }) : t('smallMailNone'),
    }
  },
  // A missing number of people counts as 0. The number becomes a phrase first and is then put into
  // the longer sentence: in English, 3 gives “3 people”, and the cell ends in “for 3 people”. The
  // incoming side is marked idle because this connection reads nothing.
  calendar({ connection: { people = 0, lastAt }, t, format }) {
    return {
      title: t('calendar_name'),
      sub: t('calendar_sub'),
      incoming: t('calendar_in'),
      outgoing: t('calendar_out', { people: t('nPeople', { n: people }) }),
      never: t('calendar_never'),
      idle: 'incoming',
      small: lastAt ? t('smallCalendar', { time: format.time(lastAt) }) : '',
    }
  },
  zarp({ world, t, format }) {
    const { last, waiting } = extraFacts(world)
    // An addition about the latest extra, built only when there is one. It is a word of its own
    // with its own placeholders, and the finished text then goes into the {last} placeholder of
    // zarp_in.
    const lastText =
      last &&
      t('zarp_inLast', {
        date: format.date(last.on),
        title: format.text(last.title),
        amount: format.money(last.netCents),
      })
    // As with the mail, the count goes into the text only above 0: with 2 waiting the English line
    // reads “2 lines wait for an invoice”, with none it says that nothing waits.
    return {
      title: t('zarp_name'),
      sub: t('zarp_sub'),
      incoming: t('zarp_in', { last: lastText }),
      outgoing: t('zarp_out'),
      never: t('zarp_never'),
      small: waiting > 0 ? t('smallZarp', { n: waiting }) : t('smallZarpNone'),
    }
  },
  kolv(source) {
    const { world, connection, t, format, accept } = source
    const { state, invitation } = connection
    // Undefined when the connection carries no invitation, which is why it is read with optional
    // chaining and used only in the invitation branch below.
    const from = invitation?.from
    // These texts hold before and after accepting; the two returns differ only in the small line
    // and the button.
    const texts = {
      title: t('kolv_name'),
      sub: t('kolv_sub'),
      incoming: t('kolv_in'),
      outgoing: t('kolv_out'),
      never: t('kolv_never'),
    }
    // Any state but an open invitation ends here without an action, so accepting removes the
    // button as soon as the state changes.
    if (state !== 'invitation') return { ...texts, small: sinceText(source) }
    // An invitation without a date falls back to the day of the world's now, so the formatter
    // always gets a date.
    return {
      ...texts,
      small: t('smallKolv', { from, date: format.date(invitation?.on ?? stampDate(world.now)) }),
      action: { label: t('accept'), name: t('acceptLabel', { from }), run: accept },
    }
  },
  // Fixed texts that need nothing from the world or the connection; only the light still follows
  // the state.
  contacts({ t }) {
    return {
      title: t('contacts_name'),
      sub: t('contacts_sub'),
      incoming: t('contacts_in'),
      outgoing: t('nothing'),
      never: t('contacts_never'),
      idle: 'outgoing',
      small: t('smallContacts'),
    }
  },
} satisfies Record<ConnectionKind, (source: RowSource) => KindFacts>

export const connectionRowFacts = (source: RowSource): ConnectionRowFacts => {
  const { kind, state } = source.connection
  // The order matters: the facts of the kind come after the light of the state and win. A bank in
  // state connected starts with 'ok' and ends with 'wait' when its consent is about to expire. A
  // kind without an opinion must leave the light out, since a property set to undefined would
  // overwrite the default too.
  return { light: connectionLights[state], ...kindFacts[kind](source) }
}

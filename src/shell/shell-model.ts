/*
 * Gathers everything the desk shows around a screen into one plain object: rails, user,
 * colleagues, data status, hints and messages. `useShell` reads the world, the stand and the
 * acting person, derives the numbers first and then builds texts and entries from them. In the
 * 'empty' demo state the numbers for messages, drafts, unread hints and rail entries are held
 * back, while the rest is still derived from the world.
 */
import { type Light, type RailFootItem, type RailItem, useOverlay, useToast, useWords } from '@kavold/ui'
import { useFormat } from '../blocks/format'
import { usePerson, useStand, useWorld } from '../data/react'
import type { Stand } from '../data/records/stand'
import type { World } from '../data/records/world'
import { stampClock } from '../data/values/dates'
import { navCounts } from '../data/views/day/nav-counts'
import type { Hint } from '../data/views/hints/hint-kinds'
import { deriveHints, hintsForPerson, unreadWaitingCount } from '../data/views/hints/hints'
import { waitingItems } from '../data/views/outbox'
import { openMessages } from '../data/views/tuvi/messages'
import { useDemoState } from '../states/demo-state'
import { stateWords } from '../states/states.i18n'
import { type RailPlace, settingsPlaces, workPlaces } from './rails'
import { shellWords } from './shell.i18n'

/** Everything that the desk says around a screen. */
export interface ShellModel {
  readonly workspace: string
  /** The acting person; empty texts for one who isn't in the workspace. */
  readonly user: { readonly name: string; readonly initials: string; readonly role: string }
  /**
   * Both rails come from the same mapping in `useShell`; the settings rail has one more entry in
   * front that shows a toast instead of leading anywhere.
   */
  readonly rail: readonly RailItem[]
  readonly railFoot: readonly RailFootItem[]
  readonly settingsRail: readonly RailItem[]
  readonly settingsFoot: readonly RailFootItem[]
  /** The colleagues who are here too. */
  readonly presence: { readonly people: readonly { readonly initials: string }[]; readonly label: string } | null
  readonly tuvi: { readonly s: Light; readonly rings: boolean; readonly word: string }
  readonly stand: { readonly s: Light; readonly word: string; readonly value: string }
  /**
   * `count` covers just the unread waiting hints, whereas `all` holds every hint for the person.
   * The list stays filled in the 'empty' demo state, where the count is 0.
   */
  readonly hints: { readonly count: number; readonly label: string; readonly all: readonly Hint[] }
  readonly note: { readonly word: string; readonly title: string; readonly label: string }
  /**
   * The same number as the messages count in the rail, so the two can't disagree.
   */
  readonly clip: number
  readonly clipLabel: string
}

export function useShell(): ShellModel {
  const t = useWords(shellWords)
  const states = useWords(stateWords)
  const format = useFormat()
  const toast = useToast()
  const { open } = useOverlay()
  const world = useWorld()
  const stand = useStand()
  const personId = usePerson()
  const person = world.people.get(personId)
  // A new workspace has nothing to count.
  const empty = useDemoState() === 'empty'

  const messages = empty ? 0 : openMessages(world).length
  // `messages` is added so that every key a `RailPlace` may name as its count can be looked up in
  // one object.
  const counts = { ...navCounts(world), messages }
  // Picks one of three wordings below: 0 gives `tuviReady`, 1 gives `tuviDraft`, and 4 gives
  // `tuviDrafts` with n = 4.
  const drafts = empty ? 0 : counts.invoices
  const hints = hintsForPerson(deriveHints(world), person)
  // Without a stand the set of read hints is empty, so no hint counts as read yet.
  const unread = empty ? 0 : unreadWaitingCount(hints, new Set(stand?.readHints))
  const present = presentPeople(world, stand)

  // The count falls to undefined in three cases: the demo state is 'empty', the place names no
  // count, or the number is 0. With 5 receipts waiting the entry carries 5.
  const railItem = ({ id, icon, word, count, calm, sepBefore }: RailPlace): RailItem => ({
    id,
    icon,
    label: t(word),
    to: `/${id}`,
    count: (!empty && count && counts[count]) || undefined,
    calm,
    sepBefore,
  })

  return {
    workspace: world.workspace.name,
    user: {
      name: person?.name ?? '',
      initials: person?.initials ?? '',
      role: person ? t(`role_${person.role}`) : '',
    },
    rail: workPlaces.map(railItem),
    railFoot: [
      { id: 'einstellungen', icon: 'sliders', label: t('settings'), to: '/vorlagen' },
      { id: 'tastatur', icon: 'keyboard', label: t('keyboard'), onClick: () => open('ov-keys') },
      { id: 'weitere', icon: 'grid', label: t('more'), onClick: () => open('ov-family') },
    ],
    settingsRail: [
      { id: 'parvi', icon: 'building', label: t('setOffice'), onClick: () => toast(t('officeSettingSaid')) },
      ...settingsPlaces.map(railItem),
    ],
    settingsFoot: [{ id: 'zurueck', icon: 'back', label: t('backToWork'), to: '/start' }],
    presence:
      present.length > 0
        ? { people: present, label: t('presenceHere', { names: format.list(present.map(({ name }) => name)) }) }
        : null,
    tuvi: {
      s: 'sug',
      rings: false,
      word: drafts === 0 ? t('tuviReady') : drafts === 1 ? t('tuviDraft') : t('tuviDrafts', { n: drafts }),
    },
    stand: { s: standLight(stand, personId), word: t('standWord'), value: stampClock(stand?.at ?? world.now) },
    hints: { count: unread, label: unread > 0 ? t('hintsNew', { n: unread }) : t('hints'), all: hints },
    note: { word: t('sampleData'), title: t('sampleDataTitle'), label: states('sampleChipLabel') },
    clip: messages,
    clipLabel: messages > 0 ? t('clipLabel', { n: messages }) : t('clipNone'),
  }
}

/**
 * An id that the world doesn't know yields an empty array, which `flatMap` drops, so the names and
 * initials come from known people only. No stand means nobody is present.
 */
const presentPeople = (world: World, stand: Stand | undefined) =>
  (stand?.present ?? []).flatMap((id) => world.people.get(id) ?? [])

/**
 * The checks run from least to most known: no stand, then no network, then items still waiting at
 * the desk for this person. Offline with three items waiting therefore gives 'unk', and 'ok' needs
 * a stand that is online with nothing waiting.
 */
function standLight(stand: Stand | undefined, person: string): Light {
  if (!stand) return 'none'
  if (!stand.online) return 'unk'
  return waitingItems(stand, 'office', person).length > 0 ? 'wait' : 'ok'
}

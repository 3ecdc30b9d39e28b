/*
 * Turns a person's record into the line under their name and the rows of facts below it. personSub
 * and personFacts are the entries; both first set the owner apart and then go by role, and
 * personSub looks for guests before that. Each helper returns a list of rows, empty when there is
 * nothing to tell, so the callers can spread them together without checks. Everything is read from
 * the Around that is passed in, and nothing is changed.
 */
import type { KeyValueRow } from '@kavold/ui'
import type { Format } from '../blocks/format'
import { customerName } from '../data/records/customers'
import { isGuest, type Person, type Right, type Rights } from '../data/records/people'
import type { Stand } from '../data/records/stand'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { waitingPhotos } from '../data/views/outbox'
import { companionsOf, serviceYear, standingCovers } from '../data/views/team/team'
import { type TeamTranslator, workdaysText } from './team-texts'

/** What the texts about a person are made from. */
export interface Around {
  readonly world: World
  /** Comes after the world. */
  readonly stand: Stand | undefined
  /** The person who looks. */
  readonly viewer: string
  readonly t: TeamTranslator
  readonly format: Format
}

/** A year stays as it is; a month gets its name. */
const sinceText = ({ since = '' }: Person, format: Format): string =>
  since.length === 'YYYY-MM'.length ? format.month(since) : since

export function personSub(person: Person, { world, viewer, t, format }: Around): string {
  const title = format.text(person.title)
  // Seven characters, as in `2024-03`, are read as a month and get its name; `2019` stays as it
  // is. A missing value becomes an empty text.
  const since = sinceText(person, format)
  const today = stampDate(world.now)
  // Guests come first, because their start is read from the guest record and not from the person's
  // own `since`.
  if (isGuest(person)) {
    const { organisation, since: from } = person.guest
    return t('subAdviser', { title, organisation, since: format.month(from) })
  }
  // Has to come before the switch, which would otherwise describe the owner by role like anybody
  // else.
  if (person.id === world.workspace.ownerId) {
    const role = t(`role_${person.role}`)
    // The worded form is for owners who look at themselves; others see just the role and the
    // title.
    return person.id === viewer ? t('subOwner', { role, title }) : `${role}, ${title}.`
  }
  switch (person.role) {
    case 'office':
      return t('subOffice', { title, since, days: workdaysText(person, t, format), hours: person.hoursPerWeek ?? 0 })
    case 'journeyman':
      return t(person.rights.send ? 'subJourneyman' : 'subJourneymanPlain', { title, since })
    default:
      // Without a `since`, today is compared with itself, so the year is that of somebody who
      // starts today.
      return t('subTrainee', { title, since, year: serviceYear(person.since ?? today, today) })
  }
}

export function personFacts(person: Person, around: Around): readonly KeyValueRow[] {
  // Absence rows are added for the owner and the office. Journeymen and trainees get none here.
  if (person.id === around.world.workspace.ownerId) return [...ownerFacts(person, around), ...absence(person, around)]
  switch (person.role) {
    case 'office':
      return [...officeFacts(person, around), ...absence(person, around)]
    case 'journeyman':
      return journeymanFacts(person, around)
    default:
      return traineeFacts(person, around)
  }
}

/** The first of its kind that the person signed in with. */
const deviceOf = (world: World, { id }: Person, kind: 'computer' | 'phone') =>
  [...world.devices.values()].find((device) => device.person === id && device.kind === kind)

function ownerFacts(person: Person, { world, stand, t, format }: Around): readonly KeyValueRow[] {
  // The office device names whoever signed in there. The login row appears only if that is this
  // person, so it is left out without a stand or when somebody else is signed in.
  const signIn = stand?.devices.office
  // Holds a device or undefined, and is used only to choose between the two login texts.
  const hasBoth = deviceOf(world, person, 'computer') && deviceOf(world, person, 'phone')
  const consent = t('consentBank', { date: format.date(world.account.readOnlySince, 'numeric') })
  return [
    { dt: t('kvCan'), dd: t('paneAll') },
    ...(signIn?.person === person.id
      ? [{ dt: t('kvLogin'), dd: t(hasBoth ? 'loginDevices' : 'login', { time: format.time(signIn.signedInAt) }) }]
      : []),
    { dt: t('kvConsents'), dd: consent },
  ]
}

function officeFacts(person: Person, { world, t, format }: Around): readonly KeyValueRow[] {
  // The first computer found for this person. Without one the device row is left out.
  const computer = deviceOf(world, person, 'computer')
  return [
    { dt: t('kvCan'), dd: canText(person.rights, t, format) },
    ...(person.rights.seeMargins ? [] : [{ dt: t('kvSeesNot'), dd: t('seesNotMargins') }]),
    ...(computer
      ? [{ dt: t('kvDevice'), dd: t('deviceComputer', { date: format.date(computer.pairedOn, 'numeric') }) }]
      : []),
  ]
}

function journeymanFacts(person: Person, around: Around): readonly KeyValueRow[] {
  const { world, stand, t, format } = around
  const { rights, site } = person
  // Undefined when the person has no site or the job isn't in the world. `facts` is then undefined
  // as well, and the row about today is dropped.
  const job = site && world.jobs.get(site.jobId)
  // An empty list selects the text for somebody who works alone.
  const names = companionsOf(world, person.id).map(({ name }) => name)
  const facts = job && { job: format.text(job.title), customer: customerName(world, job.customerId) }
  // Exactly `send` and `capture` give the ready sentence. With `match` added, the deeds are listed
  // one by one instead. `seeMargins` doesn't matter for this choice, as it isn't among the deeds.
  return [
    { dt: t('kvCan'), dd: hasOnly(rights, ['send', 'capture']) ? t('canJourneyman') : canText(rights, t, format) },
    { dt: t('kvSees'), dd: t(rights.seeMargins ? 'seesMargins' : 'seesNoMargins') },
    ...phoneFact(person, waitingPhotos(stand, person.id)[0]?.at, around),
    ...(facts
      ? [
          {
            dt: t('kvToday'),
            dd: names.length > 0 ? t('todayPane', { ...facts, names: format.list(names) }) : t('todayPaneAlone', facts),
          },
        ]
      : []),
  ]
}

function traineeFacts(person: Person, around: Around): readonly KeyValueRow[] {
  const { t, format } = around
  const { rights } = person
  // With `capture` and `match` granted, `send` and `issue` are left and get listed. If all three
  // are lacking, one fixed text replaces the list; if none is, the text is empty and its row is
  // dropped.
  const lacking = (['send', 'issue', 'match'] as const).filter((right) => !rights[right])
  const cannot =
    lacking.length === 3 ? t('cannotTrainee') : format.list(lacking.map((right) => t(`rightAria_${right}`)))
  return [
    { dt: t('kvCan'), dd: hasOnly(rights, ['capture']) ? t('canTrainee') : canText(rights, t, format) },
    ...(cannot ? [{ dt: t('kvCannot'), dd: cannot }] : []),
    { dt: t('kvSees'), dd: t(rights.seeMargins ? 'seesMargins' : 'seesNoMarginsTrainee') },
    ...phoneFact(person, undefined, around),
  ]
}

/**
 * The order here is the order in which canText lists the deeds. hasOnly compares each of them
 * strictly, so a right has to be a real `false`, not undefined, to count as not granted.
 */
const deeds = ['send', 'issue', 'match', 'closeMonth', 'capture', 'readPackage'] as const satisfies readonly Right[]

/** The person may do this and nothing else. What they see is told apart. */
const hasOnly = (rights: Rights, these: readonly Right[]): boolean =>
  deeds.every((right) => rights[right] === these.includes(right))

/**
 * With no deed granted the list is empty, and the text for nothing is told instead.
 */
const canText = (rights: Rights, t: TeamTranslator, format: Format): string =>
  format.list(deeds.filter((right) => rights[right]).map((right) => t(`can_${right}`))) || t('canNothing')

/**
 * `photoAt` is the time of a photo that still waits on the phone. Journeymen pass their first one
 * and trainees pass undefined, which gives the plain text with the pairing date alone.
 */
function phoneFact(person: Person, photoAt: string | undefined, { world, t, format }: Around): readonly KeyValueRow[] {
  const phone = deviceOf(world, person, 'phone')
  if (!phone) return []
  const date = format.date(phone.pairedOn, 'numeric')
  const dd = photoAt ? t('devicePhoneWaiting', { date, time: format.time(photoAt) }) : t('devicePhone', { date })
  return [{ dt: t('kvPhone'), dd }]
}

function absence(person: Person, { world, t, format }: Around): readonly KeyValueRow[] {
  // A cover may lack a reason. The text is then filled without it, and `trim` removes a space left
  // at either end. Several absences share one row, parted by semicolons.
  const absences = standingCovers(world, person.id).map(({ reason, start, end }) =>
    t('absence', { reason: reason && format.text(reason), from: format.date(start), to: format.date(end) }).trim(),
  )
  return absences.length > 0 ? [{ dt: t('kvAbsent'), dd: absences.join('; ') }] : []
}

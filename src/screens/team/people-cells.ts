/*
 * Turns a person, the world and its clock into the short texts of the people list. Where the kind
 * of person matters, guests are sorted out before anything else, since the later branches are
 * worded for the firm's own people. The functions keep no state and change no records; they look
 * up covers, jobs, customers and months and hand the results to the translator. A missing record
 * mostly ends in a plainer text or in undefined.
 */
import type { Light } from '@kavold/ui'
import type { Format } from '../../blocks/format'
import { type GuestData, isGuest, type Person } from '../../data/records/people'
import type { Stand } from '../../data/records/stand'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { handedOverMonths } from '../../data/views/months/close'
import { waitingPhotos } from '../../data/views/outbox'
import { serviceYear, standingCovers } from '../../data/views/team/team'
import { dayWord, firstName, type TeamTranslator, workdaysText } from '../../team/team-texts'

/** Who somebody is, under their name. */
export function personMetaLine(
  person: Person,
  world: World,
  viewer: string,
  t: TeamTranslator,
  format: Format,
): string {
  const role = t(`role_${person.role}`)
  const title = format.text(person.title)
  const today = stampDate(world.now)
  // This has to come before the switch, whose default would describe a guest as a journeyman.
  if (isGuest(person)) return t('metaAdviser', { title, organisation: person.guest.organisation })
  if (person.id === world.workspace.ownerId)
    return person.id === viewer ? t('metaOwner', { role, title }) : `${role}, ${title}`
  switch (person.role) {
    case 'office':
      return t('metaOffice', { title, hours: person.hoursPerWeek ?? 0 })
    case 'trainee':
      // Without a start date, today stands in for it, so the year is counted from today to today.
      return t('metaTrainee', { title, year: serviceYear(person.since ?? today, today) })
    default:
      return t('metaJourneyman', { title })
  }
}

/** What somebody of the firm may stamp. */
export function stampsCell({ rights }: Person, t: TeamTranslator): readonly string[] {
  // A right that is off leaves false in the list, which the filter drops. The order is fixed here
  // and does not follow the order in which rights were given.
  const stamps = [
    rights.issue && t('stampIssue'),
    rights.match && t('stampMatch'),
    rights.closeMonth && t('stampMonth'),
  ].filter((word) => word !== false)
  return stamps.length === 0 && rights.send ? [t('stampOnSite')] : stamps
}

interface TodayCell {
  readonly s: Light
  readonly text: string
}

/** Where somebody is today, as far as the office knows. */
export function todayCell(
  person: Person,
  world: World,
  stand: Stand | undefined,
  t: TeamTranslator,
  format: Format,
): TodayCell {
  // The first branch that fits wins: guest, owner, site, then workdays. Somebody with both a site
  // and workdays is therefore shown at the site.
  if (isGuest(person)) return guestToday(person.guest, world, t, format)
  if (person.id === world.workspace.ownerId) {
    const signIn = stand?.devices.office
    // The sign-in at the office device counts only if it is the owner's own. Without a stand, or
    // with somebody else signed in, nothing is claimed.
    return signIn?.person === person.id
      ? { s: 'ok', text: t('todayOffice', { time: format.time(signIn.signedInAt) }) }
      : { s: 'none', text: t('todayNothing') }
  }
  if (person.site) return siteToday(person, person.site, world, stand, t)
  if (!person.workdays?.length) return { s: 'none', text: t('todayNothing') }
  const days = workdaysText(person, t, format)
  // Only the first standing cover is told here; coverCell lists them all.
  const [cover] = standingCovers(world, person.id)
  if (!cover) return { s: 'none', text: t('todayWorkdays', { days }) }
  const reason = cover.reason && format.text(cover.reason)
  const away = t('todayWorkdaysAbsent', { days, reason, from: format.date(cover.start), to: format.date(cover.end) })
  // A cover without a reason leaves a gap in the sentence, so runs of spaces shrink to one.
  return { s: 'none', text: away.replace(/ {2,}/g, ' ') }
}

function guestToday({ revoked }: GuestData, world: World, t: TeamTranslator, format: Format): TodayCell {
  if (revoked) return { s: 'stop', text: t('todayRevoked', { date: format.date(stampDate(revoked)) }) }
  const read = handedOverMonths(world).find(({ handedOver }) => handedOver.opened.length > 0)
  // The last entry counts as the latest reading, which relies on openings being kept in order of
  // time.
  const at = read?.handedOver.opened.at(-1)
  if (!read || !at) return { s: 'none', text: t('todayReadNone') }
  const month = format.monthName(read.id)
  return { s: 'none', text: t('todayRead', { month, date: format.date(stampDate(at)) }) }
}

function siteToday(
  person: Person,
  site: NonNullable<Person['site']>,
  world: World,
  stand: Stand | undefined,
  t: TeamTranslator,
): TodayCell {
  const customer = world.customers.get(world.jobs.get(site.jobId)?.customerId)?.name
  // Only the first colleague is named, and this comes before the check for waiting photos, so
  // those are told only for somebody without a colleague there.
  const [colleague] = site.with ?? []
  if (colleague)
    return { s: 'ok', text: t('todaySiteWith', { name: firstName(world.people.get(colleague)), customer }) }
  return waitingPhotos(stand, person.id).length > 0
    ? { s: 'wait', text: t('todaySiteWaiting', { customer }) }
    : { s: 'ok', text: t('todaySite', { customer }) }
}

/** Who stands in for somebody, if that is arranged. */
export function coverCell(person: Person, world: World, t: TeamTranslator, format: Format): string | undefined {
  if (isGuest(person)) return person.guest.organisation
  const nameOf = (id: string) => world.people.get(id)?.name
  const today = stampDate(world.now)
  const covers = standingCovers(world, person.id).map(({ to, start, accepted }) => {
    const name = nameOf(to)
    if (!accepted) return t('coverWaiting', { name })
    // Civil dates compare as text in calendar order. With today at 2026-10-05, a start on
    // 2026-10-06 reads "from", while a start on the day itself already reads "since".
    return t(start > today ? 'coverFrom' : 'coverSince', { name, day: dayWord(start, today, t, format) })
  })
  // Two covers that give the same words, such as the same name and day, are told once.
  if (covers.length > 0) return [...new Set(covers)].join('; ')
  // The standing arrangement is used only when no dated cover is found.
  if (person.cover) return t('coverStanding', { name: nameOf(person.cover) })
  return person.id === world.workspace.ownerId ? t('coverNobodyClose') : undefined
}

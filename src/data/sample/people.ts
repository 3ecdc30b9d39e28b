/*
 * Describes the people of the firm and their outside adviser, with what each may do, who stands in
 * for whom and which devices they use. The lists refer to one another by person id: covers name
 * two people, devices name one, and a site can name colleagues. Offers use the same ids in their
 * trail, so an id cannot be changed in one place alone.
 */
import { type Cover, type Device, type Invitation, noRights, type Person } from '../records/people'
import { text3 } from '../values/text3'
import { names } from './names'

/**
 * Except for the owner, rights start from noRights and then switch on single ones. The spread must
 * come first, or it would reset the granted rights. The owner's seven rights are spelled out, so a
 * newly added right needs its own line there. The adviser is marked as a guest and may only read
 * the package.
 */
export const samplePeople: readonly Person[] = [
  {
    id: 'p-ea',
    name: names.owner,
    initials: 'EA',
    role: 'owner',
    title: text3('Elektromeisterin', 'Master electrician', 'Elektrik ustası'),
    rights: {
      send: true,
      issue: true,
      match: true,
      seeMargins: true,
      closeMonth: true,
      capture: true,
      readPackage: true,
    },
  },
  {
    id: 'p-jb',
    name: 'Jonas Behrens',
    initials: 'JB',
    role: 'journeyman',
    title: text3('Geselle', 'Journeyman', 'Kalfa'),
    rights: { ...noRights, send: true, capture: true },
    since: '2023',
    site: { jobId: 'j-wallbox' },
    cover: 'p-ea',
  },
  {
    id: 'p-mk',
    name: 'Mats Köster',
    initials: 'MK',
    role: 'trainee',
    title: text3('Auszubildender', 'Apprentice', 'Çırak'),
    rights: { ...noRights, capture: true },
    since: '2025-08',
    site: { jobId: 'j-wallbox', with: ['p-jb'] },
  },
  {
    id: 'p-rv',
    name: 'Rieke Vogt',
    initials: 'RV',
    role: 'office',
    title: text3('Büro', 'Office', 'Ofis'),
    rights: { ...noRights, send: true, issue: true, match: true, capture: true, readPackage: true },
    since: '2022',
    hoursPerWeek: 8,
    workdays: [2, 4],
  },
  {
    id: 'p-kl',
    name: names.adviser,
    initials: 'KL',
    role: 'adviser',
    title: text3('Steuerberaterin', 'Tax adviser', 'Mali müşavir'),
    rights: { ...noRights, readPackage: true },
    guest: { organisation: 'Steuerberatung Lenz', since: '2026-01-12' },
    email: 'lenz@steuerberatung-lenz.example',
  },
]

/**
 * The id is made of the absent person's initials and the start date, so moving the start means
 * changing the id too. Acceptance follows 17 minutes after preparation.
 */
export const sampleCovers: readonly Cover[] = [
  {
    id: 'cv-rv-2026-10-07',
    from: 'p-rv',
    to: 'p-ea',
    start: '2026-10-07',
    end: '2026-10-16',
    items: ['reminders', 'receipts', 'adviser'],
    prepared: '2026-10-02T15:48',
    reason: text3('Urlaub', 'Holiday', 'İzin'),
    accepted: { by: 'p-ea', at: '2026-10-02T16:05' },
  },
]

/**
 * Empty on purpose of the type: readers still get a list to loop over, with no entries.
 */
export const sampleInvitations: readonly Invitation[] = []

/**
 * One person may have several entries, as the owner does with a computer and a phone, so look
 * devices up by id rather than by person. The adviser has none.
 */
export const sampleDevices: readonly Device[] = [
  {
    id: 'dv-ea-computer',
    kind: 'computer',
    name: text3('Computer im Büro', 'Computer in the office', 'Ofisteki bilgisayar'),
    person: 'p-ea',
    pairedOn: '2026-02-14',
    lastAt: '2026-10-05T08:41',
    state: 'signedIn',
  },
  {
    id: 'dv-ea-phone',
    kind: 'phone',
    name: text3('Telefon von Elif', 'Elif’s phone', 'Elif’in telefonu'),
    person: 'p-ea',
    pairedOn: '2026-02-14',
    lastAt: '2026-10-05T09:06',
    state: 'signedIn',
  },
  {
    id: 'dv-jb-phone',
    kind: 'phone',
    name: text3('Telefon von Jonas', 'Jonas’s phone', 'Jonas’ın telefonu'),
    person: 'p-jb',
    pairedOn: '2026-02-14',
    lastAt: '2026-10-05T08:20',
    state: 'signedIn',
  },
  {
    id: 'dv-mk-phone',
    kind: 'phone',
    name: text3('Telefon von Mats', 'Mats’s phone', 'Mats’ın telefonu'),
    person: 'p-mk',
    pairedOn: '2026-09-01',
    lastAt: '2026-10-05T07:55',
    state: 'signedIn',
  },
  {
    id: 'dv-rv-computer',
    kind: 'computer',
    name: text3('Computer von Rieke', 'Rieke’s computer', 'Rieke’nin bilgisayarı'),
    person: 'p-rv',
    pairedOn: '2026-03-03',
    lastAt: '2026-10-01T16:10',
    state: 'signedIn',
  },
]

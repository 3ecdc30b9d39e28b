/*
 * Lists the places of the two rails as plain data: which screen, which icon, which word and which
 * count. The words and counts are only keys here; the code that renders a rail looks them up. The
 * order of the arrays is the order of the entries.
 */
import type { IconName } from '@kavold/ui'
import type { ScreenId } from '../browser/place'
import type { NavCounts } from '../data/views/day/nav-counts'
import type { shellEn } from './shell.i18n.en'

/**
 * Ties each `word` to a key of the English dictionary, so a misspelt one fails the type check. The
 * import is for types only and loads nothing at run time.
 */
type ShellWord = keyof typeof shellEn

export interface RailPlace {
  /** Also the path. */
  readonly id: ScreenId
  readonly icon: IconName
  readonly word: ShellWord
  /** What the entry counts; `messages` are the assistant's open ones. */
  readonly count?: Exclude<keyof NavCounts, 'monthId'> | 'messages'
  /** The count informs; nothing waits. */
  readonly calm?: true
  /**
   * Set on the entry that opens a new group, not on the one that closes the group before it.
   */
  readonly sepBefore?: true
}

/** The areas of the daily work, in the order of the money and then of the people. */
export const workPlaces: readonly RailPlace[] = [
  { id: 'start', icon: 'home', word: 'start' },
  { id: 'vorgaenge', icon: 'tcard', word: 'jobs', count: 'jobs', calm: true },
  { id: 'angebote', icon: 'offer', word: 'offers', count: 'offers', calm: true },
  { id: 'rechnungen', icon: 'invoice', word: 'invoices', count: 'invoices' },
  { id: 'zahlungen', icon: 'bank', word: 'payments', count: 'payments' },
  { id: 'belege', icon: 'receipt', word: 'receipts', count: 'receipts' },
  { id: 'monat', icon: 'ledger', word: 'month', count: 'month', calm: true },
  { id: 'kunden', icon: 'users', word: 'customers', sepBefore: true },
  { id: 'leistungen', icon: 'list', word: 'services' },
  { id: 'mappe', icon: 'folder', word: 'papers', count: 'papers' },
  { id: 'gespraeche', icon: 'chat', word: 'talk', sepBefore: true },
  { id: 'tuvi', icon: 'tuvi', word: 'tuvi', count: 'messages' },
]

/**
 * Has the same shape as the work places so that the same mapping serves both, but no entry names a
 * count.
 */
export const settingsPlaces: readonly RailPlace[] = [
  { id: 'vorlagen', icon: 'file', word: 'setLetterhead' },
  { id: 'einrichten', icon: 'template', word: 'setTemplate' },
  { id: 'team', icon: 'users', word: 'setTeam' },
  { id: 'profil', icon: 'globe', word: 'setProfile' },
  { id: 'pruefhilfe', icon: 'tuvi', word: 'setChecks' },
  { id: 'hinweise-einstellungen', icon: 'bell', word: 'setHints' },
  { id: 'verbindungen', icon: 'plug', word: 'setConnections' },
  { id: 'abo', icon: 'card', word: 'setAccount' },
]

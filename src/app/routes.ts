/*
 * Lists the screens of the app as plain data, from which the router builds its routes. The router
 * picks entries by shell, turns the id into a path, and passes nav and parent on as static data of
 * the route. Small helpers fill in these two for the usual cases. The code of a screen is imported
 * only when its load function is called, so reading the table fetches no screen.
 */
import type { ComponentType } from 'react'
import type { ScreenId, ShellName } from '../browser/place'

/** One screen of the app. Its id is its path, and the key of its title. */
export interface RouteEntry {
  /**
   * Has to be unique across the whole table, not just within a shell. The desks add nothing to the
   * address, so 'angebot' in the office is `/angebot`, and a second entry with that id would claim
   * the same path.
   */
  readonly id: ScreenId
  /**
   * Decides where the route hangs: 'office' and 'settings' under a desk that stays while its
   * screens change, the others directly under the root. A new shell must also be named where the
   * router builds its tree, else its screens get no route.
   */
  readonly shell: ShellName
  /** The area of the app that the screen belongs to. */
  readonly group: 'parvi' | 'zusammen' | 'telefon' | 'kundschaft' | 'einrichten' | 'zustaende' | 'bausteine'
  /** The entry of the rail that stands for the screen; of the phone's bar, where that isn't its own. */
  readonly nav?: ScreenId
  /** The screen or area under which it is reached. */
  readonly parent?: ScreenId | 'settings'
  /**
   * A function and not a promise, so that the import starts when the router asks for it. The
   * screen has to be the default export of its module, because the router names no other.
   */
  readonly load: () => Promise<{ readonly default: ComponentType }>
}

type Place = Pick<RouteEntry, 'nav' | 'parent'>

/**
 * An entry without a place, such as 'runde', has no nav and no parent, and the router passes both
 * on as undefined.
 */
const route = (
  id: ScreenId,
  shell: ShellName,
  group: RouteEntry['group'],
  load: RouteEntry['load'],
  place: Place = {},
): RouteEntry => ({ id, shell, group, load, ...place })

/**
 * For a screen opened from a list: under('angebote') gives 'angebot' the list as both its rail
 * entry and its parent.
 */
const under = (list: ScreenId): Place => ({ nav: list, parent: list })
/**
 * Here the two differ: inSettings('team') gives nav 'team' and parent 'settings', which is an area
 * and not a screen.
 */
const inSettings = (nav: ScreenId): Place => ({ nav, parent: 'settings' })

/**
 * Each import spells out its path, since a bundler can split off a screen only if it can read the
 * path in the source.
 */
export const routeTable: readonly RouteEntry[] = [
  route('start', 'office', 'parvi', () => import('../screens/start/Start'), { nav: 'start' }),
  route('vorgaenge', 'office', 'parvi', () => import('../screens/vorgaenge/Vorgaenge'), { nav: 'vorgaenge' }),
  route('angebote', 'office', 'parvi', () => import('../screens/angebote/Angebote'), { nav: 'angebote' }),
  route('angebot', 'office', 'parvi', () => import('../screens/angebot/Angebot'), under('angebote')),
  route('rechnungen', 'office', 'parvi', () => import('../screens/rechnungen/Rechnungen'), { nav: 'rechnungen' }),
  route('rechnung', 'office', 'parvi', () => import('../screens/rechnung/Rechnung'), under('rechnungen')),
  route('zahlungen', 'office', 'parvi', () => import('../screens/zahlungen/Zahlungen'), { nav: 'zahlungen' }),
  route('belege', 'office', 'parvi', () => import('../screens/belege/Belege'), { nav: 'belege' }),
  route('monat', 'office', 'parvi', () => import('../screens/monat/Monat'), { nav: 'monat' }),
  route('runde', 'focus', 'parvi', () => import('../screens/runde/Runde')),
  route('auswertung', 'office', 'parvi', () => import('../screens/auswertung/Auswertung'), { parent: 'start' }),
  route('kunden', 'office', 'parvi', () => import('../screens/kunden/Kunden'), { nav: 'kunden' }),
  route('leistungen', 'office', 'parvi', () => import('../screens/leistungen/Leistungen'), { nav: 'leistungen' }),
  route('mappe', 'office', 'parvi', () => import('../screens/mappe/Mappe'), { nav: 'mappe' }),
  route('gespraeche', 'office', 'zusammen', () => import('../screens/gespraeche/Gespraeche'), { nav: 'gespraeche' }),
  route('ruf', 'office', 'zusammen', () => import('../screens/ruf/Ruf'), under('gespraeche')),
  route('tuvi', 'office', 'zusammen', () => import('../screens/tuvi/TuviScreen'), { nav: 'tuvi' }),
  route('team', 'settings', 'zusammen', () => import('../screens/team/Team'), inSettings('team')),
  route(
    'verbindungen',
    'settings',
    'zusammen',
    () => import('../screens/verbindungen/Verbindungen'),
    inSettings('verbindungen'),
  ),
  route('heute-mobil', 'field', 'telefon', () => import('../screens/heute-mobil/HeuteMobil')),
  route('angebot-mobil', 'field', 'telefon', () => import('../screens/angebot-mobil/AngebotMobil')),
  route('beleg-mobil', 'field', 'telefon', () => import('../screens/beleg-mobil/BelegMobil')),
  route('tuvi-mobil', 'field', 'telefon', () => import('../screens/tuvi-mobil/TuviMobil')),
  route('bestaetigung', 'public', 'kundschaft', () => import('../screens/bestaetigung/Bestaetigung')),
  route('rechnungsseite', 'public', 'kundschaft', () => import('../screens/rechnungsseite/Rechnungsseite')),
  route('profilseite', 'public', 'kundschaft', () => import('../screens/profilseite/Profilseite')),
  route('einrichten', 'plain', 'einrichten', () => import('../screens/einrichten/Einrichten')),
  route('vorlagen', 'settings', 'einrichten', () => import('../screens/vorlagen/Vorlagen'), inSettings('vorlagen')),
  route('profil', 'settings', 'einrichten', () => import('../screens/profil/Profil'), inSettings('profil')),
  route(
    'pruefhilfe',
    'settings',
    'einrichten',
    () => import('../screens/pruefhilfe/Pruefhilfe'),
    inSettings('pruefhilfe'),
  ),
  route(
    'hinweise-einstellungen',
    'settings',
    'einrichten',
    () => import('../screens/hinweise-einstellungen/HinweiseEinstellungen'),
    inSettings('hinweise-einstellungen'),
  ),
  route('abo', 'settings', 'einrichten', () => import('../screens/abo/Abo'), inSettings('abo')),
  route('laden', 'office', 'zustaende', () => import('../screens/laden/Laden'), under('rechnungen')),
  route('leer', 'office', 'zustaende', () => import('../screens/leer/Leer'), under('angebote')),
  route('fehler', 'office', 'zustaende', () => import('../screens/fehler/Fehler'), under('monat')),
  route('offline', 'field', 'zustaende', () => import('../screens/offline/Offline'), { nav: 'beleg-mobil' }),
  route('teilweise', 'office', 'zustaende', () => import('../screens/teilweise/Teilweise'), under('zahlungen')),
  route('konflikt', 'office', 'zustaende', () => import('../screens/konflikt/Konflikt'), under('angebote')),
  route('bausteine', 'plain', 'bausteine', () => import('../screens/bausteine/GalleryScreen')),
]

/**
 * Holds bare ids without a slash, as 'start'. Typed by string, so that any piece of text can be
 * looked up without a cast first.
 */
export const routeIds: ReadonlySet<string> = new Set(routeTable.map((route) => route.id))

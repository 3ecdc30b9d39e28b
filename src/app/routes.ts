import type { ComponentType } from 'react'
import type { ScreenId, ShellName } from '../browser/place'

/** One screen of the app. Its id is its path, and the key of its title. */
export interface RouteEntry {
  readonly id: ScreenId
  readonly shell: ShellName
  /** The area of the app that the screen belongs to. */
  readonly group: 'parvi' | 'zusammen' | 'telefon' | 'kundschaft' | 'einrichten' | 'zustaende' | 'bausteine'
  /** The entry of the rail that stands for the screen; of the phone's bar, where that isn't its own. */
  readonly nav?: ScreenId
  /** The screen or area under which it is reached. */
  readonly parent?: ScreenId | 'settings'
  readonly load: () => Promise<{ readonly default: ComponentType }>
}

export const routeTable = [
  { id: 'start', shell: 'office', group: 'parvi', nav: 'start', load: () => import('../screens/start/Start') },
  {
    id: 'vorgaenge',
    shell: 'office',
    group: 'parvi',
    nav: 'vorgaenge',
    load: () => import('../screens/vorgaenge/Vorgaenge'),
  },
  {
    id: 'angebote',
    shell: 'office',
    group: 'parvi',
    nav: 'angebote',
    load: () => import('../screens/angebote/Angebote'),
  },
  {
    id: 'angebot',
    shell: 'office',
    group: 'parvi',
    nav: 'angebote',
    parent: 'angebote',
    load: () => import('../screens/angebot/Angebot'),
  },
  {
    id: 'rechnungen',
    shell: 'office',
    group: 'parvi',
    nav: 'rechnungen',
    load: () => import('../screens/rechnungen/Rechnungen'),
  },
  {
    id: 'rechnung',
    shell: 'office',
    group: 'parvi',
    nav: 'rechnungen',
    parent: 'rechnungen',
    load: () => import('../screens/rechnung/Rechnung'),
  },
  {
    id: 'zahlungen',
    shell: 'office',
    group: 'parvi',
    nav: 'zahlungen',
    load: () => import('../screens/zahlungen/Zahlungen'),
  },
  { id: 'belege', shell: 'office', group: 'parvi', nav: 'belege', load: () => import('../screens/belege/Belege') },
  { id: 'monat', shell: 'office', group: 'parvi', nav: 'monat', load: () => import('../screens/monat/Monat') },
  { id: 'runde', shell: 'focus', group: 'parvi', load: () => import('../screens/runde/Runde') },
  {
    id: 'auswertung',
    shell: 'office',
    group: 'parvi',
    parent: 'start',
    load: () => import('../screens/auswertung/Auswertung'),
  },
  { id: 'kunden', shell: 'office', group: 'parvi', nav: 'kunden', load: () => import('../screens/kunden/Kunden') },
  {
    id: 'leistungen',
    shell: 'office',
    group: 'parvi',
    nav: 'leistungen',
    load: () => import('../screens/leistungen/Leistungen'),
  },
  { id: 'mappe', shell: 'office', group: 'parvi', nav: 'mappe', load: () => import('../screens/mappe/Mappe') },
  {
    id: 'gespraeche',
    shell: 'office',
    group: 'zusammen',
    nav: 'gespraeche',
    load: () => import('../screens/gespraeche/Gespraeche'),
  },
  {
    id: 'ruf',
    shell: 'office',
    group: 'zusammen',
    nav: 'gespraeche',
    parent: 'gespraeche',
    load: () => import('../screens/ruf/Ruf'),
  },
  { id: 'tuvi', shell: 'office', group: 'zusammen', nav: 'tuvi', load: () => import('../screens/tuvi/TuviScreen') },
  {
    id: 'team',
    shell: 'settings',
    group: 'zusammen',
    nav: 'team',
    parent: 'settings',
    load: () => import('../screens/team/Team'),
  },
  {
    id: 'verbindungen',
    shell: 'settings',
    group: 'zusammen',
    nav: 'verbindungen',
    parent: 'settings',
    load: () => import('../screens/verbindungen/Verbindungen'),
  },
  { id: 'heute-mobil', shell: 'field', group: 'telefon', load: () => import('../screens/heute-mobil/HeuteMobil') },
  {
    id: 'angebot-mobil',
    shell: 'field',
    group: 'telefon',
    load: () => import('../screens/angebot-mobil/AngebotMobil'),
  },
  { id: 'beleg-mobil', shell: 'field', group: 'telefon', load: () => import('../screens/beleg-mobil/BelegMobil') },
  { id: 'tuvi-mobil', shell: 'field', group: 'telefon', load: () => import('../screens/tuvi-mobil/TuviMobil') },
  {
    id: 'bestaetigung',
    shell: 'public',
    group: 'kundschaft',
    load: () => import('../screens/bestaetigung/Bestaetigung'),
  },
  {
    id: 'rechnungsseite',
    shell: 'public',
    group: 'kundschaft',
    load: () => import('../screens/rechnungsseite/Rechnungsseite'),
  },
  { id: 'profilseite', shell: 'public', group: 'kundschaft', load: () => import('../screens/profilseite/Profilseite') },
  { id: 'einrichten', shell: 'plain', group: 'einrichten', load: () => import('../screens/einrichten/Einrichten') },
  {
    id: 'vorlagen',
    shell: 'settings',
    group: 'einrichten',
    nav: 'vorlagen',
    parent: 'settings',
    load: () => import('../screens/vorlagen/Vorlagen'),
  },
  {
    id: 'profil',
    shell: 'settings',
    group: 'einrichten',
    nav: 'profil',
    parent: 'settings',
    load: () => import('../screens/profil/Profil'),
  },
  {
    id: 'pruefhilfe',
    shell: 'settings',
    group: 'einrichten',
    nav: 'pruefhilfe',
    parent: 'settings',
    load: () => import('../screens/pruefhilfe/Pruefhilfe'),
  },
  {
    id: 'hinweise-einstellungen',
    shell: 'settings',
    group: 'einrichten',
    nav: 'hinweise-einstellungen',
    parent: 'settings',
    load: () => import('../screens/hinweise-einstellungen/HinweiseEinstellungen'),
  },
  {
    id: 'abo',
    shell: 'settings',
    group: 'einrichten',
    nav: 'abo',
    parent: 'settings',
    load: () => import('../screens/abo/Abo'),
  },
  {
    id: 'laden',
    shell: 'office',
    group: 'zustaende',
    nav: 'rechnungen',
    parent: 'rechnungen',
    load: () => import('../screens/laden/Laden'),
  },
  {
    id: 'leer',
    shell: 'office',
    group: 'zustaende',
    nav: 'angebote',
    parent: 'angebote',
    load: () => import('../screens/leer/Leer'),
  },
  {
    id: 'fehler',
    shell: 'office',
    group: 'zustaende',
    nav: 'monat',
    parent: 'monat',
    load: () => import('../screens/fehler/Fehler'),
  },
  {
    id: 'offline',
    shell: 'field',
    group: 'zustaende',
    nav: 'beleg-mobil',
    load: () => import('../screens/offline/Offline'),
  },
  {
    id: 'teilweise',
    shell: 'office',
    group: 'zustaende',
    nav: 'zahlungen',
    parent: 'zahlungen',
    load: () => import('../screens/teilweise/Teilweise'),
  },
  {
    id: 'konflikt',
    shell: 'office',
    group: 'zustaende',
    nav: 'angebote',
    parent: 'angebote',
    load: () => import('../screens/konflikt/Konflikt'),
  },
  { id: 'bausteine', shell: 'plain', group: 'bausteine', load: () => import('../screens/bausteine/GalleryScreen') },
] as const satisfies readonly RouteEntry[]

export const routeIds: ReadonlySet<string> = new Set(routeTable.map((route) => route.id))

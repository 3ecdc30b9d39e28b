import type { ScreenId } from '../browser/place'

/** The areas that are empty in a new workspace, and where the first step of each begins. */
export const emptyAreaTarget = {
  offers: '/angebot',
  invoices: '/rechnung',
  payments: '/verbindungen',
  receipts: '/beleg-mobil',
  month: '/angebot',
  customers: '/kunden',
  services: '/einrichten',
  papers: '/mappe',
  talk: '/angebote',
  tuvi: '/pruefhilfe',
  today: '/angebot-mobil',
  round: '/start',
} as const
type EmptyArea = keyof typeof emptyAreaTarget

const areaOfScreen: Readonly<Partial<Record<ScreenId, EmptyArea>>> = {
  start: 'offers',
  vorgaenge: 'offers',
  angebote: 'offers',
  angebot: 'offers',
  'angebot-mobil': 'offers',
  rechnungen: 'invoices',
  rechnung: 'invoices',
  zahlungen: 'payments',
  belege: 'receipts',
  'beleg-mobil': 'receipts',
  monat: 'month',
  auswertung: 'month',
  kunden: 'customers',
  leistungen: 'services',
  mappe: 'papers',
  gespraeche: 'talk',
  ruf: 'talk',
  tuvi: 'tuvi',
  'tuvi-mobil': 'tuvi',
  'heute-mobil': 'today',
  runde: 'round',
}

/** Settings and public pages have none: they look the same in a new workspace. */
export const emptyArea = (screen: ScreenId): EmptyArea | undefined => areaOfScreen[screen]

/*
 * Holds one complete sample profile as constant data: a catalogue of services and areas, a draft,
 * a live version, answer counts and past inquiries. The draft is built first and then spread into
 * the live version, so the two agree except where the live version sets a value of its own. Both
 * pick services and areas by id, while the titles and names for those ids stand only in the
 * catalogue. Inquiries point by id to customers, and on to a job or an offer kept elsewhere in the
 * sample data.
 */
import type { Profile, ProfileDraft } from '../records/profile'
import { text3 } from '../values/text3'
import { names } from './names'
import { sampleWords } from './words'

/**
 * Stands before the profile because it is used there twice, as `draft` and as the base of `live`;
 * a change here therefore shows up in both unless `live` overrides the key. The lists choose six
 * of the eight catalogue services, leaving out `sv-stoerung` and `sv-pv`, and six of the eight
 * areas, leaving out `ar-mitte` and `ar-wedel`. An id added here needs a catalogue entry, since
 * the sample test fails on id-like texts that no record carries. Texts given to `text3` keep the
 * order German, English, Turkish.
 */
const draft: ProfileDraft = {
  line: sampleWords.tagline,
  about: text3(
    'Wir erneuern Verteilungen, stellen Treppenhäuser auf LED um und montieren Wallboxen. Ein Team von vier Leuten, mit einem Angebot vor der Arbeit und einem Protokoll danach.',
    'We renew distribution boards, convert stairwells to LED and install wallboxes. A team of four, with an offer before the work and a report after it.',
    'Dağıtım panolarını yeniler, merdiven boşluklarını LED’e dönüştürür ve wallbox kurarız. Dört kişilik bir ekip: işten önce teklif, işten sonra rapor.',
  ),
  hours: text3(
    'Montag bis Donnerstag 8 bis 16 Uhr, Freitag 8 bis 13 Uhr',
    'Monday to Thursday 8 am to 4 pm, Friday 8 am to 1 pm',
    'Pazartesi - perşembe 08:00 - 16:00, cuma 08:00 - 13:00',
  ),
  services: ['sv-verteilung', 'sv-treppenhaus', 'sv-wallbox', 'sv-notlicht', 'sv-pruefung', 'sv-netzwerk'],
  areas: ['ar-altona', 'ar-ottensen', 'ar-bahren', 'ar-stpauli', 'ar-schanze', 'ar-eimsbuettel'],
  showRate: false,
  showAnswer: true,
  phone: names.phone,
  form: { place: true, photos: true, callback: true, date: false },
}

/**
 * In `live` the spread has to come first, so that the later `hours` wins: Friday ends at 14:00
 * there and at 13:00 in the draft. That gap gives the comparison of draft and live something to
 * find, and the sample test expects exactly two changes. The spread is shallow, so `about`,
 * `services`, `areas` and `form` are the same objects in both versions, and changing one in place
 * would change the other. Inquiries run from newest to oldest, and each carries either a `jobId`
 * or an `offerId`, not both.
 */
export const sampleProfile: Profile = {
  slug: 'muster-elektro',
  since: 2015,
  catalogue: {
    services: [
      {
        id: 'sv-verteilung',
        icon: 'bolt',
        title: text3(
          'Unterverteilungen und Zählerschränke',
          'Sub-distribution boards and meter cabinets',
          'Tali dağıtım panoları ve sayaç dolapları',
        ),
        line: text3('erneuern, erweitern, beschriften', 'renew, extend, label', 'yenileme, genişletme, etiketleme'),
      },
      {
        id: 'sv-treppenhaus',
        icon: 'sun',
        title: text3('Treppenhausbeleuchtung auf LED', 'LED stairwell lighting', 'LED merdiven aydınlatması'),
        line: text3(
          'mit Bewegungsmeldern, je Etage eingestellt',
          'with motion sensors, set for each floor',
          'hareket sensörlü, kat kat ayarlanır',
        ),
      },
      {
        id: 'sv-wallbox',
        icon: 'plug',
        title: text3('Wallboxen 11 kW', 'Wallboxes 11 kW', 'Wallbox 11 kW'),
        line: text3(
          'liefern, anschließen, beim Netzbetreiber anmelden',
          'supply, connect, register with the grid operator',
          'temin, bağlantı, şebeke işletmecisine bildirim',
        ),
      },
      {
        id: 'sv-notlicht',
        icon: 'shield',
        title: text3('Notbeleuchtung', 'Emergency lighting', 'Acil aydınlatma'),
        line: text3('prüfen und instand setzen', 'inspect and repair', 'kontrol ve onarım'),
      },
      {
        id: 'sv-pruefung',
        icon: 'checklist',
        title: sampleWords.inspection,
        line: text3(
          'Messung und Dokumentation für Ihre Unterlagen',
          'measurement and documentation for your records',
          'kayıtlarınız için ölçüm ve belgeleme',
        ),
      },
      {
        id: 'sv-netzwerk',
        icon: 'server',
        title: text3('Netzwerk und Datendosen', 'Network and data sockets', 'Ağ ve veri prizleri'),
        line: text3(
          'in Büros, Praxen und Läden',
          'in offices, practices and shops',
          'ofislerde, muayenehanelerde ve mağazalarda',
        ),
      },
      {
        id: 'sv-stoerung',
        icon: 'wrench',
        title: text3('Störungsdienst an Werktagen', 'Fault service on working days', 'İş günlerinde arıza servisi'),
        line: text3('schnelle Hilfe bei einem Ausfall', 'quick help in case of a failure', 'kesintide hızlı yardım'),
      },
      {
        id: 'sv-pv',
        icon: 'leaf',
        title: text3('Photovoltaik', 'Photovoltaics', 'Fotovoltaik'),
        line: text3('Anschluss und Zähler', 'connection and meter', 'bağlantı ve sayaç'),
      },
    ],
    areas: [
      { id: 'ar-altona', name: 'Altona' },
      { id: 'ar-ottensen', name: 'Ottensen' },
      { id: 'ar-bahren', name: 'Bahrenfeld' },
      { id: 'ar-stpauli', name: 'St. Pauli' },
      { id: 'ar-schanze', name: 'Sternschanze' },
      { id: 'ar-eimsbuettel', name: 'Eimsbüttel' },
      { id: 'ar-mitte', name: 'Hamburg-Mitte' },
      { id: 'ar-wedel', name: 'Wedel und Umgebung' },
    ],
  },
  draft,
  live: {
    ...draft,
    hours: text3(
      'Montag bis Donnerstag 8 bis 16 Uhr, Freitag 8 bis 14 Uhr',
      'Monday to Thursday 8 am to 4 pm, Friday 8 am to 2 pm',
      'Pazartesi - perşembe 08:00 - 16:00, cuma 08:00 - 14:00',
    ),
    papers: ['pp-haft', 'pp-meister', 'pp-rolle'],
    at: '2026-10-03T10:20',
    by: 'p-ea',
  },
  answers: { sameDay: 17, of: 20 },
  inquiries: [
    {
      id: 'pq-kita',
      on: '2026-10-03',
      customerId: 'c-kita',
      text: text3(
        'In der Turnhalle flackert das Licht.',
        'The light in the gym flickers.',
        'Spor salonunda ışık titriyor.',
      ),
      jobId: 'j-kita-licht',
    },
    {
      id: 'pq-law',
      on: '2026-09-14',
      customerId: 'c-law',
      text: text3(
        'Netzwerkdosen in der Kanzlei.',
        'Network sockets in the law office.',
        'Hukuk bürosunda ağ prizleri.',
      ),
      offerId: 'an-0027',
    },
    {
      id: 'pq-family',
      on: '2026-09-08',
      customerId: 'c-family',
      text: text3('Wallbox für die Garage.', 'Wallbox for the garage.', 'Garaj için wallbox.'),
      offerId: 'an-0029',
    },
  ],
}

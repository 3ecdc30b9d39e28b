/*
 * Provides the price items, the recurring invoices and a supplier's price list with new costs.
 * Most items go through priced, which turns a price, a cost and an optional start date into an
 * item with a single history entry. Items that need more spread that result and then add or
 * replace fields. The other two lists point back at the items by id, as do the document lines, so
 * an item's id must stay the same wherever it is mentioned.
 */
import type { PriceItem, PriceItemKind, RecurringInvoice, SupplierPriceList } from '../records/price-book'
import { type Text3, text3 } from '../values/text3'
import { names } from './names'
import { sampleWords } from './words'

/** An item at one price since a day, with the regular VAT. */
const priced = (
  id: string,
  kind: PriceItemKind,
  unit: string,
  name: Text3,
  note: Text3,
  [cents, costCents, from = '2026-01-01']: readonly [cents: number, costCents: number, from?: string],
): PriceItem => ({
  id,
  kind,
  name,
  note,
  unit,
  priceCents: cents,
  vatBp: 1900,
  costCents,
  history: [{ cents, from }],
})

/**
 * Spread into the six items whose cost comes from the supplier's list, so that they share one
 * date. These are the same six items that samplePriceList reports as changed. The as const keeps
 * 'list' as a literal type.
 */
const listCost = { costSource: { kind: 'list', on: '2026-09-12' } } as const

/**
 * Amounts are in cents, price first and cost second. The line helpers repeat the price and cost of
 * five of these items as plain numbers, for instance 6800 and 4400 for 'pi-meister', so a change
 * here must be made there too. The journeyman hour replaces its history after the spread: 5400,
 * then 5600, then 5800 from 2027, while priceCents stays at the current 5600. The day rate equals
 * eight of those hours, 8 × 5600 = 44800. The expense item is written out because priced demands
 * numbers, whereas its price and cost are null and its history is empty.
 */
export const samplePriceBook: readonly PriceItem[] = [
  priced(
    'pi-meister',
    'hour',
    'hour',
    text3('Meisterstunde', 'Master hour', 'Usta saati'),
    text3(
      'Arbeitszeit der Elektromeisterin',
      'working time of the master electrician',
      'elektrik ustasının çalışma süresi',
    ),
    [6800, 4400],
  ),
  {
    ...priced(
      'pi-geselle',
      'hour',
      'hour',
      text3('Gesellenstunde', 'Journeyman hour', 'Kalfa saati'),
      text3('Arbeitszeit des Gesellen', 'working time of the journeyman', 'kalfanın çalışma süresi'),
      [5600, 3400],
    ),
    history: [
      { cents: 5400, from: '2025-01-01' },
      { cents: 5600, from: '2026-01-01' },
      { cents: 5800, from: '2027-01-01' },
    ],
  },
  priced(
    'pi-tag',
    'day',
    'day',
    text3('Tagessatz vor Ort', 'Day rate on site', 'Yerinde gün ücreti'),
    text3('acht Stunden, eine Person', 'eight hours, one person', 'sekiz saat, bir kişi'),
    [44800, 27200],
  ),
  priced('pi-pruefung', 'flat', 'flat', sampleWords.inspection, sampleWords.inspectionNote, [12000, 6600]),
  {
    ...priced(
      'pi-klein',
      'flat',
      'flat',
      sampleWords.smallMaterials,
      text3('Klemmen, Schrauben, Kabelbinder', 'terminals, screws, cable ties', 'klemensler, vidalar, kablo bağları'),
      [4500, 2800],
    ),
    ...listCost,
  },
  priced(
    'pi-wartung',
    'retainer',
    'month',
    sampleWords.stairwellCare,
    text3(
      'Sichtprüfung, Leuchtmittel, kleine Reparaturen',
      'visual check, lamps, small repairs',
      'gözle kontrol, ampuller, küçük onarımlar',
    ),
    [30000, 17200, '2026-03-01'],
  ),
  priced(
    'pi-bereitschaft',
    'retainer',
    'month',
    sampleWords.callOut,
    text3(
      'werktags bis 20 Uhr erreichbar, Anfahrt inklusive',
      'reachable on weekdays until 8 pm, travel included',
      'iş günlerinde saat 20:00’ye kadar ulaşılabilir, yol dahil',
    ),
    [15000, 6000, '2026-07-01'],
  ),
  {
    ...priced('pi-wallbox', 'article', 'piece', sampleWords.wallbox, sampleWords.supplyMount, [118000, 84200]),
    costSource: { kind: 'receipt', on: '2026-09-28' },
  },
  {
    ...priced(
      'pi-uv',
      'article',
      'piece',
      text3('Unterverteilung, 3-reihig', 'Sub-distribution board, 3 rows', 'Tali dağıtım panosu, 3 sıralı'),
      sampleWords.supplyInstall,
      [48600, 30100],
    ),
    ...listCost,
  },
  {
    ...priced(
      'pi-ueber',
      'article',
      'piece',
      text3('Überspannungsschutz Typ 2', 'Surge protection type 2', 'Aşırı gerilim koruması tip 2'),
      text3('für die Unterverteilung', 'for the sub-distribution board', 'tali dağıtım panosu için'),
      [18900, 11800],
    ),
    ...listCost,
  },
  {
    ...priced(
      'pi-led',
      'article',
      'piece',
      text3('LED-Leuchte für das Treppenhaus', 'LED luminaire for the stairwell', 'Merdiven boşluğu için LED armatür'),
      text3('mit Bewegungsmelder', 'with motion sensor', 'hareket sensörlü'),
      [9600, 5840],
    ),
    ...listCost,
  },
  {
    ...priced(
      'pi-melder',
      'article',
      'piece',
      text3('Bewegungsmelder 360°', 'Motion sensor 360°', 'Hareket sensörü 360°'),
      text3('Deckenmontage, 8 m', 'ceiling mount, 8 m', 'tavana montaj, 8 m'),
      [6400, 3190],
    ),
    ...listCost,
  },
  {
    ...priced(
      'pi-fi',
      'article',
      'piece',
      text3('FI/LS-Schalter 16 A', 'Residual-current circuit breaker 16 A', 'Kaçak akım korumalı otomat 16 A'),
      sampleWords.supplyInstall,
      [4250, 2410],
    ),
    ...listCost,
  },
  priced(
    'pi-anfahrt',
    'trip',
    'trip',
    sampleWords.trip,
    text3('eine Anfahrt je Arbeitstag', 'one trip per working day', 'her iş günü için bir gidiş'),
    [2900, 1150],
  ),
  priced(
    'pi-km',
    'trip',
    'km',
    text3('Kilometer außerhalb der Stadt', 'Kilometres outside the city', 'Şehir dışı kilometre'),
    text3(
      'ab der Stadtgrenze, hin und zurück',
      'from the city limit, there and back',
      'şehir sınırından itibaren, gidiş dönüş',
    ),
    [60, 38],
  ),
  {
    id: 'pi-auslage',
    kind: 'trip',
    name: text3('Auslage nach Beleg', 'Expense as per receipt', 'Gider belgesine göre masraf'),
    note: text3(
      'Parkgebühr, Porto, Material auf Wunsch',
      'parking fee, postage, material on request',
      'otopark ücreti, posta, istek üzerine malzeme',
    ),
    unit: 'receipt',
    priceCents: null,
    vatBp: 1900,
    costCents: null,
    history: [],
  },
]

/**
 * Each record stores its own amounts instead of reading them from the price item: 'rec-notlicht'
 * refers to 'pi-pruefung', priced at 12000, but bills 38000. Gross is net plus 19 percent, so
 * 30000 gives 35700 and 38000 gives 45220; change the two together. The day in nextDraftOn has to
 * match dayOfMonth. For the quarterly record, counting in threes from January 2025 leads to
 * 2027-01-02 as the next date after October 2026. The since date marks the start and need not fall
 * on the draft day.
 */
export const sampleRecurring: readonly RecurringInvoice[] = [
  {
    id: 'rec-wartung',
    customerId: 'c-estate',
    title: sampleWords.stairwellCare,
    priceItemId: 'pi-wartung',
    rhythm: 'monthly',
    dayOfMonth: 10,
    netCents: 30000,
    grossCents: 35700,
    since: '2026-03-01',
    nextDraftOn: '2026-10-10',
  },
  {
    id: 'rec-bereitschaft',
    customerId: 'c-kontor',
    title: sampleWords.callOut,
    priceItemId: 'pi-bereitschaft',
    rhythm: 'monthly',
    dayOfMonth: 1,
    netCents: 15000,
    grossCents: 17850,
    since: '2026-07-01',
    nextDraftOn: '2026-11-01',
  },
  {
    id: 'rec-notlicht',
    customerId: 'c-kontor',
    title: sampleWords.emergencyCare,
    priceItemId: 'pi-pruefung',
    rhythm: 'quarterly',
    dayOfMonth: 2,
    netCents: 38000,
    grossCents: 45220,
    since: '2025-01-02',
    nextDraftOn: '2027-01-02',
  },
]

/**
 * The counts have to cover all rows of the supplier's file: 6 changes + 1 unchanged + 201 without
 * a match + 6 new articles = 214. Each change holds the new cost only; the old one is still in
 * samplePriceBook, so the difference comes from comparing the two. For 'pi-uv' it is 30600 − 30100
 * = 500 cents more, for 'pi-led' 5690 − 5840 = 150 cents less. New articles carry short ids of
 * their own without the 'pi-' prefix, and a cost but no selling price, as they are not items of
 * the price book.
 */
export const samplePriceList: SupplierPriceList = {
  supplier: names.wholesaler,
  file: 'preisliste-2026-10.csv',
  receivedOn: '2026-10-01',
  rows: 214,
  changes: [
    { itemId: 'pi-klein', costCents: 2850 },
    { itemId: 'pi-uv', costCents: 30600 },
    { itemId: 'pi-ueber', costCents: 12150 },
    { itemId: 'pi-led', costCents: 5690 },
    { itemId: 'pi-melder', costCents: 3240 },
    { itemId: 'pi-fi', costCents: 2490 },
  ],
  unchanged: 1,
  noMatch: 201,
  newArticles: [
    {
      id: 'ls3',
      name: text3(
        'Leitungsschutzschalter, 3-polig, C16',
        'Circuit breaker, 3-pole, C16',
        'Sigorta otomatı, 3 kutuplu, C16',
      ),
      note: text3('für den Drehstromkreis', 'for the three-phase circuit', 'trifaze devre için'),
      unit: 'piece',
      costCents: 2240,
    },
    {
      id: 'ws',
      name: text3('Wechselschalter, aufputz', 'Two-way switch, surface-mounted', 'Vaviyen anahtar, sıva üstü'),
      note: text3('weiß, mit Rahmen', 'white, with frame', 'beyaz, çerçeveli'),
      unit: 'piece',
      costCents: 480,
    },
    {
      id: 'nym',
      name: text3('Mantelleitung 3x1,5, 50 m', 'Sheathed cable 3x1.5, 50 m', 'NYM kablo 3x1,5, 50 m'),
      note: text3('Ring mit 50 Metern', 'coil of 50 metres', '50 metrelik kangal'),
      unit: 'piece',
      costCents: 3890,
    },
    {
      id: 'cat6',
      name: text3('Netzwerkdose Cat6a, aufputz', 'Network socket Cat6a, surface-mounted', 'Ağ prizi Cat6a, sıva üstü'),
      note: text3('zwei Anschlüsse', 'two ports', 'iki bağlantılı'),
      unit: 'piece',
      costCents: 940,
    },
    {
      id: 'netzteil',
      name: text3('Hutschienennetzteil 24 V', 'DIN-rail power supply 24 V', 'Ray tipi güç kaynağı 24 V'),
      note: text3('für die Steuerung', 'for the controller', 'kumanda için'),
      unit: 'piece',
      costCents: 5200,
    },
    {
      id: 'kissen',
      name: text3('Brandschutzkissen', 'Fire-stop cushion', 'Yangın durdurucu yastık'),
      note: text3('für Kabeldurchführungen', 'for cable penetrations', 'kablo geçişleri için'),
      unit: 'piece',
      costCents: 1290,
    },
  ],
}

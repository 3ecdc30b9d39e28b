/*
 * Builds the sample invoices, from a draft through open, reminded and paid ones to a cancelled
 * invoice with its replacement. Most entries pass through one builder that fills in what follows
 * from the issue stamp, and a second builder wraps it for invoices with a single flat line. Small
 * helpers make the trail entries and reminders. A reminder is kept twice, in the invoice's
 * reminders and in its trail, and nothing derives one from the other, so both must be edited
 * together. The draft and the cancellation invoice are written out in full.
 */
import type { Invoice, ServicePeriod } from '../records/invoices'
import type { DocumentLine, TrailEntry, TrailFacts } from '../records/lines'
import { draftTitles } from '../records/vocabulary'
import { addDays, type CivilDate, type Stamp, stampDate, stampOf } from '../values/dates'
import { type Text3, text3 } from '../values/text3'
import { inspectionLine, journeymanLine, masterLine, sampleLine, smallMaterialsLine, tripLine } from './lines'
import { names } from './names'
import { sampleWords } from './words'

/**
 * What a caller hands to the issued builder. Customer, contact, title and lines are required and
 * the other invoice fields are optional overrides. id, number and trail are left out because the
 * builder makes them from the number and the stamp, so a caller cannot set them out of step.
 */
type Parts = Pick<Invoice, 'customerId' | 'contactId' | 'title' | 'lines'> &
  Partial<Omit<Invoice, 'id' | 'number' | 'trail'>> & {
    /**
     * Required here although overrides are optional otherwise, because it goes both onto the
     * invoice and into the facts of its issue entry.
     */
    readonly checksum: string
    /** Further facts of the issue entry. */
    readonly issue?: TrailFacts
    /** What happened after the issue. */
    readonly after?: readonly TrailEntry[]
  }

/**
 * A period of one day has the same date at both ends; there is no separate form for it.
 */
const oneDay = (day: CivilDate): ServicePeriod => ({ from: day, to: day })

/** An invoice as it stands after its issue: sent at once, due after 14 days, for work of the same day. */
const issued = (number: string, issuedAt: Stamp, { issue, after = [], ...parts }: Parts): Invoice => {
  // The day is cut from the stamp once and serves the service period, issuedOn and dueOn. For
  // 0147, issued 2026-09-18, the due day becomes 2026-10-02. parts is spread last so that its
  // values win over the defaults: 0147 replaces the service period with two days, 0136 the state
  // with cancelled. issue and after were taken out of parts beforehand, so they reach only the
  // trail. dueOn is computed from the fixed 14, so overriding paymentDays alone would not move it.
  const issuedOn = stampDate(issuedAt)
  return {
    id: `inv-${number}`,
    number: `R-2026-${number}`,
    kind: 'standard',
    state: 'issued',
    servicePeriod: oneDay(issuedOn),
    paymentDays: 14,
    issuedOn,
    issuedAt,
    dueOn: addDays(issuedOn, 14),
    sentAt: issuedAt,
    trail: [{ at: issuedAt, kind: 'issued', by: 'p-ea', facts: { checksum: parts.checksum, ...issue } }, ...after],
    reminders: [],
    ...parts,
  }
}

/** An invoice of a single flat line that is called like the invoice, issued at ten. */
const issuedFlat = (
  number: string,
  day: CivilDate,
  netCents: number,
  note: Text3,
  parts: Omit<Parts, 'lines'>,
): Invoice =>
  issued(number, stampOf(day, '10:00'), {
    ...parts,
    lines: [sampleLine(`inv-${number}-1`, parts.title, 1, 'flat', netCents, { note })],
  })

/**
 * Takes a plain day, since falling due has no time of day. The caller must pass the issue day plus
 * 14, because the entry does not look at the invoice: 0143, issued on 2026-09-11, passes
 * 2026-09-25.
 */
const due = (at: CivilDate): TrailEntry => ({ at, kind: 'due', facts: { days: 14 } })
/**
 * Spreading false adds nothing, so without a download the pdf key is absent rather than false or
 * 0.
 */
const viewed = (at: Stamp, pdf = false): TrailEntry => ({
  at,
  kind: 'viewed',
  facts: { where: 'page', ...(pdf && { pdf: 1 as const }) },
})

/** The morning on which the assistant prepared the letters. */
const preparedAt: Stamp = '2026-10-05T07:00'
/**
 * Every prepared letter shares the one stamp above, which is also used as preparedAt in the
 * reminders and is the time of the tvm-reminder message. Each call needs a reminder of the same
 * step in state prepared on the same invoice.
 */
const prepared = (step: 'reminder' | 'first' | 'second'): TrailEntry => ({
  at: preparedAt,
  kind: 'reminderPrepared',
  by: 'tuvi',
  facts: { step },
})
/**
 * Pairs with a sent reminder carrying the same stamp, as in 0141 with 2026-09-30T09:10 in both
 * places. Extra facts come after the step, which lets 0139 add who saw the preview.
 */
const reminded = (at: Stamp, step: 'reminder' | 'first', facts: TrailFacts = {}): TrailEntry => ({
  at,
  kind: 'reminderSent',
  by: 'p-rv',
  facts: { step, ...facts },
})
/**
 * Without as const, step and state would widen to string and no longer fit the invoice's
 * reminders. It covers only the first friendly step; the later letter in 0119 is written out
 * because it also has a payBy date.
 */
const sentReminder = (sentAt: Stamp) => ({ step: 'reminder', state: 'sent', sentAt, sentBy: 'p-rv' }) as const

/**
 * Shared by the title of 0148 and its only line, so the two read alike. That invoice was issued at
 * nine, so it cannot use the flat builder, which fixes the time at ten.
 */
const receptionSockets = text3(
  'Steckdosen am Empfang nachrüsten',
  'Retrofit sockets at reception',
  'Resepsiyona priz eklenmesi',
)
/**
 * Title and line of 0143 in the same way; its stamp is 10:05.
 */
const cloakroomLight = text3(
  'Garderobenleuchte tauschen',
  'Replace the cloakroom light',
  'Vestiyer lambasının değiştirilmesi',
)
const materialAndInstallation = text3('Material und Montage', 'material and installation', 'malzeme ve montaj')

/**
 * Copies each line under a new id and leaves the originals untouched. The same lines appear on
 * three invoices, and without this their ids would repeat. Numbering starts at 1, so five lines
 * with prefix i0136 become i0136-1 to i0136-5.
 */
const renumbered = (lines: readonly DocumentLine[], prefix: string): readonly DocumentLine[] =>
  lines.map((line, index) => ({ ...line, id: `${prefix}-${index + 1}` }))

/**
 * Held in a constant of its own because it is needed twice: once in the correct lines and once
 * more as the surplus trip on the cancelled invoice.
 */
const counterTrip = tripLine('i0139-4', 1, { note: text3('eine Anfahrt', 'one trip', 'bir gidiş') })
/**
 * The correct bill, used unchanged by 0139, which is why the ids carry that number. The sockets
 * alone come to 6 × 2450 = 14700 cents net, before hours, materials and one trip.
 */
const counterLines: readonly DocumentLine[] = [
  sampleLine(
    'i0139-1',
    text3('Steckdose, doppelt, mit Klappdeckel', 'Socket, double, with hinged cover', 'Priz, ikili, kapaklı'),
    6,
    'piece',
    2450,
    {
      note: text3('am Tresen, liefern und einbauen', 'at the counter, supply and install', 'tezgâhta, temin ve montaj'),
    },
  ),
  journeymanLine(
    'i0139-2',
    text3('Montage und Anschluss', 'Installation and connection', 'Montaj ve bağlantı'),
    6.5,
    text3(
      'Gesellenstunde, abgerechnet je angefangene Viertelstunde',
      'journeyman hour, billed per started quarter hour',
      'kalfa saati, başlanan her çeyrek saat için',
    ),
  ),
  sampleLine(
    'i0139-3',
    text3('Leitung und Kleinmaterial', 'Cable and small materials', 'Kablo ve küçük malzeme'),
    1,
    'flat',
    8400,
    {
      note: text3(
        'Zuleitung ab der Verteilung, Klemmen, Schutzrohr',
        'supply cable from the distribution board, terminals, conduit',
        'dağıtım panosundan besleme hattı, klemensler, koruma borusu',
      ),
    },
  ),
  counterTrip,
]
/**
 * Appending the trip again puts the id i0139-4 in the list twice; the renumbering makes them
 * i0136-4 and i0136-5. Since it builds on the correct lines, the two invoices differ by exactly
 * that one trip.
 */
const counterLinesWithTwoTrips = renumbered([...counterLines, counterTrip], 'i0136')
const counterSubtitle = text3('Steckdosen am Tresen', 'Sockets at the counter', 'Tezgâhtaki prizler')
/**
 * The reason stands in the trail of both the cancelled invoice and the cancellation invoice, so
 * one text keeps them the same.
 */
const twoTrips = text3('Anfahrt doppelt berechnet', 'trip charged twice', 'yol ücreti iki kez faturalandırıldı')

/**
 * The monthly price is fixed at 30000, and only the note tells the months apart. That sameness is
 * what bank line bk-zwei relies on: its 35700 fits both the August and the September invoice.
 */
const stairwellCare = (id: string, month: Text3): DocumentLine =>
  sampleLine(id, sampleWords.stairwellCare, 1, 'month', 30000, {
    note: month,
    item: 'pi-wartung',
    cost: 17200,
    origin: 'free',
  })

/**
 * Newest first. The draft has neither number nor service period; its single line of 88000 must
 * equal the deposit share, 4000 of 10000 parts of 220000. Invoice 0136 is undone by 0137 and
 * replaced by 0139, and these links run both ways, so changing one id means changing its
 * counterpart. 0137 repeats the lines of 0136 with negated quantities, which brings the pair to
 * zero, and shares its stamp with the cancellation entry there. For 0144, due on 2026-09-28 and
 * paid on 2026-09-22, daysBeforeDue is 6.
 */
export const sampleInvoices: readonly Invoice[] = [
  {
    id: 'inv-draft-wallbox',
    number: null,
    kind: 'deposit',
    state: 'draft',
    customerId: 'c-family',
    contactId: 'k-family-home',
    title: draftTitles.deposit,
    subtitle: text3(
      'Wallbox 11 kW, liefern und anschließen',
      'Wallbox 11 kW, supply and connect',
      'Wallbox 11 kW, temin ve bağlantı',
    ),
    intro: text3(
      'Sehr geehrte Frau Yıldız, zum Angebot AN-2026-0029, das Sie am {confirmedOn} bestätigt haben, berechnen wir den vereinbarten Abschlag:',
      'Dear Ms Yıldız, for offer AN-2026-0029, which you confirmed on {confirmedOn}, we charge the agreed deposit:',
      'Sayın Yıldız, {confirmedOn} tarihinde onayladığınız AN-2026-0029 sayılı teklif için kararlaştırılan avansı faturalandırıyoruz:',
    ),
    lines: [
      sampleLine(
        'dep-1',
        text3('Abschlag auf die Auftragssumme', 'Deposit on the order total', 'Sipariş tutarı üzerinden avans'),
        1,
        'flat',
        88000,
        {
          note: text3(
            'Wallbox 11 kW, Zuleitung und Absicherung, Montage, Prüfung, laut Angebot',
            'wallbox 11 kW, supply cable and protection, installation, inspection, as per offer',
            'wallbox 11 kW, besleme hattı ve koruma, montaj, kontrol, teklife göre',
          ),
          origin: 'offer',
        },
      ),
    ],
    servicePeriod: null,
    paymentDays: 14,
    trail: [
      { at: '2026-09-24T20:31', kind: 'confirmed', by: names.family, facts: { version: 1, offer: 'AN-2026-0029' } },
      { at: '2026-10-05T08:50', kind: 'drafted', by: 'p-ea', facts: { offer: 'AN-2026-0029' } },
    ],
    reminders: [],
    deposit: { shareBp: 4000, orderNetCents: 220000 },
    offerId: 'an-0029',
    jobId: 'j-wallbox',
  },
  issued('0148', '2026-10-01T09:00', {
    customerId: 'c-kontor',
    contactId: 'k-kontor-disp',
    title: receptionSockets,
    lines: [sampleLine('i0148-1', receptionSockets, 1, 'flat', 35000, { note: materialAndInstallation })],
    checksum: '0d6b…71f3',
    servicePeriod: oneDay('2026-09-30'),
    jobId: 'j-0148',
    after: [viewed('2026-10-01T09:20')],
  }),
  issued('0147', '2026-09-18T14:30', {
    customerId: 'c-praxis',
    contactId: 'k-praxis-mgr',
    title: text3('Notbeleuchtung instand setzen', 'Repair the emergency lighting', 'Acil aydınlatmanın onarımı'),
    lines: [
      sampleLine(
        'i0147-1',
        text3('Notleuchte, LED mit Akku', 'Emergency luminaire, LED with battery', 'Acil durum armatürü, akülü LED'),
        2,
        'piece',
        18900,
        { note: sampleWords.supplyInstall },
      ),
      sampleLine('i0147-2', text3('Ersatzakkus', 'Replacement batteries', 'Yedek aküler'), 1, 'flat', 10400, {
        note: text3(
          'Notlichtanlage, vier Geräte',
          'emergency lighting system, four units',
          'acil aydınlatma sistemi, dört cihaz',
        ),
      }),
      masterLine(
        'i0147-3',
        text3('Montage und Funktionsprüfung', 'Installation and function test', 'Montaj ve işlev testi'),
        5.5,
      ),
      inspectionLine('i0147-4'),
      smallMaterialsLine('i0147-5'),
      tripLine('i0147-6', 2),
    ],
    checksum: '6e19…d84c',
    servicePeriod: { from: '2026-09-15', to: '2026-09-16' },
    jobId: 'j-0147',
    after: [viewed('2026-09-18T15:02', true), due('2026-10-02')],
  }),
  issuedFlat(
    '0146',
    '2026-09-17',
    200000,
    text3(
      'Prüfung aller Gruppenräume mit Protokoll',
      'inspection of all group rooms with report',
      'tüm grup odalarının raporlu kontrolü',
    ),
    {
      customerId: 'c-kita',
      contactId: 'k-kita-head',
      title: text3('E-Check der Gruppenräume', 'E-Check of the group rooms', 'Grup odalarının E-Check kontrolü'),
      checksum: 'b3a0…6e57',
      jobId: 'j-0146',
      paid: { on: '2026-09-30', bankLineId: 'bk-kita', by: 'p-rv', at: '2026-09-30T14:02' },
      after: [{ at: '2026-09-30T14:02', kind: 'paid', by: 'p-rv', facts: { code: 'TS-4K7M-Q2' } }],
    },
  ),
  issuedFlat(
    '0145',
    '2026-09-17',
    20000,
    text3('Leuchtmittel und Montage', 'lamps and installation', 'ampuller ve montaj'),
    {
      customerId: 'c-kontor',
      contactId: 'k-kontor-disp',
      title: text3(
        'Leuchtmittel im Flur tauschen',
        'Replace the lamps in the corridor',
        'Koridordaki ampullerin değiştirilmesi',
      ),
      checksum: '94cd…0b3a',
    },
  ),
  issuedFlat('0144', '2026-09-14', 16000, materialAndInstallation, {
    customerId: 'c-praxis',
    contactId: 'k-praxis-mgr',
    title: text3('Steckdose im Labor nachrüsten', 'Retrofit a socket in the lab', 'Laboratuvara priz eklenmesi'),
    checksum: '2f7e…a95d',
    jobId: 'j-0144',
    paid: { on: '2026-09-22' },
    after: [{ at: '2026-09-22', kind: 'paid', facts: { daysBeforeDue: 6 } }],
  }),
  issued('0143', '2026-09-11T10:05', {
    customerId: 'c-kita',
    contactId: 'k-kita-head',
    title: cloakroomLight,
    lines: [
      sampleLine('i0143-1', cloakroomLight, 1, 'flat', 8000, {
        note: text3('Leuchte und Montage', 'luminaire and installation', 'armatür ve montaj'),
      }),
    ],
    checksum: 'd120…48be',
    reminders: [{ step: 'reminder', state: 'prepared', preparedAt }],
    after: [due('2026-09-25'), prepared('reminder')],
  }),
  issued('0142', '2026-09-10T10:00', {
    kind: 'recurring',
    customerId: 'c-estate',
    contactId: 'k-estate-acc',
    title: text3(
      'Wartung der Treppenhausbeleuchtung, September',
      'Stairwell lighting maintenance, September',
      'Merdiven aydınlatması bakımı, Eylül',
    ),
    lines: [stairwellCare('i0142-1', text3('September 2026', 'September 2026', 'Eylül 2026'))],
    checksum: '87f5…1cd9',
    recurringId: 'rec-wartung',
  }),
  issued('0141', '2026-09-09T10:00', {
    kind: 'recurring',
    customerId: 'c-kontor',
    contactId: 'k-kontor-disp',
    title: text3(
      'Wartung der Notbeleuchtung, drittes Quartal',
      'Emergency lighting maintenance, third quarter',
      'Acil aydınlatma bakımı, üçüncü çeyrek',
    ),
    lines: [
      sampleLine('i0141-1', sampleWords.emergencyCare, 1, 'flat', 38000, {
        note: text3(
          'drittes Quartal 2026, pauschal',
          'third quarter 2026, flat rate',
          '2026 yılının üçüncü çeyreği, götürü bedel',
        ),
      }),
    ],
    checksum: '4ab8…f062',
    recurringId: 'rec-notlicht',
    reminders: [sentReminder('2026-09-30T09:10')],
    after: [due('2026-09-23'), reminded('2026-09-30T09:10', 'reminder')],
  }),
  issued('0139', '2026-09-04T16:45', {
    customerId: 'c-cafe',
    contactId: 'k-cafe-owner',
    title: text3('Tresensteckdosen', 'Counter sockets', 'Tezgâh prizleri'),
    subtitle: counterSubtitle,
    intro: text3(
      'Sehr geehrte Frau Fuchs, für die neuen Steckdosen am Tresen Ihres Cafés berechnen wir:',
      'Dear Ms Fuchs, for the new sockets at the counter of your café we charge:',
      'Sayın Fuchs, kafenizin tezgâhındaki yeni prizler için şunu faturalandırıyoruz:',
    ),
    lines: counterLines,
    checksum: '1b94…e7d5',
    servicePeriod: oneDay('2026-09-02'),
    replaces: 'inv-0136',
    jobId: 'j-0139',
    follow: true,
    reminders: [
      sentReminder('2026-09-26T10:20'),
      { step: 'first', state: 'prepared', preparedAt, payBy: '2026-10-12' },
    ],
    issue: { replaces: 'R-2026-0136' },
    after: [
      viewed('2026-09-05T08:12', true),
      due('2026-09-18'),
      reminded('2026-09-26T10:20', 'reminder', { preview: 'p-rv' }),
      prepared('first'),
    ],
  }),
  issued('0138', '2026-09-03T10:00', {
    customerId: 'c-law',
    contactId: 'k-law-counsel',
    title: text3(
      'Fehlersuche in der Unterverteilung',
      'Fault finding in the sub-distribution board',
      'Tali dağıtım panosunda arıza tespiti',
    ),
    lines: [
      masterLine(
        'i0138-1',
        text3('Fehlersuche und Instandsetzung', 'Fault finding and repair', 'Arıza tespiti ve onarım'),
        10,
      ),
      sampleLine('i0138-2', text3('Material', 'Material', 'Malzeme'), 1, 'flat', 29100, {
        note: text3(
          'Schutzgeräte und Kleinteile',
          'protective devices and small parts',
          'koruma cihazları ve küçük parçalar',
        ),
      }),
      tripLine('i0138-3'),
    ],
    checksum: 'f83c…25a7',
  }),
  {
    id: 'inv-0137',
    number: 'R-2026-0137',
    kind: 'cancellation',
    state: 'issued',
    customerId: 'c-cafe',
    contactId: 'k-cafe-owner',
    title: text3(
      'Stornorechnung zu R-2026-0136',
      'Cancellation invoice for R-2026-0136',
      'R-2026-0136 numaralı faturanın iptal faturası',
    ),
    lines: renumbered(counterLinesWithTwoTrips, 'i0137').map((line) => ({ ...line, qtyMilli: -line.qtyMilli })),
    servicePeriod: oneDay('2026-09-01'),
    paymentDays: 14,
    issuedOn: '2026-09-03',
    issuedAt: '2026-09-03T09:00',
    checksum: '5c02…9be1',
    trail: [
      {
        at: '2026-09-03T09:00',
        kind: 'issued',
        by: 'p-ea',
        facts: { checksum: '5c02…9be1', cancels: 'R-2026-0136', reason: twoTrips },
      },
    ],
    reminders: [],
    cancels: 'inv-0136',
  },
  issued('0136', '2026-09-01T15:10', {
    state: 'cancelled',
    customerId: 'c-cafe',
    contactId: 'k-cafe-owner',
    title: text3(
      'Tresensteckdosen, Anfahrt doppelt berechnet',
      'Counter sockets, trip charged twice',
      'Tezgâh prizleri, yol ücreti iki kez faturalandırıldı',
    ),
    subtitle: counterSubtitle,
    lines: counterLinesWithTwoTrips,
    checksum: 'a7d6…3f18',
    cancelledBy: 'inv-0137',
    replacedBy: 'inv-0139',
    after: [
      {
        at: '2026-09-03T09:00',
        kind: 'cancellation',
        by: 'p-ea',
        facts: { number: 'R-2026-0137', reason: twoTrips },
      },
    ],
  }),
  issued('0131', '2026-09-01T10:00', {
    kind: 'recurring',
    customerId: 'c-estate',
    contactId: 'k-estate-acc',
    title: text3(
      'Wartung der Treppenhausbeleuchtung, August',
      'Stairwell lighting maintenance, August',
      'Merdiven aydınlatması bakımı, Ağustos',
    ),
    lines: [stairwellCare('i0131-1', text3('August 2026', 'August 2026', 'Ağustos 2026'))],
    checksum: '3e71…c8f4',
    recurringId: 'rec-wartung',
    reminders: [sentReminder('2026-09-22T09:00')],
    after: [due('2026-09-15'), reminded('2026-09-22T09:00', 'reminder')],
  }),
  issued('0119', '2026-08-10T11:20', {
    customerId: 'c-estate',
    contactId: 'k-estate-acc',
    title: text3('Klingelanlage instand setzen', 'Repair the doorbell system', 'Kapı zili sisteminin onarımı'),
    lines: [
      sampleLine(
        'i0119-1',
        text3(
          'Klingelanlage, Transformator und Taster',
          'Doorbell system, transformer and push buttons',
          'Kapı zili sistemi, transformatör ve butonlar',
        ),
        1,
        'flat',
        19700,
        { note: text3('Material', 'material', 'malzeme') },
      ),
      journeymanLine('i0119-2', sampleWords.install, 4),
      tripLine('i0119-3'),
    ],
    checksum: 'c95a…602b',
    jobId: 'j-0119',
    reminders: [
      sentReminder('2026-09-01T09:30'),
      { step: 'first', state: 'sent', sentAt: '2026-09-15T09:30', sentBy: 'p-rv', payBy: '2026-09-29' },
      { step: 'second', state: 'prepared', preparedAt, payBy: '2026-10-12' },
    ],
    after: [
      due('2026-08-24'),
      reminded('2026-09-01T09:30', 'reminder'),
      reminded('2026-09-15T09:30', 'first'),
      prepared('second'),
    ],
  }),
]

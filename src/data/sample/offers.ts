/*
 * Builds seven offers in different stages, from a draft through sent, confirmed and declined ones
 * to one whose validity has run out. Lines come from the line helpers, text blocks from block and
 * its wrappers. The draft is written out in full, while the other six pass their parts through
 * sent, which derives the number, the dates, the first trail entry and the first version. Openings
 * are kept in constants because they feed both the offer's list and its trail. Constants are
 * evaluated from top to bottom, so helpers and openings must stand above the offers that use them.
 */
import type { DocumentBlock, DocumentLine, TrailEntry } from '../records/lines'
import type { Offer, OfferOpening } from '../records/offers'
import { priceReasonText } from '../records/vocabulary'
import { addDays, type Stamp, stampDate } from '../values/dates'
import { type Text3, text3, text3Same } from '../values/text3'
import { inspectionLine, journeymanLine, masterLine, sampleLine, smallMaterialsLine, tripLine } from './lines'
import { emails, names } from './names'
import { sampleWords } from './words'

/**
 * A block is on unless the caller says otherwise. Passing false keeps it in the offer's list but
 * marks it as off, as the draft does with its disposal and deposit blocks.
 */
const block = (id: string, title: Text3, text: Text3, on = true): DocumentBlock => ({ id, title, text, on })
/**
 * Fixes the id and the title so that an offer supplies just its own wording. Each offer calls this
 * once, which keeps the id 'zeit' unique within its block list.
 */
const execution = (text: Text3) => block('zeit', sampleWords.executionTitle, text)
/**
 * One object shared by the block lists of all seven offers. Changing it in place would change
 * every offer, so a variant for one offer needs its own block.
 */
const payment = block('zahlung', sampleWords.paymentTitle, sampleWords.paymentText)
/**
 * Shared by the six offers that went out. The draft builds its own block with the same id and
 * title, because its text names the {validUntil} placeholder and the confirmation link.
 */
const validity = block('gilt', sampleWords.validityTitle, sampleWords.validityText)

/**
 * What a caller has to supply for an offer that went out. The first group is required. The second
 * is optional: state and validUntil replace the defaults that sent sets, the others add fields
 * that it leaves out. Id, number, version, dates, trail and versions are not listed because sent
 * derives them.
 */
interface SentParts
  extends Pick<Offer, 'customerId' | 'title' | 'intro' | 'blocks' | 'lines'>,
    Partial<
      Pick<
        Offer,
        'state' | 'validUntil' | 'jobId' | 'object' | 'explain' | 'confirmation' | 'declination' | 'extension'
      >
    > {
  /**
   * Required here, and not taken out by sent, so it reaches the finished offer together with the
   * picked fields.
   */
  readonly contactId: string
  /**
   * The recipient as shown in the trail. It ends up in the facts of the 'sent' entry and not on
   * the offer itself.
   */
  readonly to: string
  /**
   * Recorded next to the recipient in the 'sent' entry. When it is left out, the facts have no
   * address key at all, rather than one holding undefined.
   */
  readonly address?: string
  /**
   * Written to two places by sent: the facts of the 'sent' entry and the first version. A
   * confirmed offer passes the same string to confirmed as well, and nothing checks that the two
   * match, so change both together.
   */
  readonly checksum: string
  /**
   * Becomes the offer's list of openings, empty by default. It creates no trail entries; the
   * caller adds those through after.
   */
  readonly opens?: readonly OfferOpening[]
  /**
   * Trail entries that follow the 'sent' entry. They are appended in the given order without
   * sorting, so list them from oldest to newest.
   */
  readonly after?: readonly TrailEntry[]
}

/** An offer as it stands after its first version went out: valid for 30 days, at the prices of the year. */
const sent = (number: string, sentAt: Stamp, parts: SentParts): Offer => {
  // Takes out the parts that belong in the trail or the version, so that the final spread does not
  // copy them onto the offer. With the empty defaults, an offer nobody has opened yet can omit
  // both lists.
  const { to, address, checksum, opens = [], after = [], ...offer } = parts
  // The day of sending serves as the offer's date and as the start of its validity. Sent at
  // 2026-08-28T10:00, an offer is dated 2026-08-28 and, 30 days on, is valid until 2026-09-27.
  const date = stampDate(sentAt)
  // The caller's parts are spread last so that they win over the defaults: a passed state replaces
  // 'sent' and a passed validUntil replaces the 30 days. Moving the spread to the top would undo
  // both. The number '0031' gives the id 'an-0031' and the number 'AN-2026-0031', with the year
  // fixed in the template. The first version refers to the same lines array as the offer, so
  // editing that array in place would also alter what was recorded as sent.
  return {
    id: `an-${number}`,
    number: `AN-2026-${number}`,
    state: 'sent',
    version: 1,
    date,
    validUntil: addDays(date, 30),
    sentAt,
    opens,
    trail: [
      {
        at: sentAt,
        kind: 'sent',
        by: 'p-ea',
        facts: { version: 1, checksum, to, ...(address !== undefined && { address }) },
      },
      ...after,
    ],
    versions: [{ version: 1, sentAt, checksum, lines: offer.lines, priceAsOf: '2026-01-01' }],
    ...offer,
  }
}

/** The trail's entry for the how-many-th opening. */
const opened = (n: number, { at, ...opening }: OfferOpening): TrailEntry => ({
  at,
  kind: 'opened',
  facts: { n, ...opening },
})

/**
 * Returns the state and the confirmation together, to be spread into the parts of an offer, so
 * that neither is set without the other. The as const marks keep the literal types, since plain
 * strings would widen to string and no longer fit the offer's fields. The role key exists only
 * when a role is passed. No optional lines are recorded as chosen, which fits the two offers that
 * use this, as neither has any.
 */
const confirmed = (by: string, at: Stamp, checksum: string, role?: Text3) => ({
  state: 'confirmed' as const,
  confirmation: {
    by,
    ...(role && { role }),
    at,
    evidenceClass: 'B' as const,
    means: 'link-code' as const,
    version: 1,
    checksum,
    chosenOptionalIds: [],
  },
})
/**
 * The trail's side of a confirmation. Callers pass the same name and time here and to confirmed,
 * because the two results are built separately and nothing compares them. Version 1 and class 'B'
 * are repeated for the same reason.
 */
const confirmedEntry = (by: string, at: Stamp): TrailEntry => ({
  at,
  kind: 'confirmed',
  by,
  facts: { version: 1, evidenceClass: 'B' },
})

/**
 * Written out without sent, which would give it a sending time, a 'sent' entry and a first
 * version. A draft has none of these: opens and versions are empty and the trail holds the
 * 'drafted' entry alone. The lines add up to 115200 + 86800 + 44200 + 12000 + 5800 = 264000 cents
 * net. Some texts depend on the lines: the disposal block refers to item 2, so reordering breaks
 * it, and the 12 luminaires are repeated in the intro and the description. The German intro spells
 * out the address because the grammar changes its ending.
 */
const stairwell: Offer = {
  id: 'an-0032',
  number: 'AN-2026-0032',
  customerId: 'c-estate',
  contactId: 'k-estate-pm',
  title: text3(
    'Umstellung der Treppenhausbeleuchtung auf LED',
    'Convert the stairwell lighting to LED',
    'Merdiven aydınlatmasının LED’e dönüştürülmesi',
  ),
  state: 'draft',
  version: 1,
  lines: [
    sampleLine(
      'an32-1',
      text3('LED-Leuchte für das Treppenhaus', 'LED luminaire for the stairwell', 'Merdiven boşluğu için LED armatür'),
      12,
      'piece',
      9600,
      {
        note: text3(
          'mit Bewegungsmelder, liefern und anschlussfertig vorbereiten',
          'with motion sensor, supply and prepare ready for connection',
          'hareket sensörlü, temin ve bağlantıya hazır hale getirme',
        ),
        item: 'pi-led',
        cost: 5840,
      },
    ),
    journeymanLine(
      'an32-2',
      text3('Demontage und Montage', 'Removal and installation', 'Söküm ve montaj'),
      15.5,
      text3(
        'alte Leuchten abnehmen und entsorgen, neue anbringen, Gesellenstunde',
        'take down and dispose of the old luminaires, fit the new ones, journeyman hour',
        'eski armatürleri sökme ve bertaraf etme, yenilerini takma, kalfa saati',
      ),
    ),
    masterLine(
      'an32-3',
      text3('Anschluss und Einstellung', 'Connection and setting', 'Bağlantı ve ayar'),
      6.5,
      text3(
        'Leitungen prüfen, Nachlaufzeit je Etage einstellen, Meisterstunde',
        'check the wiring, set the run-on time for each floor, master hour',
        'hatları kontrol etme, yanma süresini kat kat ayarlama, usta saati',
      ),
    ),
    inspectionLine('an32-4', {
      note: text3(
        'Messung und Dokumentation nach dem Umbau',
        'measurement and documentation after the conversion',
        'dönüşümden sonra ölçüm ve belgeleme',
      ),
      suggestion: {
        source: text3(
          '„… zwei Tage mit Jonas, dann prüfen“',
          '“… two days with Jonas, then check”',
          '“… Jonas ile iki gün, sonra kontrol”',
        ),
        taken: false,
      },
    }),
    tripLine('an32-5', 2, {
      note: text3('eine Anfahrt je Arbeitstag', 'one trip per working day', 'her iş günü için bir gidiş'),
      suggestion: {
        source: text3(
          '„12 alte Leuchten raus, LED rein, zwei Tage mit Jonas …“',
          '“take out 12 old luminaires, put in LEDs, two days with Jonas …”',
          '“12 eski armatür sökülecek, LED takılacak, Jonas ile iki gün …”',
        ),
        taken: false,
      },
    }),
  ],
  intro: text3(
    `Sehr geehrter Herr Petersen, vielen Dank für Ihre Anfrage. Für die 12 Leuchten im Treppenhaus der Großen Brunnenstraße 41 bieten wir Ihnen an:`,
    `Dear Mr Petersen, thank you for your enquiry. Here is our offer for the 12 luminaires in the stairwell of ${names.estateObject}:`,
    `Sayın Petersen, talebiniz için teşekkür ederiz. ${names.estateObject} adresindeki merdiven boşluğunun 12 armatürü için size şunu teklif ediyoruz:`,
  ),
  blocks: [
    execution(
      text3(
        'An zwei Werktagen nach Absprache; das Treppenhaus bleibt begehbar.',
        'On two working days by arrangement; the stairwell stays accessible.',
        'Birlikte kararlaştırılacak iki iş gününde; merdiven boşluğu kullanıma açık kalır.',
      ),
    ),
    block(
      'entsorgung',
      sampleWords.disposalTitle,
      text3(
        'Die alten Leuchten nehmen wir mit und entsorgen sie fachgerecht; das ist in Position 2 enthalten.',
        'We take the old luminaires away and dispose of them properly; this is included in item 2.',
        'Eski armatürleri alır ve usulüne uygun şekilde bertaraf ederiz; bu, 2. kalemin içindedir.',
      ),
      false,
    ),
    payment,
    block('abschlag', sampleWords.depositTitle, sampleWords.depositText, false),
    block(
      'gilt',
      sampleWords.validityTitle,
      text3(
        'Gültig bis zum {validUntil}, Bestätigung über den Link in der E-Mail, ohne Konto.',
        'Valid until {validUntil}, confirmed through the link in the e-mail, without an account.',
        '{validUntil} tarihine kadar geçerli; e-postadaki bağlantı üzerinden, hesap olmadan onaylanır.',
      ),
    ),
  ],
  date: '2026-10-05',
  validUntil: '2026-11-04',
  opens: [],
  trail: [{ at: '2026-10-05T09:10', kind: 'drafted', by: 'p-ea', facts: { version: 1 } }],
  versions: [],
  object: names.estateObject,
  description: {
    text: text3(
      `${names.estateObject}, Treppenhaus: 12 alte Leuchten raus, LED rein, zwei Tage mit Jonas, dann prüfen.`,
      `${names.estateObject}, stairwell: take out 12 old luminaires, put in LEDs, two days with Jonas, then check.`,
      `${names.estateObject}, merdiven boşluğu: 12 eski armatür sökülecek, LED takılacak, Jonas ile iki gün, sonra kontrol.`,
    ),
    at: '2026-10-02T16:20',
    by: 'p-ea',
  },
}

/**
 * Kept apart from the offer because each opening is used twice, in opens and in the trail. The as
 * const turns the list into a tuple, so reading index 0, 1 or 2 is known to succeed, while
 * satisfies still checks each entry against OfferOpening. The extra looked value of the last
 * opening travels into the trail facts through the rest spread in opened.
 */
const boardOpenings = [
  { at: '2026-10-01T16:02', device: 'phone', minutes: 2 },
  { at: '2026-10-02T08:40', device: 'desktop', minutes: 7 },
  { at: '2026-10-04T19:22', device: 'phone', minutes: 3, looked: 'option' },
] as const satisfies readonly OfferOpening[]

/**
 * Still open for an answer: no state is passed, so it stays 'sent', and it is valid until
 * 2026-10-31. The regular lines come to 48600 + 34000 + 64600 + 12000 + 4500 = 163700 cents net;
 * the surge protection for 18900 is marked optional and is not part of that sum. In the trail, n
 * counts visits from 1 while the tuple counts from 0, so the question carries n 2 for
 * boardOpenings[1], and the last visit is number 3. The 8 circuit breakers are also named in the
 * explain text, so change both together.
 */
const board = sent('0031', '2026-10-01T10:14', {
  customerId: 'c-praxis',
  contactId: 'k-praxis-mgr',
  to: names.practiceManager,
  checksum: 'a93f…5d20',
  title: text3(
    'Austausch der Unterverteilung',
    'Replace the sub-distribution board',
    'Tali dağıtım panosunun değiştirilmesi',
  ),
  lines: [
    sampleLine(
      'an31-1',
      text3('Unterverteilung, 3-reihig', 'Sub-distribution board, 3 rows', 'Tali dağıtım panosu, 3 sıralı'),
      1,
      'piece',
      48600,
      { note: sampleWords.supplyInstall, item: 'pi-uv', cost: 30100 },
    ),
    sampleLine(
      'an31-2',
      text3('FI/LS-Schalter 16 A', 'Residual-current circuit breaker 16 A', 'Kaçak akım korumalı otomat 16 A'),
      8,
      'piece',
      4250,
      { note: text3('einer je Stromkreis', 'one per circuit', 'her devreye bir tane'), item: 'pi-fi', cost: 2410 },
    ),
    masterLine('an31-3', text3('Einbau und Verdrahtung', 'Installation and wiring', 'Montaj ve kablolama'), 9.5),
    inspectionLine('an31-4', { note: sampleWords.inspectionNote }),
    smallMaterialsLine('an31-5', {
      note: text3(
        'Klemmen, Sammelschienen, Beschriftung',
        'terminals, busbars, labelling',
        'klemensler, baralar, etiketleme',
      ),
    }),
    sampleLine(
      'an31-w',
      text3('Überspannungsschutz Typ 2', 'Surge protection type 2', 'Aşırı gerilim koruması tip 2'),
      1,
      'piece',
      18900,
      { item: 'pi-ueber', cost: 11800, optional: true },
    ),
  ],
  intro: text3(
    'Sehr geehrte Frau Lorenz, für den Austausch der Unterverteilung bieten wir Ihnen an:',
    'Dear Ms Lorenz, here is our offer for replacing the sub-distribution board:',
    'Sayın Lorenz, tali dağıtım panosunun değiştirilmesi için size şunu teklif ediyoruz:',
  ),
  blocks: [
    execution(
      text3(
        'An einem Mittwochnachmittag; die Praxis ist dann etwa drei Stunden ohne Strom.',
        'On a Wednesday afternoon; the practice will be without power for about three hours.',
        'Bir çarşamba öğleden sonra; muayenehane o sırada yaklaşık üç saat elektriksiz kalır.',
      ),
    ),
    payment,
    validity,
  ],
  opens: boardOpenings,
  after: [
    opened(1, boardOpenings[0]),
    // She asked during this visit, so the trail holds a question instead of a second opening.
    {
      at: boardOpenings[1].at,
      kind: 'question',
      by: names.practiceManager,
      facts: { n: 2, device: 'desktop', minutes: 7 },
    },
    {
      at: '2026-10-02T11:05',
      kind: 'answered',
      by: 'p-ea',
      facts: {
        question: text3(
          'Geht das an einem Mittwochnachmittag?',
          'Can this be done on a Wednesday afternoon?',
          'Bu, bir çarşamba öğleden sonra yapılabilir mi?',
        ),
        answer: text3('Ja, ab 13 Uhr', 'Yes, from 1 pm', 'Evet, saat 13:00’ten itibaren'),
      },
    },
    opened(3, boardOpenings[2]),
  ],
  explain: {
    what: text3(
      'Ihre Unterverteilung wird ersetzt: neue Verteilung, 8 FI/LS-Schalter, Einbau und Prüfung mit Protokoll.',
      'Your sub-distribution board is replaced: a new board, 8 residual-current circuit breakers, installation and inspection with report.',
      'Tali dağıtım panonuz değiştirilir: yeni pano, 8 kaçak akım korumalı otomat, montaj ve raporlu kontrol.',
    ),
    next: text3(
      'meldet sich mit einem Termin an einem Mittwochnachmittag.',
      'will get in touch with a date on a Wednesday afternoon.',
      'bir çarşamba öğleden sonrası için randevu önermek üzere sizinle iletişime geçer.',
    ),
  },
})

/**
 * Used for the list of openings and for trail entry number 1, so that time, device and minutes
 * cannot drift apart.
 */
const counterOpening: OfferOpening = { at: '2026-09-29T17:50', device: 'phone', minutes: 4 }
/**
 * The passed validUntil replaces the computed one: 30 days from 2026-09-26 would end on
 * 2026-10-26, but the offer runs until 2026-10-29. Spreading confirmed into the parts turns the
 * state from 'sent' to 'confirmed', with the café's name as the role. The confirming name, the
 * time 18:04 and the checksum are each typed more than once and must stay equal. The lines come to
 * 42000 + 24700 + 22400 + 2900 = 92000 cents net.
 */
const counter = sent('0030', '2026-09-26T09:40', {
  customerId: 'c-cafe',
  contactId: 'k-cafe-owner',
  to: names.cafeOwner,
  checksum: '7c1e…04b9',
  validUntil: '2026-10-29',
  jobId: 'j-an30',
  title: text3('Beleuchtung für den Tresen', 'Lighting for the counter', 'Tezgâh aydınlatması'),
  lines: [
    sampleLine(
      'an30-1',
      text3('LED-Lichtband für den Tresen', 'LED light strip for the counter', 'Tezgâh için LED şerit'),
      1,
      'flat',
      42000,
      { note: text3('Profil, 4 m, warmweiß', 'profile, 4 m, warm white', 'profil, 4 m, sıcak beyaz') },
    ),
    sampleLine(
      'an30-2',
      text3('Netzteil und Dimmer', 'Power supply and dimmer', 'Güç kaynağı ve dimmer'),
      1,
      'piece',
      24700,
      {
        note: text3('im Tresensockel eingebaut', 'installed in the counter base', 'tezgâhın tabanına yerleştirilir'),
      },
    ),
    journeymanLine('an30-3', sampleWords.install, 4),
    tripLine('an30-4'),
  ],
  intro: text3(
    'Sehr geehrte Frau Fuchs, für die Beleuchtung Ihres Tresens bieten wir Ihnen an:',
    'Dear Ms Fuchs, here is our offer for the lighting of your counter:',
    'Sayın Fuchs, tezgâhınızın aydınlatması için size şunu teklif ediyoruz:',
  ),
  blocks: [
    execution(
      text3(
        'An einem Vormittag, bevor das Café öffnet.',
        'On a morning before the café opens.',
        'Bir sabah, kafe açılmadan önce.',
      ),
    ),
    payment,
    validity,
  ],
  opens: [counterOpening],
  after: [opened(1, counterOpening), confirmedEntry(names.cafeOwner, '2026-09-29T18:04')],
  ...confirmed(names.cafeOwner, '2026-09-29T18:04', '7c1e…04b9', text3Same(names.cafe)),
})

/**
 * Shared by opens and the trail. It has to lie before the confirmation at 20:31, since the trail
 * is kept in the order written.
 */
const wallboxOpening: OfferOpening = { at: '2026-09-24T20:20', device: 'phone', minutes: 6 }
/**
 * Confirmed without a role, so its confirmation has no role key. The job id 'j-wallbox' is the one
 * that two people in the team list give as their site, so renaming it means changing both places.
 * Unlike in the draft, the deposit block is on and has its own text asking for 40 percent. The
 * lines come to 118000 + 26500 + 50400 + 10200 + 12000 + 2900 = 220000 cents net.
 */
const wallbox = sent('0029', '2026-09-22T11:30', {
  customerId: 'c-family',
  contactId: 'k-family-home',
  to: names.family,
  checksum: 'e052…b7c6',
  jobId: 'j-wallbox',
  object: names.familyStreet,
  title: sampleWords.wallbox,
  lines: [
    sampleLine('an29-1', sampleWords.wallbox, 1, 'piece', 118000, {
      note: sampleWords.supplyMount,
      item: 'pi-wallbox',
      cost: 84200,
    }),
    sampleLine(
      'an29-2',
      text3('Zuleitung und Absicherung', 'Supply cable and protection', 'Besleme hattı ve koruma'),
      1,
      'flat',
      26500,
      { note: text3('Material, pauschal', 'material, flat rate', 'malzeme, götürü bedel') },
    ),
    journeymanLine(
      'an29-3',
      text3('Montage und Leitungsführung', 'Installation and cable routing', 'Montaj ve kablo döşeme'),
      9,
    ),
    masterLine(
      'an29-4',
      text3('Anschluss und Inbetriebnahme', 'Connection and commissioning', 'Bağlantı ve devreye alma'),
      1.5,
    ),
    inspectionLine('an29-5'),
    tripLine('an29-6'),
  ],
  intro: text3(
    'Sehr geehrte Frau Yıldız, für Ihre Wallbox bieten wir Ihnen an:',
    'Dear Ms Yıldız, here is our offer for your wallbox:',
    'Sayın Yıldız, wallbox kurulumunuz için size şunu teklif ediyoruz:',
  ),
  blocks: [
    execution(
      text3(
        'An einem Werktag nach Absprache.',
        'On a working day by arrangement.',
        'Birlikte kararlaştırılacak bir iş gününde.',
      ),
    ),
    payment,
    block(
      'abschlag',
      sampleWords.depositTitle,
      text3(
        '40 Prozent der Auftragssumme mit der Bestätigung, der Rest nach der Abnahme.',
        '40 percent of the order total on confirmation, the rest after acceptance.',
        'Sipariş tutarının yüzde 40’ı onayla birlikte, kalanı teslim alındıktan sonra.',
      ),
    ),
    validity,
  ],
  opens: [wallboxOpening],
  after: [opened(1, wallboxOpening), confirmedEntry(names.family, '2026-09-24T20:31')],
  ...confirmed(names.family, '2026-09-24T20:31', 'e052…b7c6'),
})

/**
 * Sent but not yet opened: opens and after are omitted, so the list of openings is empty and the
 * trail ends with the 'sent' entry. This is the one offer that passes an address, which therefore
 * appears in that entry's facts. The lines come to 19600 + 17500 + 14000 + 2900 = 54000 cents net.
 */
const playground = sent('0028', '2026-10-02T15:30', {
  customerId: 'c-kita',
  contactId: 'k-kita-head',
  to: names.kitaHead,
  address: emails.kitaHead,
  checksum: '31d8…9fa4',
  title: text3(
    'Außensteckdosen für den Spielplatz',
    'Outdoor sockets for the playground',
    'Oyun alanı için dış mekân prizleri',
  ),
  lines: [
    sampleLine(
      'an28-1',
      text3(
        'Außensteckdose, spritzwassergeschützt',
        'Outdoor socket, splash-proof',
        'Dış mekân prizi, sıçrayan suya dayanıklı',
      ),
      4,
      'piece',
      4900,
      {
        note: text3('am Spielplatz, mit Klappdeckel', 'at the playground, with hinged cover', 'oyun alanında, kapaklı'),
      },
    ),
    sampleLine(
      'an28-2',
      text3('Zuleitung und Verlegung', 'Supply cable and routing', 'Besleme hattı ve döşeme'),
      1,
      'flat',
      17500,
      {
        note: text3(
          'ab der Verteilung, im Schutzrohr',
          'from the distribution board, in conduit',
          'dağıtım panosundan, koruma borusu içinde',
        ),
      },
    ),
    journeymanLine('an28-3', sampleWords.install, 2.5),
    tripLine('an28-4'),
  ],
  intro: text3(
    'Sehr geehrte Frau Thomsen, für die Außensteckdosen am Spielplatz bieten wir Ihnen an:',
    'Dear Ms Thomsen, here is our offer for the outdoor sockets at the playground:',
    'Sayın Thomsen, oyun alanındaki dış mekân prizleri için size şunu teklif ediyoruz:',
  ),
  blocks: [
    execution(
      text3(
        'In den Ferien oder nach Absprache außerhalb der Betreuungszeiten.',
        'During the holidays or by arrangement outside childcare hours.',
        'Tatilde veya anlaşarak kreş saatleri dışında.',
      ),
    ),
    payment,
    validity,
  ],
})

/**
 * Shared by opens and the trail, 17 minutes before the offer is declined.
 */
const networkOpening: OfferOpening = { at: '2026-09-19T12:30', device: 'desktop', minutes: 5 }
/**
 * The state is passed directly and replaces the default 'sent'. The refusal is stored twice, as
 * the last trail entry and as declination, so name, time and reason must match; both use
 * priceReasonText for the reason. Neither line names a price item or a cost, so those keys are
 * absent from them. The lines come to 50000 + 20000 = 70000 cents net.
 */
const network = sent('0027', '2026-09-12T14:05', {
  customerId: 'c-law',
  contactId: 'k-law-counsel',
  to: names.lawyer,
  checksum: '58b2…c13e',
  state: 'declined',
  title: text3('Netzwerkdosen', 'Network sockets', 'Ağ prizleri'),
  lines: [
    sampleLine(
      'an27-1',
      text3('Netzwerkdose Cat. 6, aufputz', 'Network socket Cat. 6, surface-mounted', 'Ağ prizi Cat. 6, sıva üstü'),
      8,
      'piece',
      6250,
      { note: text3('liefern und anschließen', 'supply and connect', 'temin ve bağlantı') },
    ),
    sampleLine('an27-2', text3('Messprotokoll Netzwerk', 'Network test report', 'Ağ ölçüm raporu'), 1, 'flat', 20000, {
      note: text3('Messung jeder Dose', 'measurement of every socket', 'her prizin ölçümü'),
    }),
  ],
  intro: text3(
    'Sehr geehrter Herr Dr. Albers, für die Netzwerkdosen in Ihrer Kanzlei bieten wir Ihnen an:',
    'Dear Dr Albers, here is our offer for the network sockets in your law office:',
    'Sayın Dr. Albers, büronuzdaki ağ prizleri için size şunu teklif ediyoruz:',
  ),
  blocks: [
    execution(
      text3(
        'Nach Absprache, außerhalb der Bürozeiten.',
        'By arrangement, outside office hours.',
        'Anlaşarak, çalışma saatleri dışında.',
      ),
    ),
    payment,
    validity,
  ],
  opens: [networkOpening],
  after: [
    opened(1, networkOpening),
    { at: '2026-09-19T12:47', kind: 'declined', by: names.lawyer, facts: { reason: priceReasonText } },
  ],
  declination: { by: names.lawyer, at: '2026-09-19T12:47', reason: priceReasonText },
})

/** The lines of the server cable, whose price per metre has risen since. */
const cableLines = (metreCents: number): readonly DocumentLine[] => [
  sampleLine(
    'an26-1',
    text3('Zuleitung 5x16 mm², verlegt', 'Supply cable 5x16 mm², installed', 'Besleme hattı 5x16 mm², döşenmiş'),
    30,
    'm',
    metreCents,
    {
      note: text3(
        'von der Hauptverteilung zum Serverschrank',
        'from the main distribution board to the server cabinet',
        'ana dağıtım panosundan sunucu dolabına',
      ),
    },
  ),
  sampleLine(
    'an26-2',
    text3('Absicherung und Anschluss', 'Protection and connection', 'Koruma ve bağlantı'),
    1,
    'flat',
    51300,
    {
      note: text3(
        'Verteilung, Schutzgeräte, Anschluss im Schrank',
        'distribution, protective devices, connection in the cabinet',
        'dağıtım, koruma cihazları, dolapta bağlantı',
      ),
    },
  ),
  journeymanLine('an26-3', sampleWords.install, 5.5),
  tripLine('an26-4'),
]

/**
 * A tuple for the same reason as boardOpenings: both visits are read by index for the trail, as
 * numbers 1 and 2.
 */
const cableOpenings = [
  { at: '2026-08-28T13:15', device: 'desktop', minutes: 3 },
  { at: '2026-09-02T09:05', device: 'desktop', minutes: 2 },
] as const satisfies readonly OfferOpening[]

/**
 * The lines are built twice from one function, so the offer and its extension have the same line
 * ids and differ only in the price per metre. At 1400 cents the offer comes to 42000 + 51300 +
 * 30800 + 2900 = 127000 net; at 1450 the first line is 43500 and the total 128500. The first
 * version keeps the old price. No state is passed, so it stays 'sent', and the expiry is told by
 * the last trail entry. The date in that entry is typed by hand and has to equal the computed
 * validUntil.
 */
const serverCable = sent('0026', '2026-08-28T10:00', {
  customerId: 'c-kontor',
  contactId: 'k-kontor-disp',
  to: names.officeDispatcher,
  checksum: 'c4f7…2a81',
  title: text3(
    'Zuleitung für den Serverschrank',
    'Supply cable for the server cabinet',
    'Sunucu dolabı için besleme hattı',
  ),
  lines: cableLines(1400),
  intro: text3(
    'Sehr geehrter Herr Winter, für die Zuleitung zu Ihrem Serverschrank bieten wir Ihnen an:',
    'Dear Mr Winter, here is our offer for the supply cable to your server cabinet:',
    'Sayın Winter, sunucu dolabınızın besleme hattı için size şunu teklif ediyoruz:',
  ),
  blocks: [
    execution(
      text3(
        'Nach Absprache; der Serverraum ist dann etwa vier Stunden ohne Strom.',
        'By arrangement; the server room will be without power for about four hours.',
        'Anlaşarak; sunucu odası o sırada yaklaşık dört saat elektriksiz kalır.',
      ),
    ),
    payment,
    validity,
  ],
  opens: cableOpenings,
  after: [
    opened(1, cableOpenings[0]),
    opened(2, cableOpenings[1]),
    { at: '2026-09-27T23:59', kind: 'expired', facts: { validUntil: '2026-09-27' } },
  ],
  extension: { changedSince: '2026-09-15', lines: cableLines(1450) },
})

/**
 * Listed by falling number, from 0032 down to 0026. The order is kept by hand, and a new offer
 * appears only once it is added here.
 */
export const sampleOffers: readonly Offer[] = [stairwell, board, counter, wallbox, playground, network, serverCable]

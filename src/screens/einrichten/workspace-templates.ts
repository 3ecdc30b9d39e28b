/*
 * Holds the templates that a workspace can start from, as fixed data in three languages, and finds
 * one by its id. Short texts that several templates share are constants at the top, the row helper
 * builds the price rows, and workspaceTemplates puts them together. The setup screen lists the
 * templates as packs, previews the one that templateById returns and sends only its id to the
 * setup command. The first template has a second role as the fallback for an id that isn't found.
 */
import type { IconName } from '@kavold/ui'
import type { WorkspaceTemplateId } from '../../data/records/workspace'
import { type Text3, text3 } from '../../data/values/text3'

/**
 * Each name is the end of a word key: the price row looks up unit_hour for hour and unit_sqm for
 * sqm. A new unit therefore needs a text under unit_ in the setup words as well. In the templates
 * below, receipt goes together with a null price.
 */
type TemplateUnit =
  | 'hour'
  | 'flat'
  | 'piece'
  | 'trip'
  | 'month'
  | 'day'
  | 'term'
  | 'card'
  | 'year'
  | 'course'
  | 'season'
  | 'sqm'
  | 'receipt'

/**
 * One line of the sample price list. It carries texts in all languages and the amount as a number,
 * so the language and the money format are settled only when the row is shown.
 */
export interface TemplatePriceRow {
  readonly icon: IconName
  /**
   * The German text also serves as the React key of the row in the preview, so it has to differ
   * from the other names in the same template.
   */
  readonly name: Text3
  /**
   * Shown under the name: how the price is counted, as with each started half hour, or what it
   * covers.
   */
  readonly meta: Text3
  /** Null where the receipt says the amount. */
  readonly priceCents: number | null
  /**
   * Printed small after the amount, and also after the word that replaces a null amount.
   */
  readonly unit: TemplateUnit
}

/** What a workspace can start from: its words, a first price list and the texts of its documents. */
export interface WorkspaceTemplate {
  /**
   * Does three jobs: templateById searches for it, the setup command receives it, and it completes
   * the key of the title, so craft is shown under tpl_craft. A new id needs its title in the setup
   * words.
   */
  readonly id: WorkspaceTemplateId
  readonly icon: IconName
  /** The trades that it suits. */
  readonly kinds: Text3
  /**
   * The record type demands all four words, so a template can't leave one out. Even the template
   * without prices brings a full set, because the preview shows the words before it looks at the
   * rows.
   */
  readonly words: Readonly<Record<'office' | 'counterpart' | 'case' | 'paper', Text3>>
  /** The firm whose prices are the sample. */
  readonly about: Text3
  /**
   * Shown in this order. An empty list is allowed and changes the preview: a notice takes the
   * place of the price board and of the texts about documents, VAT and what is brought along.
   */
  readonly rows: readonly TemplatePriceRow[]
  /**
   * A sentence to read, not a list that code goes through. The preview prints it as it is.
   */
  readonly documents: Text3
  /**
   * Also just a sentence. A rate named in it is part of the text and isn't calculated with here,
   * so changing it changes only what the person reads.
   */
  readonly vat: Text3
  /**
   * What comes along besides words and prices, again as text for the preview only.
   */
  readonly brought: Text3
}

/**
 * Fills the texts that the last template has nothing to say for: about, documents, vat and
 * brought. The preview uses these four only when there are price rows, and that template has none,
 * so this value stays off the page.
 */
const none = text3('', '', '')
/**
 * The languages come in a fixed order, German, English, Turkish, here and in every other call. A
 * swapped pair would show people the wrong language. This word serves the craft and service
 * templates, so an edit changes both.
 */
const customer = text3('Kunde', 'Customer', 'Müşteri')
/**
 * Only the care template uses this. Consulting and creative also say Client in English, but their
 * German and Turkish words differ, so they spell out their own.
 */
const client = text3('Klientin', 'Client', 'Danışan')
/**
 * The word for a case in craft and service.
 */
const job = text3('Vorgang', 'Job', 'İş')
/**
 * The word for a case in creative and club.
 */
const project = text3('Projekt', 'Project', 'Proje')
/**
 * The paper word of five templates: craft, service, creative, club and own. Consulting and care
 * name their paper differently, so an edit here doesn't reach them.
 */
const offer = text3('Angebot', 'Offer', 'Teklif')
/**
 * The office word of the care template. Consulting reads Practice in English too, but has another
 * German word and so doesn't share this one.
 */
const practice = text3('Praxis', 'Practice', 'Muayenehane')
/**
 * Shared by service and consulting. Craft and creative begin with the same words but go on, so
 * they carry their own texts, and a change of the rate has to be made there too.
 */
const perLine = text3('19 % je Position', '19 % for each line', 'Kalem başına %19')
/**
 * Explains the trip rows of craft and service, whose prices differ while the text stays the same.
 */
const travel = text3('Fahrt und Auslagen', 'Travel and expenses', 'Yol ve masraflar')
/**
 * Used in two roles: as the explanation of the journeyman row in craft and as the name of a row in
 * creative. Rewording it for one changes the other as well, and in creative its German text is the
 * key of the row.
 */
const hourly = text3('Stundensatz', 'Hourly rate', 'Saat ücreti')
/**
 * Goes with the two rows that have no price, the expenses in consulting and the travel costs in
 * creative. Their amount is known only from the receipt, which is what this text says.
 */
const asOnReceipt = text3(
  'wie auf dem Beleg, ohne Aufschlag',
  'as on the receipt, no surcharge',
  'gider belgesindeki gibi, ek ücret yok',
)
/**
 * Explains the master hour in craft. The consulting row has a similar text without the words for
 * the hourly rate, because its name says that already.
 */
const quarters = text3(
  'Stundensatz, jede begonnene Viertelstunde',
  'Hourly rate, each started quarter of an hour',
  'Saat ücreti, başlayan her çeyrek saat',
)

/**
 * Keeps the list below short by taking the fields by position. Name and meta have the same type,
 * so the compiler won't notice if they are swapped. The price is in hundredths: 6800 is shown as
 * 68.00, and 240 for a square metre as 2.40. Null is passed on purpose where there is no fixed
 * amount.
 */
const row = (icon: IconName, name: Text3, meta: Text3, priceCents: number | null, unit: TemplateUnit) => ({
  icon,
  name,
  meta,
  priceCents,
  unit,
})

/**
 * The type asks for at least one entry, so templateById can return the first without a check for
 * undefined. The order matters twice: the packs appear in it, and whatever stands first is the
 * fallback, at present craft. Every price is typed in and none is derived, so related ones must be
 * changed by hand. In care, ten sessions at 8500 make 85000 and the card costs 76500, a tenth
 * less, while the cancellation fee of 4250 is half a session.
 */
export const workspaceTemplates: readonly [WorkspaceTemplate, ...WorkspaceTemplate[]] = [
  {
    id: 'craft',
    icon: 'wrench',
    kinds: text3(
      'Elektro, Sanitär, Malerei, Tischlerei, Bau',
      'Electrics, plumbing, painting, carpentry, building',
      'Elektrik, tesisat, boya, marangozluk, inşaat',
    ),
    words: { office: text3('Betrieb', 'Firm', 'İşletme'), counterpart: customer, case: job, paper: offer },
    about: text3('Elektromeisterbetrieb', 'Master electrician’s firm', 'Usta elektrikçi işletmesi'),
    rows: [
      row('timer', text3('Meisterstunde', 'Master hour', 'Usta saati'), quarters, 6800, 'hour'),
      row('timer', text3('Gesellenstunde', 'Journeyman hour', 'Kalfa saati'), hourly, 5600, 'hour'),
      row(
        'checklist',
        text3('Prüfung mit Protokoll', 'Inspection with report', 'Raporlu kontrol'),
        text3('Pauschale', 'Flat rate', 'Götürü bedel'),
        12000,
        'flat',
      ),
      row(
        'box',
        text3('FI/LS-Schalter 16 A', 'RCBO 16 A', 'Kaçak akım korumalı otomat 16 A'),
        text3(
          'Artikel mit Einkaufspreis, Marge nur für dich',
          'Article with a purchase price, margin only for you',
          'Alış fiyatı olan ürün, kâr marjı yalnızca sizin için',
        ),
        4250,
        'piece',
      ),
      row('truck', text3('Fahrt im Stadtgebiet', 'Trip within the city', 'Şehir içi yol'), travel, 2900, 'trip'),
      row(
        'calendar',
        text3(
          'Wartung der Treppenhausbeleuchtung',
          'Maintenance of stairwell lighting',
          'Merdiven aydınlatması bakımı',
        ),
        text3(
          'Monatspauschale, wird jeden Monat ein Rechnungsentwurf',
          'Retainer, becomes a draft invoice every month',
          'Aylık sabit ücret, her ay taslak faturaya dönüşür',
        ),
        30000,
        'month',
      ),
    ],
    documents: text3(
      'Angebot, Auftragsbestätigung, Rechnung, Abschlags- und Schlussrechnung, Stornorechnung',
      'Offer, order confirmation, invoice, deposit and final invoice, cancellation invoice',
      'Teklif, sipariş onayı, fatura, avans faturası ve nihai fatura, iptal faturası',
    ),
    vat: text3(
      '19 % je Position, der Satz ist einstellbar',
      '19 % for each line, the rate can be set',
      'Kalem başına %19, oran ayarlanabilir',
    ),
    brought: text3(
      'Textbausteine für Ausführung, Abschlag und Gültigkeit, Nachweise der Betriebsmappe auf dem Profil',
      'Text blocks for execution, deposit and validity, proofs of the firm folder on the profile',
      'Uygulama, avans ve geçerlilik için metin blokları, şirket klasöründeki belgeler profilde',
    ),
  },
  {
    id: 'service',
    icon: 'building',
    kinds: text3(
      'Reinigung, Hausmeisterei, Garten, Service',
      'Cleaning, caretaking, gardening, service',
      'Temizlik, bina görevlisi, bahçe, hizmet',
    ),
    words: { office: text3('Firma', 'Company', 'Firma'), counterpart: customer, case: job, paper: offer },
    about: text3(
      'Reinigung und Hausmeisterservice',
      'Cleaning and caretaker service',
      'Temizlik ve bina görevlisi hizmeti',
    ),
    rows: [
      row(
        'timer',
        text3('Stundensatz Service', 'Hourly rate service', 'Hizmet saat ücreti'),
        text3('jede begonnene halbe Stunde', 'each started half hour', 'başlayan her yarım saat'),
        5200,
        'hour',
      ),
      row(
        'calendar',
        text3('Unterhaltsreinigung', 'Maintenance cleaning', 'Düzenli temizlik'),
        text3(
          'Monatspauschale je Objekt, wird jeden Monat eine Rechnung',
          'Retainer for each site, becomes an invoice every month',
          'Yer başına aylık sabit ücret, her ay faturaya dönüşür',
        ),
        34000,
        'month',
      ),
      row(
        'box',
        text3('Sonderreinigung', 'Special cleaning', 'Özel temizlik'),
        text3('nach Fläche', 'by area', 'alana göre'),
        240,
        'sqm',
      ),
      row('truck', text3('Fahrt', 'Trip', 'Yol'), travel, 1900, 'trip'),
    ],
    documents: text3(
      'Angebot, Auftragsbestätigung, Rechnung, wiederkehrende Rechnung',
      'Offer, order confirmation, invoice, recurring invoice',
      'Teklif, sipariş onayı, fatura, düzenli fatura',
    ),
    vat: perLine,
    brought: text3(
      'Leistungen nach Fläche und Rhythmus, Textbausteine für Laufzeit und Kündigung',
      'Services by area and rhythm, text blocks for contract term and notice',
      'Alana ve aralığa göre hizmetler, sözleşme süresi ve fesih için metin blokları',
    ),
  },
  {
    id: 'consulting',
    icon: 'scale',
    kinds: text3(
      'Kanzlei, Agentur, Gutachten, Coaching',
      'Law firm, agency, expert opinions, coaching',
      'Hukuk bürosu, ajans, bilirkişi raporu, koçluk',
    ),
    words: {
      office: text3('Kanzlei', 'Practice', 'Büro'),
      counterpart: text3('Mandantin', 'Client', 'Müvekkil'),
      case: text3('Mandat', 'Mandate', 'Vekâlet'),
      paper: text3('Honorarvereinbarung', 'Fee agreement', 'Ücret sözleşmesi'),
    },
    about: text3(
      'Kanzlei oder Agentur, Honorar nach Zeit',
      'Practice or agency, fees by time',
      'Büro ya da ajans, süreye göre ücret',
    ),
    rows: [
      row(
        'timer',
        text3('Stundensatz Beratung', 'Hourly rate advice', 'Danışmanlık saat ücreti'),
        text3('jede begonnene Viertelstunde', 'each started quarter of an hour', 'başlayan her çeyrek saat'),
        18000,
        'hour',
      ),
      row(
        'day',
        text3('Tagessatz Workshop', 'Day rate workshop', 'Workshop gün ücreti'),
        text3('ein Tag, bis acht Personen', 'one day, up to eight people', 'bir gün, sekiz kişiye kadar'),
        140000,
        'day',
      ),
      row(
        'calendar',
        text3('Laufende Betreuung', 'Ongoing support', 'Sürekli destek'),
        text3('Monatspauschale', 'Retainer, monthly', 'Aylık sabit ücret'),
        65000,
        'month',
      ),
      row('receipt', text3('Auslagen', 'Expenses', 'Masraflar'), asOnReceipt, null, 'receipt'),
    ],
    documents: text3(
      'Honorarvereinbarung, Rechnung, Zeitnachweis als Anlage',
      'Fee agreement, invoice, time record as an attachment',
      'Ücret sözleşmesi, fatura, ek olarak süre dökümü',
    ),
    vat: perLine,
    brought: text3(
      'Rechnung aus der erfassten Zeit, Textbausteine für Vergütung und Auslagen',
      'Invoice from recorded time, text blocks for remuneration and expenses',
      'Kaydedilen süreden fatura, ücret ve masraflar için metin blokları',
    ),
  },
  {
    id: 'creative',
    icon: 'star',
    kinds: text3(
      'Gestaltung, Text, Foto, Film, Entwicklung',
      'Design, text, photo, film, development',
      'Tasarım, metin, fotoğraf, film, yazılım',
    ),
    words: {
      office: text3('Studio', 'Studio', 'Stüdyo'),
      counterpart: text3('Kundin', 'Client', 'Müşteri'),
      case: project,
      paper: offer,
    },
    about: text3('Studio Pellwyn, Produktdesign', 'Studio Pellwyn, product design', 'Studio Pellwyn, ürün tasarımı'),
    rows: [
      row(
        'day',
        text3('Tagessatz', 'Day rate', 'Gün ücreti'),
        text3(
          'ein Tag Entwurf oder Reinzeichnung',
          'one day of draft or final artwork',
          'bir gün taslak ya da son çizim',
        ),
        72000,
        'day',
      ),
      row(
        'timer',
        hourly,
        text3('für Korrekturen und Abstimmung', 'for corrections and coordination', 'düzeltmeler ve görüşmeler için'),
        9500,
        'hour',
      ),
      row(
        'checklist',
        text3('Druckdaten und Proof', 'Print files and proof', 'Baskı dosyaları ve prova'),
        text3('Pauschale je Paket', 'Flat rate for each package', 'Paket başına götürü bedel'),
        38000,
        'flat',
      ),
      row('receipt', text3('Reisekosten', 'Travel costs', 'Yol masrafları'), asOnReceipt, null, 'receipt'),
    ],
    documents: text3(
      'Angebot, Rechnung nach Tagen, Abschlagsrechnung',
      'Offer, invoice by days, deposit invoice',
      'Teklif, güne göre fatura, avans faturası',
    ),
    vat: text3(
      '19 % je Position, oder Kleinunternehmen als eine Einstellung',
      '19 % for each line, or small business as one setting',
      'Kalem başına %19, ya da tek ayarla küçük işletme',
    ),
    brought: text3(
      'Rechnung aus erfassten Tagen, Nutzungsrechte als Textbaustein, „ich“ statt „wir“',
      'Invoice from recorded days, usage rights as a text block, “I” instead of “we”',
      'Kaydedilen günlerden fatura, metin bloğu olarak kullanım hakları, “biz” yerine “ben”',
    ),
  },
  {
    id: 'care',
    icon: 'heart',
    kinds: text3('Praxis, Therapie, Pflege', 'Practice, therapy, care', 'Muayenehane, terapi, bakım'),
    words: {
      office: practice,
      counterpart: client,
      case: text3('Behandlung', 'Treatment', 'Tedavi'),
      paper: text3('Kostenplan', 'Cost plan', 'Maliyet planı'),
    },
    about: text3('Praxis für Therapie', 'Practice for therapy', 'Terapi muayenehanesi'),
    rows: [
      row(
        'timer',
        text3('Einzeltermin', 'Single session', 'Tek seans'),
        text3('60 Minuten', '60 minutes', '60 dakika'),
        8500,
        'term',
      ),
      row(
        'home',
        text3('Hausbesuch', 'Home visit', 'Evde ziyaret'),
        text3('60 Minuten, mit der Fahrt', '60 minutes, with the trip', '60 dakika, yol dahil'),
        11000,
        'term',
      ),
      row(
        'card',
        text3('Zehnerkarte', 'Ten-session card', 'On seanslık kart'),
        text3('zehn Termine, im Voraus', 'ten sessions, in advance', 'on seans, peşin'),
        76500,
        'card',
      ),
      row(
        'clock',
        text3('Ausfallhonorar', 'Cancellation fee', 'İptal ücreti'),
        text3(
          'bei einer Absage binnen 24 Stunden',
          'for a cancellation within 24 hours',
          '24 saat içindeki iptal için',
        ),
        4250,
        'term',
      ),
    ],
    documents: text3(
      'Kostenplan, Rechnung, Quittung',
      'Cost plan, invoice, receipt',
      'Maliyet planı, fatura, ödeme makbuzu',
    ),
    vat: text3(
      'je Leistung einstellbar, auch keine. Was gilt, entscheidet deine Steuerberatung',
      'can be set for each service, also none. What applies is for your tax adviser to decide',
      'hizmet başına ayarlanabilir, hiç de olmayabilir. Neyin geçerli olduğuna mali müşaviriniz karar verir',
    ),
    brought: text3(
      'Angebot und Rechnung nennen die Leistung, nie eine Diagnose',
      'Offer and invoice name the service, never a diagnosis',
      'Teklif ve fatura hizmeti yazar, asla tanıyı yazmaz',
    ),
  },
  {
    id: 'club',
    icon: 'flag',
    kinds: text3('Beiträge, Vermietung, Kurse', 'Dues, rentals, courses', 'Aidatlar, kiralama, kurslar'),
    words: {
      office: text3('Verein', 'Club', 'Dernek'),
      counterpart: text3('Mitglied', 'Member', 'Üye'),
      case: project,
      paper: offer,
    },
    about: text3(
      'Sportverein, ehrenamtlich geführt',
      'Sports club, run by volunteers',
      'Gönüllülerin yürüttüğü spor derneği',
    ),
    rows: [
      row(
        'calendar',
        text3('Mitgliedsbeitrag', 'Membership fee', 'Üyelik aidatı'),
        text3(
          'jährlich, wird ein Rechnungsentwurf',
          'yearly, becomes a draft invoice',
          'yıllık, taslak faturaya dönüşür',
        ),
        9600,
        'year',
      ),
      row(
        'timer',
        text3('Hallenmiete', 'Hall rental', 'Salon kirası'),
        text3('für Gruppen von außen', 'for outside groups', 'dışarıdan gelen gruplar için'),
        3500,
        'hour',
      ),
      row(
        'checklist',
        text3('Kursgebühr', 'Course fee', 'Kurs ücreti'),
        text3('acht Abende', 'eight evenings', 'sekiz akşam'),
        12000,
        'course',
      ),
      row(
        'star',
        text3('Bandenwerbung', 'Board advertising', 'Saha kenarı reklamı'),
        text3('eine Saison', 'one season', 'bir sezon'),
        45000,
        'season',
      ),
    ],
    documents: text3(
      'Angebot, Rechnung, Beitragsrechnung',
      'Offer, invoice, dues invoice',
      'Teklif, fatura, aidat faturası',
    ),
    vat: text3(
      'je Leistung einstellbar, auch keine',
      'can be set for each service, also none',
      'hizmet başına ayarlanabilir, hiç de olmayabilir',
    ),
    brought: text3(
      'Mitglieder als Kunden, Rollen für Vorstand und Kasse',
      'Members as customers, roles for the board and the treasury',
      'Müşteri olarak üyeler, yönetim kurulu ve kasa için roller',
    ),
  },
  {
    id: 'own',
    icon: 'template',
    kinds: text3('Du wählst jedes Wort selbst', 'You choose every word yourself', 'Her kelimeyi kendiniz seçersiniz'),
    words: {
      office: text3('Büro', 'Office', 'Ofis'),
      counterpart: text3('Kunden', 'Customers', 'Müşteriler'),
      case: text3('Fall', 'Case', 'Konu'),
      paper: offer,
    },
    about: none,
    rows: [],
    documents: none,
    vat: none,
    brought: none,
  },
]

/** An id that is no template's shows the first one. */
export const templateById = (id: string): WorkspaceTemplate =>
  workspaceTemplates.find((template) => template.id === id) ?? workspaceTemplates[0]

/*
 * Holds the words of the connections page in English, German and Turkish under the same keys. The
 * page and the board ask for most keys by name, while the labels of the states are looked up as
 * state_ followed by the state of the connection. Names in braces are filled with values from the
 * caller, and some of these are translated texts themselves: nPeople goes into calendar_out,
 * zarp_inLast into zarp_in. The English block also gives the type of the translator that the row
 * facts work with.
 */
import { defineWords, oneOr } from '@kavold/ui/core'

/**
 * A placeholder must keep its name in every language, because the callers pass values by name.
 * zarp_inLast begins with a space since {last} follows a full stop directly. oneOr separates one
 * from many: 1 gives “1 receipt today”, 4 gives “4 receipts today”. Turkish needs no such pair, as
 * the noun stays singular after a number. Zero does not reach smallMail or smallZarp, because the
 * rows switch to the None texts. smallAdviser also serves an accepted kolv connection, so its
 * wording has to fit both. A new connection state needs a state_ word in each language.
 */
export const connectionWords = defineWords({
  en: {
    title: 'Connections',
    sub: 'The programs and accounts that Kavold Parvi exchanges data with. Each connection says what comes in, what goes out and what never flows. A connection holds only when a person has accepted it; a disturbed one never changes the light of a document.',
    boardSub: 'In, out, never. Last run, and what needs an answer',
    tableLabel: 'Connections and their directions',
    colConnection: 'Connection',
    colIn: 'In',
    colOut: 'Out',
    colNever: 'Never flows',
    colState: 'State',
    nothing: 'nothing',

    bank_sub: '{bank}, read only',
    bank_in: 'Bank movements and balance, once an hour and on a click. Last {time}.',
    bank_never:
      'Transfers and direct debits: Kavold Parvi moves no money. Your login: you give the consent at the bank',
    adviser_name: 'Tax adviser',
    adviser_sub: '{organisation}, as a guest',
    adviser_in: 'Questions in the conversation about the month',
    adviser_out:
      'The month package after the close: list of bookings, receipts, export in the DATEV format. Last {month}, handed over on {date}.',
    adviser_outNone:
      'The month package after the close: list of bookings, receipts, export in the DATEV format. None handed over yet.',
    adviser_never: 'The running month before the close. Offers, margins, conversations with customers',
    mail_name: 'E-mail',
    mail_sub: '{office} and {receipts}',
    mail_in:
      'Receipts to the receipt address, read as supplier, date, amount, VAT. Answers to offers and invoices; they land in the conversation of the document. Last {time}.',
    mail_out: 'Offers, invoices, reminders and dunning letters, each after a preview and a click',
    mail_never: 'The rest of the mailbox: Kavold Parvi reads only the receipt address and answers to its own messages',
    calendar_name: 'Calendar',
    calendar_sub: 'Subscription with a secret address',
    calendar_in: 'nothing, Kavold Parvi reads no calendar',
    calendar_out: 'Dates from confirmed offers, payment terms, expiries of papers, for {people}',
    calendar_never: 'Amounts and names of customers in the title of an appointment. Only the number stands there',
    nPeople: oneOr('1 person', '{n} people'),
    zarp_name: 'Kavold Zarp',
    zarp_sub: 'Plan and prove jobs',
    zarp_in: 'Billable lines: proven work and approved extras, with proof, as a suggestion for an invoice.{last}',
    zarp_inLast: ' Last {date}: “{title}”, {amount}.',
    zarp_out:
      'A confirmed offer becomes a job in the plan there, as a suggestion that a person takes over in Kavold Zarp',
    zarp_never: 'Purchase prices and margins, invoices, the account',
    kolv_name: 'Kavold Kolv',
    kolv_sub: 'Ask for offers, compare',
    kolv_in: 'Questions, the award or the refusal with a reason',
    kolv_out:
      'An offer into a comparison that the customer runs in Kavold Kolv: positions, prices, validity and the papers they ask for. After your preview',
    kolv_never: 'The offers of the other bidders. Your margin',
    contacts_name: 'Contacts',
    contacts_sub: 'Address book of the computer',
    contacts_in: 'Names, addresses and e-mail addresses of the contacts you choose, once or kept in line',
    contacts_never: 'Contacts without your choice, notes, private entries',

    state_connected: 'connected',
    state_accepted: 'accepted',
    state_running: 'running',
    state_subscribed: 'subscribed',
    state_invitation: 'Invitation',
    state_off: 'not connected',

    smallBank: 'Consent holds until {date}',
    smallBankSoon: 'Consent runs out on {date}',
    smallAdviser: 'since {date}',
    smallMail: oneOr('1 receipt today', '{n} receipts today'),
    smallMailNone: 'no receipt today',
    smallCalendar: 'last {time}',
    smallZarp: oneOr('1 line waits for an invoice', '{n} lines wait for an invoice'),
    smallZarpNone: 'nothing waits for an invoice',
    smallKolv: '{from}, {date}',
    smallContacts: 'Not in this version: the address book belongs to the app on the phone.',

    renew: 'Renew',
    renewLabel: 'Renew the consent of the bank',
    renewSaid:
      'Renewed: the read access holds until {date}. In the rehearsal with sample data Kavold Parvi does not really ask the bank; otherwise you sign in there.',
    accept: 'Accept',
    acceptLabel: 'Accept the invitation of {from}',
    acceptSaid: 'Accepted. {number} can be delivered to the comparison of {customer} after your preview.',
    acceptSaidPlain: 'Accepted. The connection stands.',

    neverTitle: 'What flows through no connection',
    never1:
      'Money. Kavold Parvi does not transfer, does not collect and holds no account. It reads movements and matches them to invoices, with your stamp.',
    never2:
      'Login data. You give the consent to the bank at the bank; e-mail and calendar run through addresses of their own that can be revoked one by one.',
    never3: 'Purchase prices and margins. They never leave the office, not even to Kavold Zarp or Kavold Kolv.',
    never4: 'Nothing to a customer without a preview and a click, through no connection.',
    disturbedTitle: 'When a connection is disturbed',
    disturbedText:
      'A disturbed connection is a hint in the system. It never changes the light of an offer or an invoice. What it does not deliver is called “unknown”, never “no movement”: an account that delivered only until Friday shows the Monday as missing, and Tuvi holds back reminders for invoices that may have been paid since.',
    disturbedLink: 'How an account looks that delivered only until {date}',
    family:
      'Three products, one workshop: a confirmed offer can become a job in Kavold Zarp, proven work and approved extras come from there as billable lines, and an offer can be delivered to a comparison that the customer runs in Kavold Kolv. Each product also works alone.',
    addNote:
      'More connections, a second account, another mailbox or the interface for your own programs, do not exist in this version.',
  },
  de: {
    title: 'Verbindungen',
    sub: 'Womit Kavold Parvi Daten austauscht: was hereinkommt, was hinausgeht und was nie fließt. Eine Verbindung gilt, sobald eine Person sie annimmt; eine gestörte ändert kein Licht eines Dokuments.',
    boardSub: 'Herein, hinaus, nie. Letzter Lauf, und was eine Antwort braucht',
    tableLabel: 'Verbindungen und ihre Richtungen',
    colConnection: 'Verbindung',
    colIn: 'Herein',
    colOut: 'Hinaus',
    colNever: 'Fließt nie',
    colState: 'Stand',
    nothing: 'nichts',

    bank_sub: '{bank}, nur lesend',
    bank_in: 'Bankzeilen und Kontostand, einmal in der Stunde und auf Klick. Zuletzt {time}.',
    bank_never:
      'Überweisungen und Lastschriften: Kavold Parvi bewegt kein Geld. Deine Anmeldung: die Zustimmung gibst du bei der Bank',
    adviser_name: 'Steuerberaterin',
    adviser_sub: '{organisation}, als Gast',
    adviser_in: 'Fragen im Gespräch über den Monat',
    adviser_out:
      'Das Monatspaket nach dem Abschluss: Liste der Buchungen, Belege, Export im DATEV-Format. Zuletzt {month}, übergeben am {date}.',
    adviser_outNone:
      'Das Monatspaket nach dem Abschluss: Liste der Buchungen, Belege, Export im DATEV-Format. Noch keines übergeben.',
    adviser_never: 'Der laufende Monat vor dem Abschluss. Angebote, Margen, Gespräche mit Kunden',
    mail_name: 'E-Mail',
    mail_sub: '{office} und {receipts}',
    mail_in:
      'Belege an die Belegadresse, gelesen als Lieferant, Datum, Betrag, Umsatzsteuer. Antworten auf Angebote und Rechnungen; sie landen im Gespräch des Dokuments. Zuletzt {time}.',
    mail_out: 'Angebote, Rechnungen, Erinnerungen und Mahnungen, jeweils nach Vorschau und Klick',
    mail_never: 'Der Rest des Postfachs: Kavold Parvi liest nur die Belegadresse und Antworten auf eigene Nachrichten',
    calendar_name: 'Kalender',
    calendar_sub: 'Abonnement mit geheimer Adresse',
    calendar_in: 'nichts, Kavold Parvi liest keinen Kalender',
    calendar_out: 'Termine aus bestätigten Angeboten, Zahlungsziele, Ablauf von Papieren, für {people}',
    calendar_never: 'Beträge und Namen von Kunden im Titel eines Termins. Dort steht nur die Nummer',
    nPeople: oneOr('1 Person', '{n} Personen'),
    zarp_name: 'Kavold Zarp',
    zarp_sub: 'Aufträge planen und belegen',
    zarp_in:
      'Abrechenbare Positionen: belegte Arbeit und freigegebene Zusatzarbeiten, mit Nachweis, als Vorschlag für eine Rechnung.{last}',
    zarp_inLast: ' Zuletzt {date}: „{title}“, {amount}.',
    zarp_out:
      'Aus einem bestätigten Angebot wird dort ein Auftrag im Plan, als Vorschlag, den eine Person in Kavold Zarp übernimmt',
    zarp_never: 'Einkaufspreise und Margen, Rechnungen, das Geschäftskonto',
    kolv_name: 'Kavold Kolv',
    kolv_sub: 'Angebote einholen, vergleichen',
    kolv_in: 'Fragen, der Zuschlag oder die Ablehnung mit Grund',
    kolv_out:
      'Ein Angebot in einen Vergleich, den der Kunde in Kavold Kolv führt: Positionen, Preise, Gültigkeit und die verlangten Papiere. Nach deiner Vorschau',
    kolv_never: 'Die Angebote der anderen Bieter. Deine Marge',
    contacts_name: 'Kontakte',
    contacts_sub: 'Adressbuch des Computers',
    contacts_in:
      'Namen, Anschriften und E-Mail-Adressen der Kontakte, die du wählst, einmalig oder laufend abgeglichen',
    contacts_never: 'Kontakte, die du nicht gewählt hast, Notizen, private Einträge',

    state_connected: 'verbunden',
    state_accepted: 'angenommen',
    state_running: 'läuft',
    state_subscribed: 'abonniert',
    state_invitation: 'Einladung',
    state_off: 'nicht verbunden',

    smallBank: 'Zustimmung gilt bis {date}',
    smallBankSoon: 'Zustimmung endet am {date}',
    smallAdviser: 'seit {date}',
    smallMail: oneOr('1 Beleg heute', '{n} Belege heute'),
    smallMailNone: 'heute kein Beleg',
    smallCalendar: 'zuletzt {time}',
    smallZarp: oneOr('1 Position wartet auf eine Rechnung', '{n} Positionen warten auf eine Rechnung'),
    smallZarpNone: 'nichts wartet auf eine Rechnung',
    smallKolv: '{from}, {date}',
    smallContacts: 'Nicht in dieser Version: das Adressbuch gehört zur App auf dem Telefon.',

    renew: 'Erneuern',
    renewLabel: 'Erneuern: Zustimmung der Bank',
    renewSaid:
      'Erneuert: der Lesezugriff gilt bis {date}. In der Probe mit Musterdaten fragt Kavold Parvi die Bank nicht wirklich; sonst meldest du dich dort an.',
    accept: 'Annehmen',
    acceptLabel: 'Annehmen: Einladung von {from}',
    acceptSaid: 'Angenommen. {number} kann nach deiner Vorschau in den Vergleich von {customer} gehen.',
    acceptSaidPlain: 'Angenommen. Die Verbindung steht.',

    neverTitle: 'Was durch keine Verbindung fließt',
    never1:
      'Geld. Kavold Parvi überweist nicht, zieht nicht ein und führt kein Konto. Es liest Bankzeilen und ordnet sie Rechnungen zu, mit deinem Stempel.',
    never2:
      'Anmeldedaten. Die Zustimmung zur Bank gibst du bei der Bank; E-Mail und Kalender laufen über eigene Adressen, die sich einzeln widerrufen lassen.',
    never3: 'Einkaufspreise und Margen. Sie verlassen den Betrieb nie, auch nicht zu Kavold Zarp oder Kavold Kolv.',
    never4: 'Nichts geht ohne Vorschau und Klick an Kunden, durch keine Verbindung.',
    disturbedTitle: 'Wenn eine Verbindung gestört ist',
    disturbedText:
      'Eine gestörte Verbindung ist ein Hinweis im System. Sie ändert nie das Licht eines Angebots oder einer Rechnung. Was sie nicht liefert, heißt „unbekannt“, nie „keine Bewegung“: ein Konto, das nur bis Freitag geliefert hat, zeigt den Montag als fehlend, und Tuvi hält Erinnerungen zu Rechnungen zurück, die seitdem bezahlt sein können.',
    disturbedLink: 'So sieht ein Konto aus, das nur bis {date} geliefert hat',
    family:
      'Drei Produkte, eine Werkstatt: aus einem bestätigten Angebot kann in Kavold Zarp ein Auftrag werden, belegte Arbeit und freigegebene Zusatzarbeiten kommen von dort als abrechenbare Positionen, und ein Angebot kann in einen Vergleich gehen, den der Kunde in Kavold Kolv führt. Jedes Produkt arbeitet auch allein.',
    addNote:
      'Weitere Verbindungen, ein zweites Konto, ein anderes Postfach oder die Schnittstelle für eigene Programme, gibt es in dieser Version nicht.',
  },
  tr: {
    title: 'Bağlantılar',
    sub: 'Kavold Parvi ile veri alışverişi yapanlar: ne gelir, ne gider, ne asla akmaz. Bağlantı ancak bir kişi kabul edince geçerli olur; aksayan bir bağlantı hiçbir dokümanın ışığını değiştirmez.',
    boardSub: 'Gelen, giden, asla akmayan. Son çalışma ve yanıt bekleyenler',
    tableLabel: 'Bağlantılar ve yönleri',
    colConnection: 'Bağlantı',
    colIn: 'Gelen',
    colOut: 'Giden',
    colNever: 'Asla akmaz',
    colState: 'Durum',
    nothing: 'hiçbir şey',

    bank_sub: '{bank}, salt okunur',
    bank_in: 'Banka satırları ve bakiye, saatte bir ve tıklayınca. Son: {time}.',
    bank_never:
      'Havale ve otomatik ödeme: Kavold Parvi para hareketi yapmaz. Giriş bilgileriniz: onayı bankada verirsiniz',
    adviser_name: 'Mali müşavir',
    adviser_sub: '{organisation}, konuk olarak',
    adviser_in: 'Ay hakkındaki görüşmede sorular',
    adviser_out:
      'Kapanıştan sonra ay paketi: kayıt listesi, gider belgeleri, DATEV biçiminde dışa aktarım. Son paket: {month}, teslim {date}.',
    adviser_outNone:
      'Kapanıştan sonra ay paketi: kayıt listesi, gider belgeleri, DATEV biçiminde dışa aktarım. Henüz teslim edilen yok.',
    adviser_never: 'Kapanıştan önce süren ay. Teklifler, kâr marjları, müşterilerle görüşmeler',
    mail_name: 'E-posta',
    mail_sub: '{office} ve {receipts}',
    mail_in:
      'Gider belgesi adresine gelen belgeler; tedarikçi, tarih, tutar ve KDV olarak okunur. Teklif ve faturalara gelen yanıtlar; dokümanın görüşmesine düşer. Son: {time}.',
    mail_out: 'Teklifler, faturalar, hatırlatmalar ve ihtarlar, her biri önizleme ve tıklamadan sonra',
    mail_never:
      'Posta kutusunun geri kalanı: Kavold Parvi yalnızca gider belgesi adresini ve kendi mesajlarına gelen yanıtları okur',
    calendar_name: 'Takvim',
    calendar_sub: 'Gizli adresli abonelik',
    calendar_in: 'hiçbir şey, Kavold Parvi takvim okumaz',
    calendar_out: 'Onaylanan tekliflerin tarihleri, ödeme süreleri, belgelerin geçerlilik sonları, {people} için',
    calendar_never: 'Randevu başlığında tutarlar ve müşteri adları. Orada yalnızca numara durur',
    nPeople: '{n} kişi',
    zarp_name: 'Kavold Zarp',
    zarp_sub: 'İşleri planlama ve kanıtlama',
    zarp_in:
      'Faturalanabilir kalemler: kanıtlı iş ve onaylanan ek işler, kanıtıyla birlikte, fatura önerisi olarak.{last}',
    zarp_inLast: ' Son: {date}, “{title}”, {amount}.',
    zarp_out: 'Onaylanan teklif oradaki planda işe dönüşür; bir kişinin Kavold Zarp içinde aktardığı bir öneri olarak',
    zarp_never: 'Alış fiyatları ve kâr marjları, faturalar, işletme hesabı',
    kolv_name: 'Kavold Kolv',
    kolv_sub: 'Teklif isteme, karşılaştırma',
    kolv_in: 'Sorular, ihale kararı veya gerekçesiyle ret',
    kolv_out:
      'Müşterinin Kavold Kolv içinde yürüttüğü karşılaştırmaya bir teklif: kalemler, fiyatlar, geçerlilik ve istenen belgeler. Önizlemenizden sonra',
    kolv_never: 'Diğer teklif verenlerin teklifleri. Kâr marjınız',
    contacts_name: 'Kişiler',
    contacts_sub: 'Bilgisayarın adres defteri',
    contacts_in: 'Seçtiğiniz kişilerin adları, adresleri ve e-posta adresleri, bir kez veya sürekli güncel',
    contacts_never: 'Seçmediğiniz kişiler, notlar, özel kayıtlar',

    state_connected: 'bağlı',
    state_accepted: 'kabul edildi',
    state_running: 'çalışıyor',
    state_subscribed: 'abone olundu',
    state_invitation: 'Davet',
    state_off: 'bağlı değil',

    smallBank: 'Onay {date} tarihine kadar geçerli',
    smallBankSoon: 'Onayın süresi doluyor: {date}',
    smallAdviser: '{date} tarihinden beri',
    smallMail: 'bugün {n} gider belgesi',
    smallMailNone: 'bugün gider belgesi yok',
    smallCalendar: 'son: {time}',
    smallZarp: '{n} kalem fatura bekliyor',
    smallZarpNone: 'fatura bekleyen bir şey yok',
    smallKolv: '{from}, {date}',
    smallContacts: 'Bu sürümde yok: adres defteri telefondaki uygulamaya ait.',

    renew: 'Yenileyin',
    renewLabel: 'Yenileyin: bankanın onayı',
    renewSaid:
      'Yenilendi: okuma erişimi {date} tarihine kadar geçerli. Örnek verilerle provada Kavold Parvi bankaya gerçekten sormaz; normalde orada oturum açarsınız.',
    accept: 'Kabul edin',
    acceptLabel: 'Kabul edin: davet eden {from}',
    acceptSaid: 'Kabul edildi. {number} numaralı teklif, önizlemenizden sonra karşılaştırmaya verilebilir: {customer}.',
    acceptSaidPlain: 'Kabul edildi. Bağlantı kuruldu.',

    neverTitle: 'Hiçbir bağlantıdan akmayanlar',
    never1:
      'Para. Kavold Parvi havale yapmaz, tahsilat yapmaz ve hesap tutmaz. Banka satırlarını okur ve damganızla faturalarla eşleştirir.',
    never2:
      'Giriş bilgileri. Banka onayını bankada verirsiniz; e-posta ve takvim, tek tek geri çekilebilen kendi adresleri üzerinden çalışır.',
    never3: 'Alış fiyatları ve kâr marjları. İşletmeden asla çıkmazlar, Kavold Zarp veya Kavold Kolv için bile.',
    never4: 'Önizleme ve tıklama olmadan müşteriye hiçbir bağlantıdan hiçbir şey gitmez.',
    disturbedTitle: 'Bir bağlantı aksayınca',
    disturbedText:
      'Aksayan bağlantı sistemde bir bildirimdir. Bir teklifin veya faturanın ışığını asla değiştirmez. Getirmediğinin adı “bilinmiyor” olur, asla “hareket yok” olmaz: yalnızca cumaya kadar veri getiren hesap pazartesiyi eksik gösterir, Tuvi de o günden beri ödenmiş olabilecek faturaların hatırlatmalarını bekletir.',
    disturbedLink: 'Yalnızca {date} tarihine kadar veri getiren bir hesap böyle görünür',
    family:
      'Üç ürün, bir atölye: onaylanan teklif Kavold Zarp içinde işe dönüşebilir, kanıtlı iş ve onaylanan ek işler oradan faturalanabilir kalem olarak gelir ve bir teklif, müşterinin Kavold Kolv içinde yürüttüğü karşılaştırmaya verilebilir. Her ürün tek başına da çalışır.',
    addNote:
      'Başka bağlantılar, ikinci bir hesap, başka bir posta kutusu veya kendi programlarınız için arayüz bu sürümde yok.',
  },
})

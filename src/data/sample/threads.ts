/*
 * Builds the sample's conversations as plain data, once, when the module loads. The participants
 * and the amounts of money are set up first and then used inside the list, so an exchange and its
 * three language versions can't disagree about who wrote or how much it was. Each thread ties
 * itself to one subject through `kind` and `about`, lists its members and holds its entries from
 * oldest to newest. Messages and notes bring their own wording in three languages, while `tuvi`
 * entries carry just a note kind and the ids it refers to. `sampleWorld` clones the list before
 * use.
 */
import type { Thread } from '../records/threads'
import { text3 } from '../values/text3'
import { names } from './names'
import { moneyText } from './words'

/**
 * The person's id sits in an object because `members` and `from` take the same shape, and `as
 * const` keeps the literal types. This one object stands in the members of all six threads. Places
 * that want the bare id, such as `pinned.by` and `sent.preview`, repeat 'p-ea' as a string, so a
 * changed id has to be changed there too.
 */
const owner = { person: 'p-ea' } as const
const journeyman = { person: 'p-jb' } as const
/**
 * Also the subject of a thread of its own: `th-rv` has 'p-rv' as its `about` and this object among
 * its members. The two have to name the same person, as they do for the journeyman in `th-jb`.
 */
const office = { person: 'p-rv' } as const
/**
 * Takes part as a person, not as a customer with a contact, although the message in `th-monat`
 * comes from outside through `package`.
 */
const adviser = { person: 'p-kl' } as const
/**
 * Someone on the customer's side needs two ids: the customer and the contact who writes for that
 * customer. Both must exist among the sample's customers, and the contact must belong to that very
 * customer. Messages from these members also say in `via` which page they came through, here
 * `invoicePage`.
 */
const cafeOwner = { customer: 'c-cafe', contact: 'k-cafe-owner' } as const
const practiceManager = { customer: 'c-praxis', contact: 'k-praxis-mgr' } as const
/**
 * The same 'c-family' returns in `th-family` as the `about` and as the `customerId` of the last
 * entry, so all three change together.
 */
const familyHome = { customer: 'c-family', contact: 'k-family-home' } as const

/**
 * Cents in, one text for each language out: 8420 stands for 84.20. A sentence has to take the
 * member of its own language, `.de` in the German text, `.en` in the English and `.tr` in the
 * Turkish, or the amount appears in another language's notation.
 */
const missingReceipt = moneyText(8420)
/**
 * 50000 cents are 500.00. Two threads quote this amount: the customer reports the transfer in
 * `th-family` on 30 September, and the adviser asks about it in `th-monat` on 2 October. Sharing
 * the constant keeps both stories about the same payment.
 */
const prepayment = moneyText(50000)
/**
 * 9600 cents are 96.00, quoted in the journeyman's message that has the hand-over
 * `ho-wallbox-extra` attached. The amount in the sentence is text and doesn't follow the hand-over
 * when that changes.
 */
const extra = moneyText(9600)

/**
 * Thread ids must be unique, because the world keeps threads in a map by id. Each human sender is
 * also a member of the thread; 'tuvi' writes without being one. Where a `tuvi` entry closes a
 * thread, its `refs` repeat the `about`: `th-cafe` has 'inv-0139' in both. All times lie before
 * `sampleNow`, the latest being 09:05 against 09:12. Sentences name weekdays and days too: the
 * note of Friday 2 October says "on Tuesday", meaning the 6th, so moving a date means checking the
 * wording in three languages.
 */
export const sampleThreads: readonly Thread[] = [
  {
    id: 'th-cafe',
    kind: 'invoice',
    about: 'inv-0139',
    members: [owner, office, cafeOwner],
    entries: [
      {
        id: 'e-cafe-1',
        at: '2026-10-05T08:02',
        kind: 'message',
        from: cafeOwner,
        via: 'invoicePage',
        text: text3(
          'Guten Morgen, ich war zwei Wochen weg und sehe die Erinnerung erst jetzt. In meinem Postfach liegen zwei Rechnungen, 0136 und 0139. Welche gilt? Ich überweise heute noch.',
          'Good morning, I was away for two weeks and only now see the reminder. There are two invoices in my inbox, 0136 and 0139. Which one counts? I will transfer the money today.',
          'Günaydın, iki hafta yoktum ve hatırlatmayı ancak şimdi görüyorum. Gelen kutumda iki fatura var, 0136 ve 0139. Hangisi geçerli? Parayı bugün havale edeceğim.',
        ),
        plate: {
          label: text3('Zusage: überweist heute', 'Promise: will transfer today', 'Söz: bugün havale edecek'),
          note: text3(
            'eine Zusage, kein Zahlungseingang',
            'a promise, not a payment received',
            'bir söz, gelen bir ödeme değil',
          ),
          s: 'wait',
        },
      },
      {
        id: 'e-cafe-2',
        at: '2026-10-05T08:31',
        kind: 'note',
        from: owner,
        text: text3(
          '@Tuvi Welche der beiden Rechnungen gilt, und was ist mit der anderen passiert?',
          '@Tuvi Which of the two invoices counts, and what happened to the other one?',
          '@Tuvi İki faturadan hangisi geçerli, diğerine ne oldu?',
        ),
      },
      {
        id: 'e-cafe-3',
        at: '2026-10-05T08:31',
        kind: 'tuvi',
        from: 'tuvi',
        note: { kind: 'invoiceWhich', refs: { invoiceId: 'inv-0139' } },
      },
    ],
  },
  {
    id: 'th-monat',
    kind: 'month',
    about: '2026-09',
    members: [owner, office, adviser],
    entries: [
      {
        id: 'e-monat-1',
        at: '2026-10-02T15:10',
        kind: 'message',
        from: adviser,
        via: 'package',
        text: text3(
          `Guten Tag Frau Aydın, für die Umsatzsteuer-Voranmeldung brauche ich den September bis zum 20. Oktober. Zur Kartenzahlung beim ${names.wholesaler} vom 29. September über ${missingReceipt.de} sehe ich noch keinen Beleg. Und die ${prepayment.de} von Frau Yıldız: Ist das eine Anzahlung für die Wallbox?`,
          `Hello Ms Aydın, I need September by 20 October for the advance VAT return. I see no receipt yet for the card payment of ${missingReceipt.en} to ${names.wholesaler} on 29 September. And the ${prepayment.en} from Ms Yıldız: is that a deposit for the wallbox?`,
          `Sayın Aydın, KDV ön beyanı için eylül kayıtları en geç 20 Ekim tarihinde bende olmalı. ${names.wholesaler} firmasına 29 Eylül tarihinde kartla yapılan ${missingReceipt.tr} tutarındaki ödeme için henüz bir gider belgesi görmüyorum. Deniz Yıldız’dan gelen ${prepayment.tr} ise wallbox için bir ön ödeme mi?`,
        ),
        plate: {
          label: text3('Frage der Steuerberaterin', 'Question from the tax adviser', 'Mali müşavirin sorusu'),
          note: text3('Beleg und Anzahlung', 'receipt and deposit', 'gider belgesi ve ön ödeme'),
          s: 'wait',
        },
      },
      {
        id: 'e-monat-2',
        at: '2026-10-02T15:40',
        kind: 'note',
        from: office,
        text: text3(
          'Die Rechnung vom Großhandel kam per E-Mail, glaube ich. Ich sehe am Dienstag nach, vor meinem Urlaub.',
          'The wholesaler’s invoice came by e-mail, I think. I will look on Tuesday, before my holiday.',
          'Toptancının faturası sanırım e-postayla geldi. Salı günü, iznimden önce bakarım.',
        ),
      },
      {
        id: 'e-monat-3',
        at: '2026-10-05T08:40',
        kind: 'tuvi',
        from: 'tuvi',
        note: { kind: 'monthState', refs: { month: '2026-09' } },
      },
    ],
  },
  {
    id: 'th-praxis',
    kind: 'offer',
    about: 'an-0031',
    members: [owner, practiceManager],
    entries: [
      {
        id: 'e-praxis-1',
        at: '2026-10-02T08:40',
        kind: 'message',
        from: practiceManager,
        via: 'offerPage',
        text: text3(
          'Geht das an einem Mittwochnachmittag? Da ist die Praxis zu.',
          'Can this be done on a Wednesday afternoon? The practice is closed then.',
          'Bu, bir çarşamba öğleden sonra yapılabilir mi? O sırada muayenehane kapalı.',
        ),
      },
      {
        id: 'e-praxis-2',
        at: '2026-10-02T11:05',
        kind: 'message',
        from: owner,
        text: text3(
          'Ja, mittwochs ab 13 Uhr passt gut. Der Strom ist dann etwa drei Stunden weg.',
          'Yes, Wednesdays from 1 pm work well. The power is then off for about three hours.',
          'Evet, çarşamba günleri saat 13:00’ten itibaren uygun. Elektrik o sırada yaklaşık üç saat kesik olur.',
        ),
        plate: {
          label: text3(
            'Termin: mittwochs ab 13 Uhr',
            'Date: Wednesdays from 1 pm',
            'Tarih: çarşamba günleri 13:00’ten itibaren',
          ),
          s: 'ok',
        },
        pinned: { by: 'p-ea', at: '2026-10-02T11:06' },
        sent: { via: 'both', preview: 'p-ea' },
      },
      {
        id: 'e-praxis-3',
        at: '2026-10-05T09:05',
        kind: 'tuvi',
        from: 'tuvi',
        note: { kind: 'offerOpened', refs: { offerId: 'an-0031' } },
      },
    ],
  },
  {
    id: 'th-family',
    kind: 'customer',
    about: 'c-family',
    members: [owner, journeyman, familyHome],
    entries: [
      {
        id: 'e-family-1',
        at: '2026-09-30T18:20',
        kind: 'message',
        from: familyHome,
        via: 'offerPage',
        text: text3(
          `Ich habe heute ${prepayment.de} als Anzahlung überwiesen, wie am Telefon besprochen. Bekomme ich dafür eine Rechnung?`,
          `I transferred ${prepayment.en} today as a deposit, as discussed on the phone. Will there be an invoice for it?`,
          `Telefonda konuştuğumuz gibi bugün ön ödeme olarak ${prepayment.tr} havale ettim. Bunun için bir fatura alacak mıyım?`,
        ),
        plate: {
          label: text3(
            'Laut Kundin: Anzahlung für die Wallbox',
            'According to the customer: deposit for the wallbox',
            'Müşteriye göre: wallbox için ön ödeme',
          ),
          s: 'ok',
        },
      },
      {
        id: 'e-family-2',
        at: '2026-10-02T15:02',
        kind: 'message',
        from: journeyman,
        text: text3(
          `Der Durchbruch zur Garage war nötig, sonst wäre das Kabel nicht durchgegangen. Frau Yıldız hat die Zusatzarbeit in Kavold Zarp bestätigt, ${extra.de}.`,
          `The opening to the garage was necessary, the cable would not have got through otherwise. Ms Yıldız approved the extra in Kavold Zarp, ${extra.en}.`,
          `Garaja geçiş açmak gerekliydi, yoksa kablo geçmezdi. Deniz Hanım ek işi Kavold Zarp’ta onayladı, ${extra.tr}.`,
        ),
        attachments: [{ kind: 'handover', id: 'ho-wallbox-extra' }],
      },
      {
        id: 'e-family-3',
        at: '2026-10-05T08:40',
        kind: 'tuvi',
        from: 'tuvi',
        note: {
          kind: 'customerState',
          refs: { customerId: 'c-family', invoiceId: 'inv-draft-wallbox', lineId: 'bk-family' },
        },
      },
    ],
  },
  {
    id: 'th-rv',
    kind: 'colleague',
    about: 'p-rv',
    members: [owner, office],
    entries: [
      {
        id: 'e-rv-1',
        at: '2026-10-02T16:20',
        kind: 'message',
        from: office,
        text: text3(
          'Ab Mittwoch bin ich im Urlaub. Die Übergabe ist fertig.',
          'I am on holiday from Wednesday. The hand-over is ready.',
          'Çarşambadan itibaren izindeyim. Devir hazır.',
        ),
      },
    ],
  },
  {
    id: 'th-jb',
    kind: 'colleague',
    about: 'p-jb',
    members: [owner, journeyman],
    entries: [
      {
        id: 'e-jb-1',
        at: '2026-10-05T08:20',
        kind: 'message',
        from: journeyman,
        text: text3(
          'Den Beleg vom Großhandel habe ich fotografiert, er lädt noch hoch.',
          'I have photographed the receipt from the wholesaler, it is still uploading.',
          'Toptancının gider belgesini fotoğrafladım, hâlâ yükleniyor.',
        ),
      },
    ],
  },
]

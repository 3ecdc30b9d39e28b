/*
 * Builds the printed lines of four sample slips in three languages. Lines with an amount go
 * through one helper that aligns them to a fixed width, while plain lines are free text. The
 * amounts repeat those of the receipts that use the slips, so both have to be changed together.
 */
import { formatCents } from '../values/format'
import { type Text3, text3, text3From, text3Same } from '../values/text3'

/**
 * The sample test expects the same 23 characters, so the two must change together.
 */
const width = 23

/** A label from the left and an amount that ends in the last place of the slip. */
const priced = (label: Text3, cents: number): Text3 =>
  text3From((language) => {
    const amount = formatCents(cents, language)
    // The label is padded to the space the amount leaves: five characters of amount leave 18.
    // `padEnd` never shortens, so a longer label would push the amount past the edge.
    return label[language].padEnd(width - amount.length) + amount
  })

const vat = text3('USt 19 %', 'VAT 19 %', 'KDV %19')
const net = text3('Netto', 'Net', 'Net')
const total = text3('Summe EUR', 'Total EUR', 'Toplam EUR')
const amount = text3('Betrag EUR', 'Amount EUR', 'Tutar EUR')

/**
 * The items add up to the total, 1299 + 650 + 1799 = 3748, which includes the VAT.
 */
export const diyStoreSlip: readonly Text3[] = [
  text3Same('BAUMARKT LÜTTMANN'),
  text3Same('Gasstraße 22'),
  priced(text3('Bit-Satz', 'Bit set', 'Bit seti'), 1299),
  priced(text3('Dübel 8 mm', 'Wall plugs 8 mm', 'Dübel 8 mm'), 650),
  priced(text3('Kabelschneider', 'Cable cutter', 'Kablo makası'), 1799),
  priced(total, 3748),
  priced(vat, 598),
  priced(net, 3150),
  text3Same('12.09.2026 17:42'),
  text3('Karte, Kasse 3', 'Card, till 3', 'Kart, kasa 3'),
]

export const fillingStationSlip: readonly Text3[] = [
  text3Same('TANKHOF ELBE'),
  text3Same('Stresemannstraße 301'),
  priced(text3('Diesel 36,3 l', 'Diesel 36.3 l', 'Dizel 36,3 l'), 6130),
  text3('Säule 4, 1,689 €/l', 'Pump 4, €1.689/l', 'Pompa 4, €1,689/l'),
  priced(total, 6130),
  priced(vat, 979),
  text3Same('19.09.2026 07:14'),
  text3('Karte', 'Card', 'Kart'),
]

/**
 * Here the items are net, 5840 + 1236 = 7076, and VAT is added to reach 8420.
 */
export const wholesalerSlip: readonly Text3[] = [
  text3Same('EG NORD'),
  text3('Rechnung 88-20417', 'Invoice 88-20417', 'Fatura 88-20417'),
  priced(text3('NYM-Kabel 25 m', 'NYM cable 25 m', 'NYM kablo 25 m'), 5840),
  priced(text3('Schellen', 'Clips', 'Kroşeler'), 1236),
  priced(net, 7076),
  priced(vat, 1344),
  priced(amount, 8420),
  text3Same('29.09.2026'),
  text3('Karte, Ottensen', 'Card, Ottensen', 'Kart, Ottensen'),
]

export const carParkSlip: readonly Text3[] = [
  text3Same('PARKHAUS MÜHLENWINKEL'),
  text3('Quittung', 'Receipt', 'Fiş'),
  text3('Parkdauer 1 Std 12 Min', 'Parking time 1 h 12 min', 'Park süresi 1 sa 12 dk'),
  priced(amount, 450),
  priced(text3('darin USt 19 %', 'incl. VAT 19 %', '%19 KDV dahil'), 72),
  text3Same('02.10.2026 16:48'),
  text3('Bar', 'Cash', 'Nakit'),
]

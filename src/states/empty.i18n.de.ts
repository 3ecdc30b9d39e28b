/*
 * Holds the German words of the empty screens. `EmptyBoard` builds its keys from the name of the
 * area plus `Title`, `Text` or `Act`, so each of the twelve areas needs all three, and a search
 * for `monthAct` won't lead to the place that uses it. The English set is imported as a type
 * alone: it lends its shape and brings no English text into this module.
 */
import { wordsLike } from '@kavold/ui/core'
import type { emptyEn } from './empty.i18n.en'

/**
 * Where a text speaks to the reader it says `du`. An `Act` names the place its button leads to in
 * `emptyAreaTarget`: `papersAct` goes to `/mappe`, `talkAct` to `/angebote`, `roundAct` to
 * `/start`. When a target changes, its word has to follow in each language. On the desk
 * `sampleNote` appears twice, above the columns and at the foot of the sample, so it has to make
 * sense in both places.
 */
export const emptyDe = wordsLike<typeof emptyEn>()({
  lead: 'Ein neuer Arbeitsbereich: der eine nächste Schritt und ein Muster.',
  offersTitle: 'Das erste Angebot',
  offersText:
    'Ein Angebot ist ein Blatt mit Positionen aus deiner Preisliste. Dein Kunde bestätigt es auf einer Seite ohne Konto; daraus werden der Auftrag und die Rechnung.',
  offersAct: 'Angebot schreiben',
  invoicesTitle: 'Die erste Rechnung',
  invoicesText:
    'Eine Rechnung entsteht aus einem bestätigten Angebot oder frei, mit fortlaufender Nummer und deinem Stempel. Noch gibt es keine.',
  invoicesAct: 'Rechnung schreiben',
  paymentsTitle: 'Das Geschäftskonto verbinden',
  paymentsText:
    'Zahlungen kommen vom Konto, nur lesend. Tuvi schlägt vor, welche Rechnung eine Zahlung begleicht; zugeordnet wird mit deinem Stempel.',
  paymentsAct: 'Konto verbinden',
  receiptsTitle: 'Den ersten Beleg erfassen',
  receiptsText:
    'Fotografiere einen Beleg am Tag der Ausgabe oder leite ihn per E-Mail weiter. Kavold Parvi liest ihn, du bestätigst.',
  receiptsAct: 'Beleg fotografieren',
  monthTitle: 'Der erste Monat',
  monthText:
    'Der Monat schließt, wenn Rechnungen, Zahlungen und Belege da sind. Bis dahin ist hier nichts offen und nichts erledigt.',
  monthAct: 'Angebot schreiben',
  customersTitle: 'Der erste Kunde',
  customersText:
    'Name, Anschrift, eine Ansprechperson: mehr braucht ein Angebot nicht. Eine vorhandene Liste bringst du mit, sobald du sie hast.',
  customersAct: 'Kunde anlegen',
  servicesTitle: 'Die Preisliste',
  servicesText:
    'Stundensatz, Tagessatz, Pauschale oder Artikel. Die Vorlage deines Gewerbes bringt einen Anfang mit, den du änderst.',
  servicesAct: 'Vorlage wählen',
  papersTitle: 'Das erste Papier der Firma',
  papersText:
    'Gewerbeanmeldung, Versicherung, Bescheinigungen: was Kunden verlangen, liegt hier mit seinem Ablaufdatum.',
  papersAct: 'Zur Mappe',
  talkTitle: 'Das erste Gespräch',
  talkText:
    'Ein Gespräch gehört zu einem Datensatz: einem Angebot, einer Rechnung, einem Kunden. Es beginnt dort, wo der Datensatz ist.',
  talkAct: 'Zu den Angeboten',
  tuviTitle: 'Tuvi hat noch nichts zu melden',
  tuviText:
    'Tuvi meldet sich, wenn eine Regel oder ein Auftrag von dir es verlangt. In einem neuen Arbeitsbereich steht noch nichts an.',
  tuviAct: 'Prüfhilfe und Tuvi',
  todayTitle: 'Heute klingelt nichts',
  todayText:
    'Was auf dich wartet, steht hier in der Reihenfolge des Geldes, sobald es Angebote, Rechnungen und Zahlungen gibt.',
  todayAct: 'Angebot schreiben',
  roundTitle: 'Die Runde hat nichts vorzulegen',
  roundText: 'Die Runde legt dir nacheinander vor, was klingelt. In einem neuen Arbeitsbereich klingelt noch nichts.',
  roundAct: 'Zum Start',
  sampleTitle: 'Muster: Musterbetrieb',
  sampleSub: 'So sieht die Tafel nach drei Monaten aus',
  sampleNote: 'Ein Muster ist immer als Muster gekennzeichnet und verschwindet mit deinen ersten Daten.',
})

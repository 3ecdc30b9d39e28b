/*
 * Holds the German words of the offers page before its first offer, and of the sample rows that
 * `SampleBoard` also draws for `EmptyBoard`. The row texts therefore have to make sense away from
 * the offers page.
 */
import { wordsLike } from '@kavold/ui/core'
import type { leerEn } from './leer.i18n.en'

export const leerDe = wordsLike<typeof leerEn>()({
  sub: 'Noch kein Angebot. Das erste schreibst du in zwei Minuten; daneben steht ein Muster, damit du siehst, was aus einem Angebot wird.',
  example: 'So sieht die Seite aus, bevor ein Betrieb sein erstes Angebot hat. Dieser Betrieb hat schon Angebote.',
  firstTitle: 'Dein erstes Angebot',
  firstSub: 'Kunde, Positionen, Senden',
  firstText:
    'Ein Angebot ist ein Blatt mit Positionen aus deiner Preisliste. Dein Kunde bestätigt es auf einer Seite ohne Konto, daraus wird der Auftrag, aus dem Auftrag die Rechnung.',
  step1: 'Preisliste anlegen',
  step1Meta: 'Stundensatz, Tagessatz, Pauschale oder Artikel. Die Vorlage bringt einen Anfang mit.',
  step2: 'Kunde anlegen',
  step2Meta: 'Name, Anschrift, eine Ansprechperson. Mehr braucht ein Angebot nicht.',
  step3: 'Angebot schreiben',
  step3Meta: 'Positionen wählen, Wahlpositionen markieren, Vorschau, senden.',
  done: 'erledigt',
  todo: 'offen',
  write: 'Angebot schreiben',
  sampleTitle: 'Muster: Musterbetrieb',
  sampleSub: 'So sieht die Tafel nach drei Monaten aus',
  row1: 'Angebot, gesendet',
  row1Meta: 'wartet auf die Bestätigung',
  row2: 'Bestätigt',
  row2Meta: 'mit Stempel des Kunden',
  row2Val: 'Version 1',
  row3: 'Rechnung ausgestellt',
  row3Meta: 'mit Nummer und Stempel',
  row4: 'Zahlung passt',
  row4Meta: 'Vorschlag von Tuvi, du ordnest zu',
  row4Val: 'Vorschlag',
  sampleNote: 'Ein Muster ist immer als Muster gekennzeichnet und verschwindet mit deinem ersten Angebot.',
})

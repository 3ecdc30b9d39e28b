/*
 * Supplies the words shown while an invoice loads, in English, German and Turkish, as one table
 * under a common set of keys.
 */
import { defineWords } from '@kavold/ui'

/**
 * The text in braces is filled in when a word is used: line takes a title and a date, lineDraft
 * only a title. Translations may move the marks, as the Turkish line does, but must keep their
 * names.
 */
export const loadingScreenWords = defineWords({
  en: {
    sub: 'The invoice is loading.',
    line: '{title}, issued {date}',
    lineDraft: '{title}, still a draft',
    note: 'Lines, payments and the history appear as soon as they are there. Nothing stands in for data: no grey placeholder looks like an amount.',
    progress: 'The invoice is loading',
  },
  de: {
    sub: 'Die Rechnung wird geladen.',
    line: '{title}, ausgestellt {date}',
    lineDraft: '{title}, noch ein Entwurf',
    note: 'Positionen, Zahlungen und der Verlauf erscheinen, sobald sie da sind. Nichts steht stellvertretend für Daten: kein grauer Platzhalter sieht aus wie ein Betrag.',
    progress: 'Die Rechnung wird geladen',
  },
  tr: {
    sub: 'Fatura yükleniyor.',
    line: '{title}, {date} tarihinde kesildi',
    lineDraft: '{title}, henüz taslak',
    note: 'Kalemler, ödemeler ve geçmiş hazır olur olmaz görünür. Hiçbir şey verinin yerine geçmez: hiçbir gri yer tutucu bir tutar gibi görünmez.',
    progress: 'Fatura yükleniyor',
  },
})

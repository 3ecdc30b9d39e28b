/*
 * Holds the texts for the phone's data status in three languages, with `{n}`, `{what}` and
 * `{time}` filled in by the caller; the keys must match across the languages.
 */
import { defineWords, type ValuesFor } from '@kavold/ui'

export const fieldWords = defineWords({
  en: {
    standOk: 'everything sent',
    standWaiting: '{n} waiting for the network',
    standOffline: 'no network',
    standAria: 'State of the data: {what}, {time}',
  },
  de: {
    standOk: 'alles gesendet',
    // A function, because the German verb follows the number: 1 gives "1 wartet auf Netz", 3 gives
    // "3 warten auf Netz".
    standWaiting: ({ n }: ValuesFor<'n'>) => `${n} ${n === 1 ? 'wartet' : 'warten'} auf Netz`,
    standOffline: 'kein Netz',
    standAria: 'Stand der Daten: {what}, {time}',
  },
  tr: {
    standOk: 'her şey gönderildi',
    standWaiting: '{n} gönderi ağı bekliyor',
    standOffline: 'ağ yok',
    standAria: 'Verilerin durumu: {what}, {time}',
  },
})

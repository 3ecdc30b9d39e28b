/*
 * Holds the German words for the demo states: the name and sentence of each state, the texts that
 * go with it, and those about the sample data. The keys are grouped by prefix; the state and line
 * words are picked through stateWordKeys and stateLineKeys, three of the partial ones in
 * partialItems. The English object is imported as a type only, so it lends its keys without
 * bringing its texts along at run time. The names in braces are filled in by the caller and stay
 * as they are in English, whatever the German sentence around them.
 */
import { wordsLike } from '@kavold/ui/core'
import type { stateEn } from './states.i18n.en'

/**
 * Placeholders go by name, so their place in the sentence is free: errorWhat opens with the time
 * here and ends with it in English. With 15 of 17 items done and the month “Mai”, partialMonth
 * reads “Mai: 15 von 17 Posten erledigt”. errorRetried quotes the label in lensBack and the name
 * in stateError word for word, so a change to either has to be made there too, or the hint names
 * something the reader can't find. Where the reader is addressed, it is with du. partialBank
 * counts the day in until as read; the missing days begin after it.
 */
export const stateDe = wordsLike<typeof stateEn>()({
  stateLoading: 'Laden',
  stateEmpty: 'Leer',
  stateError: 'Fehler',
  stateOffline: 'Offline',
  statePartial: 'Teilweise',
  stateConflict: 'Konflikt',
  lineLoading: 'Die Datensätze der Ansicht sind unterwegs: die Tafel steht, ihre Zeilen kommen noch.',
  lineEmpty:
    'Ein neuer Arbeitsbereich: noch kein Kunde, kein Angebot, keine Rechnung. Jede Ansicht nennt ihren ersten Schritt.',
  lineError:
    'Der Server antwortet nicht für die Datensätze der Ansicht: was geschehen ist, was angekommen ist und der nächste Schritt.',
  lineOffline: 'Das Gerät hat kein Netz: was du änderst, wartet auf dem Gerät und gilt nicht als gesendet.',
  linePartial: 'Was nur zum Teil bezahlt, gelesen oder erledigt ist, steht als teilweise da, nie als erledigt.',
  lineConflict: 'Zwei Fassungen eines Datensatzes: du wählst; im Hintergrund wird nichts zusammengeführt.',

  lensBar: 'Zustand {state}: {line}',
  lensBack: 'Zurück zu den Musterdaten',
  lensSame: 'Diese Ansicht sieht in einem neuen Arbeitsbereich genauso aus: ihre Einstellungen kommen aus der Vorlage.',
  lensPublic:
    'Eine Seite ohne Konto gibt es erst, wenn ein Angebot oder eine Rechnung gesendet ist; hier steht sie mit den Musterdaten.',

  sampleChipLabel: 'Musterdaten: was sie sind, und die Zustände dieser Ansicht',
  sampleTitle: 'Musterdaten',
  sampleSub: 'Was du hier siehst, und jeder Zustand dieser Ansicht',
  sampleText:
    '{workspace} ist ein Beispiel: jeder Betrieb, jede Person und jeder Betrag gehört zu den Musterdaten in diesem Browser, Stand {day}, {time}. Nichts davon liegt auf einem Server, nichts wird gesendet, und nie werden daraus still deine Daten.',
  sampleStates: 'Zustände dieser Ansicht',
  sampleStatesSub:
    '{screen} in jedem Zustand, den ein echter Arbeitsbereich kennt. Der Zustand bleibt, bis du zu den Musterdaten zurückgehst.',
  sampleShown: 'gezeigt',
  sampleBlocks: 'Alle Bausteine',

  loadingRows: 'Wird geladen',
  loadingText: 'Die Zeilen kommen. Bis sie da sind, steht hier nichts, was wie eine Zahl aussieht.',
  loadingSlow: 'Das dauert länger als sonst (seit {time}). Die Tafel wartet weiter; nichts geht verloren.',

  errorTitle: '{screen}: die Datensätze sind nicht angekommen',
  errorWhat: 'Um {time} hat der Server nicht geantwortet; die Daten dieser Ansicht fehlen.',
  errorArrived:
    'Was das Gerät schon hatte, ist da: die Leiste, die Zahlen und der Stand. Nichts ist verloren, nichts wurde geändert.',
  errorNext:
    'Nächster Schritt: noch einmal versuchen. Hilft das nicht, zeigt der Stand, wann die letzte Verbindung war.',
  errorRetry: 'Noch einmal versuchen',
  errorRetried:
    'Noch einmal gefragt. Im Zustand Fehler bleibt die Antwort aus; „Zurück zu den Musterdaten“ beendet ihn.',
  errorToStart: 'Zum Start',
  errorTech: 'Technische Einzelheiten',
  errorTechRoute: 'Adresse',
  errorTechAnswer: 'Antwort',
  errorTechNone: 'keine Antwort (der Zustand Fehler der Musterdaten)',

  offlineTitle: 'Kein Netz seit {time}',
  offlineText:
    'Du siehst den Stand von {time}. Was du jetzt änderst, wartet auf diesem Gerät und gilt erst als gesendet, wenn das Netz zurück ist.',
  offlinePhone: 'Fotos und Antworten warten auf dem Telefon und gehen hinaus, sobald es Netz hat.',
  offlinePublic: 'Diese Seite zeigt den Stand von {time}. Ein Stempel wartet auf dem Gerät, bis das Netz zurück ist.',
  offlineReconnect: 'Netz prüfen',
  offlineBack: 'Das Netz ist zurück.',
  offlineStill: 'Noch immer kein Netz. Es wartet weiter auf dem Gerät.',

  partialTitle: 'Teilweise, noch nicht erledigt',
  partialRule:
    'Teilweise heißt: ein Teil ist bezahlt, gelesen oder erledigt, der Rest nicht. Es gilt nie als erledigt.',
  partialInvoice: '{number}, {customer}: {received} von {gross} bezahlt',
  partialBank: 'Kontoauszug: gelesen bis {until}, die Tage danach fehlen',
  partialMonth: '{month}: {done} von {all} Posten erledigt',
  partialOpen: 'Öffnen',

  conflictTitle: 'Zwei Fassungen warten auf deine Wahl',
  conflictText:
    '{number}, {customer}: im Büro um {office} geändert und auf dem Telefon um {phone}. Bis du wählst, wird nichts zusammengeführt; beide Fassungen bleiben gespeichert.',
  conflictPhone: 'Gewählt wird am Computer, mit dem Stempel.',
  conflictDecide: 'Fassungen ansehen',
})

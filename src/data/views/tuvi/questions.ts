/** What the assistant can be asked, in the order in which a text is tried for it. */
export const questionIntents = ['overdue', 'unconfirmed', 'monthOpen', 'receivables'] as const
export type QuestionIntent = (typeof questionIntents)[number]

/** Any of them anywhere in the text will do, within a word too. */
const keywords = {
  overdue: [
    'überfällig',
    'ueberfaellig',
    'mahn',
    'overdue',
    'late',
    'reminder',
    'vadesi',
    'geciken',
    'gecik',
    'hatırlat',
  ],
  unconfirmed: ['bestätig', 'bestaetig', 'nicht bestätigt', 'confirm', 'waiting for', 'onay', 'bekleyen teklif'],
  monthOpen: ['monatsabschluss', 'abschluss', 'monat', 'month', 'close', 'ay kapan', 'kapanış', 'kapanis'],
  receivables: [
    'ausstehen',
    'offen',
    'kommt noch',
    'geld',
    'outstanding',
    'owed',
    'money',
    'receivable',
    'alacak',
    'ödenmemiş',
    'borç',
  ],
} as const satisfies Record<QuestionIntent, readonly string[]>

const prepareVerbs = ['bereite', 'vorbereit', 'prepare', 'hazırla', 'hazirla']
/** "Monat" alone names no close. */
const closeNouns = keywords.monthOpen.filter((word) => word !== 'monat')

/** Capitals are read as Turkish too, where I is the capital of ı and İ that of i: "GECİKEN" is "geciken". */
const holdsAny = (text: string, words: readonly string[]): boolean => {
  const readings = [text.toLowerCase(), text.toLocaleLowerCase('tr')]
  return words.some((word) => readings.some((lower) => lower.includes(word)))
}

export const detectIntent = (text: string): QuestionIntent | undefined =>
  questionIntents.find((intent) => holdsAny(text, keywords[intent]))

/** Whether the text asks for work in place of an answer. */
export const detectCommission = (text: string): 'monthPrepare' | undefined =>
  holdsAny(text, prepareVerbs) && holdsAny(text, closeNouns) ? 'monthPrepare' : undefined

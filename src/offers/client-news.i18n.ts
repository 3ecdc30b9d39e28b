import { defineWords } from '@kavold/ui/core'

/** What is known of the client since an offer went out. Apart from the other words, since the day's screen tells it too. */
export const clientNewsWords = defineWords({
  en: {
    timesNone: 'never opened',
    timesOnce: 'opened once',
    timesN: 'opened {n} times',
    asked: 'asked a question',
    signWaitByNone: 'not opened yet',
  },
  de: {
    timesNone: 'nie geöffnet',
    timesOnce: 'einmal geöffnet',
    timesN: '{n}-mal geöffnet',
    asked: 'hat eine Frage gestellt',
    signWaitByNone: 'noch nicht geöffnet',
  },
  tr: {
    timesNone: 'hiç açılmadı',
    timesOnce: 'bir kez açıldı',
    timesN: '{n} kez açıldı',
    asked: 'bir soru sordu',
    signWaitByNone: 'henüz açılmadı',
  },
})

import { defineWords } from '@kavold/ui/core'

/** For a screen or an overlay that isn't built yet. */
export const comingWords = defineWords({
  en: { sub: 'This part is coming. It is not built yet.' },
  de: { sub: 'Dieser Teil kommt noch. Er ist noch nicht gebaut.' },
  tr: { sub: 'Bu bölüm yolda. Henüz yapılmadı.' },
})

/*
 * Holds the words for a part of the app that could not be loaded, with all three languages in one
 * place.
 */
import { defineWords } from '@kavold/ui'

/**
 * `sub` says that the session's work lasts until the page is loaded again, so the wording of
 * `reload` and `again` has to keep the two apart.
 */
export const loadFailedWords = defineWords({
  en: {
    title: 'This part could not be loaded',
    sub: 'There is no network, or the app has a new version. Your work of this session stays until you load the page again.',
    reload: 'Load the page again',
    again: 'Try again',
  },
  de: {
    title: 'Dieser Teil konnte nicht geladen werden',
    sub: 'Es gibt kein Netz, oder die App hat eine neue Version. Deine Arbeit aus dieser Sitzung bleibt, bis du die Seite neu lädst.',
    reload: 'Seite neu laden',
    again: 'Noch einmal versuchen',
  },
  tr: {
    title: 'Bu bölüm yüklenemedi',
    sub: 'Ağ yok ya da uygulamanın yeni bir sürümü var. Bu oturumda yaptıklarınız, sayfayı yeniden yükleyene kadar kalır.',
    reload: 'Sayfayı yeniden yükleyin',
    again: 'Yeniden deneyin',
  },
})

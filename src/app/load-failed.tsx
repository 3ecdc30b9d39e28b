import { Button, defineWords, MainHead, useWords } from '@kavold/ui'

export const loadFailedWords = defineWords({
  en: {
    title: 'This part could not be loaded',
    sub: 'There is no network, or the app has a new version. Your work of this session stays until you load the page again.',
    reload: 'Load the page again',
  },
  de: {
    title: 'Dieser Teil konnte nicht geladen werden',
    sub: 'Es gibt kein Netz, oder die App hat eine neue Version. Deine Arbeit aus dieser Sitzung bleibt, bis du die Seite neu lädst.',
    reload: 'Seite neu laden',
  },
  tr: {
    title: 'Bu bölüm yüklenemedi',
    sub: 'Ağ yok ya da uygulamanın yeni bir sürümü var. Bu oturumda yaptıklarınız, sayfayı yeniden yükleyene kadar kalır.',
    reload: 'Sayfayı yeniden yükleyin',
  },
})

/** After a release an open tab asks for files that are gone: it says so and offers the way out. */
export function LoadFailed() {
  const t = useWords(loadFailedWords)
  return (
    // As a part of the desk, or alone where there is none.
    <div className="work">
      <main className="screen" id="main">
        <MainHead
          title={t('title')}
          sub={t('sub')}
          actions={
            <Button kind="primary" onClick={() => location.reload()}>
              {t('reload')}
            </Button>
          }
        />
      </main>
    </div>
  )
}

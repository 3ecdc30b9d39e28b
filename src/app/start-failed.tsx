/*
 * Shows one notice for each language, with a button that loads the page again. It uses plain
 * elements and no hooks, so it needs no provider, router or dictionary. The check against Language
 * makes a newly added language a type error until its texts stand here too.
 */
import type { Language } from '@kavold/ui'

/** No dictionary is there when this shows, so it says the same in every language. */
const told = {
  en: { title: 'The words of the app could not be loaded', reload: 'Load again' },
  de: { title: 'Die Texte der App konnten nicht geladen werden', reload: 'Neu laden' },
  tr: { title: 'Uygulamanın metinleri yüklenemedi', reload: 'Yeniden yükleyin' },
} as const satisfies Record<Language, { readonly title: string; readonly reload: string }>

export function StartFailed() {
  return (
    <main className="screen">
      <div className="main">
        {Object.entries(told).map(([lang, { title, reload }]) => (
          <section key={lang} lang={lang} className="notice">
            <h2>{title}</h2>
            <div className="actions">
              <button type="button" className="btn" onClick={() => location.reload()}>
                {reload}
              </button>
            </div>
          </section>
        ))}
      </div>
    </main>
  )
}

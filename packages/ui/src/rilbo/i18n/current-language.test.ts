/*
 * Tests how the current language is found when a page opens and what a switch does to storage,
 * address, root element and listeners. Each test stubs the browser's globals, then imports the
 * module anew, so that it starts from that page alone. Where the order of loading matters, a
 * loader under the test's control settles each language by hand.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { Language } from './language'

/** A page of its own for each test: the current language is found once a page. */
async function openPage({ search = '', stored = '', languages = ['fr-FR'] } = {}) {
  const kept = new Map(stored ? [['rilbo-lang', stored]] : [])
  const location = { pathname: '/start', search, hash: '#top' }
  const root = { lang: '' }
  // Only records its calls: `location` keeps the search it was opened with, whatever a switch
  // writes.
  const replaceState = vi.fn()
  vi.stubGlobal('location', location)
  vi.stubGlobal('history', { state: { key: 1 }, replaceState })
  vi.stubGlobal('navigator', { languages })
  vi.stubGlobal('document', { documentElement: root })
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  })
  // Imported only now, because the stubs must stand before the module looks at the page.
  return { kept, root, replaceState, ...(await import('./current-language')) }
}

/** A loader whose loads end when the test says so. */
function slowLoader() {
  const loads = new Map<Language, { done: () => void; fail: () => void }>()
  const load = (language: Language) =>
    new Promise<void>((resolve, reject) => {
      loads.set(language, { done: resolve, fail: () => reject(new Error('no network')) })
    })
  const end = async (language: Language, how: 'done' | 'fail' = 'done') => {
    loads.get(language)?.[how]()
    // A timer fires after the pending promise callbacks, so whatever follows the load has run
    // before the test looks.
    await new Promise((resolve) => setTimeout(resolve))
  }
  return { load, end }
}

// Without this the import would return the module of the test before, with its language already
// chosen.
beforeEach(() => vi.resetModules())
afterEach(() => vi.unstubAllGlobals())

describe('the first language', () => {
  // The order is address, storage, browser, English. A value in the address counts only if it
  // matches exactly: 'TR' and 'tur' both fall through to the stored 'de'.
  it.each([
    ['the address before all else', { search: '?x=1&lang=tr', stored: 'de', languages: ['de'] }, 'tr'],
    ['no capitals in the address', { search: '?lang=TR', stored: 'de' }, 'de'],
    ['no unknown language in the address', { search: '?lang=fr', stored: 'de' }, 'de'],
    ['no longer word in the address', { search: '?lang=tur', stored: 'de' }, 'de'],
    ['no other parameter that ends alike', { search: '?slang=tr', stored: 'de' }, 'de'],
    ['the first known one of the browser', { languages: ['fr-CH', 'tr-TR', 'de-DE'] }, 'tr'],
    ['English when nothing else is known', { stored: 'xx', languages: ['fr', 'it'] }, 'en'],
  ])('takes %s', async (_, page, language) => {
    const { getLanguage, root } = await openPage(page)
    expect(getLanguage()).toBe(language)
    expect(root.lang).toBe(language)
  })
})

describe('a switch', () => {
  it('is remembered, marks the page and changes the address only where it names a language', async () => {
    const page = await openPage({ search: '?id=a%20b&lang=de&theme=tag' })
    const listener = vi.fn()
    page.subscribeLanguage(listener)
    // Choosing the language that already holds tells no listener and stores nothing.
    page.setLanguage('de')
    expect(listener).not.toHaveBeenCalled()
    expect(page.kept.size).toBe(0)

    page.setLanguage('tr')
    expect(page.kept.get('rilbo-lang')).toBe('tr')
    expect(page.root.lang).toBe('tr')
    // The history state, the hash and the other parameters survive as they were written: 'a%20b'
    // isn't encoded anew as 'a+b'.
    expect(page.replaceState).toHaveBeenCalledExactlyOnceWith({ key: 1 }, '', '/start?id=a%20b&lang=tr&theme=tag#top')
    expect(listener).toHaveBeenCalledOnce()
  })

  it('holds for the addresses from before it', async () => {
    const page = await openPage({ search: '?lang=de' })
    page.setLanguage('tr')
    // Forgets the call that the switch itself made, so that the count below is that of
    // `correctAddress` alone.
    page.replaceState.mockClear()
    // The stubbed address still names the old language, as one does to which the person goes back.
    page.correctAddress()
    expect(page.replaceState).toHaveBeenCalledExactlyOnceWith({ key: 1 }, '', '/start?lang=tr#top')
  })

  // Every `lang` is rewritten, even one whose value is no known language, such as 'EN'; `id`
  // between them keeps its place.
  it('holds wherever the address names a language', async () => {
    const page = await openPage({ search: '?lang=EN&id=1&lang=de' })
    page.setLanguage('tr')
    expect(page.replaceState).toHaveBeenCalledExactlyOnceWith({ key: 1 }, '', '/start?lang=tr&id=1&lang=tr#top')
  })

  it('leaves an address without a language alone', async () => {
    const page = await openPage({ search: '?id=1' })
    page.setLanguage('de')
    expect(page.getLanguage()).toBe('de')
    expect(page.replaceState).not.toHaveBeenCalled()
  })

  // 'de' is pressed first but arrives last, and its late arrival must not undo 'tr'.
  it('goes to the last language pressed, whichever is loaded first', async () => {
    const page = await openPage({ languages: ['en'] })
    const { load, end } = slowLoader()
    page.setLanguageLoader(load)
    page.setLanguage('de')
    page.setLanguage('tr')
    await end('tr')
    await end('de')
    expect(page.getLanguage()).toBe('tr')
  })

  // Here the current language isn't a mere repetition: it withdraws the pending 'de', whose load
  // still ends well.
  it('is taken back by pressing the current language while the other one loads', async () => {
    const page = await openPage({ languages: ['en'] })
    const { load, end } = slowLoader()
    page.setLanguageLoader(load)
    page.setLanguage('de')
    page.setLanguage('en')
    await end('de')
    expect(page.getLanguage()).toBe('en')
  })

  // A choice is stored only once its words are there, so a failed load leaves both the language
  // and the storage untouched.
  it('does not happen when the words cannot be loaded', async () => {
    const page = await openPage({ languages: ['en'] })
    const { load, end } = slowLoader()
    page.setLanguageLoader(load)
    page.setLanguage('de')
    await end('de', 'fail')
    expect(page.getLanguage()).toBe('en')
    expect(page.kept.size).toBe(0)
  })
})

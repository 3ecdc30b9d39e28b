import { recall, remember } from '../device-memory'
import { isLanguage, type Language } from './language'

const storageKey = 'rilbo-lang'
const inAddress = /[?&]lang=([a-z]{2})(?=&|$)/

let current: Language | undefined
let load: ((language: Language) => Promise<unknown>) | undefined
let replaceAddress = (address: string): void => history.replaceState(history.state, '', address)
/** Counts what was asked for, so that the last language pressed wins whichever is loaded first. */
let presses = 0
const listeners = new Set<() => void>()

function languageInAddress(): Language | undefined {
  const named = typeof location === 'undefined' ? undefined : inAddress.exec(location.search)?.[1]
  return isLanguage(named) ? named : undefined
}

function storedLanguage(): Language | undefined {
  const stored = recall(storageKey)
  return isLanguage(stored) ? stored : undefined
}

function languageOfBrowser(): Language | undefined {
  if (typeof navigator === 'undefined') return undefined
  return (navigator.languages ?? [navigator.language])
    .map((tag) => tag.toLowerCase().replace(/-.*/, ''))
    .find(isLanguage)
}

function markPage(language: Language) {
  if (typeof document !== 'undefined') document.documentElement.lang = language
}

export function getLanguage(): Language {
  if (!current) {
    current = languageInAddress() ?? storedLanguage() ?? languageOfBrowser() ?? 'en'
    markPage(current)
  }
  return current
}

/** Switches as soon as the words of the language are there. When they can't be loaded, the old language stays. */
export function setLanguage(language: Language): void {
  presses += 1
  if (language === getLanguage()) return
  if (!load) {
    apply(language)
    return
  }
  const press = presses
  load(language).then(
    () => {
      if (press === presses) apply(language)
    },
    () => {},
  )
}

function apply(language: Language) {
  current = language
  remember(storageKey, language)
  markPage(language)
  correctAddress()
  for (const listener of listeners) listener()
}

/** An address that names another language, as one from before a switch does, would bring it back with the next reload. */
export function correctAddress(): void {
  if ((languageInAddress() ?? current) === current) return
  // Wherever it stands: whoever else reads the address may read another one of several.
  const search = location.search.replace(/([?&]lang=)[^&]*/g, `$1${current}`)
  replaceAddress(`${location.pathname}${search}${location.hash}`)
}

export function subscribeLanguage(listener: () => void): () => void {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

/** Names the function that fetches the words of a language before a switch to it takes effect. */
export function setLanguageLoader(loader: (language: Language) => Promise<unknown>): void {
  load = loader
}

/** Names the function that replaces the address, where a router has to know of it. */
export function setAddressReplacer(replacer: (address: string) => void): void {
  replaceAddress = replacer
}

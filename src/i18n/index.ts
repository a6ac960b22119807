import { useSyncExternalStore } from 'react'
import { device } from '../platform/device'
import { getLanguage, setLanguage } from '../services/core/deviceStorage'
import firstInArabic from './ar/first'
import type rest from './en'
import first from './en/first'
import { listeners } from '../utils/listeners'
import { loadLater } from '../utils/loadLater'
import type { KeyOf } from './translation'

export type Language = 'en' | 'ar'
export type TextKey = KeyOf<typeof first> | KeyOf<typeof rest>
/** A text that the server sends in both languages. */
export type LocalizedText = { english: string; arabic: string }

type Texts = { [name: string]: string | Texts }

/**
 * Flattens nested texts: `{ General: { Close: 'Close' } }` becomes `{ 'General.Close': 'Close' }`.
 */
const flatten = (texts: Texts, path = ''): Record<string, string> =>
  Object.assign(
    {},
    ...Object.entries(texts).map(([name, text]) =>
      typeof text === 'string' ? { [path + name]: text } : flatten(text, `${path}${name}.`),
    ),
  )

/**
 * The texts of the first page are in the start bundle. All others load together with the screens
 * that show them.
 */
const texts = { en: flatten(first), ar: flatten(firstInArabic) }
const others = { en: () => import('./en'), ar: () => import('./ar') }
const loadedLanguages = new Set<Language>()
let areOthersNeeded = false

export const i18n = { language: 'en' as Language }
const languageChanged = listeners<void>()

/** Uses the stored language, and on a first start the device's locale. */
export const languageDetector = {
  async detect(): Promise<Language> {
    const stored = await getLanguage().catch(() => null)
    if (stored === 'ar' || stored === 'en') return stored
    return device.locale().includes('ar') ? 'ar' : 'en'
  },
  cacheUserLanguage: (language: Language) => setLanguage(language).catch(() => {}),
}

async function loadTexts(language: Language) {
  if (!areOthersNeeded || loadedLanguages.has(language)) return
  Object.assign(texts[language], flatten((await others[language]()).default))
  loadedLanguages.add(language)
}

/** Loads the texts of all screens. Every screen except the first page waits for them. */
export async function loadAllTexts() {
  areOthersNeeded = true
  await i18nReady
  await loadTexts(i18n.language)
}

function show(language: Language) {
  i18n.language = language
  languageChanged.tell()
}

/** Loads the texts of a language, makes it the current one and stores it for the next start. */
export async function changeLanguage(language: Language) {
  await loadLater(loadTexts(language))
  // Store the language first: requests that are sent from now on name it.
  await languageDetector.cacheUserLanguage(language)
  show(language)
}

/** Resolves when texts can be shown. */
export const i18nReady = languageDetector.detect().then((language) => {
  void languageDetector.cacheUserLanguage(language)
  show(language)
})

export const isRTL = () => i18n.language === 'ar'

/**
 * A text in the current language, with `values` in place of its `{{names}}`. Screens re-render when
 * the language changes. Components wrapped in `memo` have to call `useLanguage`.
 */
export const t = (key: TextKey, values: Record<string, string | number> = {}) =>
  (texts[i18n.language][key] ?? key).replace(/{{(\w+)}}/g, (_, name) => String(values[name] ?? ''))

/**
 * A number with its noun. The text has the noun's forms, separated by "|": in English for one and
 * for more, in Arabic for one, for two, for 3 to 10 and for more.
 */
export function counted(key: TextKey, count: number) {
  const isFew = count % 100 >= 3 && count % 100 <= 10
  const form = count === 1 ? 0 : !isRTL() || count === 2 ? 1 : isFew ? 2 : 3
  return t(key, { count }).split('|')[form] ?? ''
}

/** The text that fits the current language, of a text that the server sent in both. */
export const localized = (text?: Partial<LocalizedText> | null) =>
  text?.[isRTL() ? 'arabic' : 'english'] ?? ''

/**
 * The current language. Components outside of the screens use it to re-render when the language
 * changes.
 */
export const useLanguage = () => useSyncExternalStore(languageChanged.add, () => i18n.language)

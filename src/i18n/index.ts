import { useSyncExternalStore } from 'react'
import { device } from '../platform/device'
import { getLanguage, setLanguage } from '../services/core/deviceStorage'
import firstInArabic from './ar/first'
import type rest from './en'
import first from './en/first'
import { listeners } from '../utils/listeners'
import type { KeyOf } from './translation'

export type Language = 'en' | 'ar'
export type TextKey = KeyOf<typeof first> | KeyOf<typeof rest>
/** A text that the server sends in both languages. */
export type LocalizedText = { english: string; arabic: string }

type Texts = { [name: string]: string | Texts }

/** `{ General: { Close: 'Close' } }` as `{ 'General.Close': 'Close' }` */
const flat = (texts: Texts, path = ''): Record<string, string> =>
  Object.assign(
    {},
    ...Object.entries(texts).map(([name, text]) =>
      typeof text === 'string' ? { [path + name]: text } : flat(text, `${path}${name}.`),
    ),
  )

/** Those of the first page are there at once, the others come with the screens that show them. */
const texts = { en: flat(first), ar: flat(firstInArabic) }
const others = { en: () => import('./en'), ar: () => import('./ar') }
const complete = new Set<Language>()
let areOthersDue = false

export const i18n = { language: 'en' as Language }
const switches = listeners<void>()

/** The stored language decides; on a first start the device's locale does. */
export const languageDetector = {
  async detect(): Promise<Language> {
    const stored = await getLanguage().catch(() => null)
    if (stored === 'ar' || stored === 'en') return stored
    return device.locale().includes('ar') ? 'ar' : 'en'
  },
  cacheUserLanguage: (language: Language) => setLanguage(language).catch(() => {}),
}

async function loadTexts(language: Language) {
  if (!areOthersDue || complete.has(language)) return
  Object.assign(texts[language], flat((await others[language]()).default))
  complete.add(language)
}

/** Every screen but the first page waits for this. */
export async function loadAllTexts() {
  areOthersDue = true
  await i18nReady
  await loadTexts(i18n.language)
}

function show(language: Language) {
  i18n.language = language
  switches.tell()
}

/** Loads the language's texts and makes it the current one, now and at the next start. */
export async function changeLanguage(language: Language) {
  await loadTexts(language)
  // First, since the next calls name it.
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
 * A text in the current language, with `values` in the place of its `{{names}}`. Screens are drawn again
 * when the language changes, so they need nothing else. What is kept by `memo` takes `useLanguage`.
 */
export const t = (key: TextKey, values: Record<string, string | number> = {}) =>
  (texts[i18n.language][key] ?? key).replace(/{{(\w+)}}/g, (_, name) => String(values[name] ?? ''))

/**
 * A number with the noun that it counts. The text has the noun's forms with "|" between them: for
 * one and for more; in Arabic for one, for two, for 3 to 10 and for more.
 */
export function counted(key: TextKey, count: number) {
  const isFew = count % 100 >= 3 && count % 100 <= 10
  const form = count === 1 ? 0 : !isRTL() || count === 2 ? 1 : isFew ? 2 : 3
  return t(key, { count }).split('|')[form] ?? ''
}

/** A text that came in both languages. */
export const localized = (text?: Partial<LocalizedText> | null) =>
  text?.[isRTL() ? 'arabic' : 'english'] ?? ''

/** The current language, for what stands outside of screens and is to be drawn again with it. */
export const useLanguage = () => useSyncExternalStore(switches.add, () => i18n.language)

import i18n from 'i18next'
import { useSyncExternalStore } from 'react'
import { device } from '../platform/device'
import { getLanguage, setLanguage } from '../services/core/deviceStorage'
import firstInArabic from './ar/first'
import type rest from './en'
import first from './en/first'
import type { KeyOf } from './translation'

export type Language = 'en' | 'ar'
export type TextKey = KeyOf<typeof first> | KeyOf<typeof rest>
/** A text that the server sends in both languages. */
export type LocalizedText = { english: string; arabic: string }
type Values = Record<string, string | number>

/** The first page has few texts of its own; these come with the screens that show them. */
const dictionaries = { en: () => import('./en'), ar: () => import('./ar') }
let isRestDue = false

/** The stored language decides; on a first start the device's locale does. */
export const languageDetector = {
  async detect(): Promise<Language> {
    const stored = await getLanguage().catch(() => null)
    if (stored === 'ar' || stored === 'en') return stored
    return device.locale().includes('ar') ? 'ar' : 'en'
  },
  cacheUserLanguage: (language: Language) => void setLanguage(language).catch(() => {}),
}

async function loadTexts(language: Language) {
  if (!isRestDue || i18n.hasResourceBundle(language, 'rest')) return
  const { default: texts } = await dictionaries[language]()
  i18n.addResourceBundle(language, 'rest', texts, false, false, { skipCopy: true })
}

/** Every screen but the first page waits for this. */
export async function loadAllTexts() {
  isRestDue = true
  await i18nReady
  await loadTexts(i18n.language as Language)
}

/** Loads the language's texts and makes it the current one, now and at the next start. */
export async function changeLanguage(language: Language) {
  await loadTexts(language)
  await i18n.changeLanguage(language)
  languageDetector.cacheUserLanguage(language)
}

async function start() {
  await i18n.init({
    lng: 'en',
    fallbackLng: false,
    supportedLngs: ['en', 'ar'],
    resources: { en: { first }, ar: { first: firstInArabic } },
    defaultNS: 'first',
    fallbackNS: 'rest',
    nsSeparator: false,
    interpolation: { escapeValue: false },
  })
  await changeLanguage(await languageDetector.detect())
}

/** Resolves when texts can be shown. */
export const i18nReady = start()

export const isRTL = () => i18n.language === 'ar'

/** A text in the current language. Screens begin anew when it changes, so they need nothing else. */
export const t = (key: TextKey, values?: Values) => i18n.t(key, values)

/** A text that came in both languages. */
export const localized = (text?: Partial<LocalizedText> | null) =>
  text?.[isRTL() ? 'arabic' : 'english'] ?? ''

const subscribe = (onChange: () => void) => {
  i18n.on('languageChanged', onChange)
  return () => i18n.off('languageChanged', onChange)
}

/** The current language, for what stands outside of screens and is to be drawn again with it. */
export const useLanguage = () => useSyncExternalStore(subscribe, () => i18n.language as Language)

export { i18n }

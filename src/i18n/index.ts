import i18n from 'i18next'
import { useSyncExternalStore } from 'react'
import { device } from '../platform/device'
import { getLanguage, setLanguage } from '../services/core/deviceStorage'
import type rest from './en'
import type first from './en/first'
import type { KeyOf } from './translation'

export type Language = 'en' | 'ar'
export type TextKey = KeyOf<typeof first> | KeyOf<typeof rest>
/** A text that the server sends in both languages. */
export type LocalizedText = { english: string; arabic: string }
type Values = Record<string, string | number>

/** The first page has few texts of its own; the others come with the screens that show them. */
const dictionaries = {
  en: { first: () => import('./en/first'), rest: () => import('./en') },
  ar: { first: () => import('./ar/first'), rest: () => import('./ar') },
}
type Part = keyof (typeof dictionaries)[Language]
const due = new Set<Part>(['first'])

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
  const missing = [...due].filter((part) => !i18n.hasResourceBundle(language, part))
  await Promise.all(
    missing.map(async (part) => {
      i18n.addResourceBundle(language, part, (await dictionaries[language][part]()).default)
    }),
  )
  // What became due meanwhile must be there too before the language changes.
  if (missing.length) await loadTexts(language)
}

/** Every screen but the first page waits for this. */
export async function loadAllTexts() {
  due.add('rest')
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
    resources: {},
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

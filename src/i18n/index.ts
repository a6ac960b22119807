import i18n from 'i18next'
import { useSyncExternalStore } from 'react'
import { device } from '../platform/device'
import { getLanguage, setLanguage } from '../services/core/deviceStorage'
import type en from './en'
import type { KeyOf } from './translation'

export type Language = 'en' | 'ar'
export type TextKey = KeyOf<typeof en>
/** A text that the server sends in both languages. */
export type LocalizedText = { english: string; arabic: string }
type Values = Record<string, string | number>

const dictionaries = { en: () => import('./en'), ar: () => import('./ar') }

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
  if (i18n.hasResourceBundle(language, 'translation')) return
  i18n.addResourceBundle(language, 'translation', (await dictionaries[language]()).default)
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
    fallbackLng: 'en',
    supportedLngs: ['en', 'ar'],
    resources: {},
    nsSeparator: false,
    interpolation: { escapeValue: false },
  })
  const language = await languageDetector.detect()
  await changeLanguage(language)
  // English stands in for the few texts that Arabic lacks; they can wait for the first page.
  if (language === 'ar') setTimeout(() => void loadTexts('en').catch(() => {}), 3000)
}

/** Resolves when texts can be shown. */
export const i18nReady = start()

export const isRTL = () => i18n.language === 'ar'

/** A text in the current language. Screens begin anew when it changes, so they need nothing else. */
export const t = (key: TextKey, values?: Values) => i18n.t(key, values)

/** For keys that are put together or come as plain phrases; an unknown key shows as it is. */
export const lookUp = (key: string, values?: Values) => i18n.t(key, values)

export const localized = (text?: Partial<LocalizedText> | null) =>
  text?.[isRTL() ? 'arabic' : 'english'] ?? ''

const subscribe = (onChange: () => void) => {
  i18n.on('languageChanged', onChange)
  return () => i18n.off('languageChanged', onChange)
}

/** The current language, for what stands outside of screens and is to be drawn again with it. */
export const useLanguage = () => useSyncExternalStore(subscribe, () => i18n.language as Language)

export { i18n }

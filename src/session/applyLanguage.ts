import { device } from '../platform/device'
import { direction } from '../platform/direction'
import { fillAppSettings, type AppSettings } from '../store/accountSlices'
import { forgetTexts } from '../store/slices'
import { store } from '../store/store'
import { changeLanguage, type Language } from '../i18n/index'

const layoutFor = (language: Language): AppSettings =>
  language === 'ar'
    ? {
        language,
        dir: 'rtl',
        deg: '180deg',
        align: 'right',
        xAlign: 'left',
        flexDirection: device.os === 'android' ? 'row-reverse' : 'row',
      }
    : {
        language,
        dir: 'ltr',
        deg: '0deg',
        align: 'left',
        xAlign: 'right',
        flexDirection: 'row',
      }

/** The layout that goes with a language, for the page and for the store's readers. */
export function applyLayout(language: Language) {
  const layout = layoutFor(language)
  direction.set(layout.dir, language)
  store.dispatch(fillAppSettings(layout))
}

/** Switches the whole client to a language. It stays until the next switch. */
export async function applyLanguage(language: Language) {
  await changeLanguage(language)
  store.dispatch(forgetTexts())
  applyLayout(language)
}

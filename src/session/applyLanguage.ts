import { device } from '../platform/device'
import { direction } from '../platform/direction'
import { otherPages } from '../platform/otherPages'
import { fillAppSettings, type AppSettings } from '../store/accountSlices'
import { forgetTexts } from '../store/slices'
import { holderNow, store } from '../store/store'
import { serverLanguageChanged } from '../services/core/serverLanguageChanged'
import { ChangeLanguage } from '../services/loginServices'
import { changeLanguage, i18n, type Language } from '../i18n'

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
function applyLayout(language: Language, isSwitching: boolean) {
  const layout = layoutFor(language)
  direction.set(layout.dir, language)
  store.dispatch(fillAppSettings({ ...layout, isSwitching }))
}

/** For the client's start, which also ends a switch in the middle of which it was closed. */
export function restoreLanguage() {
  const { isSwitching = false } = store.getState().appSettings.AppSettings
  applyLayout(i18n.language, isSwitching)
  if (isSwitching) void renewLists(i18n.language)
}

/**
 * Switches the whole client to a language. It stays until the next switch. Open screens turn at once, with
 * all that is typed there. Their lists follow when the server, which words many of them, has been told.
 */
export async function applyLanguage(language: Language) {
  await turnTo(language)
  otherPages.tellLanguage(language)
}

async function turnTo(language: Language) {
  await changeLanguage(language)
  applyLayout(language, true)
  void renewLists(language)
}

otherPages.onLanguage((language) => {
  if (language !== i18n.language) turnTo(language as Language).catch(() => {})
})

async function renewLists(language: Language) {
  if (holderNow().isLoggedIn) await ChangeLanguage().catch(() => {})
  // A later switch does it for both.
  if (i18n.language !== language) return
  store.dispatch(forgetTexts())
  serverLanguageChanged.tell()
  store.dispatch(fillAppSettings(layoutFor(language)))
}

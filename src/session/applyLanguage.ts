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

/** Sets the layout direction of a language, on the page and in the store. */
function applyLayout(language: Language, isSwitching: boolean) {
  const layout = layoutFor(language)
  direction.set(layout.dir, language)
  store.dispatch(fillAppSettings({ ...layout, isSwitching }))
}

/**
 * Applies the stored language when the client starts. If the client was closed during a switch, the
 * switch is completed.
 */
export function restoreLanguage() {
  const { isSwitching = false } = store.getState().appSettings.AppSettings
  applyLayout(i18n.language, isSwitching)
  if (isSwitching) void renewLists(i18n.language)
}

/**
 * Switches the client to a language. Open screens re-render at once and keep what was typed. Their
 * lists are fetched again once the server, which translates many of them, knows the new language.
 */
export async function applyLanguage(language: Language) {
  await switchTo(language)
  otherPages.tellLanguage(language)
}

async function switchTo(language: Language) {
  await changeLanguage(language)
  applyLayout(language, true)
  void renewLists(language)
}

otherPages.onLanguage((language) => {
  if (language !== i18n.language) switchTo(language as Language).catch(() => {})
})

async function renewLists(language: Language) {
  if (holderNow().isLoggedIn) await ChangeLanguage().catch(() => {})
  // The language was switched again meanwhile: the later switch renews the lists.
  if (i18n.language !== language) return
  store.dispatch(forgetTexts())
  serverLanguageChanged.tell()
  store.dispatch(fillAppSettings(layoutFor(language)))
}

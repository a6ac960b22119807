// Must be the first import: it sets up live reload, which has to run before any component loads.
import { drawRoot } from './src/platform/root'
import App, { isKitAsked } from './src/App'
import { i18nReady } from './src/i18n'
import { restoreLanguage } from './src/session/applyLanguage'
import { preload } from './src/navigation/screens'
import { integrity } from './src/platform/integrity'
import { push } from './src/platform/push'
import { beginStart } from './src/screens/SplashScreen/start'
import { settings } from './src/settings'
import { holderNow, persistor } from './src/store/store'

push.init(settings.PUSH_APP_ID)

async function prepare() {
  await Promise.all([persistor.restored, integrity.pinKeys()])
  preload(holderNow().isLoggedIn ? 'LoginStackScreen' : 'OnBoarding')
  await i18nReady
  restoreLanguage()
  if (!isKitAsked) beginStart()
}

drawRoot(App, prepare())

// First, since live reload must be there before anything that draws.
import { drawRoot } from './src/platform/root'
import App, { isKitAsked } from './src/App'
import { i18n, i18nReady } from './src/i18n'
import { applyLayout } from './src/session/applyLanguage'
import { preload } from './src/navigation/screens'
import { beginStart } from './src/screens/SplashScreen/start'
import { startPush } from './src/services/startPush'
import { holderNow, persistor } from './src/store/store'

startPush()

async function prepare() {
  await persistor.restored
  preload(holderNow().isLoggedIn ? 'LoginStackScreen' : 'OnBoarding')
  await i18nReady
  applyLayout(i18n.language)
  if (!isKitAsked) beginStart()
}

drawRoot(App, prepare())

/*
 * Renders the root of the client: a start component, chosen when the module loads, inside nested
 * providers. `Guard` is outermost and gets `Stopped` as its replacement, which is therefore drawn
 * outside the store, the safe area, the loading layer and the message layer and can rely on none
 * of them. Touch handling from `doubleTaps` sits on the view around the loading and message
 * layers, so it spans what they hold as well as the start component.
 */
import { lazy, Suspense } from 'react'
import { Platform } from 'react-native'
import { Provider } from 'react-redux'
import { t } from './i18n'
import { loadMain } from './navigation/flow'
import { NavigationManager } from './navigation/NavigationManager'
import { app } from './platform/app'
import { SafeAreaProvider } from './platform/safeArea'
import { doubleTaps } from './platform/doubleTaps'
import { Directed } from './shared/components/pages/Directed'
import { Guard } from './shared/components/pages/Guard'
import { LoadingProvider } from './shared/components/motion/LoadingProvider'
import { MessageProvider } from './shared/components/popups/MessageProvider'
import { Notice } from './shared/components/pages/Notice'
import { VQButton } from './shared/components/buttons/VQButton'
import { store } from './store/store'

// The page for developers that shows every component of the kit, at `/?kit`. Production builds
// leave it out.
export const isKitAsked =
  process.env.EXPO_PUBLIC_isPROD !== 'true' &&
  Platform.OS === 'web' &&
  new URLSearchParams(location.search).has('kit')
/**
 * Chosen once at module load, so a later change of the query has no effect without a reload.
 * `lazy` needs a promise of a module with a default export, which `loadKit` has to supply after
 * `loadMain` has resolved. Until then the `Suspense` below shows nothing, as it has no fallback.
 */
const Start = isKitAsked ? lazy(async () => (await loadMain()).loadKit()) : NavigationManager

/** Replaces the whole client when the providers or the navigator fail to render. */
const Stopped = () => (
  <Directed style={{ flex: 1 }}>
    <Notice
      fills
      heading={t('General.AppStopped')}
      text={`${t('General.FaultOfApp')} ${t('General.LookBeforePaying')}`}
    >
      <VQButton type="solid" title={t('General.StartAgain')} onPress={app.restart} />
    </Notice>
  </Directed>
)

/**
 * The nesting order decides who may use what: messages can use the loading context, but
 * `LoadingProvider` itself cannot use the message context.
 */
const App = () => (
  <Guard instead={() => <Stopped />}>
    <SafeAreaProvider>
      <Provider store={store}>
        <Directed {...doubleTaps.viewProps} style={{ flex: 1 }}>
          <LoadingProvider>
            <MessageProvider>
              <Suspense>
                <Start />
              </Suspense>
            </MessageProvider>
          </LoadingProvider>
        </Directed>
      </Provider>
    </SafeAreaProvider>
  </Guard>
)

export default App

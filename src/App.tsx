import { lazy, Suspense } from 'react'
import { Platform, StatusBar } from 'react-native'
import { Provider } from 'react-redux'
import { loadMain } from './navigation/flow'
import { NavigationManager } from './navigation/NavigationManager'
import { SafeAreaProvider } from './platform/safeArea'
import { Directed } from './shared/components/Directed'
import { LoadingProvider } from './shared/components/LoadingProvider'
import { MessageProvider } from './shared/components/MessageProvider'
import { store } from './store/store'

// The page that shows every part of the kit, at `/?kit`, for those who build the client.
const isKitAsked =
  process.env.EXPO_PUBLIC_isPROD !== 'true' &&
  Platform.OS === 'web' &&
  new URLSearchParams(location.search).has('kit')
const Start = isKitAsked ? lazy(async () => (await loadMain()).loadKit()) : NavigationManager

export default function App() {
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <Directed style={{ flex: 1 }}>
          <LoadingProvider>
            <MessageProvider>
              <StatusBar barStyle="dark-content" />
              <Suspense>
                <Start />
              </Suspense>
            </MessageProvider>
          </LoadingProvider>
        </Directed>
      </Provider>
    </SafeAreaProvider>
  )
}

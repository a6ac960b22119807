import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../i18n'
import { app } from '../platform/app'
import { VQButton } from '../shared/components/buttons/VQButton'
import { Spinner } from '../shared/components/motion/Spinner'
import { loadLater, type LoadFailure } from '../utils/loadLater'
import { navigationRef } from './navigationRef'

type Loaded<Props> = { default: ComponentType<Props> }

/** Most screens load faster than this, and a spinner would only flicker. In milliseconds. */
const SHORT = 300
/** The "Back" button appears after this many milliseconds. */
const LONG = 8000

function Loading() {
  const page = useContext(NavigationContext)
  const [waited, setWaited] = useState(0)
  useEffect(() => {
    const timers = [SHORT, LONG].map((time) => setTimeout(() => setWaited(time), time))
    return () => timers.forEach(clearTimeout)
  }, [])
  return (
    <View style={styles.loading}>
      {waited >= SHORT && <Spinner size="large" />}
      {waited >= LONG && page?.canGoBack() && (
        <VQButton type="clear" title={t('General.Back')} onPress={page.goBack} />
      )}
    </View>
  )
}

/**
 * A restart that goes unnoticed: the newest screen was opened from the welcome page. Elsewhere it would lose what was
 * typed, and ask holders for their password, so they are asked first.
 */
const isFromWelcome = () => navigationRef.getRootState()?.routes.at(-2)?.name === 'OnBoarding'

/** A screen whose code loads when it is first opened, or earlier with `preload`. */
export function lazyScreen<Props extends object>(load: () => Promise<Loaded<Props>>) {
  let loaded: ComponentType<Props> | undefined
  let loading: Promise<unknown> | undefined
  const start = () =>
    (loading ??= load().then(
      (file) => (loaded = file.default),
      (failure: unknown) => {
        loading = undefined
        throw failure
      },
    ))

  // Not `React.lazy`: `Suspense` shows its fallback for at least 300 ms, even if the code has loaded before.
  // Use it once React makes that time configurable.
  const Screen = (props: Props) => {
    const [Loaded, setLoaded] = useState(() => loaded)
    const [failure, setFailure] = useState<{ reason: unknown }>()
    useEffect(() => {
      if (!Loaded)
        loadLater(start()).then(
          () => setLoaded(() => loaded),
          (reason: LoadFailure) =>
            reason.isOutdated && isFromWelcome() ? app.restart() : setFailure({ reason }),
        )
    }, [Loaded])
    if (failure) throw failure.reason
    return Loaded ? <Loaded {...props} /> : <Loading />
  }
  return Object.assign(Screen, { preload: () => void start().catch(() => {}) })
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center', gap: 24, paddingHorizontal: 24 },
})

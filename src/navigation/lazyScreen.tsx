import { useEffect, useState, type ComponentType } from 'react'
import { View } from 'react-native'
import { app } from '../platform/app'
import { Spinner } from '../shared/components/motion/Spinner'

type Loaded<Props> = { default: ComponentType<Props> }

/** The code of a screen could not be loaded. */
export class LoadFailure extends Error {}

/**
 * After a release the server no longer has the files of the previous one. A page that was opened before it
 * restarts to get the new ones. If only the connection failed, the error is shown instead, since a restart
 * would lose what the holder has typed.
 */
async function restartOrFail(failure: unknown): Promise<never> {
  if (!(await app.isOutdated().catch(() => false))) throw new LoadFailure(String(failure))
  app.restart()
  return new Promise(() => {})
}

/** Appears after 300 ms, since most screens load faster and a spinner would only flicker. */
function LoadingSpinner() {
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), 300)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      {isVisible && <Spinner size="large" />}
    </View>
  )
}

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
        start()
          .catch(restartOrFail)
          .then(
            () => setLoaded(() => loaded),
            (reason: unknown) => setFailure({ reason }),
          )
    }, [Loaded])
    if (failure) throw failure.reason
    return Loaded ? <Loaded {...props} /> : <LoadingSpinner />
  }
  return Object.assign(Screen, { preload: () => void start().catch(() => {}) })
}

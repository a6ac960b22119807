import { useEffect, useState, type ComponentType } from 'react'
import { View } from 'react-native'
import { app } from '../platform/app'
import { Spinner } from '../shared/components/motion/Spinner'

type Loaded<Props> = { default: ComponentType<Props> }

/** The code of a screen did not come. */
export class LoadFailure extends Error {}

/**
 * A page that stays open through a release asks for files that are gone; a new page knows the new
 * ones. On a bad line the failure stands: a restart would cost the holder all that is typed.
 */
async function restartOrFail(failure: unknown): Promise<never> {
  if (!(await app.isOutdated().catch(() => false))) throw new LoadFailure(String(failure))
  app.restart()
  return new Promise(() => {})
}

/** Most screens are there at once, and a wheel that flickers looks slower than none. */
function Waiting() {
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 300)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>{isLong && <Spinner size="large" />}</View>
  )
}

/** A screen whose code loads when it is first opened, or when `preload` foresees that it will be. */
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

  // `Suspense` holds a screen back for 300 ms after it has loaded. Use it once React lets that be set.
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
    return Loaded ? <Loaded {...props} /> : <Waiting />
  }
  return Object.assign(Screen, { preload: () => void start().catch(() => {}) })
}

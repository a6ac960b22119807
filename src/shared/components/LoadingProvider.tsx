/*
 * Counts the waits in progress and draws the overlay above its children while the count is over
 * zero. `startWaiting` is the base; `setLoading` is built on it and holds a single wait that its
 * callers share.
 */
import { createContext, useCallback, useMemo, useRef, useState, type ReactNode } from 'react'
import { layers } from '../theme'
import { Loading } from './Loading'

export type LoadingState = { show: boolean }

export const LoadingContext = createContext({
  loading: { show: false },
  /** Shows the overlay until the function that it gives back is called. */
  startWaiting: () => () => {},
  setLoading: (_: LoadingState) => {},
})

type Props = { layer?: number; children: ReactNode }

/** Waits may overlap: the overlay goes with the last of them. */
export function LoadingProvider({ layer = layers.loading, children }: Props) {
  const [waits, setWaits] = useState(0)
  const startWaiting = useCallback(() => {
    let isOver = false
    setWaits((count) => count + 1)
    return () => {
      // Without the flag a second call would end somebody else's wait, or take the count to -1.
      if (!isOver) setWaits((count) => count - 1)
      isOver = true
    }
  }, [])

  const end = useRef<() => void>(undefined)
  const setLoading = useCallback(
    ({ show }: LoadingState) => {
      // The former wait ends first, so showing twice still counts once and one hide is enough.
      end.current?.()
      end.current = show ? startWaiting() : undefined
    },
    [startWaiting],
  )

  const context = useMemo(
    () => ({ loading: { show: waits > 0 }, startWaiting, setLoading }),
    [waits, startWaiting, setLoading],
  )
  return (
    <LoadingContext.Provider value={context}>
      {children}
      {waits > 0 && <Loading layer={layer} />}
    </LoadingContext.Provider>
  )
}

import { createContext, useMemo, useState, type ReactNode } from 'react'
import { Loading } from './Loading'

export type LoadingState = { show: boolean }

export const LoadingContext = createContext({
  loading: { show: false },
  setLoading: (_: LoadingState) => {},
})

/** Any screen, and any callback of one that has gone, switches the overlay on and off. */
export function LoadingProvider({ children }: { children: ReactNode }) {
  const [loading, setLoading] = useState<LoadingState>({ show: false })
  const context = useMemo(() => ({ loading, setLoading }), [loading])
  return (
    <LoadingContext.Provider value={context}>
      {children}
      {loading.show && <Loading />}
    </LoadingContext.Provider>
  )
}

import { createContext, useCallback, useEffect, useMemo, useState, type ReactNode } from 'react'
import { useAppSelector } from '../../../store/store'
import { layers } from '../../theme'
import { Loading } from './Loading'

export const LoadingContext = createContext({
  isWaiting: false,
  /**
   * Shows the overlay until the returned function is called. After a long wait the holder can cancel,
   * if every running wait passed a `leave` callback.
   */
  startWaiting: (_leave?: () => void) => () => {},
})

type Props = { layer?: number; children: ReactNode }

/** Shows the loading overlay while at least one caller of `startWaiting` is waiting. */
export function LoadingProvider({ layer = layers.loading, children }: Props) {
  const [waits, setWaits] = useState<{ leave?: () => void }[]>([])
  const startWaiting = useCallback((leave?: () => void) => {
    const wait = { leave }
    setWaits((others) => [...others, wait])
    return () => setWaits((all) => all.filter((one) => one !== wait))
  }, [])
  const holder = useAppSelector((state) => state.userSettings.UserSettings.walletId)
  // After a sign-out nobody waits for what that holder has started.
  useEffect(() => (holder ? () => setWaits([]) : undefined), [holder])

  const isWaiting = waits.length > 0
  const context = useMemo(() => ({ isWaiting, startWaiting }), [isWaiting, startWaiting])
  const canLeave = waits.every(({ leave }) => leave)
  const leave = () => waits.forEach((wait) => wait.leave?.())
  return (
    <LoadingContext.Provider value={context}>
      {children}
      {isWaiting && <Loading layer={layer} onLeave={canLeave ? leave : undefined} />}
    </LoadingContext.Provider>
  )
}

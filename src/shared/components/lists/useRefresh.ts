import { useEffect, useState } from 'react'

/** Asks for news and shows for a second that it does. */
export function useRefresh(onRefresh?: () => void) {
  const [isRefreshing, setRefreshing] = useState(false)
  useEffect(() => {
    if (!isRefreshing) return
    const timer = setTimeout(() => setRefreshing(false), 1000)
    return () => clearTimeout(timer)
  }, [isRefreshing])
  const refresh = () => {
    setRefreshing(true)
    onRefresh?.()
  }
  return { isRefreshing, refresh }
}

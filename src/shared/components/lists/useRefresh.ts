import { useEffect, useState } from 'react'

/** Reloads and shows the refresh indicator for a second. */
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

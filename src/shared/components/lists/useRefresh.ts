import { useState } from 'react'
import { pause } from '../../../utils/pause'

export type Refresh = () => Promise<unknown> | void

/** Reloads, and shows the refresh indicator meanwhile, for at least a second. */
export function useRefresh(onRefresh: Refresh) {
  const [isRefreshing, setRefreshing] = useState(false)
  const refresh = async () => {
    setRefreshing(true)
    await Promise.all([onRefresh(), pause(1000)])
    setRefreshing(false)
  }
  return { isRefreshing, refresh: () => void refresh() }
}

import { RefreshControl } from 'react-native'
import { AppColors } from '../../colors'
import { useRefresh, type Refresh } from './useRefresh'

/** Reads a scroll view or a list again when it is pulled down. It is their `refreshControl`. */
export function PullToRefresh({ onRefresh, ...props }: { onRefresh: Refresh }) {
  const { isRefreshing, refresh } = useRefresh(onRefresh)
  return (
    <RefreshControl
      // The list adds props of its own.
      {...props}
      refreshing={isRefreshing}
      onRefresh={refresh}
      colors={[AppColors.outlineBlue]}
      tintColor={AppColors.outlineBlue}
    />
  )
}

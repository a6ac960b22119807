import { RefreshControl } from 'react-native'
import { AppColors } from '../../colors'
import { useRefresh } from '../lists/useRefresh'
import type { PulledPageProps } from './pulledPageTypes'
import { ScrollView } from './ScrollView'

/** A scrolling page with pull to refresh. */
export function PulledPage({ onRefresh, ...props }: PulledPageProps) {
  const { isRefreshing, refresh } = useRefresh(onRefresh)
  return (
    <ScrollView
      {...props}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={refresh}
            colors={[AppColors.outlineBlue]}
            tintColor={AppColors.outlineBlue}
          />
        )
      }
    />
  )
}

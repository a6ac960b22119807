import { RefreshControl, ScrollView } from 'react-native'
import { AppColors } from '../../colors'
import type { PulledPageProps } from './pulledPageTypes'
import { useRefresh } from '../lists/useRefresh'

/** A page that scrolls, and that a pull at its top brings up to date. */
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

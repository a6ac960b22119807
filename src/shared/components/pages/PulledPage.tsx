import { useRef } from 'react'
import {
  RefreshControl,
  ScrollView,
  TextInput,
  type LayoutChangeEvent,
  type ScrollViewInstance,
} from 'react-native'
import { AppColors } from '../../colors'
import { space } from '../../theme'
import type { PulledPageProps } from './pulledPageTypes'
import { useRefresh } from '../lists/useRefresh'

/** A scrolling page with pull to refresh. */
export function PulledPage({ onRefresh, ...props }: PulledPageProps) {
  const { isRefreshing, refresh } = useRefresh(onRefresh)
  return (
    <ScrollView
      {...props}
      {...useFieldInSight()}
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

/** Scrolls to the focused field when the keyboard opens; iOS would leave the field covered. */
function useFieldInSight() {
  const ref = useRef<ScrollViewInstance>(null)
  const top = useRef(0)
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const page = ref.current
    const content = page?.getInnerViewRef()
    if (!content) return
    TextInput.State.currentlyFocusedInput()?.measureLayout(content, (_x, y, _width, height) => {
      const hidden = y + height + space.xl - (top.current + layout.height)
      if (hidden > 0) page?.scrollTo({ y: top.current + hidden })
    })
  }
  const onScroll: PulledPageProps['onScroll'] = ({ nativeEvent }) =>
    void (top.current = nativeEvent.contentOffset.y)
  return { ref, onLayout, onScroll, scrollEventThrottle: 100 }
}

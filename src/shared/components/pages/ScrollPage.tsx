import { useEffect, useRef, useState } from 'react'
import {
  Animated,
  Platform,
  RefreshControl,
  View,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native'
import { AppColors } from '../../colors'
import { AnimatedScrollView } from './AnimatedScrollView'
import { useTabPress } from '../../useTabPress'
import type { ScrolledProps, ScrollPageProps } from './scrollTypes'

export const useScroll = () => useState(() => new Animated.Value(0))[0]

type Scroll = ReturnType<typeof useScroll>

/** Reports the offset of a list that scrolls without `ScrollPage`: `onScroll={followedBy(scroll)}`. */
export const followedBy =
  (scroll: Scroll): ScrollViewProps['onScroll'] =>
  ({ nativeEvent }) =>
    scroll.setValue(nativeEvent.contentOffset.y)

/** A value derived from the scroll offset. The component re-renders only when the value changes. */
export function useScrolled<Value>(scroll: Scroll, read: (top: number) => Value) {
  const [value, setValue] = useState(() => read(0))
  useEffect(() => {
    const listener = scroll.addListener(({ value: top }) => setValue(read(top)))
    return () => scroll.removeListener(listener)
  }, [scroll, read])
  return value
}

/** A scrolling page. Views outside of it can follow its offset: see `Scrolled`. */
export function ScrollPage({
  scroll,
  header,
  onRest,
  onPull,
  pullBelow,
  isRefreshing = false,
  snap,
  contentStyle,
  children,
}: ScrollPageProps<Scroll>) {
  const page = useRef<ScrollViewInstance>(null)
  useTabPress(() => page.current?.scrollTo({ y: 0 }))
  return (
    <AnimatedScrollView
      ref={page}
      style={{ flex: 1 }}
      stickyHeaderIndices={header ? [0] : undefined}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      snapToOffsets={snap ? [0, snap] : undefined}
      snapToEnd={false}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
        useNativeDriver: true,
      })}
      onMomentumScrollEnd={({ nativeEvent }) => onRest?.(nativeEvent.contentOffset.y)}
      // Android only. On iOS the page can be pulled beyond its top, and calls `onRest` when it is released.
      refreshControl={
        Platform.OS === 'android' && onPull ? (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={onPull}
            progressViewOffset={pullBelow}
            colors={[AppColors.outlineBlue]}
          />
        ) : undefined
      }
    >
      {header}
      <View style={contentStyle}>{children}</View>
    </AnimatedScrollView>
  )
}

/** A view that follows the scroll offset without re-rendering. */
export function Scrolled({
  scroll,
  at,
  opacity,
  y,
  scale,
  style,
  isAtTop: _,
  ...props
}: ScrolledProps<Scroll>) {
  const follow = (values: number[] | undefined, still: number) =>
    values
      ? scroll.interpolate({ inputRange: at, outputRange: values, extrapolate: 'clamp' })
      : still
  const transform = [{ translateY: follow(y, 0) }, { scale: follow(scale, 1) }]
  return <Animated.View {...props} style={[style, { opacity: follow(opacity, 1), transform }]} />
}

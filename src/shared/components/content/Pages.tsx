import { Children, useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View, type ScrollViewInstance } from 'react-native'
import { isRTL } from '../../../i18n'
import { isMotionReduced } from '../../motion'
import { ScreenWidth } from '../../screen'
import type { FollowingProps, PageShare, Pages as AnyPages, PagesProps } from './pagesTypes'

type PagesHere = AnyPages & {
  row: { current: ScrollViewInstance | null }
  scrollX: Animated.Value
  trail: Animated.Value
  width: number
  isMirrored: boolean
}

export function usePages(share: PageShare = 1): PagesHere {
  const width = ScreenWidth * share
  const row = useRef<ScrollViewInstance>(null)
  const [{ scrollX, trail }] = useState(() => ({
    scrollX: new Animated.Value(0),
    trail: new Animated.Value(0),
  }))
  const offset = useRef(0)
  useEffect(() => {
    const listener = scrollX.addListener(({ value }) => {
      offset.current = value
    })
    Animated.timing(trail, {
      toValue: scrollX,
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start()
    return () => scrollX.removeListener(listener)
  }, [scrollX, trail])
  return {
    row,
    scrollX,
    trail,
    width,
    isMirrored: share < 1 && isRTL(),
    current: () => Math.floor(offset.current / width + 0.01),
    go: (page, isAtOnce = isMotionReduced()) =>
      row.current?.scrollTo({ x: page * width, animated: !isAtOnce }),
  }
}

// Turning the row and each page over works alike on both systems, which count offsets differently.
const MIRRORED = { transform: [{ scaleX: -1 }] }

export const Pages = ({
  pages: { row, scrollX, width, isMirrored },
  onRest,
  children,
}: PagesProps<PagesHere>) => (
  <Animated.ScrollView
    ref={row}
    horizontal
    pagingEnabled={width === ScreenWidth}
    snapToInterval={width}
    decelerationRate="fast"
    disableIntervalMomentum
    bounces={false}
    showsHorizontalScrollIndicator={false}
    scrollEventThrottle={16}
    onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: true,
    })}
    onMomentumScrollEnd={({ nativeEvent }) =>
      onRest?.(Math.round(nativeEvent.contentOffset.x / width))
    }
    contentContainerStyle={{ paddingHorizontal: (ScreenWidth - width) / 2 }}
    style={[StyleSheet.absoluteFill, { direction: 'ltr' }, isMirrored && MIRRORED]}
  >
    {Children.map(children, (page) => (
      <View style={[{ width }, isMirrored && MIRRORED]}>{page}</View>
    ))}
  </Animated.ScrollView>
)

/** A view that follows the pages without being drawn anew. */
export function Following({
  pages: { scrollX, trail, width },
  at,
  opacity,
  x,
  y,
  scale,
  trails,
  style,
  ...props
}: FollowingProps<PagesHere>) {
  const follow = (values: number[] | undefined, still: number) =>
    values
      ? (trails ? trail : scrollX).interpolate({
          inputRange: at.map((page) => page * width),
          outputRange: values,
          extrapolate: 'clamp',
        })
      : still
  const transform = [
    { translateX: follow(x, 0) },
    { translateY: follow(y, 0) },
    { scale: follow(scale, 1) },
  ]
  return <Animated.View {...props} style={[style, { opacity: follow(opacity, 1), transform }]} />
}

/*
 * Lays pages side by side in a native scroll view and lets other views move along with it.
 * `usePages` makes the shared values, `Pages` writes the scroll offset into `scrollX`, and
 * `Following` turns that offset into opacity and transforms. All of them must get the same `pages`
 * object, or the views will not follow the row.
 */
import { Children, useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View, type ScrollViewInstance } from 'react-native'
import { isMotionReduced } from '../motion'
import { ScreenWidth } from '../screen'
import type { FollowingProps, Pages as AnyPages, PagesProps } from './pagesTypes'

type PagesHere = AnyPages & {
  row: { current: ScrollViewInstance | null }
  scrollX: Animated.Value
  trail: Animated.Value
}

export function usePages(): PagesHere {
  const row = useRef<ScrollViewInstance>(null)
  // Made by an initializer, so the same two values last through every render.
  const [{ scrollX, trail }] = useState(() => ({
    scrollX: new Animated.Value(0),
    trail: new Animated.Value(0),
  }))
  const offset = useRef(0)
  useEffect(() => {
    // Copies the offset into a ref, where `current` can read it without a render.
    const listener = scrollX.addListener(({ value }) => {
      offset.current = value
    })
    // The target is itself an animated value, so `trail` keeps chasing `scrollX`, 100 ms behind.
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
    // The small addition forgives an offset just short of a page: at a width of 400, 399 gives
    // 1.0075 and so page 1, while 380 gives 0.96 and stays page 0.
    current: () => Math.floor(offset.current / ScreenWidth + 0.01),
    go: (page, isAtOnce = isMotionReduced()) =>
      row.current?.scrollTo({ x: page * ScreenWidth, animated: !isAtOnce }),
  }
}

/** The pages run from left to right in both languages. */
export const Pages = ({ pages: { row, scrollX }, onRest, children }: PagesProps<PagesHere>) => (
  <Animated.ScrollView
    ref={row}
    horizontal
    pagingEnabled
    disableIntervalMomentum
    bounces={false}
    showsHorizontalScrollIndicator={false}
    scrollEventThrottle={16}
    onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: true,
    })}
    onMomentumScrollEnd={({ nativeEvent }) =>
      onRest?.(Math.round(nativeEvent.contentOffset.x / ScreenWidth))
    }
    style={[StyleSheet.absoluteFill, { direction: 'ltr' }]}
  >
    {Children.map(children, (page) => (
      <View style={{ width: ScreenWidth }}>{page}</View>
    ))}
  </Animated.ScrollView>
)

/** A view that follows the pages without being drawn anew. */
export function Following({
  pages: { scrollX, trail },
  at,
  opacity,
  x,
  y,
  scale,
  trails,
  style,
  ...props
}: FollowingProps<PagesHere>) {
  // `at` holds page numbers in rising order, with one entry in `values` for each. With `at` [0,
  // 1], values [0, 40] and a width of 400, an offset of 100 gives 10; beyond the ends the last
  // value holds.
  const follow = (values: number[] | undefined, still: number) =>
    values
      ? (trails ? trail : scrollX).interpolate({
          inputRange: at.map((page) => page * ScreenWidth),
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

import { Children, useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  Animated,
  Easing,
  StyleSheet,
  useWindowDimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
} from 'react-native'
import { isRTL } from '../../../i18n'
import { listeners } from '../../../utils/listeners'
import { isMotionReduced } from '../../motion'
import { Directed } from '../pages/Directed'
import { AnimatedScrollView } from '../pages/AnimatedScrollView'
import type { FollowingProps, PageShare, Pages as AnyPages, PagesProps } from './pagesTypes'

type PagesHere = AnyPages & {
  row: { current: ScrollViewInstance | null }
  scrollX: Animated.Value
  trail: Animated.Value
  width: number
  /** The space on either side of a centred page. */
  margin: number
  isMirrored: boolean
}

export function usePages(share: PageShare = 1): PagesHere {
  const { width: screenWidth } = useWindowDimensions()
  const width = screenWidth * share
  const row = useRef<ScrollViewInstance>(null)
  const [{ scrollX, trail, moves }] = useState(() => ({
    scrollX: new Animated.Value(0),
    trail: new Animated.Value(0),
    moves: listeners<number>(),
  }))
  const offset = useRef(0)
  useEffect(() => moves.add((moved) => void (offset.current = moved)), [moves])
  useEffect(() => {
    Animated.timing(trail, {
      toValue: scrollX,
      duration: 100,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start()
  }, [scrollX, trail])
  const go = (page: number, isAtOnce = isMotionReduced()) =>
    row.current?.scrollTo({ x: page * width, animated: !isAtOnce })
  // The row keeps its offset when a phone is folded, and would rest between two pages.
  const stay = useEffectEvent(() => go(Math.round(offset.current), true))
  useEffect(() => stay(), [width])
  return {
    row,
    scrollX,
    trail,
    moves,
    width,
    margin: (screenWidth - width) / 2,
    isMirrored: share < 1 && isRTL(),
    current: () => Math.floor(offset.current + 0.01),
    go,
  }
}

// Android and iOS count right-to-left offsets differently, so the row and each page are mirrored instead.
const MIRRORED = { transform: [{ scaleX: -1 }] }

export const Pages = ({
  pages: { row, scrollX, moves, width, margin, isMirrored },
  onRest,
  children,
}: PagesProps<PagesHere>) => (
  <AnimatedScrollView
    ref={row}
    horizontal
    pagingEnabled={!margin}
    snapToInterval={width}
    decelerationRate="fast"
    disableIntervalMomentum
    bounces={false}
    showsHorizontalScrollIndicator={false}
    scrollEventThrottle={16}
    onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver: true,
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        moves.tell(nativeEvent.contentOffset.x / width),
    })}
    onMomentumScrollEnd={({ nativeEvent }) =>
      onRest?.(Math.round(nativeEvent.contentOffset.x / width))
    }
    contentContainerStyle={{ paddingHorizontal: margin }}
    style={[StyleSheet.absoluteFill, { direction: 'ltr' }, isMirrored && MIRRORED]}
  >
    {Children.map(children, (page) => (
      <Directed style={[{ width }, isMirrored && MIRRORED]}>{page}</Directed>
    ))}
  </AnimatedScrollView>
)

/** A view that moves with the pages without re-rendering. */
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

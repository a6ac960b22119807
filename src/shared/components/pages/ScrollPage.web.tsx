import {
  startTransition,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { StyleSheet, View, type ScrollViewProps } from 'react-native'
import { listeners } from '../../../utils/listeners'
import { interpolate } from '../../interpolate'
import { isMotionReduced } from '../../motion'
import { useIsLow } from '../../screen'
import { useTabPress } from '../../useTabPress'
import type { ScrolledProps, ScrollPageProps } from './scrollTypes'

const makeScroll = () => ({ top: 0, moves: listeners<number>(), toTop() {} })

export const useScroll = () => useState(makeScroll)[0]

type Scroll = ReturnType<typeof makeScroll>

/** Reports the offset of a list that scrolls without `ScrollPage`: `onScroll={followedBy(scroll)}`. */
export const followedBy =
  (scroll: Scroll): ScrollViewProps['onScroll'] =>
  ({ nativeEvent }) => {
    scroll.top = nativeEvent.contentOffset.y
    scroll.moves.tell(scroll.top)
  }

/** A value derived from the scroll offset. The component re-renders only when the value changes. */
export function useScrolled<Value>(scroll: Scroll, read: (top: number) => Value) {
  const [value, setValue] = useState(() => read(scroll.top))
  useEffect(
    // React can interrupt a transition, so re-rendering doesn't block scrolling.
    () => scroll.moves.add((top) => startTransition(() => setValue(read(top)))),
    [scroll, read],
  )
  return value
}

/** A scrolling page. Views outside of it can follow its offset: see `Scrolled`. */
export function ScrollPage({
  scroll,
  header,
  pullBelow = 0,
  onRest,
  snap = 0,
  contentStyle,
  children,
}: ScrollPageProps<Scroll>) {
  const page = useRef<HTMLDivElement>(null)
  useTabPress(() =>
    page.current!.scrollTo({ top: 0, behavior: isMotionReduced() ? 'instant' : 'smooth' }),
  )
  useEffect(() => {
    scroll.toTop = () => page.current!.scrollTo({ top: 0, behavior: 'instant' })
  }, [scroll])
  const content = StyleSheet.flatten(contentStyle)
  const isLow = useIsLow()
  const rest = useEffectEvent((top: number) => onRest?.(top))
  useEffect(() => {
    const element = page.current!
    const onScroll = () => {
      scroll.top = isLow ? 0 : element.scrollTop
      scroll.moves.tell(scroll.top)
    }
    const onEnd = () => {
      const top = element.scrollTop
      if (isLow || top <= 0 || top >= snap) return rest(top)
      const behavior = isMotionReduced() ? 'instant' : 'smooth'
      element.scrollTo({ top: top < snap / 2 ? 0 : snap, behavior })
    }
    onScroll()
    element.addEventListener('scroll', onScroll, { passive: true })
    element.addEventListener('scrollend', onEnd)
    return () => {
      element.removeEventListener('scroll', onScroll)
      element.removeEventListener('scrollend', onEnd)
    }
  }, [scroll, snap, isLow])
  return (
    <div
      ref={page}
      style={{
        flex: 1,
        minHeight: 0,
        overflowX: 'hidden',
        overflowY: 'auto',
        scrollbarWidth: 'none',
        // Scrolls a control that the keyboard reaches clear of what covers the page's ends. The header shrinks by `snap`.
        scrollPaddingTop: isLow ? 0 : pullBelow - snap,
        scrollPaddingBottom: content?.paddingBottom as number,
      }}
    >
      {header && (
        <div
          style={{
            position: isLow ? 'relative' : 'sticky',
            top: 0,
            zIndex: 1,
            pointerEvents: 'none',
          }}
        >
          {header}
        </div>
      )}
      <View style={content}>{children}</View>
    </div>
  )
}

/** A view that follows the scroll offset without re-rendering. */
export function Scrolled({
  scroll,
  at,
  opacity = [1],
  y = [0],
  scale = [1],
  isAtTop,
  ...props
}: ScrolledProps<Scroll>) {
  const ref = useRef<HTMLElement>(null)
  const follow = useEffectEvent((top: number) => {
    const value = (values: number[]) =>
      values.length > 1 ? interpolate(at, values, top) : values[0]
    Object.assign(ref.current!.style, {
      opacity: value(opacity),
      transform: `translateY(${value(y)}px) scale(${value(scale)})`,
    })
  })
  useLayoutEffect(() => {
    follow(scroll.top)
    return scroll.moves.add((top) => follow(top))
  }, [scroll])
  const onFocus = ({ target }: { target: unknown }) => {
    if ((target as Element).matches(':focus-visible')) scroll.toTop()
  }
  return (
    <View
      {...props}
      {...(isAtTop && { onFocus })}
      ref={ref as never}
      style={[props.style, ownLayer]}
    />
  )
}

// Gives the view its own compositor layer. Otherwise the browser repaints it on every scroll event.
const ownLayer = { willChange: 'transform, opacity' } as object

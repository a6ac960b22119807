import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { Spinner } from '../motion/Spinner'
import { useRefresh, type Refresh } from './useRefresh'

/** A pull of this many pixels refreshes the page. */
const FAR = 70
/** The direction of a touch is known once the finger has moved by this many pixels. */
const SLOP = 8

/**
 * Reads a scroll view or a list again when it is pulled down. It is their `refreshControl`: in browsers they give
 * it their scrolling part as `children`.
 */
export function PullToRefresh({
  onRefresh,
  children,
}: {
  onRefresh: Refresh
  children?: ReactNode
}) {
  const { isRefreshing, refresh } = useRefresh(onRefresh)
  const [pulled, setPulled] = useState(0)
  const page = useRef<HTMLElement>(null)

  const follow = useEffectEvent((start: TouchEvent) => {
    const scrolling = page.current!.lastElementChild!
    const [first, second] = start.touches
    if (isRefreshing || !first || second || scrolling.scrollTop > 0) return
    const touch = new AbortController()
    let isPull = false
    let distance = 0

    const move = ({ touches: [finger] }: TouchEvent) => {
      const x = Math.abs(finger!.clientX - first.clientX)
      const y = finger!.clientY - first.clientY
      if (!isPull && Math.max(x, Math.abs(y)) < SLOP) return
      // A swipe to the side stays one, wherever the finger goes on.
      if (!isPull && y < x) return touch.abort()
      isPull = true
      if (scrolling.scrollTop > 0) return
      distance = Math.min(FAR, Math.max(0, y / 2))
      setPulled(distance)
    }
    const end = ({ type }: TouchEvent) => {
      touch.abort()
      setPulled(0)
      if (type === 'touchend' && distance >= FAR) refresh()
    }
    // On the touched element, which gets them even if the list has removed it in the meantime.
    const options = { signal: touch.signal, passive: true }
    start.target!.addEventListener('touchmove', move as EventListener, options)
    start.target!.addEventListener('touchend', end as EventListener, options)
    start.target!.addEventListener('touchcancel', end as EventListener, options)
  })
  // Not by React's `onTouchStart`, which is also called for pop-ups that the page's content opens.
  useEffect(() => {
    const element = page.current!
    const start = (event: TouchEvent) => follow(event)
    element.addEventListener('touchstart', start, { passive: true })
    return () => element.removeEventListener('touchstart', start)
  }, [])

  return (
    <View ref={page as never} style={styles.page}>
      {(isRefreshing || pulled > 0) && (
        <View
          style={[styles.sign, { height: isRefreshing ? 48 : pulled, opacity: pulled / FAR || 1 }]}
        >
          <Spinner
            animating={isRefreshing}
            hidesWhenStopped={false}
            color={AppColors.outlineBlue}
          />
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  sign: { justifyContent: 'center', overflow: 'hidden' },
})

import { useRef, useState, type ReactNode, type TouchEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { Spinner } from '../motion/Spinner'
import { useRefresh, type Refresh } from './useRefresh'

/** A pull of this many pixels refreshes the page. */
const FAR = 70

const isAtTop = ({ currentTarget }: TouchEvent) => currentTarget.lastElementChild!.scrollTop <= 0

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
  const start = useRef<number | undefined>(undefined)
  const pull = {
    onTouchStart: (event: TouchEvent) =>
      void (start.current = isAtTop(event) ? event.touches[0]?.clientY : undefined),
    onTouchMove(event: TouchEvent) {
      if (start.current === undefined || !isAtTop(event)) return
      setPulled(Math.min(FAR, Math.max(0, (event.touches[0]!.clientY - start.current) / 2)))
    },
    onTouchEnd() {
      if (pulled >= FAR) refresh()
      setPulled(0)
    },
    onTouchCancel: () => setPulled(0),
  }
  return (
    <View style={styles.page} {...(pull as object)}>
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

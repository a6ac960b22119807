import { Children, useEffect, useEffectEvent, useRef } from 'react'
import { Platform, StyleSheet, View, type ScrollViewInstance } from 'react-native'
import { isRTL } from '../../../i18n'
import { isMotionReduced } from '../../motion'
import { useScreenWidth } from '../../screen'
import { space } from '../../theme'
import type { StripProps } from './stripTypes'
import { ScrollView } from '../pages/ScrollView'

/** A horizontally scrolling row of cards, starting at the start of the line (the right in Arabic). */
export function Strip({ gap = space.m, shown, onEnd, children }: StripProps) {
  const row = useRef<ScrollViewInstance>(null)
  const middles = useRef<number[]>([])
  const width = useScreenWidth()
  const bringIntoSight = () => {
    const middle = middles.current[shown ?? -1]
    if (middle !== undefined)
      row.current?.scrollTo({ x: middle - width / 2, animated: !isMotionReduced() })
  }
  const show = useEffectEvent(bringIntoSight)
  useEffect(() => show(), [shown])
  const isMirrored = isRTL()
  useEffect(() => {
    if (Platform.OS !== 'android') return
    // Android counts offsets from the left, and keeps the offset when the language changes.
    if (isMirrored) row.current?.scrollToEnd({ animated: false })
    else row.current?.scrollTo({ x: 0, animated: false })
  }, [isMirrored])
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={[styles.content, { gap }]}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const rest = contentSize.width - layoutMeasurement.width - contentOffset.x
        const left = Platform.OS === 'android' && isMirrored ? contentOffset.x : rest
        if (left < layoutMeasurement.width) onEnd?.()
      }}
    >
      {shown === undefined
        ? children
        : Children.map(children, (child, index) => (
            <View
              onLayout={({ nativeEvent: { layout } }) => {
                middles.current[index] = layout.x + layout.width / 2
                if (index === shown) bringIntoSight()
              }}
            >
              {child}
            </View>
          ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { paddingHorizontal: space.xl },
})

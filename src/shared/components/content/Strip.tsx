import { useRef, type ReactNode } from 'react'
import { Platform, ScrollView, StyleSheet, type ScrollViewInstance } from 'react-native'
import { isRTL } from '../../../i18n'
import { space } from '../../theme'

/** A row of cards that goes on beyond the edge of the screen; it begins where a line does. */
export function Strip({ gap = space.m, children }: { gap?: number; children: ReactNode }) {
  const row = useRef<ScrollViewInstance>(null)
  const isPlaced = useRef(false)
  const place = () => {
    // Android shows the left end of a row, where an Arabic one stops.
    if (Platform.OS === 'android' && isRTL() && !isPlaced.current) row.current?.scrollToEnd()
    isPlaced.current = true
  }
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={place}
      style={styles.row}
      contentContainerStyle={[styles.content, { gap }]}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  content: { paddingHorizontal: space.xl },
})

import { useRef, useState, type TouchEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import type { PulledPageProps } from './pulledPageTypes'
import { Spinner } from '../motion/Spinner'
import { useRefresh } from '../lists/useRefresh'
import { ScrollView } from './ScrollView'

/** A pull of this many pixels refreshes the page. */
const FAR = 70

/** A scrolling page with pull to refresh. */
export function PulledPage({ onRefresh, ...props }: PulledPageProps) {
  const { isRefreshing, refresh } = useRefresh(onRefresh)
  const [pulled, setPulled] = useState(0)
  const top = useRef(0)
  const start = useRef<number | undefined>(undefined)
  if (!onRefresh) return <ScrollView {...props} />

  const pull = {
    onTouchStart: ({ touches }: TouchEvent) =>
      void (start.current = top.current <= 0 ? touches[0]?.clientY : undefined),
    onTouchMove({ touches }: TouchEvent) {
      if (start.current === undefined || !touches[0] || top.current > 0) return
      setPulled(Math.min(FAR, Math.max(0, (touches[0].clientY - start.current) / 2)))
    },
    onTouchEnd() {
      if (pulled >= FAR) refresh()
      setPulled(0)
    },
  }
  return (
    <View style={styles.page} {...(pull as object)}>
      {(isRefreshing || pulled > 0) && (
        <View
          style={[styles.sign, { height: isRefreshing ? 48 : pulled, opacity: pulled / FAR || 1 }]}
        >
          <Spinner
            aria-label={t('General.Loading')}
            animating={isRefreshing}
            hidesWhenStopped={false}
            color={AppColors.outlineBlue}
          />
        </View>
      )}
      <ScrollView
        {...props}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => void (top.current = nativeEvent.contentOffset.y)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  sign: { justifyContent: 'center', overflow: 'hidden' },
})

import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { Announced } from '../shared/components/content/Announced'
import { AppText } from '../shared/components/content/AppText'
import { AppColors } from '../shared/colors'
import { layers, radius, space } from '../shared/theme'

/** A new object shows the notice again, even with the same text. */
export type Notice = { text: string }

/** Shows a short notice at the bottom of the screen, like an Android toast. */
export function SystemToast({ notice, onEnd }: { notice: Notice | null; onEnd: () => void }) {
  useEffect(() => {
    if (!notice) return
    const timer = setTimeout(onEnd, 2000)
    return () => clearTimeout(timer)
  }, [notice, onEnd])

  return (
    <Announced style={styles.place} pointerEvents="none">
      {notice && (
        <AppText color={AppColors.white} style={styles.notice}>
          {notice.text}
        </AppText>
      )}
    </Announced>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 64, start: 0, end: 0, zIndex: layers.sheet },
  notice: {
    alignSelf: 'center',
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.round,
    backgroundColor: AppColors.secondaryBlack,
    overflow: 'hidden',
  },
})

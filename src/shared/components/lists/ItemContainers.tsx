import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { Moving } from '../motion/Moving'
import { scale, ScreenWidth } from '../../screen'
import { ink, smooth } from '../../theme'
import { AppText } from '../content/AppText'

type Props = {
  icon: ReactNode
  title: string
  description?: string
  /** The tile's position in the order of the entry animation. */
  order: number
  /** 0: upcoming, 1: current, 2: completed. */
  filled?: 0 | 1 | 2
  type?: 'CCRequest' | 'UpdateKYC'
}

/** A step of a timeline. */
export function ItemContainers({ icon, title, description, order, filled = 0, type }: Props) {
  const reached = filled ? AppColors.outlineBlue : ink.idle
  const passed = filled === 2 ? AppColors.outlineBlue : ink.idle
  return (
    <View style={styles.row}>
      {type !== 'UpdateKYC' && (
        <View style={styles.timeline}>
          <View style={[styles.line, { backgroundColor: reached }]} />
          <View style={[styles.ring, { borderColor: reached }]}>
            <View style={[styles.dot, { backgroundColor: reached }]} />
          </View>
          <View style={[styles.line, { backgroundColor: passed }]} />
        </View>
      )}
      <View style={styles.column}>
        <Moving at={{}} from={BELOW} duration={500} delay={order * 200} style={styles.tile}>
          <View style={styles.icon}>{icon}</View>
          <View style={styles.texts}>
            <AppText color={ink.text}>{title}</AppText>
            {!!description && type !== 'UpdateKYC' && (
              <AppText size="small" color={ink.muted} mt={type === 'CCRequest' ? scale(5) : 0}>
                {description}
              </AppText>
            )}
          </View>
        </Moving>
      </View>
    </View>
  )
}

const BELOW = { opacity: 0, y: 50 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: scale(10) },
  timeline: { width: '10%', alignItems: 'center' },
  line: { width: 1, flex: 1 },
  ring: {
    width: scale(14),
    height: scale(14),
    borderRadius: scale(7),
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: scale(10), height: scale(10), borderRadius: scale(5) },
  column: { flex: 1, paddingVertical: scale(6), paddingHorizontal: scale(10) },
  tile: {
    maxWidth: ScreenWidth / 1.2,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scale(10),
    paddingHorizontal: scale(12),
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 6,
    backgroundColor: AppColors.white,
    boxShadow: '-2px 4px 6px rgba(99, 99, 99, 0.1)',
  },
  icon: {
    width: scale(40),
    height: scale(40),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ink.line,
    ...smooth(12),
  },
  texts: { flex: 1, marginStart: scale(10) },
})

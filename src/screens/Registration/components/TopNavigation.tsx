import { Platform, StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../../i18n'
import { AppColors } from '../../../shared/colors'
import { IconButton } from '../../../shared/components/buttons/IconButton'
import { Moving } from '../../../shared/components/motion/Moving'
import { AppStatusBar } from '../../../shared/components/pages/AppStatusBar'
import { ink, ownColor, radius, space } from '../../../shared/theme'
import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs'
import { registration } from '../pages'

const WIDTH = 54

/** The filled widths of the three progress bars, by the index of the current step. */
const fillsOf = (step: number) =>
  [Math.max(0.2 * WIDTH, (25 * step) / 3), (45 * (step - 5)) / 4, (WIDTH * (step - 9)) / 3].map(
    (fill) => Math.min(WIDTH, Math.max(0, fill)),
  )

type Props = {
  step: number
  /** Without it there is no back button. */
  onBackPress?: () => void
}

/** The back button and the progress of registration. */
export const TopNavigation = ({ step, onBackPress }: Props) => (
  <View>
    <AppStatusBar backgroundColor={AppColors.white} />
    <View style={styles.bar}>
      <View style={styles.side}>
        {onBackPress && (
          <IconButton of={ArrowLeft} mirrored label={t('General.Back')} onPress={onBackPress} />
        )}
      </View>
      <View
        accessible={Platform.OS !== 'web' || undefined}
        role="progressbar"
        aria-label={t('NewRegistration.Progress')}
        aria-valuemin={1}
        aria-valuemax={registration.pages.length}
        aria-valuenow={step + 1}
        style={styles.parts}
      >
        {fillsOf(step).map((fill, index) => (
          <View key={index} style={styles.part}>
            <Moving
              at={{ x: (isRTL() ? 1 : -1) * (WIDTH - fill) }}
              duration={1000}
              style={styles.fill}
            />
          </View>
        ))}
      </View>
      <View style={styles.side} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.m },
  side: { width: 48 },
  parts: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: space.s, ...ownColor },
  part: {
    width: WIDTH,
    flexShrink: 1,
    height: 5,
    borderRadius: radius.round,
    backgroundColor: ink.line,
    overflow: 'hidden',
  },
  fill: { height: 5, borderRadius: radius.round, backgroundColor: AppColors.outlineBlue },
})

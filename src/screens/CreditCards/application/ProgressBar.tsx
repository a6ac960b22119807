import { StyleSheet, View } from 'react-native'
import { isRTL, t } from '../../../i18n'
import { AppColors } from '../../../shared/colors'
import { Moving } from '../../../shared/components/motion/Moving'
import { TobNavBar } from '../../../shared/components/pages/TobNavBar'
import { ink, ownColor } from '../../../shared/theme'

const LENGTH = 54

/** Filled length of the three segments: employment, documents, signature. */
const fillsOf = (step: number) =>
  [
    (25 * step) / 3,
    step > 5 ? (45 * (step - 5)) / 4 : 0,
    step >= 9 ? (54 * (step - 9)) / 3 : 0,
  ].map((fill) => Math.min(fill, LENGTH))

/** Progress of the application, with a back button. */
export function ProgressBar({ step }: { step: number }) {
  const fills = fillsOf(step)
  const share = fills.reduce((sum, fill) => sum + fill, 0) / (3 * LENGTH)
  return (
    <TobNavBar
      middle={
        <View
          role="progressbar"
          aria-label={t('CreditCardRequest.Progress')}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Math.round(share * 100)}
          style={styles.bar}
        >
          {fills.map((fill, index) => (
            <View key={index} style={styles.segment}>
              <Moving
                at={{}}
                from={{ x: isRTL() ? fill : -fill }}
                duration={1000}
                style={[styles.fill, { width: fill }]}
              />
            </View>
          ))}
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  bar: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    paddingBottom: 8,
    ...ownColor,
  },
  segment: {
    width: LENGTH,
    flexShrink: 1,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: ink.line,
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: AppColors.outlineBlue },
})

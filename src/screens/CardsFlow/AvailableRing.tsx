import { StyleSheet, View } from 'react-native'
import { Circle, Svg } from '../../platform/svg'
import { AppText } from '../../shared/components/content/AppText'
import { ink } from '../../shared/theme'
import { AppColors } from '../../shared/colors'
import type { Fils } from '../../utils/amounts'

const LENGTH = 180
const RADIUS = LENGTH / (2 * Math.PI)

/** Ring chart of the part of a card's limit that is left. Without a limit nothing is left. */
export const AvailableRing = ({ available, limit }: { available: Fils; limit: Fils }) => {
  const share = limit === 0 ? 0 : Math.max(0, available / limit)
  const filled = Math.min(share || 0, 1)
  return (
    <View style={styles.ring}>
      <View style={styles.turned}>
        <Svg width={90} height={90} viewBox="0 0 90 90">
          <Circle cx={45} cy={45} r={RADIUS} fill="none" stroke={ink.line} strokeWidth={10} />
          <Circle
            cx={45}
            cy={45}
            r={RADIUS}
            fill="none"
            stroke={AppColors.outlineBlue}
            strokeWidth={5}
            strokeLinecap={filled > 0 ? 'round' : 'butt'}
            strokeDasharray={`${LENGTH * filled} ${LENGTH}`}
          />
        </Svg>
      </View>
      <AppText bold size="small" color={ink.strong} style={styles.text}>
        {Number.isNaN(share) ? '—' : `${(share * 100).toFixed(1)}%`}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  ring: { width: 90, height: 90, alignItems: 'center', justifyContent: 'center' },
  turned: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  text: { textAlign: 'center' },
})

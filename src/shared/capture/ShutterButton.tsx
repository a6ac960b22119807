import { StyleSheet } from 'react-native'
import { Circle, Svg } from '../../platform/svg'
import { AppColors } from '../colors'
import { Touchable } from '../components/buttons/Touchable'
import { AppText } from '../components/content/AppText'
import { space } from '../theme'

type Props = {
  title: string
  onPress: () => void
  /** Of a video, from 0 to 1: draws a red button with a progress ring. */
  progress?: number
}

const SIZE = 80
const LENGTH = Math.PI * 72

/** The button that takes a photo or records a video. */
export const ShutterButton = ({ title, progress, ...touch }: Props) => (
  <Touchable {...touch} style={styles.button}>
    <Svg width={SIZE} height={SIZE} viewBox="0 0 80 80">
      <Circle
        cx={40}
        cy={40}
        r={36}
        stroke={AppColors.white}
        strokeWidth={5}
        opacity={progress === undefined ? 1 : 0.35}
      />
      {!!progress && (
        <Circle
          cx={40}
          cy={40}
          r={36}
          stroke={AppColors.appBlue}
          strokeWidth={5}
          strokeLinecap="round"
          strokeDasharray={`${LENGTH * progress} ${LENGTH}`}
          transform="rotate(-90 40 40)"
        />
      )}
      <Circle
        cx={40}
        cy={40}
        r={28}
        fill={progress === undefined ? AppColors.white : AppColors.errorRed}
      />
    </Svg>
    <AppText bold size="body" textAlign="center" color={AppColors.white}>
      {title}
    </AppText>
  </Touchable>
)

const styles = StyleSheet.create({
  button: { alignItems: 'center', alignSelf: 'center', gap: space.s },
})

import {
  Platform,
  Pressable,
  StyleSheet,
  Switch,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { AppColors } from '../../colors'

type Props = {
  /** The name for screen readers. The screen shows its own text beside the switch. */
  label: string
  value: boolean
  onChange?: (value: boolean) => void
  disableSwitch?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

// In the browser the colour of an active thumb has a separate prop.
const onColor = Platform.OS === 'web' && { activeThumbColor: AppColors.appBlue }

export const VQSwitch = ({ label, value, onChange, disableSwitch, containerStyle }: Props) => (
  <View style={containerStyle}>
    {/* The switch itself is too small a touch target. */}
    <Pressable
      aria-hidden
      tabIndex={-1}
      disabled={disableSwitch}
      onPress={() => onChange?.(!value)}
      style={styles.around}
    />
    <Switch
      // On phones the switch ignores `aria-label`.
      accessibilityLabel={label}
      value={value}
      onValueChange={onChange}
      disabled={disableSwitch}
      thumbColor={value ? AppColors.appBlue : AppColors.primaryGray}
      trackColor={{ true: AppColors.secondaryAppBlue, false: AppColors.secondaryGray }}
      {...onColor}
      style={{ transform: [{ scale: 0.8 }], opacity: disableSwitch ? 0.5 : 1 }}
    />
  </View>
)

const styles = StyleSheet.create({
  around: { position: 'absolute', top: -12, bottom: -12, start: -4, end: -4 },
})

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
  /** What is switched on and off, for screen readers; the screen draws its own text beside. */
  label: string
  value: boolean
  onChange?: (value: boolean) => void
  disableSwitch?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

// The browser's switch takes the colour of a thumb that is on from an input of its own.
const onColor = Platform.OS === 'web' && { activeThumbColor: AppColors.appBlue }

export const VQSwitch = ({ label, value, onChange, disableSwitch, containerStyle }: Props) => (
  <View style={containerStyle}>
    {/* The switch itself is too small for a thumb. */}
    <Pressable
      aria-hidden
      tabIndex={-1}
      disabled={disableSwitch}
      onPress={() => onChange?.(!value)}
      style={styles.around}
    />
    <Switch
      // Phones' switches know no aria-label.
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

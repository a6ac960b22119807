import { Platform, StyleSheet, Switch, View } from 'react-native'
import { AppColors } from '../../colors'
import { Touchable } from '../buttons/Touchable'

type Props = {
  /** The name for screen readers. The screen shows its own text beside the switch. */
  label: string
  value: boolean
  onChange?: (value: boolean) => void
  disableSwitch?: boolean
}

// In the browser the colour of an active thumb has a separate prop.
const onColor = Platform.OS === 'web' && { activeThumbColor: AppColors.appBlue }

export function VQSwitch({ label, value, onChange, disableSwitch }: Props) {
  // The switch itself is too small a touch target.
  const around = (
    <Touchable
      aria-hidden
      isOn={value}
      tabIndex={-1}
      disabled={disableSwitch}
      onPress={() => onChange?.(!value)}
      style={styles.around}
    />
  )
  return (
    <View>
      {Platform.OS === 'web' && around}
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
      {/* Phones tell the native switch of a tap even if `platform/doubleTaps` ignores it. */}
      {Platform.OS !== 'web' && around}
    </View>
  )
}

const styles = StyleSheet.create({
  around: { position: 'absolute', top: -12, bottom: -12, start: -4, end: -4 },
})

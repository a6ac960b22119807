import Delete from 'lucide/dist/esm/icons/delete.mjs'
import FingerprintPattern from 'lucide/dist/esm/icons/fingerprint-pattern.mjs'
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs'
import { useEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { arabicToEnglishNumbers } from '../../../utils/inputRules'
import type { SensorKind } from '../../biometrics'
import { AppColors } from '../../colors'
import { ink, space } from '../../theme'
import { AnnouncedText, Spoken } from '../content/Announced'
import { AppText } from '../content/AppText'
import { CodeBoxes } from './CodeBoxes'
import { Icon } from '../content/Icon'
import { Touchable } from '../buttons/Touchable'

const LENGTH = 4

type Props = {
  /** Called once with the digits, which are not kept here. */
  onPin: (pin: string) => void
  /** Goes back to the choice between PIN and biometrics. A phone without a sensor has no key for it. */
  onMethodPress: () => void
  sensor: SensorKind
  error?: string
}

/** Four boxes and a keypad of our own, so that third-party keyboards don't see the PIN. */
export function PinPad({ onPin, onMethodPress, sensor, error }: Props) {
  const digits = useRef('')
  const [typed, setTyped] = useState(0)
  const pad = useRef<ComponentRef<typeof View>>(null)
  // Digits of a hardware keyboard work while the pad has the focus.
  useEffect(() => pad.current?.focus(), [])

  const press = (digit: string) => {
    const pin = digits.current + digit
    digits.current = pin.length < LENGTH ? pin : ''
    setTyped(pin.length)
    if (pin.length === LENGTH) onPin(pin)
  }
  const erase = () => {
    digits.current = digits.current.slice(0, -1)
    setTyped(digits.current.length)
  }
  const type = (key: string) => {
    const digit = arabicToEnglishNumbers(key)
    if (/^\d$/.test(digit)) press(digit)
    else if (key === 'Backspace') erase()
  }

  return (
    <View
      ref={pad}
      tabIndex={-1}
      role="group"
      aria-label={t('TransferMoney.PINCode')}
      onKeyDown={({ nativeEvent }) => type(nativeEvent.key)}
      style={styles.pad}
    >
      <View
        accessible={Platform.OS !== 'web' || undefined}
        role="progressbar"
        aria-label={t('TransferMoney.PINCode')}
        aria-valuemax={LENGTH}
        aria-valuenow={typed}
      >
        <CodeBoxes length={LENGTH} value={'*'.repeat(typed)} isFocused style={styles.boxes} />
      </View>
      <Spoken>{typed ? t('General.DigitsTyped', { typed, of: LENGTH }) : ''}</Spoken>
      <AnnouncedText isUrgent color={AppColors.errorRed} textAlign="center" mt={space.l}>
        {error}
      </AnnouncedText>
      <View style={styles.keys}>
        {[...'123456789'].map((digit) => (
          <Key key={digit} label={digit} onPress={() => press(digit)} />
        ))}
        {sensor ? (
          <Key label={t('General.Back')} onPress={onMethodPress}>
            {sensor !== 'Touch ID' && <Icon of={ScanFace} />}
            {sensor !== 'Face ID' && <Icon of={FingerprintPattern} />}
          </Key>
        ) : (
          <View style={styles.gap} />
        )}
        <Key label="0" onPress={() => press('0')} />
        <Key label={t('General.Delete')} onPress={erase}>
          <Icon of={Delete} />
        </Key>
      </View>
    </View>
  )
}

const Key = ({
  label,
  onPress,
  children,
}: {
  label: string
  onPress: () => void
  children?: ReactNode
}) => (
  <Touchable label={label} onPress={onPress} pressedOpacity={0.5} style={styles.key}>
    {children ?? (
      <AppText bold={false} size="title" color={ink.strong}>
        {label}
      </AppText>
    )}
  </Touchable>
)

const styles = StyleSheet.create({
  pad: { flexGrow: 1 },
  boxes: { paddingHorizontal: 25 },
  keys: {
    // Keypads run from left to right in Arabic too.
    direction: 'ltr',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.m,
    marginTop: 'auto',
    paddingTop: space.xl,
    paddingBottom: space.xl,
    backgroundColor: '#E8E8E8',
  },
  gap: { width: '25%' },
  key: {
    width: '25%',
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    borderRadius: 5,
    backgroundColor: AppColors.white,
    boxShadow: '0px 1px 2px rgba(8, 30, 66, 0.15)',
  },
})

import Eye from 'lucide/dist/esm/icons/eye.mjs'
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { useAppSelector } from '../../../store/store'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { useBalance } from '../../useBalance'
import { Amount } from './Amount'
import { AppText } from './AppText'
import { Icon } from './Icon'
import { Touchable } from '../buttons/Touchable'

type Props = {
  /** Always shows the balance and ignores taps. */
  isOpen?: boolean
}

/** The holder's balance above a payment form. A tap hides or shows it. */
export function BalanceLine({ isOpen }: Props) {
  const { lastBalance, isOld, isLoading, isShown, toggle } = useBalance()
  const isLoggedIn = useAppSelector((state) => state.userSettings.UserSettings.isLoggedIn)
  const line = (
    <>
      <AppText size="label" color={ink.soft}>
        {t(isOld ? 'General.LastBalance' : 'General.Balance')}:
      </AppText>
      {isLoggedIn && (
        <Amount
          fils={lastBalance}
          isLoading={isLoading}
          isHidden={!isShown && !isOpen}
          size="heading"
        />
      )}
    </>
  )
  if (isOpen) return <View style={styles.line}>{line}</View>
  return (
    <Touchable
      isOn={isShown}
      accessibilityHint={t(isShown ? 'General.HideBalance' : 'General.ShowBalance')}
      onPress={toggle}
      style={styles.line}
    >
      {line}
      <Icon of={isShown ? Eye : EyeOff} size={18} color={AppColors.outlineBlue} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
})

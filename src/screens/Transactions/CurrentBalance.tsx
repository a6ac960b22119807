import Eye from 'lucide/dist/esm/icons/eye.mjs'
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { Amount } from '../../shared/components/content/Amount'
import { AppText } from '../../shared/components/content/AppText'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ink, space } from '../../shared/theme'
import { useBalance } from '../../shared/useBalance'

/** The balance above the reports, with a button that hides it. */
export function CurrentBalance() {
  const { lastBalance, isOld, isLoading, isShown, toggle } = useBalance()
  return (
    <View style={styles.balance}>
      <View style={styles.texts}>
        <AppText color={ink.soft}>
          {t(isOld ? 'General.LastBalance' : 'Transactions.CurrentBalance')}
        </AppText>
        <Amount fils={lastBalance} isLoading={isLoading} isHidden={!isShown} />
      </View>
      <IconButton
        of={isShown ? Eye : EyeOff}
        size={20}
        color={AppColors.outlineBlue}
        label={t(isShown ? 'General.HideBalance' : 'General.ShowBalance')}
        onPress={toggle}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  balance: { flexDirection: 'row', alignItems: 'center', marginVertical: space.l },
  texts: { flex: 1 },
})

import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { unblockRequester } from '../../services/moneyRequests'
import { AppText } from '../../shared/components/content/AppText'
import { Avatar } from '../../shared/components/content/Avatar'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { ValueRow } from '../../shared/components/lists/ValueRow'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { getMobileNumber } from '../../utils/mobileNumbers'
import type { RequestStackRoutes } from './routes'
import { useRequestChange } from './useRequestChange'

/** Lets a blocked person request money from the holder again. */
export function UnblockUser({ route }: ScreenProps<'UnblockUser', RequestStackRoutes>) {
  const { selectedData, name, image } = route.params
  const number = getMobileNumber(selectedData.RECEIVER_WALLET_ID)
  const change = useRequestChange()
  const unblock = () =>
    change(
      () => unblockRequester({ RecieverRecordID: selectedData.ID, RequesterWalletID: number }),
      { title: t('TransactionHistory.success'), refusal: t('General.Errors.Error') },
    )
  return (
    <FormScreen
      heading={t('RequestMoney.UnblockName', { name: name ?? number })}
      text={t('RequestMoney.IfYouUnblock', { name: name ?? number })}
      footer={<VQButton type="outline" title={t('RequestMoney.Unblock')} onPress={unblock} />}
    >
      <View style={styles.person}>
        <Avatar name={name ?? ''} imageUri={image} />
        <AppText bold size="body" color={ink.strong} mt={space.m}>
          {name ?? number}
        </AppText>
        <AppText color={ink.soft}>{t('RequestMoney.Blocked')}</AppText>
      </View>
      <View>
        {!!name && <ValueRow label={t('RequestMoney.BlockedName')} value={name} />}
        <ValueRow label={t('General.MobileNumber')} value={number} />
        <ValueRow label={t('RequestMoney.BlockDate')} value={selectedData.Block_DATE} />
      </View>
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', marginBottom: space.xl },
})

import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { EligibleBundle } from '../../services/recharge'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { ChoiceMark } from '../../shared/components/choices/ChoiceMark'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Notice } from '../../shared/components/pages/Notice'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, radius, smooth, space } from '../../shared/theme'
import { holderNow } from '../../store/store'
import { dinars, toFils } from '../../utils/amounts'
import { getMobileNumber } from '../../utils/mobileNumbers'

/** The internet bundles that are available for a line. */
export function Offers({ navigation, route }: ScreenProps<'Offers'>) {
  const { Data, phonenumberoffer } = route.params
  const [chosen, setChosen] = useState<EligibleBundle>()
  const next = () =>
    chosen &&
    navigation.navigate('PaymentScreen', {
      dataToProcess: {
        paymentType: 'Offers079',
        IsPromoCode: true,
        IsHaveReceipt: false,
        FavoriteData: { type: '1', searchValue: getMobileNumber(phonenumberoffer) },
        Offers079Data: {
          RecipientNumber: phonenumberoffer,
          Amount: chosen.Price,
          serivceId: chosen.ServiceID,
          WalletId: holderNow().walletId ?? '',
          Quota: chosen.Quota,
        },
      },
    })
  return (
    <FormScreen
      title={t('079offers.079offers')}
      heading={t('079offers.selectbundle')}
      footer={
        <VQButton type="solid" title={t('079offers.Next')} disabled={!chosen} onPress={next} />
      }
    >
      {!Data.length && <Notice text={t('RechargeFlow.NoDataFound')} />}
      <View role="radiogroup" aria-label={t('079offers.selectbundle')} style={styles.list}>
        {Data.map((bundle) => (
          <Bundle
            key={bundle.ServiceID}
            {...bundle}
            isChosen={bundle === chosen}
            onPress={() => setChosen(bundle)}
          />
        ))}
      </View>
    </FormScreen>
  )
}

type BundleProps = EligibleBundle & { isChosen: boolean; onPress: () => void }

const Bundle = ({ Quota, Validity, Price, isChosen, onPress }: BundleProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.bundle, isChosen && styles.chosen]}
  >
    <View style={styles.quota}>
      <AppText size="title" color={ink.strong}>
        {Quota.replace(' ', '')}
      </AppText>
      <AppText color={ink.soft}>{Validity}</AppText>
    </View>
    <AppText color={ink.soft}>
      {t('079offers.Price')}{' '}
      <AppText size="heading" color={ink.strong}>
        {dinars(toFils(Price))}
      </AppText>{' '}
      {t('079offers.JOD')}
    </AppText>
    <ChoiceMark isChosen={isChosen} />
  </Touchable>
)

const styles = StyleSheet.create({
  list: { gap: space.m },
  bundle: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.m,
    padding: space.l,
    borderWidth: 1.4,
    borderColor: ink.hairline,
    backgroundColor: AppColors.white,
    ...smooth(radius.card),
  },
  chosen: { borderColor: AppColors.outlineBlue, backgroundColor: '#F7FBFF' },
  quota: { flexGrow: 1, flexShrink: 1, flexBasis: 80 },
})

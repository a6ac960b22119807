import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { CreateCardDeliveryRequest } from '../../services/cards'
import type { LookupItem } from '../../services/lookups'
import { AppText } from '../../shared/components/content/AppText'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { DateField } from '../../shared/components/fields/DateField'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQSwitch } from '../../shared/components/choices/VQSwitch'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { ink, space } from '../../shared/theme'
import { numberField } from '../../shared/numberField'
import { useForm } from '../../shared/useForm'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { fetchAllAreas } from '../../store/cardSlices'
import { holderNow } from '../../store/store'
import { dayText, jordanNow } from '../../utils/dates'
import { keepLetters } from '../../utils/inputRules'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { inLatin, required } from '../../utils/rules'
import type { CardStackRoutes } from './routes'

/** Fills the receiver's fields with the holder's data. */
function holderAsReceiver() {
  const { fullName = '', walletId = '' } = holderNow()
  const names = fullName.toLowerCase().split(' ').filter(Boolean)
  return { firstName: names[0] ?? '', lastName: names.at(-1) ?? '', mobileNumber: walletId }
}
const noReceiver = { firstName: '', lastName: '', mobileNumber: '' }

/** Orders the delivery of a card to an address in Amman. */
export default function RequestCard({ navigation }: ScreenProps<'RequestCard', CardStackRoutes>) {
  const areas = useAnswer(fetchAllAreas)
  const { run } = useStep()
  const [isForHolder, setForHolder] = useState(false)

  const { field, set, submit } = useForm({
    initial: {
      ...noReceiver,
      area: null as LookupItem | null,
      detailedAddress: '',
      expectedDeliveryDate: '',
      /** "1": cash on delivery, "2": from the wallet. */
      payment: '1',
    },
    fields: {
      firstName: {
        filter: keepLetters,
        maxLength: 50,
        rules: [required(t('cards.Delivery.EnterFirstName')), inLatin],
      },
      lastName: {
        filter: keepLetters,
        maxLength: 50,
        rules: [required(t('cards.Delivery.EnterLastName')), inLatin],
      },
      mobileNumber: numberField(t('General.Errors.PleaseEnterMobileNumber')),
      area: { rules: [required(t('cards.Delivery.EnterArea'))] },
      detailedAddress: {
        filter: keepLetters,
        maxLength: 150,
        rules: [required(t('cards.Delivery.EnterDetailedAddress')), inLatin],
      },
      expectedDeliveryDate: { rules: [required(t('cards.Delivery.EnterExpectedDate'))] },
    },
    onSubmit: ({ area, payment, ...values }) =>
      run(async ({ ask, tell, said }) => {
        const request = CreateCardDeliveryRequest({
          Address: values.detailedAddress,
          AreaID: area?.Value,
          Dateofdelivery: values.expectedDeliveryDate,
          PaymentMethod: payment,
          RecieverFirstName: values.firstName,
          RecieverFlag: isForHolder ? '1' : '2',
          RecieverMobileNnumber: getMobileNumber(values.mobileNumber),
          RecieverSeconedName: values.lastName,
        })
        await ask(request, {
          title: t('General.PleaseTryAgain'),
          // The card may have been ordered and paid for, so leave the form to prevent a second order.
          onRead: (outcome) => outcome === 'unknown' && navigation.goBack(),
        })
        tell({
          icon: 'success',
          title: t('cards.Success'),
          text: said(),
          onPress: () => navigation.goBack(),
        })
      }),
  })

  return (
    <FormScreen
      title={t('cards.RequestCard')}
      text={t('cards.Delivery.Intro')}
      footer={<VQButton type="solid" title={t('cards.RequestButton')} onPress={submit} />}
    >
      <View style={styles.row}>
        <AppText size="label" color={ink.strong} style={styles.grows}>
          {t('cards.Delivery.UseMyInfo')}
        </AppText>
        <VQSwitch
          label={t('cards.Delivery.UseMyInfo')}
          value={isForHolder}
          onChange={(isOn) => {
            setForHolder(isOn)
            set(isOn ? holderAsReceiver() : noReceiver)
          }}
        />
      </View>
      <VQTextField title={t('IRFlow.FirstName')} {...field('firstName')} />
      <VQTextField title={t('IRFlow.LastName')} {...field('lastName')} />
      <VQTextField
        title={t('cards.Delivery.MobileNumber')}
        keyboardType="phone-pad"
        {...field('mobileNumber')}
      />
      <PickField
        title={`${t('CreditCardRequest.area')} ${t('cards.Delivery.AmmanOnly')}`}
        listTitle={t('cards.Delivery.SelectAddress')}
        rows={areas}
        show="Txt"
        {...field('area')}
      />
      <VQTextField title={t('cards.Delivery.DetailedAddress')} {...field('detailedAddress')} />
      <DateField
        title={t('cards.Delivery.ExpectedDate')}
        minimum={dayText(jordanNow())}
        buttonTitle={t('General.confirm')}
        {...field('expectedDeliveryDate')}
      />
      <ChoiceField
        title={t('cards.Delivery.PaymentMethod')}
        options={[
          { value: '1', text: t('cards.Delivery.CashOnDelivery') },
          { value: '2', text: t('cards.Delivery.FromMyWallet') },
        ]}
        {...field('payment')}
      />
      <AppText color={ink.soft} mt={space.l}>
        {`${t('cards.Delivery.Price')}\n${t('cards.Delivery.Cost')}`}
      </AppText>
    </FormScreen>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: space.xl },
  grows: { flex: 1 },
})

import { localized, t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AmountField } from '../../shared/components/fields/AmountField'
import { PayingFormScreen } from '../../shared/components/pages/PayingFormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { participants } from '../../shared/participants'
import { useAnswer } from '../../shared/useAnswer'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { fetchParticipants } from '../../store/paymentSlices'
import { specialCharsReplaceRegEx } from '../../utils/inputRules'
import { payable } from '../../utils/rules'
import type { DonationStackRoutes } from './routes'
import { titleOf } from './titleOf'

/** Our own participant, used as the receiver until the list of participants is loaded. */
const OWN_COMPANIES = 'QELOJOPX'

/** The form for a donation: amount, reference number and note. */
export function COPaymentForm({
  navigation,
  route,
}: ScreenProps<'COPaymentForm', DonationStackRoutes>) {
  const { ServiceData, providerData } = route.params
  const { balance } = useBalance()
  const participant = useAnswer(fetchParticipants, participants.companies).data?.[0]
  const provider = localized(ServiceData.donationProviders[0]?.name ?? providerData.name)

  const { field, submit } = useForm({
    initial: { amount: '', referenceNumber: '', note: '' },
    fields: {
      amount: { rules: [payable(balance)] },
      referenceNumber: { filter: specialCharsReplaceRegEx, maxLength: 100 },
      note: { filter: specialCharsReplaceRegEx, maxLength: 100 },
    },
    onSubmit: (values) =>
      navigation.navigate('PaymentScreen', {
        dataToProcess: {
          paymentType: 'Corporate',
          IsPromoCode: false,
          IsHaveReceipt: false,
          CorporateData: {
            ...values,
            serviceName: ServiceData.serviceName,
            donationProviderName: localized(ServiceData.name),
            provider,
            destination: participant?.Value ?? OWN_COMPANIES,
          },
        },
      }),
  })
  return (
    <PayingFormScreen
      title={titleOf(providerData)}
      heading={t('CorporateFlow.PayFor') + provider}
      isFooterPinned
      footer={<VQButton type="solid" title={t('General.Next')} onPress={submit} />}
    >
      <AmountField title={t('CorporateFlow.Amount')} {...field('amount')} />
      <VQTextField
        title={t('CorporateFlow.ReferenceNumber')}
        placeholder={t('CorporateFlow.ReferenceNumber')}
        {...field('referenceNumber')}
      />
      <VQTextField
        title={t('CorporateFlow.Note')}
        placeholder={t('CorporateFlow.AddNote')}
        {...field('note')}
      />
    </PayingFormScreen>
  )
}

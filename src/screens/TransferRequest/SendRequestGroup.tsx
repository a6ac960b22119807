import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Occasion } from '../../services/moneyRequests'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { useAnswer } from '../../shared/useAnswer'
import { useForm } from '../../shared/useForm'
import { fillTransferRequestForm } from '../../store/flowForms'
import { fetchGetOccasionsList } from '../../store/paymentSlices'
import { useAppDispatch, useAppSelector } from '../../store/store'
import { required } from '../../utils/rules'
import { amountField, type AmountType } from './amountType'
import { AmountTypeFields } from './AmountTypeFields'
import type { RequestStackRoutes } from './routes'

/** What a group is asked money for. */
export function SendRequestGroup({
  navigation,
}: ScreenProps<'SendRequestGroup', RequestStackRoutes>) {
  const dispatch = useAppDispatch()
  const occasions = useAnswer(fetchGetOccasionsList)
  const request = useAppSelector(({ TransferRequest }) => TransferRequest.TransferRequestForm)

  const { field, submit } = useForm({
    initial: {
      occasion: null as Occasion | null,
      groupName: '',
      amountType: 'Mandatory' as AmountType,
      amount: '',
      note: '',
    },
    fields: {
      occasion: { rules: [required(t('RequestMoney.EnterOccasion'))] },
      groupName: {
        check: [required(t('RequestMoney.NameTheGroup'))],
        rules: [required(t('RequestMoney.EnterGroupName'))],
      },
      amount: amountField(),
    },
    onSubmit: async ({ occasion, amount, ...values }) => {
      await dispatch(
        fillTransferRequestForm({
          ...request,
          ...values,
          eventType: occasion?.Desc,
          eventId: occasion?.ID,
          amount: values.amountType === 'Mandatory' ? amount : '0',
        }),
      )
      navigation.navigate('RequestRepetition')
    },
  })

  return (
    <FormScreen
      title={t('RequestMoney.GroupMoneyRequest')}
      footer={<VQButton type="solid" title={t('RequestMoney.Next')} onPress={submit} />}
    >
      <PickField
        title={t('RequestMoney.OccasionType')}
        placeholder={t('RequestMoney.OccasionType')}
        rows={occasions}
        show="Desc"
        {...field('occasion')}
      />
      <VQTextField
        type="input"
        title={t('RequestMoney.GroupName')}
        isFocus
        maxLength={50}
        {...field('groupName')}
      />
      <AmountTypeFields type={field('amountType')} amount={field('amount')} />
      <VQTextField
        type="input"
        title={t('RequestMoney.Note')}
        isFocus
        maxLength={100}
        {...field('note')}
      />
    </FormScreen>
  )
}

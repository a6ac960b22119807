import Users from 'lucide/dist/esm/icons/users.mjs'
import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { checkRecipient } from '../../shared/components/people/checkRecipient'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { MobileNumberField } from '../../shared/components/fields/MobileNumberField'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { walletsOf } from '../../shared/contacts'
import { useForm } from '../../shared/useForm'
import { fillTransferRequestForm, type PhoneContact } from '../../store/flowForms'
import { holderNow, useAppDispatch } from '../../store/store'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { askedFor } from '../../utils/rules'
import { amountField, type AmountType } from './amountType'
import { AmountTypeFields } from './AmountTypeFields'
import type { RequestStackRoutes } from './routes'

export type IndividualForm = { amountType: AmountType; amount: string; note: string }

/** Asks one person for money, or leads to a request that asks several. */
export function SentRequestIndividual({
  navigation,
}: ScreenProps<'SentRequestIndividual', RequestStackRoutes>) {
  const dispatch = useAppDispatch()
  const { say } = useContext(MessageContext)
  const [contactList, setContactList] = useState<PhoneContact[]>([])

  const { field, submit } = useForm({
    initial: { phoneNumber: '', amountType: 'Mandatory' as AmountType, amount: '', note: '' },
    fields: {
      phoneNumber: askedFor(
        t('General.Errors.PleaseEnterMobileNumber'),
        (number) => checkRecipient(number, { ownWallet: holderNow().walletId }).error,
        (number) => !getMobileNumber(number) && t('General.Errors.PleaseEnterMobileNumber'),
      ),
      amount: amountField(),
    },
    onSubmit: ({ phoneNumber, ...formValue }) =>
      navigation.navigate('IndividualSummary', { phoneNumberValue: phoneNumber, formValue }),
  })

  const startGroup = async (chosen: PhoneContact[]) => {
    const { refusal } = walletsOf(chosen)
    if (refusal) return say({ icon: 'error', title: t('General.PleaseTryAgain'), text: refusal })
    await dispatch(fillTransferRequestForm({ contactList: chosen }))
    navigation.navigate('SendRequestGroup')
  }
  const pickGroup = () =>
    navigation.navigate('VQContactPickerMulti', {
      morethanOne: true,
      contactList,
      setContactList,
      onSave: (chosen) => void startGroup(chosen),
    })

  return (
    <FormScreen
      bar={
        <TobNavBar
          title={t('RequestMoney.sendRequest')}
          icon={<Icon of={Users} size={22} color={AppColors.black} />}
          iconLabel={t('RequestMoney.GroupMoneyRequest')}
          onRightPress={pickGroup}
        />
      }
      heading={t('RequestMoney.IndividualRequests')}
      footer={<VQButton type="solid" title={t('RequestMoney.Next')} onPress={submit} />}
    >
      <MobileNumberField
        navigation={navigation}
        sameNumber
        textTitle={t('RequestMoney.WalletID')}
        placeholder="07XXXXXXXX"
        {...field('phoneNumber')}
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

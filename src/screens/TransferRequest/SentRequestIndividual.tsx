import Users from 'lucide/dist/esm/icons/users.mjs'
import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { recordsOf, type AskedField } from '../../shared/askedFields'
import { AppColors } from '../../shared/colors'
import { checkRecipient } from '../../shared/components/people/checkRecipient'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { Icon } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { walletsOf } from '../../shared/contacts'
import { useDraft } from '../../shared/useDraft'
import { useForm } from '../../shared/useForm'
import {
  fillTransferRequestForm,
  type PhoneContact,
  type TransferRequestForm,
} from '../../store/flowForms'
import { holderNow } from '../../store/store'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { amountAsked, type AmountType } from './amountType'
import type { RequestStackRoutes } from './routes'

export type IndividualForm = { amountType: AmountType; amount: string; note: string }

/** The form of a request to one person, with a button that starts a group request instead. */
export function SentRequestIndividual({
  navigation,
}: ScreenProps<'SentRequestIndividual', RequestStackRoutes>) {
  const { say } = useContext(MessageContext)
  const draft = useDraft(fillTransferRequestForm)

  const asked: AskedField<TransferRequestForm>[] = [
    {
      name: 'phoneNumber',
      as: 'phone',
      title: t('RequestMoney.WalletID'),
      required: t('General.Errors.PleaseEnterMobileNumber'),
      rules: [
        (number) => checkRecipient(number, { ownWallet: holderNow().walletId }).error,
        (number) => !getMobileNumber(number) && t('General.Errors.PleaseEnterMobileNumber'),
      ],
    },
    ...amountAsked<TransferRequestForm>(),
  ]
  const form = useForm<TransferRequestForm>({
    // If sending gets no response, the holder comes back here from the list of requests.
    draft,
    fields: recordsOf(asked),
    onSubmit: ({ phoneNumber, amountType, amount, note }) =>
      navigation.navigate('IndividualSummary', {
        phoneNumberValue: phoneNumber,
        formValue: { amountType, amount, note },
      }),
  })

  const startGroup = (contactList: PhoneContact[]) => {
    const { refusal } = walletsOf(contactList)
    if (refusal) return say({ icon: 'error', title: t('General.PleaseTryAgain'), text: refusal })
    navigation.navigate('SendRequestGroup')
  }
  const pickGroup = () =>
    navigation.navigate('VQContactPickerMulti', {
      morethanOne: true,
      contactList: draft.values.contactList,
      setContactList: (contactList) => draft.change({ contactList }),
      onSave: startGroup,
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
      footer={<VQButton type="solid" title={t('RequestMoney.Next')} onPress={form.submit} />}
    >
      <FormFields asked={asked} form={form} />
    </FormScreen>
  )
}

import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { answerRequest } from '../../services/moneyRequests'
import { AmountField } from '../../shared/components/fields/AmountField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useBalance } from '../../shared/useBalance'
import { useForm } from '../../shared/useForm'
import { plainDinars, toFils } from '../../utils/amounts'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { payable } from '../../utils/rules'
import { MembersField } from './MembersField'
import { RequestDetails } from './RequestDetails'
import { isFixed, isGroup } from './requests'
import type { RequestStackRoutes } from './routes'
import { useContactNames } from './useContactNames'
import { useRequestChange } from './useRequestChange'
import { useMembers } from './useMembers'

type Props = ScreenProps<'RequestInformation', RequestStackRoutes>

/** An open request. Its receiver can pay or reject it here. */
export function RequestInformation({ navigation, route }: Props) {
  const { selectedItem, receivedRequest: isSent } = route.params
  const openMembers = useMembers(navigation)
  if (!isSent) return <AnswerRequest navigation={navigation} route={route} />
  return (
    <RequestDetails request={selectedItem}>
      {isGroup(selectedItem) && (
        <MembersField
          count={selectedItem.ReceiversList.length}
          onPress={() => void openMembers(selectedItem)}
        />
      )}
    </RequestDetails>
  )
}

function AnswerRequest({ navigation, route }: Props) {
  const { selectedItem } = route.params
  const { RequestID, RequestNote, SenderWalletID, ReceiversList } = selectedItem
  const [own] = ReceiversList
  const hasAmount = isFixed(selectedItem)
  const { balance } = useBalance()
  const { nameOf } = useContactNames()
  const change = useRequestChange()

  const { field, submit } = useForm({
    initial: { amount: hasAmount ? plainDinars(toFils(own?.RecieverRequestAmount)) : '' },
    fields: { amount: { rules: [payable(balance)] } },
    onSubmit: ({ amount }) =>
      navigation.navigate('PaymentScreen', {
        dataToProcess: {
          paymentType: 'TransferRequest',
          IsPromoCode: false,
          IsHaveReceipt: false,
          TransferRequestData: {
            billingNumber: RequestID,
            amountType: hasAmount ? '1' : '0',
            recipient: SenderWalletID,
            recipientName: nameOf(getMobileNumber(SenderWalletID)),
            note: RequestNote,
            amount,
            RecieverRecordID: own?.ReceiverRecordID ?? '',
            RequestID,
          },
        },
      }),
  })
  const reject = () =>
    change(() => answerRequest({ Status: '2', RecieverRecordID: own?.ReceiverRecordID }), {
      stays: true,
    })

  return (
    <RequestDetails
      request={selectedItem}
      footer={
        <>
          <VQButton type="solid" title={t('RequestMoney.Accept')} onPress={submit} />
          <VQButton
            type="outline"
            title={t('RequestMoney.Reject')}
            onPress={reject}
            mainStyle={{ marginTop: 12 }}
          />
        </>
      }
    >
      <AmountField title={t('RequestMoney.Amount')} editable={!hasAmount} {...field('amount')} />
    </RequestDetails>
  )
}

import { useState } from 'react'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import type { ReturnPaymentData } from '../../payments/descriptor'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Footer } from '../../shared/components/pages/Footer'
import { ReturnPayment } from './ReturnPayment'

type Props = Pick<ReturnPaymentData, 'Reference' | 'amount' | 'BParty' | 'SenderInfo'>

/** Returns received money to its sender, after asking for the reason. */
export function ReturnButton(received: Props) {
  const [isAsking, setAsking] = useState(false)
  const handleConfirm = (returnReason: string, returnReasonText: string) =>
    navigate('PaymentScreen', {
      dataToProcess: {
        paymentType: 'Return Payment',
        IsPromoCode: false,
        IsHaveReceipt: false,
        ReturnPaymentData: {
          ...received,
          Transaction: '315',
          returnReason,
          returnReasonText,
          transactionType: t('Transactions.ReturnPayment'),
        },
      },
    })
  return (
    <Footer>
      <VQButton
        type="solid"
        title={t('Transactions.ReturnPayment')}
        onPress={() => setAsking(true)}
      />
      <ReturnPayment
        visible={isAsking}
        onClose={() => setAsking(false)}
        onButtonPress={handleConfirm}
      />
    </Footer>
  )
}

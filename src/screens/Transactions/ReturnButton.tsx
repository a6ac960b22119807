import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import type { ReturnPaymentData } from '../../payments/descriptor'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { ReturnPayment } from './ReturnPayment'

type Props = Pick<ReturnPaymentData, 'Reference' | 'amount' | 'BParty' | 'SenderInfo'>

/** Sends money back to whoever it came from, once the holder has said why. */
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
    <View style={styles.footer}>
      <VQButton
        type="solid"
        title={t('Transactions.ReturnPayment')}
        onPress={() => setAsking(true)}
      />
      <ReturnPayment
        isModalVisible={isAsking}
        toggleModal={() => setAsking(false)}
        onButtonPress={handleConfirm}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: space.xl, paddingVertical: space.l },
})

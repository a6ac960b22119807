import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VozaPostPaidInquiry } from '../../services/bills'
import { MobileNumberInput } from '../../shared/components/MobileNumberInput'
import { InquiryScreen } from './InquiryScreen'
import type { BillStackRoutes } from './routes'
import { useInquiry } from './useInquiry'

/** What is due on a line: of ours, or of Mada's. */
export function VozaBills({ navigation, route }: ScreenProps<'VozaBills', BillStackRoutes>) {
  const isOurs = !!route.params?.vozaBills
  const inquire = useInquiry()
  const [bParty, setBParty] = useState('')
  const [isErrored, setErrored] = useState(true)
  const [error, setError] = useState('')

  const submit = () => {
    if (!bParty.trim()) return setError(t('Bills.EnterSubscriptionNumber'))
    if (isErrored) return
    void inquire(VozaPostPaidInquiry({ BParty: bParty }), ({ Balance }) =>
      navigation.navigate('PaymentScreen', {
        dataToProcess: {
          paymentType: isOurs ? 'VozaBills' : 'MadaBills',
          VozaBillsData: { amount: Balance, bParty },
          IsPromoCode: true,
          IsHaveReceipt: false,
        },
      }),
    )
  }

  return (
    <InquiryScreen
      title={t(isOurs ? 'Bills.voza' : 'Bills.Mada')}
      text={t(isOurs ? 'Bills.vozaBills' : 'Bills.MadaBills')}
      hasOpenBalance
      onInquire={submit}
    >
      <MobileNumberInput
        phoneNumber={bParty}
        setPhoneNumber={(text) => {
          setBParty(text)
          setError('')
        }}
        setIsErrored={setErrored}
        navigation={navigation}
        textTitle={t('Bills.SubscriptionNumber')}
        placeholder={t('Bills.SubscriptionNumber')}
        error={error}
      />
    </InquiryScreen>
  )
}
